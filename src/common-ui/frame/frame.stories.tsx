import { Box } from '../box';
import { Button } from '../button';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { Container, Content, Divider, Footer, Header as PlainHeader, type HeaderProps } from '.';

export default { title: 'Frame/Screen', isScreen: true };

const Header = playable(PlainHeader, {
  controls: {
    title: '',
    numberOfLinesTitle: 1,
    showBackButton: true,
    showHomeButton: false,
    translucent: false,
    isDark: false,
  },
});

const { colors } = LightTheme;

const rows = (count: number) =>
  Array.from({ length: count }, (_, index) => (
    <Box key={index}>
      <Box paddingVertical="4" rowAlignCenter justifyContent="space-between">
        <Text variants="bodyLarge">Transaction {index + 1}</Text>
        <Text variants="bodyLargeBold">$ {(index + 1) * 12}.50</Text>
      </Box>
      <Divider />
    </Box>
  ));

const screen = (header: HeaderProps, count = 5) => (
  <Container HeaderComponentContainer={Header} headerComponentProps={header}>
    <Content scrollEnabled>{rows(count)}</Content>
    <Footer paddingTop="4" paddingBottom="4">
      <Button text="Pay" />
    </Footer>
  </Container>
);

export const Whole = () => screen({ title: 'Cards', showHomeButton: true });
export const Scrolling = () => screen({ title: 'Transactions' }, 40);
export const LongTitle = () =>
  screen({
    title: 'Payments to Bahama Breeze Grocers & Sons in the last thirty days',
    showHomeButton: true,
  });

export const OverPicture = () => (
  <Container
    headerComponentProps={{ title: 'Scan to pay', translucent: true, isDark: true }}
    CustomHeaderComponentContainer={Header}
    hasSpaceGradient={false}
  >
    <Box flex={1} backgroundColor={colors.black87} />
  </Container>
);
