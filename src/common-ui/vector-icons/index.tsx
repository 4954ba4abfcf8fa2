import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgText } from '@/icons';
import { strokes } from './strokes';
import { VectorIcon, type Glyph } from './sets';

export { VectorIcon, type Glyph, type GlyphName } from './sets';

type AppVectorIconsProps = Glyph & {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const square = (side: number) => ({ width: side, height: side });

const draw = (path: string, color: string, width: number) =>
  `<svg viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg"><path d="${path}" ` +
  `stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

/** A glyph of one of the well-known sets, by its name there. */
export function AppVectorIcons({
  type = 'MaterialIcons',
  name,
  size = 12,
  color = 'black',
  style,
  testID,
}: AppVectorIconsProps) {
  const stroke = strokes[name];
  if (stroke)
    return (
      <View style={style} testID={testID}>
        <SvgText text={draw(stroke, color, name === 'check-bold' ? 3.2 : 1.9)} {...square(size)} />
      </View>
    );
  const GlyphOfSet = VectorIcon[type];
  return <GlyphOfSet name={name} size={size} color={color} style={style} testID={testID} />;
}
