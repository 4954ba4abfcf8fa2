import { Box } from '../box';
import { playable } from '../helpers/playable';
import {
  Chip as PlainChip,
  ChipCustom as PlainChipCustom,
  ChipSelection as PlainChipSelection,
} from '.';

export default { title: 'Selection/Chip' };

const Chip = playable(PlainChip, {
  controls: { value: '', variant: ['cashback', 'saleoff'], chipColor: '', textColor: '' },
});
const ChipCustom = playable(PlainChipCustom, {
  controls: {
    children: '',
    size: ['small', 'large'],
    viewingMode: ['active', 'disabled', 'readOnly'],
    disabled: false,
    chipColor: '',
    textColor: '',
  },
  actions: ['onPress'],
});
const ChipSelection = playable(PlainChipSelection, {
  controls: { itemDistance: 4, viewingMode: ['active', 'disabled', 'readOnly'] },
});

export const CashBack = () => (
  <Box row center gap={8}>
    <Chip value={1000} variant="cashback" />
    <Chip value={10000} variant="cashback" />
  </Box>
);
export const SaleOff = () => (
  <Box row center>
    <Chip value={30} variant="saleoff" />
  </Box>
);

export const Custom = () => (
  <Box gap={12}>
    <ChipCustom>Small</ChipCustom>
    <ChipCustom size="large">Large</ChipCustom>
    <ChipCustom size="large" onClose={() => undefined}>
      ann@example.com
    </ChipCustom>
    <ChipCustom size="large" onClose={() => undefined} disabled>
      ann@example.com
    </ChipCustom>
  </Box>
);

const friends = ['Ann', 'Barbara', 'Christopher', 'Dean', 'Emilia'];
export const Selection = () => (
  <ChipSelection chips={friends.map((children) => ({ children, onClose: () => undefined }))} />
);
