import { blankSlate } from './blankSlate';
import { bottomSheet } from './bottomSheet';
import { iconButtons } from './iconButtons';
import { listItem } from './listItem';
import { selectionControls } from './selectionControls';
import { snackbar } from './snackbar';
import type { Kind } from './story';
import { uiKit } from './uiKit';

/** Every component of the kit, in the order of the catalogue. */
export const uiKitStories: Kind[] = [
  uiKit,
  listItem,
  snackbar,
  selectionControls,
  iconButtons,
  bottomSheet,
  blankSlate,
];
