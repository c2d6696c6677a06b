/** For a button that stays pressed. Android and browsers have a property of their own for it, and pass by the other. */
export const chosenIf = (isChosen: boolean) => ({
  accessibilityState: { selected: isChosen },
  'aria-pressed': isChosen,
});
