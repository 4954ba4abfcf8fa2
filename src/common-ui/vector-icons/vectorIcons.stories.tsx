import { Box } from '../box';
import { Text } from '../text';
import { playable } from '../helpers/playable';
import { strokes } from './strokes';
import { AppVectorIcons as PlainAppVectorIcons, type Glyph } from '.';

export default { title: 'Icons/Glyphs' };

const AppVectorIcons = playable(PlainAppVectorIcons, { controls: { size: 28, color: '' } });

const glyphs: Glyph[] = [
  { type: 'AntDesign', name: 'close' },
  { type: 'Entypo', name: 'wallet' },
  { type: 'EvilIcons', name: 'bell' },
  { type: 'Feather', name: 'camera' },
  { type: 'FontAwesome', name: 'bank' },
  { type: 'FontAwesome5', name: 'store' },
  { type: 'Fontisto', name: 'shopping-basket' },
  { type: 'Foundation', name: 'burst-sale' },
  { type: 'Ionicons', name: 'gift-outline' },
  { type: 'MaterialCommunityIcons', name: 'qrcode-scan' },
  { type: 'MaterialIcons', name: 'payments' },
  { type: 'Octicons', name: 'shield-check' },
];

/** One of each set. */
export const Sets = () => (
  <Box gap={12}>
    {glyphs.map((glyph) => (
      <Box key={glyph.type} rowAlignCenter gap={16}>
        <AppVectorIcons {...glyph} size={28} />
        <Text variants="body">
          {glyph.type}: {glyph.name}
        </Text>
      </Box>
    ))}
  </Box>
);

export const Lines = () => (
  <Box row wrap gap={24}>
    {Object.keys(strokes).map((name) => (
      <AppVectorIcons key={name} {...({ name } as Glyph)} size={32} />
    ))}
  </Box>
);
