import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useMemo,
} from 'react';

import type { ButtonTheme } from '../Button';

export type ModalDialogButton = {
  /** "text" unless told otherwise. */
  type?: 'raised' | 'outlined' | 'text';
  theme?: ButtonTheme;
  text: string;
  action: () => void;
  loading?: boolean;
  disabled?: boolean;
};

export type ModalDialogData = {
  titleText: string;
  content?: ReactNode;
  buttons: ModalDialogButton[];
  /** The user pressed beside the dialog, which stays open until `hideModalDialog`. Or it `isGone` with its screen. */
  onClose?: (isGone?: boolean) => void;
  /** What it says is not to be had again: it stays until it is hidden, wherever the user goes. */
  isLasting?: boolean;
};

/**
 * There is one dialog. It does not draw itself anew: whoever shows it hands in fresh data after every change. An
 * `owner` reaches only the dialog that it has shown, all others whichever is open.
 */
export type ModalDialogContextValue = {
  /** Ignored while a dialog is open. */
  showModalDialog: (data: ModalDialogData, owner?: string) => void;
  /** Ignored while the dialog is closed. */
  updateContentModalDialog: (data: ModalDialogData, owner?: string) => void;
  /** With the keyboard up it lowers that alone, unless told to close all the same. */
  hideModalDialog: (evenWithKeyboard?: boolean, owner?: string) => void;
  /** Its screen has gone, or its owner. */
  dropModalDialog: (owner?: string) => void;
};

const nothing = () => {};
export const ModalDialogContext = createContext<ModalDialogContextValue>({
  showModalDialog: nothing,
  updateContentModalDialog: nothing,
  hideModalDialog: nothing,
  dropModalDialog: nothing,
});
export const ModalDialogContextProvider = ModalDialogContext.Provider;
export const ModalDialogContextConsumer = ModalDialogContext.Consumer;

/** For a dialog of the caller's own, which closes when the caller goes. */
export function useModalDialogContext(): ModalDialogContextValue {
  const dialog = useContext(ModalDialogContext);
  const owner = useId();
  useEffect(() => () => dialog.dropModalDialog(owner), [dialog, owner]);
  return useMemo(
    () => ({
      showModalDialog: data => dialog.showModalDialog(data, owner),
      updateContentModalDialog: data => dialog.updateContentModalDialog(data, owner),
      hideModalDialog: evenWithKeyboard => dialog.hideModalDialog(evenWithKeyboard, owner),
      dropModalDialog: () => dialog.dropModalDialog(owner),
    }),
    [dialog, owner],
  );
}

/** For components written as classes. */
export const withModalDialogHOC = <Props extends object>(
  Component: ComponentType<Props & ModalDialogContextValue>,
) =>
  function WithModalDialog(props: Props) {
    return <Component {...props} {...useModalDialogContext()} />;
  };
