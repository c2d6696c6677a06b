import { showErrorAlert } from '#/core/alerts';
import type { SagaError } from '#/core/requests/sagaError';
import { t } from '#/i18n';

/** What the learner reads when something fails. The page lives on, unless it is told to leave. */
export const tellFailure = ({ message }: SagaError, leave?: () => void) =>
  void showErrorAlert(leave, message || t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'));
