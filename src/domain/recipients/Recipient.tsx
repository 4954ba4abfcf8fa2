import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { scaledSize } from '@/core';
import { Image, TextInputBase } from '@/common-ui';
import type { RecipientRecord } from './recipient';
import { RecipientPicker } from './RecipientPicker';
import { translate } from './texts';

type RecipientProps = Omit<
  ComponentProps<typeof TextInputBase.Dropdown>,
  'value' | 'onChangeText' | 'onPressCallback'
> &
  Pick<ComponentProps<typeof RecipientPicker>, 'flow' | 'hasOptionMe' | 'onScan' | 'prompt'> & {
    value?: RecipientRecord;
    onChangeText: (recipient: RecipientRecord) => void;
  };

/** The field of a form that says who gets it. A touch leads to the search. */
export function Recipient({
  value,
  onChangeText,
  flow,
  hasOptionMe,
  onScan,
  prompt,
  ...field
}: RecipientProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TextInputBase.Dropdown
        label={translate('recipient.title')}
        placeholder={translate('recipient.placeHolderSelect')}
        {...field}
        value={value?.name ?? ''}
        InputLeftElement={
          value?.imageUrl && (
            <Image
              variant="avatar"
              rounded
              source={{ uri: value.imageUrl }}
              style={styles.avatar}
            />
          )
        }
        onPressCallback={() => setOpen(true)}
      />
      <RecipientPicker
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        flow={flow}
        hasOptionMe={hasOptionMe}
        onScan={onScan}
        prompt={prompt}
        onSelect={(recipient) => {
          setOpen(false);
          onChangeText(recipient);
        }}
      />
    </>
  );
}

const side = scaledSize.scale(32);

const styles = StyleSheet.create({ avatar: { width: side, height: side } });
