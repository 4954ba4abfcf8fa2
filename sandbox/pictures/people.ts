import { paint, type Oval } from './paint';

type Place = [x: number, y: number, width: number, height: number];
type Looks = {
  ground: string;
  shirt: string;
  skin: readonly [face: string, neck: string];
  hair: string;
  behind?: Place[];
  above: Place[];
  hasBeard?: boolean;
  glasses?: string;
};

const skins = [
  ['#8D5A3B', '#7A4B30'],
  ['#C68B62', '#AF7650'],
  ['#6B422B', '#593521'],
  ['#E8B892', '#D19E78'],
] as const;
const short: Place[] = [
  [50, 30, 19, 9.5],
  [35, 36, 6, 8],
  [65, 36, 6, 8],
];
const parted: Place[] = [
  [40, 30, 14, 8],
  [60, 30, 14, 8],
];
const fringe: Place[] = [[50, 28, 20, 8]];

const people: Looks[] = [
  {
    ground: '#C9DCF5',
    shirt: '#BB355C',
    skin: skins[2],
    hair: '#201713',
    behind: [[50, 46, 27, 28]],
    above: fringe,
    glasses: '#F2C46A',
  },
  {
    ground: '#F7D9A8',
    shirt: '#D9603B',
    skin: skins[0],
    hair: '#2A1D18',
    behind: [
      [50, 20, 12, 11],
      [50, 42, 25, 24],
    ],
    above: parted,
  },
  {
    ground: '#BFDDE7',
    shirt: '#2C5A78',
    skin: skins[1],
    hair: '#8C8A8F',
    above: short,
    hasBeard: true,
    glasses: '#33414D',
  },
  {
    ground: '#CDE6CF',
    shirt: '#F2A33A',
    skin: skins[2],
    hair: '#17120F',
    behind: [[50, 36, 23, 18]],
    above: short,
  },
  {
    ground: '#F3CBD5',
    shirt: '#177F90',
    skin: skins[3],
    hair: '#7A4526',
    behind: [
      [50, 48, 28, 30],
      [32, 72, 11, 20],
      [68, 72, 11, 20],
    ],
    above: parted,
  },
  {
    ground: '#FBE3B5',
    shirt: '#2F8050',
    skin: skins[1],
    hair: '#3A2418',
    above: short,
    hasBeard: true,
  },
  {
    ground: '#E3D3EC',
    shirt: '#87408A',
    skin: skins[0],
    hair: '#1C1512',
    behind: [
      [50, 40, 31, 28],
      [28, 50, 12, 14],
      [72, 50, 12, 14],
    ],
    above: fringe,
  },
  { ground: '#F9CDBB', shirt: '#163C70', skin: skins[3], hair: '#B9793B', above: short },
];

const each = (places: Place[], color: string) => places.map((place): Oval => [...place, color]);

function ovalsOf({ ground, shirt, skin, hair, behind = [], above, hasBeard, glasses }: Looks) {
  const [face, neck] = skin;
  const frame: Place[] = [
    [42, 50, 7, 6.5],
    [58, 50, 7, 6.5],
    [50, 49.5, 3, 1],
  ];
  const lenses: Place[] = [
    [42, 50, 5.6, 5.1],
    [58, 50, 5.6, 5.1],
  ];
  return [
    ...each([[50, 50, 90, 90]], ground),
    ...each(behind, hair),
    ...each([[50, 112, 40, 36]], shirt),
    ...each(
      [
        [50, 78, 10.5, 12],
        [30.5, 52, 4, 5.5],
        [69.5, 52, 4, 5.5],
      ],
      neck,
    ),
    ...each([[50, 50, 20, 23]], face),
    ...(hasBeard
      ? [...each([[50, 58, 19.5, 16]], hair), ...each([[50, 51, 16.5, 13.5]], face)]
      : []),
    ...each(hasBeard ? [[50, 63, 7.5, 4.5]] : [], hair),
    ...each(above, hair),
    ...(glasses ? [...each(frame, glasses), ...each(lenses, face)] : []),
    ...each(
      [
        [42.5, 50.5, 2, 2.7],
        [57.5, 50.5, 2, 2.7],
      ],
      '#2B211C',
    ),
    // A smile is what the lip leaves of the mouth.
    ...each([[50, 62, 6, 4.2]], '#FFFFFF'),
    ...each([[50, 60.3, 7.2, 3.8]], hasBeard ? hair : face),
  ];
}

const drawn = new Map<number, Buffer>();

/** A member's portrait as PNG bytes: the platform has photographs. */
export function drawPortrait(id: number): Buffer {
  const which = id % people.length;
  const known = drawn.get(which);
  if (known) return known;
  const picture = paint(ovalsOf(people[which]!));
  drawn.set(which, picture);
  return picture;
}
