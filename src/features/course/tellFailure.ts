import { showErrorAlert } from '#/core/alerts';
import type { SagaError } from '#/core/requests/sagaError';
import { t } from '#/i18n';

/** What the learner reads when something fails that the page lives on without. */
export const tellFailure = ({ message }: SagaError) =>
  void showErrorAlert(undefined, message || t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'));
