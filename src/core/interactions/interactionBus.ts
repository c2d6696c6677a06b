import { Database } from '#/core/database';
import type { Interaction } from '#/core/database/interactions';
import { FeatureToggles } from '#/core/featureToggles';
import type { AppStore } from '#/core/state/store';
import { putUserInteractions } from './interactionActions';

/** The service takes no older ones. */
const DAYS = 30;
const BATCH = 100;

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Keeps what learners do with courses, and sends it when there is enough of it. Nothing ever waits for it. */
export class InteractionBus {
  /** Those in a request that has no answer yet, by their time. Nobody should count twice. */
  private underWay = new Set<number>();

  constructor(private store: Store) {}

  getFeatureToggleValue() {
    const toggles = this.store.getState().appConfigReducer.featureToggles;
    return FeatureToggles.get('INTERACTION_BUS_ENABLED', { toggles });
  }

  /** What the platform in use may learn: interactions of its signed-in user, and of nobody else. */
  readInteractions() {
    const { appConfigReducer, sessionReducer } = this.store.getState();
    const owner = {
      domain: appConfigReducer.originalDomain ?? '',
      actor: sessionReducer.user?.userId ?? '',
    };
    const newest = Database.readAllInteractions(owner, DAYS, BATCH);
    return newest.filter(({ timestamp }) => !this.underWay.has(timestamp));
  }

  writeInteraction(interaction: Interaction) {
    if (this.getFeatureToggleValue()) Database.createInteraction(interaction);
  }

  trackUserInteraction(interaction: Interaction, isForced = false) {
    this.writeInteraction(interaction);
    if (isForced || this.readInteractions().length === BATCH) this.sendInteractionsToApi();
  }

  sendInteractionsToApi() {
    if (!this.getFeatureToggleValue()) return;
    const batch = this.readInteractions();
    for (const { timestamp } of batch) this.underWay.add(timestamp);
    const callbacks = {
      onSuccess: () => this.onTrackInteractionSuccess(batch),
      onError: () => this.onTrackInteractionFailure(batch),
    };
    this.store.dispatch(putUserInteractions(batch, callbacks));
  }

  private onTrackInteractionSuccess(batch: Interaction[]) {
    Database.deleteInteractions(batch, DAYS);
    this.release(batch);
  }

  /** They stay for the next request. */
  private onTrackInteractionFailure(batch: Interaction[]) {
    this.release(batch);
  }

  private release(batch: Interaction[]) {
    for (const { timestamp } of batch) this.underWay.delete(timestamp);
  }
}

let bus: InteractionBus | undefined;

/** The one of the app. Before it has the store, it does nothing. */
export const interactionBus = {
  init(store: Store) {
    bus = new InteractionBus(store);
  },
  trackUserInteraction(interaction: Interaction, isForced?: boolean) {
    bus?.trackUserInteraction(interaction, isForced);
  },
  sendInteractionsToApi() {
    bus?.sendInteractionsToApi();
  },
};
