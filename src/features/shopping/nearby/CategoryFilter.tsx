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
import { Drawer, FilterButton, LightTheme, Text } from '@/common-ui';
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
      <FilterButton
        label={translate('shopping.filterCategory')}
        isNarrowed={isNarrowed}
        onPress={open}
      >
        {isNarrowed && (
          <Text variants="caption" color={colors.white} style={styles.badge}>
            1
          </Text>
        )}
      </FilterButton>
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

const { colors } = LightTheme;
const badge = scaled(24);

const styles = StyleSheet.create({
  badge: {
    width: badge,
    lineHeight: badge,
    borderRadius: badge / 2,
    textAlign: 'center',
    overflow: 'hidden',
    backgroundColor: colors.primary,
  },
});
