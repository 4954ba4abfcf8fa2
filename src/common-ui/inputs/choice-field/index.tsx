import { useState, type ComponentProps } from 'react';
import { unUnicodeMatch } from '@/core';
import { Drawer, type DrawerItem } from '../../drawers';
import { TextInputBase } from '../text-input-base';

export type Choice = Pick<DrawerItem, 'icon'> & {
  title: string;
  value: string;
  /** It is also found by this, such as a country by its calling code. */
  alsoFoundBy?: string | null;
};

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
  /** In a long list, what is chosen is seen at once. */
  isChosenFirst?: boolean;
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
  isChosenFirst = false,
  title,
  drawerIDs,
  ...field
}: ChoiceFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const [keyword, setKeyword] = useState('');
  const isChosen = (choice: Choice) => choice.value === value;
  const found = choices.filter(
    ({ title, alsoFoundBy }) =>
      unUnicodeMatch(title, keyword) || unUnicodeMatch(alsoFoundBy ?? '', keyword),
  );
  const hasIcons = choices.some(({ icon }) => icon);
  return (
    <>
      <TextInputBase.Dropdown
        {...field}
        value={choices.find(isChosen)?.title ?? ''}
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
        data={
          isChosenFirst
            ? [...found.filter(isChosen), ...found.filter((choice) => !isChosen(choice))]
            : found
        }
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
