import type { View } from 'react-native';

export type ScreenReader = {
  /** Says what has just come, without taking the learner away from where they are. */
  announce(text: string): void;
  /** The learner sees another screen, or its title has come. A browser also shows it in the window's title. */
  nameScreen(title: string): void;
  /**
   * A screen has come into view: who uses a screen reader hears its title, and a keyboard begins with its first button,
   * unless they are in the screen already.
   */
  beginAt(screen: View): void;
};
