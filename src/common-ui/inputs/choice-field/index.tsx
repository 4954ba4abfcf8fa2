import { useState, type ComponentProps } from 'react';
import { unUnicodeMatch } from '@/core';
import { Drawer, type DrawerItem } from '../../drawers';
import { TextInputBase } from '../text-input-base';

export type Choice = Pick<DrawerItem, 'icon'> & { title: string; value: string };

type ChoiceFieldProps = Omit<
  ComponentProps<typeof TextInputBase.Dropdown>,
  'onPressCallback' | 'value'
> & {
  value: string;
  choices: Choice[];
  onChoose: (value: string) => void;
  onOpen?: () => void;
  /** Whether the choices are still to come. */
  isLoading?: boolean;
  /** A list of a few has no search bar. */
  isSearchable?: boolean;
  /** Of the list; the placeholder when left out. */
  title?: string;
  /** Of the sheet, its list and its search bar. */
  drawerIDs?: { sheet?: string; list: string; search?: string };
};

/** A field whose value is one of many, which can be searched. */
export function ChoiceField({
  value,
  choices,
  onChoose,
  onOpen,
  isLoading,
  isSearchable = true,
  title,
  drawerIDs,
  ...field
}: ChoiceFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const [keyword, setKeyword] = useState('');
  const hasIcons = choices.some(({ icon }) => icon);
  return (
    <>
      <TextInputBase.Dropdown
        {...field}
        value={choices.find((choice) => choice.value === value)?.title ?? ''}
        onPressCallback={() => {
          onOpen?.();
          setOpen(true);
        }}
      />
      <Drawer.SingleSelect
        visible={isOpen}
        onDismiss={() => {
          setOpen(false);
          setKeyword('');
        }}
        title={title ?? field.placeholder}
        data={choices.filter(({ title }) => unUnicodeMatch(title, keyword))}
        itemSelected={{ value }}
        isLoading={isLoading}
        uniqueIdField="value"
        onSelect={(chosen) => onChoose(chosen.value)}
        useSearch={isSearchable}
        searchBar={
          <Drawer.Search
            editable
            value={keyword}
            onChangeText={setKeyword}
            testID={drawerIDs?.search}
          />
        }
        itemVariant="outline-only-bottom"
        isCountryCode={hasIcons}
        isPaddingIcon={hasIcons}
        sheetID={drawerIDs?.sheet}
        testID={drawerIDs?.list ?? `${field.testID}_choice`}
      />
    </>
  );
}
