import { useState } from 'react';
import { Box, playable } from '@/common-ui';
import { PersonRow as PlainPersonRow, PersonToCome } from './PersonRow';

export default { title: 'Connections/PersonRow' };

const PersonRow = playable(PlainPersonRow, { controls: { isChosen: false } });

const nothing = () => undefined;

function Choice() {
  const [isChosen, setChosen] = useState(true);
  return (
    <PersonRow
      person={{ plimName: 'Ben Knowles' }}
      isChosen={isChosen}
      onPress={() => setChosen(!isChosen)}
    />
  );
}

export const States = () => (
  <Box>
    <PersonRow person={{ plimName: 'Ben Knowles' }} onPress={nothing} />
    <PersonRow
      person={{ plimName: 'Harbour Coffee', cityName: 'Nassau', isMerchant: 1 }}
      onPress={nothing}
    />
    <Choice />
    <PersonToCome />
  </Box>
);
