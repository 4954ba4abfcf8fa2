import { useState } from 'react';
import { Drawer, FilterButton } from '@/common-ui';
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
  return (
    <>
      <FilterButton
        label={translate('findBusinessAndPeople.filtersLabel')}
        isNarrowed={kind !== Found.all}
        onPress={() => setOpen(true)}
        testID="find-business-and-people_filter"
      />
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
