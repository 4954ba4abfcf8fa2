import { Box } from '../box';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { IconButton as PlainIconButton, type IconButtonProps } from '.';

export default { title: 'Kit/IconButton' };

const IconButton = playable(PlainIconButton, {
  controls: {
    size: 24,
    containerSize: 36,
    mode: ['outlined', 'contained', 'contained-tonal'],
    badge: 0,
    selected: false,
    disabled: false,
    iconColor: '',
    containerColor: '',
  },
  actions: ['onPress'],
});

const { colors, components } = LightTheme;

const basic = {
  icon: 'arrow-left',
  size: 36,
  iconColor: colors.black,
  containerColor: colors.white,
  accessibilityLabel: 'Back',
} as const;

const Row = (given: Partial<IconButtonProps>) => (
  <Box row center gap={16}>
    <IconButton {...basic} {...given} />
  </Box>
);

export const Basic = () => <Row />;
export const Badge = () => (
  <Box row center gap={16}>
    <IconButton {...basic} badge={5} />
    <IconButton {...basic} badge={120} />
    <IconButton {...basic} badge />
    <IconButton {...basic} size="large" badge={5} />
  </Box>
);
export const Disabled = () => <Row disabled />;
export const Outline = () => <Row mode="outlined" />;

export const Modes = () => (
  <Box gap={16}>
    {[false, true].map((selected) => (
      <Box key={String(selected)} row center gap={16}>
        {([undefined, 'outlined', 'contained', 'contained-tonal'] as const).map((mode) => (
          <IconButton
            key={mode ?? 'plain'}
            icon="check"
            mode={mode}
            selected={selected}
            accessibilityLabel={mode ?? 'plain'}
          />
        ))}
      </Box>
    ))}
  </Box>
);

const onPicture = (icon: typeof components.icons.homeWhite, accessibilityLabel: string) => (
  <Box center height={160} radius="lg" backgroundColor={colors.primary60}>
    <IconButton
      size={24}
      containerSize={36}
      containerColor={colors.black30}
      icon={icon}
      accessibilityLabel={accessibilityLabel}
    />
  </Box>
);
export const WhiteBack = () => onPicture(components.icons.whiteBackIcon, 'Back');
export const WhiteCart = () => onPicture(components.icons.cartWhite, 'Cart');
export const WhiteHome = () => onPicture(components.icons.homeWhite, 'Home');
