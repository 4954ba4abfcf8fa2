import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, useRouteParams } from '@/core';
import { Container, Header, LightTheme, Touchable, VerticalList } from '@/common-ui';
import { AccountCard } from '../flow/AccountCard';
import { translate } from '../texts';

const testID = 'PayBillCourtSelectOrderScreen';

/** The orders of a case, one of which is paid. */
export default function CourtOrdersScreen() {
  const { bills } = useRouteParams<'payBillCourtSelectOrderScreen'>();
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('payBillCourt.selectOrder.title')} />}
      testID={`${testID}_container`}
    >
      <VerticalList
        data={bills}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: bill, index }) => (
          <Touchable
            role="button"
            onPress={() => NavigationService.navigate('payBillCourtPaymentDetailsScreen', { bill })}
            testID={`${testID}_order_${index}`}
          >
            <AccountCard bill={bill} testID={`${testID}_order_${index}_card`} />
          </Touchable>
        )}
        ItemSeparatorComponent={Gap}
        style={styles.list}
        contentContainerStyle={styles.orders}
      />
    </Container>
  );
}

const Gap = () => <View style={styles.gap} />;

const { colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.transparent },
  orders: { padding: scaled(sizes.horizontalPadding) },
  gap: { height: scaled(space[4]) },
});
