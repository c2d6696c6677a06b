import type { SnackbarData } from '#/ui/Snackbar';
import { SNACKBAR_BOTTOM_SPACING_WITH_BOTTOM_ACTION, useSnackbar } from '#/ui/SnackbarProvider';

/** The messages of a test can be closed, and stand above its bottom bar. */
export function useQuizSnackbar() {
  const { showSnackbar, hideSnackbar } = useSnackbar();
  return {
    showSnackbar: (data: SnackbarData) =>
      showSnackbar({ actionType: 'CLOSE', ...data }, SNACKBAR_BOTTOM_SPACING_WITH_BOTTOM_ACTION),
    hideSnackbar,
  };
}
