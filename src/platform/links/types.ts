/** A point on the map. */
export type Spot = { latitude: number; longitude: number };
