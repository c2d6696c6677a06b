import type { Feature } from '#/core/feature';
import { every } from '#/core/requests/bindings';
import { putUserInteractions } from './interactionActions';
import { sendInteractionsSagas } from './interactionSagas';

export const interactions: Feature = { bindings: [every(putUserInteractions, sendInteractionsSagas)] };
