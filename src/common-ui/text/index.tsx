import type { Ref } from 'react';
import {
  StyleSheet,
  Text as NativeText,
  type StyleProp,
  type TextInstance,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';
import { madeOnce } from '../helpers/madeOnce';
import { pressKeys } from '../helpers/pressKeys';
import { makeTestAttributes } from '../helpers/testAttributes';
import { LightTheme } from '../theme';
import { alpha } from '../theme/alpha';
import { hasFigures } from './figures';
import { cutAt } from './highlight';
import { Spoken } from './Spoken';
import { typeStyle, type TypeOptions } from './variants';

export { FontScaleType, TextVariants, type TextVariant } from './variants';

export type TextProps = NativeTextProps &
  TypeOptions & {
    ref?: Ref<TextInstance>;
    /** Ends the text with the mark of a field that must be filled. */
    required?: boolean;
    /** A fragment of the content to mark, where it first occurs. */
    textHighLight?: string;
    textHightLightStyle?: StyleProp<TextStyle>;
  };

/**
 * The one text of the application. `fontSize` is scaled for the screen; whatever stands in `style` wins
 * and is drawn as it is. The system's own text size doesn't apply.
 */
export function Text({
  variants,
  color,
  fontSize,
  fontScale,
  marginBottom,
  textAlignCenter,
  style,
  required,
  textHighLight,
  textHightLightStyle,
  testID,
  children,
  ...rest
}: TextProps) {
  const type = { variants, color, fontSize, fontScale, marginBottom, textAlignCenter };
  const isTabular = hasFigures(children);
  const mayBeCut = textAlignCenter && (rest.numberOfLines ?? 1) > 1;
  const own = madeOnce(
    `text ${variants} ${color} ${fontSize} ${fontScale} ${marginBottom} ${textAlignCenter} ${isTabular}`,
    () => typeStyle({ ...type, isTabular }),
  );
  const cut =
    textHighLight && typeof children === 'string' ? cutAt(children, textHighLight) : undefined;
  return (
    <NativeText
      accessibilityRole={rest.onPress && 'button'}
      {...(rest.onPress &&
        rest.accessibilityRole !== 'none' && {
          tabIndex: 0,
          ...pressKeys(['Enter', ' '], rest.onPress),
        })}
      {...rest}
      allowFontScaling={false}
      style={style || mayBeCut ? [own, mayBeCut && wholeDots, style] : own}
      {...(testID && makeTestAttributes(testID))}
    >
      {cut ? (
        <>
          {cut[0]}
          <NativeText
            allowFontScaling={false}
            style={[own, style, styles.highlight, textHightLightStyle]}
          >
            {cut[1]}
          </NativeText>
          {cut[2]}
        </>
      ) : (
        children
      )}
      {rest.role === 'alert' && typeof children === 'string' && <Spoken text={children} />}
      {required && (
        <NativeText allowFontScaling={false} style={styles.required}>
          *
        </NativeText>
      )}
    </NativeText>
  );
}

// A browser centres the last line without its dots, and would cut them off at the side.
const wholeDots = { overflowX: 'visible' } as TextStyle;

const { colors, styles: named } = LightTheme;
const styles = StyleSheet.create({
  highlight: { backgroundColor: alpha(colors.warning, 0.24) },
  required: { ...named.body2, color: colors.error },
});
