import { Box } from '../box';
import { LightTheme } from '../theme';
import { AppVectorIcons } from '../vector-icons';
import { playable } from '../helpers/playable';
import { Button as PlainButton, type ButtonType } from '.';

export default { title: 'Kit/Button' };

const Button = playable(PlainButton, {
  controls: {
    text: 'Pay',
    type: ['primary', 'secondary', 'linked', 'success', 'error', 'warning', 'outline'],
    size: ['default', 'small'],
    loading: false,
    loadingText: '',
    disabled: false,
  },
  actions: ['onPress'],
});

const types: ButtonType[] = ['primary', 'secondary', 'linked', 'success', 'error', 'warning'];
const column = { gap: 16 };

export const Default = () => <Button text="Default" />;
export const Disabled = () => <Button text="Disabled" disabled />;
export const Loading = () => <Button text="Loading" loading disabled />;

export const Types = () => (
  <Box {...column}>
    {types.map((type) => (
      <Button key={type} type={type} text={type} />
    ))}
    <Box backgroundColor={LightTheme.colors.primary} padding="4">
      <Button type="outline" text="outline" />
    </Box>
  </Box>
);

export const TypesAtWork = () => (
  <Box {...column}>
    {types.map((type) => (
      <Button key={type} type={type} text={type} loadingText="Paying …" loading />
    ))}
  </Box>
);

export const Small = () => (
  <Box row wrap gap={16}>
    {types.map((type) => (
      <Button key={type} type={type} size="small" text={type} />
    ))}
    <Button size="small" text="Paying" loading />
    <Button size="small" text="Closed" disabled />
  </Box>
);

const icon = (name: 'check' | 'chevron-right') => (
  <AppVectorIcons type="MaterialCommunityIcons" name={name} size={20} color="white" />
);
export const Icons = () => (
  <Box {...column}>
    <Button text="Leading" iconLeading={icon('check')} />
    <Button text="Trailing" iconTrailing={icon('chevron-right')} />
  </Box>
);

export const LongText = () => (
  <Box {...column}>
    <Button text="Load money with the card that ends in 4242 and pay the rest with points at the store" />
    <Button
      type="secondary"
      text="Load money with the card that ends in 4242 and pay the rest with points at the store"
    />
    <Box width={140}>
      <Button size="small" text="Donaudampfschifffahrtsgesellschaft" />
    </Box>
  </Box>
);
