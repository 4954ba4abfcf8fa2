import { StyleSheet } from 'react-native';
import { scaled, type TabScreenProps } from '@/core';
import {
  Container,
  Drawer,
  getConfigurableColor,
  Header,
  IconButton,
  later,
  LightTheme,
  Loading,
  TopTabNavigator,
} from '@/common-ui';
import {
  LoyaltyCardsTab,
  PointsTab,
  RewardGiftCardsTab,
  RewardProductsTab,
} from '@/features/rewards/offers';
import CardsTab from './CardsTab';
import { membersOnly } from './membersOnly';
import { translate } from './texts';
import { useWallet } from './useWallet';

/** By the key that the server's configuration gives a tab. */
const screens = {
  cards: CardsTab,
  giftCards: later(() => import('./gift-cards/GiftCardsTab')),
  walletCoupons: later(() => import('./coupons/CouponsTab')),
  tickets: later(() => import('./tickets/TicketsTab')),
  loyaltyCards: membersOnly(LoyaltyCardsTab),
  punchCards: membersOnly(LoyaltyCardsTab),
  points: membersOnly(PointsTab),
  rewardOptionGiftCards: membersOnly(RewardGiftCardsTab),
  rewardOptionProducts: membersOnly(RewardProductsTab),
};

/** What a member holds, kind by kind. */
export default function WalletScreen({ layoutConfig }: TabScreenProps) {
  const wallet = useWallet();
  const tabs = layoutConfig
    .find(({ key }) => key === 'wallet-tabs-bar')
    // A newer server may know more of them.
    ?.navBars?.filter(({ key }) => key in screens);
  const color = getConfigurableColor(LightTheme);

  const addButton = wallet.isAdding ? (
    <Loading size="small" color={color} style={styles.adding} />
  ) : (
    <IconButton
      accessibilityLabel={translate('wallet.addCard')}
      icon={icons.addCardIconCustom}
      iconColor={color}
      onPress={wallet.showWays}
      style={styles.button}
      testID="wallet_add_cards"
    />
  );
  return (
    <Container
      HeaderComponentContainer={
        <Header
          title={translate('wallet.title')}
          showBackButton={false}
          rightActionComponent={wallet.canAdd && addButton}
        />
      }
      hasSpaceGradient={false}
      testID="wallet_screen"
    >
      {tabs && (
        <TopTabNavigator
          navBars={tabs}
          screens={screens}
          initialTab={wallet.firstTab}
          onTabChange={wallet.setTab}
          isScroll
        />
      )}
      <Drawer.SingleSelectWithoutSearch
        visible={wallet.isChoosing}
        onDismiss={wallet.hideWays}
        title={translate('wallet.addCard')}
        titleVariants="bodyLargeBold"
        data={wallet.ways}
        onSelect={wallet.add}
      />
    </Container>
  );
}

const { icons } = LightTheme.components;

const styles = StyleSheet.create({
  button: { margin: 0 },
  adding: { padding: scaled(LightTheme.space[2]) },
});
