type Named = { id: number; name: string };

/** What goes with a product, for a price of its own: one of a group, or any. Prices are in cents. */
export type Options = Named & { type: 'one' | 'any'; values: (Named & { price: number })[] };

export type Variant = {
  id: number;
  /** One value of each group. */
  made: { group: Named; value: Named }[];
  price: number;
  stock: number;
  hasVideo: boolean;
};
export type Choices = {
  options?: Options[];
  groups?: (Named & { values: Named[] })[];
  variants?: Variant[];
};

let lastId = 700;
const named = (name: string): Named => ({ id: (lastId += 1), name });

const options = (
  name: string,
  type: Options['type'],
  ...values: [name: string, price: number][]
): Options => ({
  ...named(name),
  type,
  values: values.map(([value, price]) => ({ ...named(value), price })),
});

type Row = [values: string, price: number, stock: number];

/** The groups with their values, and which of them there are together. */
function variants(groups: Record<string, string[]>, ...rows: Row[]): Choices {
  const known = Object.entries(groups).map(([name, values]) => ({
    ...named(name),
    values: values.map(named),
  }));
  return {
    groups: known,
    variants: rows.map(([values, price, stock], index) => ({
      id: (lastId += 1),
      price,
      stock,
      hasVideo: index === 1,
      made: values.split('/').map((wanted, place) => {
        const { values: own, ...group } = known[place]!;
        return { group, value: own.find(({ name }) => name === wanted)! };
      }),
    })),
  };
}

/** By the product's title. What isn't here is sold as it is. */
export const choices: Partial<Record<string, Choices>> = {
  'Rum Cake': {
    options: [
      options('Size', 'one', ['For two', 0], ['For eight', 1_200]),
      options(
        'Extras',
        'any',
        ['Candles', 150],
        ['Gift box', 300],
        ['A card with your words', 250],
      ),
    ],
  },
  'Linen Shirt': variants(
    { Color: ['White', 'Blue', 'Coral'], Size: ['S', 'M', 'L'] },
    ['White/S', 3_900, 12],
    ['White/M', 3_900, 3],
    ['White/L', 4_200, 0],
    ['Blue/M', 4_100, 8],
    ['Blue/L', 4_300, 1],
    ['Coral/S', 3_700, 5],
  ),
  'Deck Chair': variants(
    { Frame: ['Black', 'White'], Seat: ['Black', 'White'] },
    ['Black/Black', 8_900, 4],
    ['Black/White', 8_900, 4],
    ['White/Black', 9_400, 4],
    ['White/White', 9_400, 4],
  ),
  'Diving Set': variants(
    { Mask: ['Small', 'Large'], Fins: ['36 to 39', '40 to 44'], Color: ['Yellow', 'Black'] },
    ['Small/36 to 39/Yellow', 6_400, 6],
    ['Small/40 to 44/Black', 6_900, 6],
    ['Large/36 to 39/Black', 6_900, 6],
    ['Large/40 to 44/Yellow', 7_200, 6],
  ),
  'Junkanoo Mask': variants({ Color: ['Red', 'Green'] }, ['Red', 2_900, 9], ['Green', 2_900, 2]),
};
