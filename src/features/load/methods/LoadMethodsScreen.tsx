import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { NavigationService, scaled, useRouteParams } from '@/core';
import { Container, Content, Header, LightTheme, useAppear } from '@/common-ui';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { AccountType } from '@/domain/cards/vocabulary';
import { getPaymentMethodConfig } from '../loadCases';
import { translate } from '../texts';
import { type Method, methods } from './methods';
import { Tile } from './Tile';

type Offered = Partial<Record<Method['flag'], boolean | null>>;

/** The ways to load a card, as the platform offers them at present. */
export default function LoadMethodsScreen() {
  const { initTargetCardLoadAtStore } = useRouteParams<'paymentMethodExclusiveToQWV'>();
  const target = useOwnCard(initTargetCardLoadAtStore);
  const hasSavingCard = useSelector(getCardListState).some(
    ({ accountType }) => accountType === AccountType.SAVING_CARD,
  );
  const [offered, setOffered] = useState<Offered>({});
  useAppear(async () => {
    const outcome = await getPaymentMethodConfig();
    if (outcome.kind === 'accepted') setOffered(outcome.result ?? {});
    else showError(outcome);
  });
  return (
    <Container HeaderComponentContainer={<Header title={translate('payment.paymentMethod')} />}>
      <Content scrollEnabled contentContainerStyle={styles.tiles}>
        {methods
          .filter(({ flag }) => offered[flag] && (flag !== 'isShowExchange' || hasSavingCard))
          .map((method) => (
            <Tile
              key={method.flag}
              method={method}
              disabled={!target}
              onPress={() => {
                const { opens, params } = method.leadsTo(target!);
                NavigationService.navigate(opens, params);
              }}
            />
          ))}
      </Content>
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  tiles: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
});
