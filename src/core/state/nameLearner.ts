import type { AppState } from './appState';

/** Tells learners apart, also those of different platforms. */
export const nameLearner = ({ appConfigReducer, sessionReducer: { user } }: AppState) =>
  user && `${appConfigReducer.originalDomain}/${user.userId}`;
