/** Settles as the work does, or as `whenLate` tells when the time passes first. */
export function inTime<Value, Late>(
  work: Promise<Value>,
  milliseconds: number,
  whenLate: () => Late,
): Promise<Value | Late> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, milliseconds);
  }).then(whenLate);
  return Promise.race([work, late]).finally(() => clearTimeout(timer));
}
