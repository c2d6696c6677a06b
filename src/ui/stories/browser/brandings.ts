import type { Colors } from '#/core/appConfig/bootstrap';

const dark: Colors = {
  backgroundNav: '#1f1f1f',
  iconsNav: '#ff8a65',
  titleNav: '#f2f2f2',
  selectedTab: '#ff8a65',
  titleTab: '#f2f2f2',
  backgroundButton: '#5d1049',
  textButton: '#f2f2f2',
  accent: '#ff8a65',
  unselected: '#8a8a8a',
  mainText: '#f2f2f2',
  secondaryText: '#b5b5b5',
  borderLines: '#3d3d3d',
  background: '#121212',
};

const light: Colors = {
  backgroundNav: '#fff9c4',
  iconsNav: '#c2a400',
  titleNav: '#5f5b4d',
  selectedTab: '#fbe44d',
  titleTab: '#5f5b4d',
  backgroundButton: '#fff176',
  textButton: '#4a4636',
  accent: '#fbe44d',
  unselected: '#e0dcc8',
  mainText: '#5f5b4d',
  secondaryText: '#a39e8b',
  borderLines: '#f3efdc',
  background: '#fffef7',
};

/** Platforms that take the colours of the kit to their ends. */
export const brandings: Record<string, Partial<Colors>> = { None: {}, Dark: dark, Light: light };
