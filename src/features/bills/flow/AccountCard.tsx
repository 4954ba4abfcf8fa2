import { StyleSheet, View, type ViewProps } from 'react-native';
import { NavigationService, scaled } from '@/core';
import { Chevron, LightTheme, Panel, Text, Touchable } from '@/common-ui';
import type { Bill } from './bill';
import { FactRows } from './FactRows';
import { flows } from './flows';

type AccountCardProps = Pick<ViewProps, 'style'> & { bill: Bill; testID: string };

/** What the biller says of the account that is being paid. */
export function AccountCard({ bill, style, testID }: AccountCardProps) {
  const { customer } = flows[bill.kind];
  return (
    <Panel style={style} testID={testID}>
      <View style={styles.heading}>
        <Text variants="bodyLargeBold" style={styles.name} testID={`${testID}_info_name`}>
          {bill.name}
        </Text>
        {customer && (
          <Touchable
            role="link"
            reach={12}
            onPress={() => NavigationService.navigate(customer.opens, { bill })}
            style={styles.more}
            testID={`${testID}_${customer.testID}`}
          >
            <Text variants="bodyLargeBold" color={colors.primary}>
              {customer.link}
            </Text>
            <Chevron color={colors.primary} />
          </Touchable>
        )}
      </View>
      <FactRows facts={bill.facts} idOf={(key) => `${testID}_${key}`} staysEmpty />
    </Panel>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  name: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center' },
});
