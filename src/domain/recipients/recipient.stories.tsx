/*
 * Shows a recipient field in its normal, filled, error and read-only states. `Field` keeps the
 * choice in its own state, so a pick shows at once, while the read-only one has a fixed value and
 * a handler that does nothing.
 */
import { useState } from 'react';
import { Box, playable } from '@/common-ui';
import { Recipient as PlainRecipient } from './Recipient';
import type { RecipientRecord } from './recipient';

export default { title: 'Connections/Recipient' };

const Recipient = playable(PlainRecipient, {
  controls: { label: '', prompt: '', messageError: '', hasOptionMe: false },
  actions: ['onScan'],
});

const ben = { fkUser: 1003, name: 'Ben Knowles' };

/**
 * `start` counts only at the first render. A `messageError` that is not empty also turns the
 * status to `Error`.
 */
function Field({ start, ...props }: { start?: RecipientRecord; messageError?: string }) {
  const [recipient, setRecipient] = useState(start);
  return (
    <Recipient
      {...props}
      status={props.messageError ? 'Error' : 'Normal'}
      value={recipient}
      onChangeText={setRecipient}
      hasOptionMe
    />
  );
}

export const States = () => (
  <Box gap={16}>
    <Field />
    <Field start={ben} />
    <Field messageError="Please select Recipient." />
    <Recipient value={ben} onChangeText={() => undefined} status="Readonly" />
  </Box>
);
