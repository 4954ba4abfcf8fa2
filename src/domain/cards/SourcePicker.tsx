import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Drawer, LightTheme, Text, Touchable, useLatest } from '@/common-ui';
import { keyboard } from '@/platform/keyboard';
import { SourceRow } from './SourceRow';
import type { Source } from './source';
import { translate } from './texts';

export type SourcePickerStyles = {
  /** Draws a line above, for a ground that doesn't set it apart. */
  isShowSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  headerSectionStyle?: StyleProp<ViewStyle>;
  /** Of what the strip holds. */
  containerListStyle?: StyleProp<ViewStyle>;
};

type SourcePickerProps = SourcePickerStyles & {
  sources: Source[];
  /** The `id` of the one that pays. It moves when the owner says so, never by a touch alone. */
  selected?: string;
  onSelect?: (id: string) => void;
  disabled?: boolean;
  testID?: string;
};

/** In milliseconds. */
const stepTime = 300;

/** The strip of what a payment can be paid with, and all of it in a drawer. */
export function SourcePicker({
  sources,
  selected,
  onSelect,
  disabled = false,
  isShowSeparator,
  style,
  headerSectionStyle,
  containerListStyle,
  testID = 'payment_card',
}: SourcePickerProps) {
  const strip = useRef<FlatList<Source>>(null);
  const [isOpen, setOpen] = useState(false);

  function choose(id: string) {
    keyboard.dismiss();
    onSelect?.(id);
  }

  const showSelected = useLatest(() => {
    const index = sources.findIndex(({ id }) => id === selected);
    if (index >= 0)
      strip.current?.scrollToIndex({ index, viewOffset: scaled(space[4]), animated: true });
  });
  useEffect(() => showSelected(), [showSelected, selected, sources.length]);

  // Tabbing through the tiles pushes the strip along. Who tabs on sees again what pays.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  return (
    <View
      style={[styles.panel, isShowSeparator && styles.separated, style]}
      pointerEvents={disabled ? 'none' : 'auto'}
      onFocus={() => clearTimeout(leaving.current)}
      onBlur={() => (leaving.current = setTimeout(showSelected))}
    >
      <View style={[styles.heading, headerSectionStyle]}>
        <Text variants="h6">{translate('payment.paymentMethod')}</Text>
        {sources.length > 1 && (
          <Touchable
            onPress={() => {
              keyboard.dismiss();
              setOpen(true);
            }}
            disabled={disabled}
            reach={12}
            testID={`${testID}_button_view_all`}
          >
            <Text variants="body" color={colors.primary} testID={`${testID}_text_view_all`}>
              {translate('viewAll')}
            </Text>
          </Touchable>
        )}
      </View>
      <FlatList
        ref={strip}
        horizontal
        role="radiogroup"
        data={sources}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item, index }) => (
          <SourceRow
            {...item}
            isSelected={item.id === selected}
            onPress={() => choose(item.id)}
            style={styles.card}
            testID={`${testID}_item_${index}`}
          />
        )}
        // Tiles are laid out on the way there: one far away is reached in several steps.
        onScrollToIndexFailed={({ index, averageItemLength }) => {
          strip.current?.scrollToOffset({ offset: index * averageItemLength, animated: true });
          setTimeout(showSelected, stepTime);
        }}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.strip, containerListStyle]}
      />
      <Drawer.SingleSelectWithoutSearch
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        title={translate('payment.paymentMethod')}
        titleVariants="bodyLargeBold"
        // The digits behind a long name tell cards apart.
        isMultiLine
        data={sources.map(({ id, title, subTitle, image, icon }) => ({
          id,
          title,
          subTitle,
          ...(image ? { image: { source: { uri: image } } } : { icon }),
          isSelected: id === selected,
        }))}
        onSelect={({ id }) => choose(id)}
      />
    </View>
  );
}

const { borderWidths, colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  panel: { borderRadius: scaled(radius.lg), backgroundColor: colors.background },
  separated: { borderTopWidth: borderWidths.tiny, borderTopColor: colors.black12 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', padding: scaled(space[4]) },
  strip: {
    gap: scaled(space[2]),
    paddingHorizontal: scaled(space[4]),
    paddingBottom: scaled(space[4]),
  },
  card: { minWidth: scaledSize.scale(220), maxWidth: scaledSize.scale(300) },
});
