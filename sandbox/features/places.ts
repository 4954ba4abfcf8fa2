import { answerAnyone, type Input } from '../operations';
import { holds } from '../pages';
import { miles } from '../world/distance';

const places: [description: string, lat: number, lng: number][] = [
  ['Bay Street, Nassau, Bahamas', 25.078, -77.3431],
  ['Bay Lane, Nassau, Bahamas', 25.0712, -77.3302],
  ['Cable Beach, Nassau, Bahamas', 25.0743, -77.4108],
  ['East Mall Drive, Freeport, Bahamas', 26.5333, -78.6989],
  ['Port Lucaya, Freeport, Bahamas', 26.5136, -78.6379],
  ['Queen’s Highway, Andros Town, Bahamas', 24.7, -77.7833],
];

const placeAt = (index: number) => {
  const place = places[index];
  if (!place) return undefined;
  const [formatted_address, lat, lng] = place;
  return { formatted_address, geometry: { location: { lat, lng } } };
};

function nearest({ lat, lng }: Input) {
  const from = { latitude: Number(lat), longitude: Number(lng) };
  const distances = places.map(([, latitude, longitude]) => miles(from, { latitude, longitude }));
  return placeAt(distances.indexOf(Math.min(...distances)));
}

answerAnyone({
  getPlaceAutocomplete: ({ input }) =>
    places
      .map(([description], index) => ({
        description,
        reference: `place-${index}`,
        place_id: `place-${index}`,
      }))
      .filter(({ description }) => holds(description, input.input)),
  getPlaceDetail: ({ input }) => placeAt(Number(String(input.reference).split('-')[1])),
  getPlaceDetailByLatLng: ({ input }) => nearest(input),
});
