import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  alpha,
  Chevron,
  concatTestID,
  Image,
  LightTheme,
  Row,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import type { Source } from './source';

export type SourceRowProps = Partial<Source> & {
  isSelected?: boolean;
  /** A press opens something, in place of choosing it. */
  leadsOn?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** Says under the row why it won't do. */
  problem?: string;
  /** In place of the subtitle. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  subTitleTestID?: string;
};

/** A card, an account or a place that money comes from or goes to. */
export function SourceRow({
  title,
  subTitle,
  image,
  icon,
  isSelected = false,
  leadsOn = false,
  disabled = false,
  onPress,
  problem,
  children,
  style,
  testID = '',
  subTitleTestID = concatTestID(testID, 'sub_title'),
}: SourceRowProps) {
  const picture = image ? (
    <Image source={{ uri: image }} rounded style={styles.picture} />
  ) : (
    icon && withIconResizeHOC(icon, { s: 40 })
  );
  const row = (
    <Row
      {...(onPress && !leadsOn && { role: 'radio', 'aria-checked': isSelected })}
      onPress={onPress}
      trailing={leadsOn && <Chevron />}
      disabled={disabled}
      leading={
        <View testID={concatTestID(testID, 'image_base')} style={styles.picture}>
          {picture}
        </View>
      }
      title={title}
      titleVariant="bodyLargeBold"
      titleLines={2}
      titleTestID={concatTestID(testID, 'title')}
      subTitle={subTitle}
      subTitleTestID={subTitleTestID}
      textsStyle={styles.texts}
      style={[
        styles.row,
        isSelected && styles.selected,
        disabled && styles.disabled,
        !problem && style,
      ]}
      testID={testID}
    >
      {children}
    </Row>
  );
  if (!problem) return row;
  return (
    <View style={style}>
      {row}
      <Text
        variants="body"
        color={colors.warning}
        style={styles.problem}
        testID={concatTestID(testID, 'error_message')}
      >
        {problem}
      </Text>
    </View>
  );
}

const { borderWidths, colors, radius, sizes, space } = LightTheme;
const side = scaledSize.verticalScale(sizes[10]);

const styles = StyleSheet.create({
  row: {
    minHeight: scaledSize.verticalScale(sizes[16]),
    gap: scaled(space[3]),
    paddingVertical: scaled(space[2]),
    paddingLeft: scaled(space[3]),
    paddingRight: scaled(space[4]),
    borderWidth: borderWidths.tiny,
    borderRadius: scaled(radius.lg),
    borderColor: colors.black12,
    backgroundColor: colors.white,
  },
  // A tile is as wide as they are. On a phone, the row's own `flex: 1` would count them as nothing.
  texts: { flex: 0, flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  selected: { borderColor: colors.primary, backgroundColor: alpha(colors.primary, 0.04) },
  disabled: { opacity: 0.3 },
  picture: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  problem: { paddingTop: scaled(space[1]) },
});
