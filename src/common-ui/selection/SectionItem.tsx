import { memo } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { scaled, scaledSize } from '@/core';
import { iconAt, type IconPath } from '@/icons';
import { BadgeNumber } from '../badge';
import { scaleXStyleRTL } from '../helpers/direction';
import { makeTestAttributes } from '../helpers/testAttributes';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Image } from '../image';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { AppVectorIcons, type Glyph } from '../vector-icons';
import { Row } from './Row';
import { Toggle } from './Toggle';

type SectionItemData = {
  key?: string;
  title?: string;
  subTitle?: string;
  /** Below, in the brand's colour: a price. */
  subTitle2?: string;
  /** What it names depends on the row's `useIconType`. */
  icon?: string;
  mode?: 'only_view' | 'link' | 'toggle' | 'deep_link' | 'collapse';
  /** Whether a row that unfolds is shown unfolded. Its caller then passes the subtitle. */
  isExpand?: boolean;
};

type SectionItemProps = {
  itemData: SectionItemData;
  /** A switch passes the position that is wanted; the other rows pass nothing. */
  onPress?: (isOn: boolean) => void;
  toggleValue?: boolean;
  /** A press anywhere on its row turns the switch, not only one on it. */
  isAllSwitch?: boolean;
  disabled?: boolean;
  /** Icons of the theme, a picture's address, or one of the glyph sets. */
  useIconType?: 'svg' | 'customSvg' | 'image' | NonNullable<Glyph['type']>;
  showBadgeNumber?: boolean;
  numberBadge?: number;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /** Set by the container that it stands in. */
  isFirstSectionItem?: boolean;
  isEndSectionItem?: boolean;
  testID?: string;
};

type IconProps = Pick<SectionItemProps, 'useIconType'> & { icon: string };

function SectionIcon({ icon, useIconType = 'svg' }: IconProps) {
  if (useIconType === 'image') return <Image source={{ uri: icon }} style={styles.picture} />;
  if (useIconType === 'svg' || useIconType === 'customSvg')
    return withIconResizeHOC(iconAt(icon as IconPath), {
      s: sizes[6],
      color: useIconType === 'customSvg' ? colors.black60 : undefined,
    });
  const glyph = { type: useIconType, name: icon } as Glyph;
  return <AppVectorIcons {...glyph} size={scaled(sizes[6])} color={colors.black60} />;
}

const accessories: Partial<Record<string, Glyph & { color: string }>> = {
  link: { type: 'MaterialCommunityIcons', name: 'chevron-right', color: LightTheme.colors.black60 },
  deep_link: { type: 'MaterialIcons', name: 'open-in-new', color: LightTheme.colors.primary },
  folded: {
    type: 'MaterialCommunityIcons',
    name: 'chevron-down',
    color: LightTheme.colors.black60,
  },
  unfolded: {
    type: 'MaterialCommunityIcons',
    name: 'chevron-up',
    color: LightTheme.colors.black60,
  },
};

/** A row of a settings list. Its mode decides what stands at its end and whether it can be pressed. */
function Item({
  itemData,
  onPress,
  toggleValue = false,
  isAllSwitch = false,
  disabled = false,
  useIconType,
  showBadgeNumber = false,
  numberBadge = 0,
  style,
  contentStyle,
  titleStyle,
  subTitleStyle,
  isFirstSectionItem = false,
  isEndSectionItem = false,
  testID = '',
}: SectionItemProps) {
  const { title, subTitle, subTitle2, icon, mode = 'only_view', isExpand = false } = itemData;
  const isToggle = mode === 'toggle';
  const glyph = accessories[mode === 'collapse' ? (isExpand ? 'unfolded' : 'folded') : mode];
  const top = styles.top;

  const row = (
    <View
      style={[
        styles.item,
        isFirstSectionItem && styles.first,
        isEndSectionItem && styles.last,
        style,
        disabled && styles.disabled,
      ]}
    >
      <Row
        title={title}
        titleVariant="bodyLargeBold"
        titleStyle={titleStyle}
        titleLines={0}
        subTitle={subTitle}
        subTitleStyle={subTitleStyle}
        subTitleLines={0}
        textsStyle={contentStyle}
        afterTitle={showBadgeNumber && <BadgeNumber number={Number(numberBadge) || 0} />}
        leading={
          !!icon && (
            <View style={[styles.icon, !!subTitle && top]}>
              <SectionIcon icon={icon} useIconType={useIconType} />
            </View>
          )
        }
        trailing={
          isToggle ? (
            <Toggle
              value={toggleValue}
              onToggle={onPress}
              disabled={disabled}
              aria-label={title}
              testID={testID && `${testID}_toggle`}
            />
          ) : (
            glyph && (
              <View
                style={[mode === 'collapse' && top, { transform: [{ scaleX: scaleXStyleRTL() }] }]}
              >
                <AppVectorIcons {...glyph} size={scaled(sizes[6])} />
              </View>
            )
          )
        }
        onPress={glyph && (() => (onPress as (() => void) | undefined)?.())}
        disabled={disabled}
        aria-expanded={mode === 'collapse' ? isExpand : undefined}
        style={styles.row}
        {...makeTestAttributes(testID)}
      >
        {!!subTitle2 && (
          <Text variants="bodyLargeBold" color={colors.primary}>
            {subTitle2}
          </Text>
        )}
      </Row>
      {!isEndSectionItem && <View style={[styles.line, !!icon && styles.lineBesideIcon]} />}
    </View>
  );
  if (!isAllSwitch) return row;
  // A screen reader and the keyboard have the switch itself.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => disabled || onPress?.(!toggleValue)}
      testID={testID && `${testID}_row`}
    >
      {row}
    </Pressable>
  );
}

const { colors, opacity, sizes, space } = LightTheme;
const corner = scaled(sizes[2]);
const side = scaledSize.verticalScale(sizes[6]);

const styles = StyleSheet.create({
  item: { backgroundColor: colors.white },
  first: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
  last: { borderBottomLeftRadius: corner, borderBottomRightRadius: corner },
  disabled: { opacity: opacity[75] },
  row: { gap: scaled(space[3]), padding: scaled(space[4]) },
  icon: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  top: { alignSelf: 'flex-start' },
  picture: { width: side, height: side },
  line: {
    // On a small phone, less than a point can vanish between two rows.
    height: Math.max(1, scaledSize.verticalScale(1)),
    marginLeft: scaled(space[4]),
    backgroundColor: colors.black12,
  },
  // Lines up with the text.
  lineBesideIcon: { marginLeft: scaled(space[4]) + side + scaled(space[3]) },
});

/** The tag is what a container knows its rows by. */
export const SectionItem = Object.assign(memo(Item), { module: 'section_item' });
