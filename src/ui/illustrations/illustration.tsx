import { SvgPicture } from '#/device/SvgPicture';

export type LegacyIllustrationProps = {
  /** The first one is the accent of the picture. */
  fill?: string[];
  /** Some pictures have a size of their own, whatever these say. */
  width?: number;
  height?: number;
};

/** The document is read when the picture is first drawn. */
export const illustration =
  (document: () => string, ownSize?: { width: number; height: number }) =>
  ({ fill, width, height }: LegacyIllustrationProps) => (
    <SvgPicture svg={document()} color={fill?.[0]} style={ownSize ?? { width, height }} />
  );
