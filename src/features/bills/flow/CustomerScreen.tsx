import { StyleSheet } from 'react-native';
import { scaled, useRouteParams } from '@/core';
import { Container, Content, Header, LightTheme, Panel, Text } from '@/common-ui';
import { translate } from '../texts';
import { FactRows } from './FactRows';
import { useTestIDs } from './testIDs';

/** All that a biller tells of its customer. */
export default function BillCustomerScreen() {
  const { bill } = useRouteParams<'billPayAlivCustomerInfo'>();
  const idOf = useTestIDs();
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('aliv.customerInfo')} />}
      testID={idOf('container')}
    >
      <Content scrollEnabled contentContainerStyle={styles.body} testID={idOf('content')}>
        <Panel>
          <Text variants="bodyLargeBold">{translate('aliv.userInfo')}</Text>
          <FactRows facts={bill.customer ?? {}} idOf={idOf} staysEmpty />
        </Panel>
      </Content>
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { padding: scaled(LightTheme.sizes.horizontalPadding) },
});
