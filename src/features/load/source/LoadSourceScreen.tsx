import { StyleSheet, View } from 'react-native';
import { AppConfig, NavigationService, scaled } from '@/core';
import { Container, Divider, Header, LightTheme } from '@/common-ui';
import { CardItemList, sourcesFor } from '@/domain/cards/CardItemList';
import { CashAtStoreWidget } from '@/domain/cards/CashAtStoreWidget';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { SourceRow } from '@/domain/cards/SourceRow';
import { AccountType } from '@/domain/cards/vocabulary';
import { translate } from '../texts';
import { useLoadSource } from './useLoadSource';

/** The ways to load a card without another one. */
const OtherWays = ({ targetCard }: { targetCard?: CardRecord }) => (
  <View style={styles.ways}>
    <CashAtStoreWidget
      disabled={!targetCard}
      onPress={() => targetCard && NavigationService.navigate('loadInStore', { targetCard })}
      testID="payment_method"
    />
    {AppConfig.LOAD_WITH_POINTS && targetCard?.accountType === AccountType.DEFAULT_CASH_CARD && (
      <SourceRow
        leadsOn
        icon={LightTheme.components.icons.loadWithPoints}
        title={translate('payment.loadWithPoints.title')}
        subTitle={translate('payment.loadWithPoints.loadWithPointsDecs')}
        onPress={() => NavigationService.navigate('loadWithPointsScreen', { targetCard })}
        testID="payment_method_load_with_points_widget_button"
        subTitleTestID="payment_method_load_with_points_widget_decs"
      />
    )}
  </View>
);

/** Where the money comes from that a card is loaded with. */
export default function LoadSourceScreen() {
  const { list, interactionType, targetCard, isQWV } = useLoadSource();
  const hasOtherWays = interactionType === 'load' && !isQWV;
  const title = isQWV ? 'payment.paymentMethodQWV.titlePaymentMethod' : 'payment.paymentMethod';
  return (
    <Container HeaderComponentContainer={<Header title={translate(title)} />}>
      <CardItemList
        list={list}
        interactionType={interactionType}
        targetCard={targetCard}
        disabled={!targetCard}
        {...(hasOtherWays && {
          ListEmptyComponent: list.isWaiting ? undefined : <></>,
          ListFooterComponent: (
            <>
              {sourcesFor(list.items, targetCard).length > 0 && <Divider />}
              <OtherWays targetCard={targetCard} />
            </>
          ),
        })}
        testID="payment_method_card_list"
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  ways: { gap: scaled(LightTheme.space[4]), paddingTop: scaled(LightTheme.space[4]) },
});
