import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { alpha, Drawer, LightTheme, Touchable, withIconResizeHOC } from '@/common-ui';
import { Found } from '@/domain/recipients/recipientCases';
import { translate } from '../texts';

const kinds = [
  { key: Found.all, title: translate('findBusinessAndPeople.filters.all') },
  { key: Found.business, title: translate('findBusinessAndPeople.filters.business') },
  { key: Found.people, title: translate('findBusinessAndPeople.filters.people') },
];

type KindFilterProps = { kind: Found; onChoose: (kind: Found) => void };

/** Narrows the search to people, or to businesses. */
export function KindFilter({ kind, onChoose }: KindFilterProps) {
  const [isOpen, setOpen] = useState(false);
  const isNarrowed = kind !== Found.all;
  return (
    <>
      <Touchable
        aria-label={translate('findBusinessAndPeople.filtersLabel')}
        onPress={() => setOpen(true)}
        style={[styles.button, isNarrowed && styles.narrowed]}
        testID="find-business-and-people_filter"
      >
        {withIconResizeHOC(icons.filterIconCustom, {
          s: 24,
          color: isNarrowed ? colors.primary : colors.grayscale60,
        })}
      </Touchable>
      <Drawer.SingleSelect
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        title={translate('findBusinessAndPeople.filtersLabel')}
        data={kinds}
        itemSelected={{ key: kind }}
        uniqueIdField="key"
        onSelect={({ key }) => onChoose(key)}
        useSearch={false}
        itemVariant="outline-only-bottom"
      />
    </>
  );
}

const { colors, components, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: scaled(space[2]),
    height: scaled(48),
    paddingHorizontal: scaled(space[3]),
    borderWidth: 1,
    borderColor: colors.grayscale12,
    borderRadius: radius.full,
  },
  narrowed: { borderColor: colors.transparent, backgroundColor: alpha(colors.primary, 0.12) },
});
