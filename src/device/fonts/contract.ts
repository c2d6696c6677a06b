export type Fonts = {
  /** Makes the text fonts and the icon font ready to draw with. */
  load(): void;
  /**
   * Makes sure of a font that a library brings. In a browser the library asks for it once, and without a connection draws
   * boxes from then on.
   */
  insistOn(family: string, file: string | number): void;
  /** What a style names to draw with one of them, as in `fontFamily: fonts.family('OpenSans-Regular')`. */
  family(name: string): string;
  /** The weight to ask for beside the semibold file, or what the system draws in its place would be thin. */
  semiBoldWeight: 'normal' | '600';
};
