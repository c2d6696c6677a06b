import { appConfigReducer } from './appConfig/appConfigReducer';
import type { Feature } from './feature';

/** What every feature builds on. */
export const coreFeature: Feature = {
  reducers: { appConfigReducer },
  kept: { appConfigReducer: config => config },
};
