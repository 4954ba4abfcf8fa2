import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { busy } from '../helpers/busy';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { Loading } from '../loading/Loading';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable, type TouchableProps } from '../touchable';
import { looks, type ButtonType } from './looks';

export type { ButtonType };

export type ButtonProps = Omit<TouchableProps, 'children'> & {
  type?: ButtonType;
  size?: 'default' | 'small';
  text?: string;
  textColor?: string;
  loading?: boolean;
  /** Shown in place of `text` while loading. */
  loadingText?: string;
  iconLeading?: ReactNode;
  iconTrailing?: ReactNode;
  /** Of the button itself: its place and width. */
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** False leaves the height as the design has it, on every screen. */
  needScaleSize?: boolean;
};

/** While loading it takes no presses, unless `disabled` is given and says otherwise. */
export function Button({
  type = 'primary',
  size = 'default',
  text,
  textColor,
  loading = false,
  loadingText,
  iconLeading,
  iconTrailing,
  containerStyle,
  style,
  contentStyle,
  labelStyle,
  needScaleSize = true,
  disabled,
  testID = 'button',
  ...rest
}: ButtonProps) {
  const [isPressed, setPressed] = useState(false);
  const isSmall = size !== 'default';
  const { label, resting, pressed, fades = false } = looks[type];
  const color = textColor || label;

  return (
    <View
      style={[
        styles.fill,
        isSmall ? styles.small : styles.default,
        !needScaleSize && (isSmall ? styles.smallUnscaled : styles.defaultUnscaled),
        isPressed ? pressed : resting,
        (disabled || loading) && styles.dimmed,
        containerStyle,
      ]}
      {...makeTestAttributes(testID)}
    >
      <Touchable
        dims={fades}
        reach={isSmall ? 7 : undefined}
        disabled={disabled ?? loading}
        {...busy(loading)}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        {...rest}
        style={[
          styles.content,
          isSmall ? styles.smallSides : styles.defaultContent,
          !!iconLeading && (isSmall ? styles.smallLeading : styles.defaultLeading),
          !!iconTrailing && (isSmall ? styles.smallTrailing : styles.defaultTrailing),
          style,
          contentStyle,
        ]}
        {...makeTestAttributes(concatTestID(testID, 'button'))}
      >
        {iconLeading}
        {loading && (
          <Loading
            size="small"
            color={color}
            scale={isSmall ? '67%' : '80%'}
            testID={concatTestID(testID, 'loading_indicator')}
          />
        )}
        <Text
          variants={isSmall ? 'bodyBold' : 'bodyLargeBold'}
          color={color}
          numberOfLines={2}
          style={labelStyle ? [styles.label, labelStyle] : styles.label}
          testID={concatTestID(testID, 'content_label')}
        >
          {(loading && loadingText) || text}
        </Text>
        {iconTrailing}
      </Touchable>
    </View>
  );
}

const { space, borderWidths, opacity } = LightTheme;

const styles = StyleSheet.create({
  fill: { borderRadius: borderWidths.large, justifyContent: 'center' },
  default: { minWidth: scaledSize.scale(94), height: scaledSize.verticalScale(48) },
  defaultUnscaled: { height: 48 },
  small: { minWidth: scaledSize.scale(64), minHeight: scaledSize.verticalScale(32) },
  smallUnscaled: { minHeight: 32 },
  dimmed: { opacity: opacity[40] },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(space[2]),
  },
  // An icon stands nearer to the edge than a label does.
  defaultContent: {
    flexGrow: 1,
    paddingLeft: scaled(space[6]),
    paddingRight: scaled(space[6]),
  },
  defaultLeading: { paddingLeft: scaled(space[4]) },
  defaultTrailing: { paddingRight: scaled(space[4]) },
  smallSides: {
    paddingLeft: scaled(space[3]),
    paddingRight: scaled(space[3]),
    paddingVertical: scaled(space[1.5]),
  },
  smallLeading: { paddingLeft: scaled(space[2]) },
  smallTrailing: { paddingRight: scaled(space[2]) },
  label: { flexShrink: 1, textAlign: 'center' },
});
