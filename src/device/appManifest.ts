import Constants from 'expo-constants';

/** What the build knows of the app: its name, its version, and `extra` of app.config.ts. */
export const appManifest = Constants.expoConfig;
