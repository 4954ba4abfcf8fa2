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
  const name = (
    <Text variants="bodyLargeBold" style={styles.name} testID={`${testID}_info_name`}>
      {bill.name}
    </Text>
  );
  return (
    <Panel style={style} testID={testID}>
      {customer ? (
        <Touchable
          role="link"
          reach={12}
          onPress={() => NavigationService.navigate(customer.opens, { bill })}
          style={styles.heading}
          testID={`${testID}_${customer.testID}`}
        >
          {name}
          <View style={styles.more}>
            <Text variants="bodyLargeBold" color={colors.primary}>
              {customer.link}
            </Text>
            <Chevron color={colors.primary} />
          </View>
        </Touchable>
      ) : (
        name
      )}
      <FactRows
        facts={bill.facts}
        idOf={(key) => `${testID}_${key}`}
        labelIDOf={(key) => `${testID}_${key}_${customer?.labelID ?? 'label'}`}
        staysEmpty
      />
    </Panel>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  name: { flexGrow: 1, flexShrink: 1 },
  more: { flexDirection: 'row', alignItems: 'center' },
});
