/** Nothing is pressed by a finger that has moved something along. */
export const swallowClick = () => undefined;
