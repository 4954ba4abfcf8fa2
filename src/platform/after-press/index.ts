/** A phone's press stays with the button on which it began. */
export const afterPress = (step: () => void) => step();
