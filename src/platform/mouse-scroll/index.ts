/** A phone's fingers scroll by themselves. */
export const scrollWithMouse = () => {};
