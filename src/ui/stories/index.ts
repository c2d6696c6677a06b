import { avatar } from './avatar';
import { badge } from './badge';
import { blankSlate } from './blankSlate';
import { bottomSheet } from './bottomSheet';
import { card } from './card';
import { chip } from './chip';
import { comment } from './comment';
import { dialog } from './dialog';
import { iconButtons } from './iconButtons';
import { inputSelect } from './inputSelect';
import { inputText } from './inputText';
import { labelButtons } from './labelButtons';
import { listItem } from './listItem';
import { players } from './players';
import { rating } from './rating';
import { searchInput } from './searchInput';
import { selectionControls } from './selectionControls';
import { snackbar } from './snackbar';
import type { Kind } from './story';
import { uiKit } from './uiKit';

/** Every component of the kit, in the order of the catalogue. */
export const uiKitStories: Kind[] = [
  uiKit,
  badge,
  chip,
  rating,
  comment,
  card,
  listItem,
  snackbar,
  avatar,
  dialog,
  inputText,
  selectionControls,
  inputSelect,
  labelButtons,
  iconButtons,
  bottomSheet,
  searchInput,
  blankSlate,
  players,
];
