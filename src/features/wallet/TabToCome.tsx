import { Box, Text } from '@/common-ui';

/** For a tab whose feature isn't there yet. */
export const TabToCome = () => (
  <Box flex={1} center padding={6}>
    <Text variants="bodyLarge">This tab isn’t built yet.</Text>
  </Box>
);
