import type { Feature } from '#/core/feature';
import { SideMenu } from './SideMenu';

export const menu: Feature = { screens: { DrawerStack: () => SideMenu } };
