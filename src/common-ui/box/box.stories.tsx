import { LightTheme } from '../theme';
import { Text } from '../text';
import { playable } from '../helpers/playable';
import { Box as PlainBox, HStack, Spacer, VStack } from '.';

export default { title: 'Kit/Box' };

const Box = playable(PlainBox, {
  controls: { width: 48, height: 48, radius: 0, opacity: 1, backgroundColor: '' },
});

const { colors } = LightTheme;
const tile = { width: 48, height: 48, radius: 'lg', backgroundColor: colors.primary40 } as const;

export const Stacks = () => (
  <VStack gap={24}>
    <HStack spacing="2">
      <Box {...tile} />
      <Box {...tile} />
      <Spacer />
      <Box {...tile} />
    </HStack>
    <VStack spacing="2">
      <Box {...tile} />
      <Box {...tile} width="full" />
    </VStack>
    <Box center height={96} backgroundColor={colors.grayscale4}>
      <Box {...tile} round />
    </Box>
  </VStack>
);

export const Shadows = () => (
  <VStack gap={24}>
    {(['1', '2', '3', '4', '5', '8'] as const).map((shadow) => (
      <Box key={shadow} shadow={shadow} radius="lg" padding="4" backgroundColor={colors.background}>
        <Text variants="body">Height {shadow}</Text>
      </Box>
    ))}
  </VStack>
);
