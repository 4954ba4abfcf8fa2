import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  analyticsMixPanelKeyEvent,
  convertToNumberSafely,
  modalName,
  scaled,
  trackEvent,
  unUnicodeMatch,
} from '@/core';
import { alpha, Drawer, LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { translate } from '../texts';
import type { useNearby } from './useNearby';

type CategoryFilterProps = Pick<
  ReturnType<typeof useNearby>,
  'categories' | 'categoryId' | 'setCategoryId'
>;

/** Narrows the merchants to one kind of business. */
export function CategoryFilter({ categories, categoryId, setCategoryId }: CategoryFilterProps) {
  const [isOpen, setOpen] = useState(false);
  const [keyword, setKeyword] = useState('');
  const isNarrowed = categoryId !== -1;
  const choices = [
    { title: translate('shopping.allCategory'), type: -1 },
    ...categories.items.map(({ businessCategoryName, type }) => ({
      title: businessCategoryName ?? '',
      type: type == null ? -1 : convertToNumberSafely(type),
    })),
  ];

  function open() {
    trackEvent(analyticsMixPanelKeyEvent.openModal, { name: modalName.nearByCategoriesList });
    if (!categories.firstLoaded) categories.reload();
    setOpen(true);
  }
  return (
    <>
      <Touchable
        aria-label={translate('shopping.filterCategory')}
        onPress={open}
        style={[styles.button, isNarrowed && styles.narrowed]}
      >
        {withIconResizeHOC(icons.filterIconCustom, {
          s: 24,
          color: isNarrowed ? colors.primary : colors.grayscale60,
        })}
        {isNarrowed && (
          <Text variants="caption" color={colors.white} style={styles.badge}>
            1
          </Text>
        )}
      </Touchable>
      <Drawer.SingleSelect
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        title={translate('shopping.filterCategory')}
        data={choices.filter(({ title }) => unUnicodeMatch(title, keyword.trim()))}
        itemSelected={{ type: categoryId }}
        uniqueIdField="type"
        onSelect={({ type }) => setCategoryId(type)}
        searchBar={<Drawer.Search editable value={keyword} onChangeText={setKeyword} />}
        itemVariant="outline-only-bottom"
      />
    </>
  );
}

const { colors, components, radius, space } = LightTheme;
const { icons } = components;
const badge = scaled(24);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[1]),
    marginLeft: scaled(space[2]),
    height: scaled(48),
    paddingHorizontal: scaled(space[3]),
    borderWidth: 1,
    borderColor: colors.grayscale12,
    borderRadius: radius.full,
  },
  narrowed: { borderColor: colors.transparent, backgroundColor: alpha(colors.primary, 0.12) },
  badge: {
    width: badge,
    height: badge,
    lineHeight: badge,
    borderRadius: badge / 2,
    textAlign: 'center',
    overflow: 'hidden',
    backgroundColor: colors.primary,
  },
});
