import { showErrorAlert } from '#/core/alerts';
import { reasonOf, type SagaError } from '#/core/requests/sagaError';

/** What the learner reads when something fails. The page lives on, unless it is told to leave. */
export const tellFailure = (error: SagaError, leave?: () => void) =>
  void showErrorAlert(leave, reasonOf(error));
