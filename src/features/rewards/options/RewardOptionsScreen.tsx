import { useSelector } from 'react-redux';
import { getAppModuleConfiguration, NavigationService, translate } from '@/core';
import { Container, Header, NoResultsFound, TopTabNavigator } from '@/common-ui';
import GiftCardsTab from './GiftCardsTab';
import ProductsTab from './ProductsTab';

/** By the key that the configuration gives a tab. */
const screens = { rewardOptionGiftCards: GiftCardsTab, rewardOptionProducts: ProductsTab };

type RewardOptionsScreenProps = {
  /** Stands in a tab, which nobody leaves by a way back. */
  asTabLayout?: boolean;
};

/** What the member's points are worth in things. They are bought where everything is. */
export default function RewardOptionsScreen({ asTabLayout = false }: RewardOptionsScreenProps) {
  const tabs = useSelector(getAppModuleConfiguration)
    ?.navBars.find(({ key }) => key === 'rewardOptions')
    ?.layouts.find(({ key }) => key === 'reward-options-tabs-bar')?.navBars;
  return (
    <Container
      HeaderComponentContainer={
        <Header
          title={translate('rewardOptions.title')}
          showBackButton={!asTabLayout}
          backButtonOnPress={() => NavigationService.navigate('WalletTab')}
        />
      }
      hasSpaceGradient={false}
      testID="reward_options"
    >
      {tabs ? (
        <TopTabNavigator
          navBars={tabs}
          screens={screens}
          initialTab="rewardOptionGiftCards"
          isScroll={false}
        />
      ) : (
        <NoResultsFound text={translate('noResultsFound')} />
      )}
    </Container>
  );
}
