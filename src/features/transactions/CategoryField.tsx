import { useState } from 'react';
import { analyticsMixPanelKeyEvent, modalName, trackEvent, unUnicodeMatch } from '@/core';
import { Drawer, TextInputBase, useItemsList } from '@/common-ui';
import type { TransactionCategoryItem } from '@/domain/transactions/records';
import { getTransactionCategoryList } from '@/domain/transactions/transactionCases';
import { translate } from './texts';

type CategoryFieldProps = {
  /** Nothing stands for all, as the server's first category does. */
  value?: TransactionCategoryItem;
  onChange: (category?: TransactionCategoryItem) => void;
};

/** To narrow the history to one kind of transactions. */
export function CategoryField({ value, onChange }: CategoryFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const [keyword, setKeyword] = useState('');
  const { items, firstLoaded, reload } = useItemsList({
    threadId: 'transactionCategories',
    ask: getTransactionCategoryList,
    filters: {},
  });
  const categories = items.map(({ title, type }) => ({
    title: translate.any(title),
    type: type ?? '',
  }));
  const all = categories[0];

  function open() {
    trackEvent(analyticsMixPanelKeyEvent.openModal, { name: modalName.transactionCategoriesList });
    if (!firstLoaded) reload();
    setOpen(true);
  }
  return (
    <>
      <TextInputBase.Dropdown
        value={value?.title || all?.title || translate('transactionCategory.all')}
        onPressCallback={open}
        testID="transaction_category"
      />
      <Drawer.SingleSelect
        visible={isOpen}
        onDismiss={() => {
          setOpen(false);
          setKeyword('');
        }}
        title={translate('transaction.lbCategory')}
        data={categories.filter(({ title }) => unUnicodeMatch(title, keyword))}
        itemSelected={{ type: value?.type ?? all?.type }}
        uniqueIdField="type"
        onSelect={(chosen) => onChange(chosen.type === all?.type ? undefined : chosen)}
        searchBar={<Drawer.Search editable value={keyword} onChangeText={setKeyword} />}
        itemVariant="outline-only-bottom"
        testID="transaction_categories"
      />
    </>
  );
}
