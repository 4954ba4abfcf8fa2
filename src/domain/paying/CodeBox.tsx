import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { IconButton, LightTheme, Text, withIconResizeHOC } from '@/common-ui';
import { translate } from './texts';

type CodeBoxProps = {
  code: string;
  pin?: string | null;
  /** It is covered until somebody wants to read it. */
  startsCovered?: boolean;
  /** Whether it can be covered. */
  hasCover?: boolean;
  onCopy: () => void;
  testID: string;
};

const button = (icon: ReactNode, label: string, onPress: () => void, testID: string) => (
  <IconButton
    icon={() => icon}
    accessibilityLabel={label}
    size={24}
    isFixSize
    onPress={onPress}
    testID={testID}
  />
);

/** A code, and its PIN where it has one, for a cashier who types them. */
export function CodeBox(props: CodeBoxProps) {
  const { code, pin, startsCovered = false, hasCover = true, onCopy, testID } = props;
  const [isCovered, setCovered] = useState<boolean>();
  const isHidden = isCovered ?? startsCovered;
  const eye = isHidden ? icons.eyesOffCustom : icons.eyesOutCustom;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        {hasCover ? (
          <>
            {button(
              withIconResizeHOC(eye, { s: 24, color: colors.primary }),
              translate(isHidden ? 'giftCardDetail.showCode' : 'giftCardDetail.hideCode'),
              () => setCovered(!isHidden),
              `${testID}_eye`,
            )}
            <View style={styles.line} />
          </>
        ) : (
          // The code stands in the middle all the same.
          <View style={styles.balance} />
        )}
        <View style={styles.code}>
          {isHidden ? (
            withIconResizeHOC(icons.qrCodeOffCustom, { w: 126, h: 10, color: colors.primary })
          ) : (
            <Text
              variants="h4"
              color={colors.primary}
              numberOfLines={1}
              adjustsFontSizeToFit
              testID={`${testID}_code_text`}
            >
              {code}
            </Text>
          )}
        </View>
        <View style={styles.line} />
        {button(
          withIconResizeHOC(icons.copyCustom, { s: 36, color: colors.primary }),
          translate('giftCardDetail.copyCode'),
          onCopy,
          `${testID}_copy`,
        )}
      </View>
      {!!pin && (
        <View style={styles.pin}>
          <Text variants="h4" color={colors.primary} textAlignCenter testID={`${testID}_pin`}>
            {translate('giftCardDetail.pin', { pin })}
          </Text>
        </View>
      )}
    </View>
  );
}

const { colors, components, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.primaryOpacity8,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    padding: scaled(space[2]),
  },
  balance: { width: 24 },
  line: { width: 0.5, height: scaled(space[8]), backgroundColor: colors.primary },
  code: { flex: 1, alignItems: 'center' },
  pin: {
    padding: scaled(space[3]),
    borderTopWidth: 0.5,
    borderTopColor: colors.primary,
  },
});
