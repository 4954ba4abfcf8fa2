/** A phone runs the application once. */
export const inOneTab = <Result>(_name: string, step: () => Promise<Result>) => step();
