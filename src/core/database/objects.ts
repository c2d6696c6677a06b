import { ObjectDatabase } from '#/device/objects';
import { lmsSchema } from './schemas/platforms';

export const objects = new ObjectDatabase('Db', {
  version: 12,
  migrate(oldVersion, transaction) {
    if (oldVersion >= 11) return;
    // Platforms had no custom settings. All of their fields have defaults.
    for (const { bootstrap } of transaction.query(lmsSchema)) {
      if (bootstrap?.settings) Object.assign(bootstrap.settings, { customSettings: {} });
    }
  },
});
