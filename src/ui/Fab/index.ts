export { type FabButtonData, FabGroup } from './FabGroup';
export { FabItem } from './FabItem';
export { withOverlay } from './withOverlay';
