import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { NavigationService, scaled, useRouteParams } from '@/core';
import { Container, Header, LightTheme, useItemsList, VerticalList } from '@/common-ui';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { AccountType } from '@/domain/cards/vocabulary';
import { getPaymentMethodConfig } from '../loadCases';
import { translate } from '../texts';
import { methods } from './methods';
import { Tile } from './Tile';

async function askForMethods() {
  const outcome = await getPaymentMethodConfig();
  if (outcome.kind !== 'accepted') return outcome;
  const items = methods.filter(({ flag }) => outcome.result?.[flag]);
  return { ...outcome, result: { items, totalPages: 1 } };
}

/** The ways to load a card, as the platform offers them at present. */
export default function LoadMethodsScreen() {
  const { initTargetCardLoadAtStore } = useRouteParams<'paymentMethodExclusiveToQWV'>();
  const { card: target } = useOwnCard(initTargetCardLoadAtStore);
  const hasSavingCard = useSelector(getCardListState).some(
    ({ accountType }) => accountType === AccountType.SAVING_CARD,
  );
  const list = useItemsList({ ask: askForMethods, filters: {}, renewOn: ['return'] });
  const items = list.items.filter(({ flag }) => flag !== 'isShowExchange' || hasSavingCard);
  return (
    <Container HeaderComponentContainer={<Header title={translate('payment.paymentMethod')} />}>
      <VerticalList
        list={{ ...list, items }}
        renderItem={({ item }) => (
          <Tile
            method={item}
            disabled={!target}
            onPress={() => {
              const { opens, params } = item.leadsTo(target!);
              NavigationService.navigate(opens, params);
            }}
          />
        )}
        ListEmptyComponent={list.firstLoaded ? <></> : undefined}
        contentContainerStyle={styles.tiles}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  tiles: { padding: scaled(LightTheme.sizes.horizontalPadding) },
});
