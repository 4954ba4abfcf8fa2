type Position = { latitude: number; longitude: number };

/** As the crow flies; exact enough between islands. */
export function miles(from: Position, to: Position) {
  const north = (to.latitude - from.latitude) * 69;
  const middle = ((to.latitude + from.latitude) / 2) * (Math.PI / 180);
  const east = (to.longitude - from.longitude) * 69 * Math.cos(middle);
  return Math.hypot(north, east);
}
