import { type ComponentType, createContext, type ReactNode, useContext } from 'react';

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
  /** The user pressed beside the dialog. It stays open until `hideModalDialog`. */
  onClose?: () => void;
};

/** There is one dialog. It does not draw itself anew: whoever shows it hands in fresh data after every change. */
export type ModalDialogContextValue = {
  /** Ignored while the dialog is open. */
  showModalDialog: (data: ModalDialogData) => void;
  /** Ignored while the dialog is closed. */
  updateContentModalDialog: (data: ModalDialogData) => void;
  /** With the keyboard up it lowers that alone, unless told to close all the same. */
  hideModalDialog: (evenWithKeyboard?: boolean) => void;
};

const nothing = () => {};
export const ModalDialogContext = createContext<ModalDialogContextValue>({
  showModalDialog: nothing,
  updateContentModalDialog: nothing,
  hideModalDialog: nothing,
});
export const ModalDialogContextProvider = ModalDialogContext.Provider;
export const ModalDialogContextConsumer = ModalDialogContext.Consumer;
export const useModalDialogContext = () => useContext(ModalDialogContext);

/** For components written as classes. */
export const withModalDialogHOC = <Props extends object>(
  Component: ComponentType<Props & ModalDialogContextValue>,
) =>
  function WithModalDialog(props: Props) {
    return <Component {...props} {...useModalDialogContext()} />;
  };
