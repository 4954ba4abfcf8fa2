import { useRef } from 'react';
import { Button } from '../button';
import { Box } from '../box';
import { Text } from '../text';
import { playable } from '../helpers/playable';
import {
  Sheet as PlainSheet,
  SheetHeader as PlainHeader,
  type SheetHandle,
  type SheetProps,
} from '.';

export default { title: 'Drawers/Sheet' };

const Sheet = playable(PlainSheet, {
  controls: { label: '', height: 0, isDraggable: true, closesOnBackdrop: true, closesOnBack: true },
  actions: ['onOpened', 'onDismiss', 'onClosed'],
});

const SheetHeader = playable(PlainHeader, {
  controls: { title: '', hasIconClose: false },
  actions: ['onClose'],
});

function Sample(props: SheetProps) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Box flex center>
      <Button text="Open the sheet" onPress={() => sheet.current?.open()} />
      <Sheet
        ref={sheet}
        label="Terms of the card"
        header={
          <SheetHeader
            hasIconClose
            title="Terms of the card"
            onClose={() => sheet.current?.close()}
          />
        }
        {...props}
      />
    </Box>
  );
}

const paragraphs = (count: number) => (
  <Box padding="4" spacing="3">
    {Array.from({ length: count }, (_, index) => (
      <Text key={index} variants="bodyLarge">
        A card can be loaded at any time. What is loaded is there at once, and nothing is charged
        for it.
      </Text>
    ))}
  </Box>
);

export const Header = () => (
  <Box gap={16}>
    <SheetHeader hasIconClose title="Add cards" onClose={() => undefined} />
    <SheetHeader title="Terms of the card" onClose={() => undefined} />
  </Box>
);
export const FitsItsContent = () => <Sample>{paragraphs(3)}</Sample>;
export const Long = () => <Sample>{paragraphs(30)}</Sample>;
export const WithFooter = () => (
  <Sample
    footer={
      <Box padding="4">
        <Button text="Agree" />
      </Box>
    }
  >
    {paragraphs(30)}
  </Sample>
);
