import { Dimensions, useWindowDimensions } from 'react-native';

/** How much larger texts are than drawn here, by the learner's own setting. Heights around a text go with it. */
export const useTextScale = () => Math.max(1, useWindowDimensions().fontScale);

/** What fits into a line or two otherwise may need twice as many then. */
export const isTextLarge = () => Dimensions.get('window').fontScale > 1.2;
