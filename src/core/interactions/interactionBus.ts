import { Database } from '#/core/database';
import type { Interaction } from '#/core/database/interactions';
import { FeatureToggles } from '#/core/featureToggles';
import type { AppStore } from '#/core/state/store';
import { putUserInteractions } from './interactionActions';

/** The service takes no older ones. */
const DAYS = 30;
const BATCH = 100;

type Store = Pick<AppStore, 'dispatch' | 'getState'>;
let store: Store | undefined;
/** Those in a request that has no answer yet, by their time. Nobody should count twice. */
const underWay = new Set<number>();

function isOn() {
  const toggles = store?.getState().appConfigReducer.featureToggles;
  return store !== undefined && FeatureToggles.get('INTERACTION_BUS_ENABLED', { toggles });
}

/** What the platform in use may learn: interactions of its signed-in user, and of nobody else. */
function readBatch() {
  const { appConfigReducer, sessionReducer } = store?.getState() ?? {};
  const owner = { domain: appConfigReducer?.originalDomain ?? '', actor: sessionReducer?.user?.userId ?? '' };
  const newest = Database.readAllInteractions(owner, DAYS, BATCH);
  return newest.filter(({ timestamp }) => !underWay.has(timestamp));
}

/** Keeps what learners do with courses, and sends it when there is enough of it. Nothing ever waits for it. */
export const interactionBus = {
  init(appStore: Store) {
    store = appStore;
  },
  trackUserInteraction(interaction: Interaction, isForced = false) {
    if (!isOn()) return;
    Database.createInteraction(interaction);
    if (isForced || readBatch().length === BATCH) interactionBus.sendInteractionsToApi();
  },
  sendInteractionsToApi() {
    if (!isOn()) return;
    const batch = readBatch();
    for (const { timestamp } of batch) underWay.add(timestamp);
    const release = () => {
      for (const { timestamp } of batch) underWay.delete(timestamp);
    };
    const onSuccess = () => {
      Database.deleteInteractions(batch, DAYS);
      release();
    };
    store?.dispatch(putUserInteractions(batch, { onSuccess, onError: release }));
  },
};
