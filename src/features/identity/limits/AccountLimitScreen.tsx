import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  LightTheme,
  RecordScreen,
  SchemaSkeleton,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import { convertDataAccountLimitInfo } from '@/domain/cards/accountLimits';
import { translate, type TextKey } from '../texts';
import { Gauge } from './Gauge';
import { useAccountLimit } from './useAccountLimit';

const Figure = ({ caption, amount }: { caption: TextKey; amount: string }) => (
  <View>
    <Text variants="caption" color={colors.secondaryText}>
      {translate(caption)}
    </Text>
    <Text variants="bodyLargeBold">{amount}</Text>
  </View>
);

type LimitProps = ReturnType<typeof convertDataAccountLimitInfo>[number] & { testID: string };

const Limit = ({ title, limit, remain, usedPercent, color, testID }: LimitProps) => (
  <View style={styles.card} testID={testID}>
    <Text variants="bodyLarge" numberOfLines={1} textAlignCenter testID={`${testID}_merchant_name`}>
      {title}
    </Text>
    <View style={styles.row}>
      <View style={styles.figures}>
        <Figure caption="accountLimit.limit" amount={limit} />
        <Figure caption="accountLimit.remaining" amount={remain} />
      </View>
      <Gauge percent={usedPercent} color={color} />
    </View>
  </View>
);

const Banner = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.banner}>
    {withIconResizeHOC(icons.upgradeCustom, { s: 24, color: colors.primary })}
    <Text variants="body" style={styles.text}>
      {translate('accountLimit.kycLimit')}
    </Text>
    <Button
      size="small"
      text={translate('startNow')}
      onPress={onPress}
      testID="account_limit_start_now"
    />
  </View>
);

const Skeleton = () => (
  <>
    {[0, 1, 2, 3].map((index) => (
      <View key={index} style={styles.card} testID="account_limit_skeleton">
        <SchemaSkeleton items={blocks} speed={1500} />
      </View>
    ))}
  </>
);

/** How much a card may still move, load and hold. */
export default function AccountLimitScreen() {
  const { limits, accountType, canRaise, getVerified } = useAccountLimit();
  return (
    <RecordScreen
      title={translate('accountLimit.title')}
      detail={limits}
      skeleton={<Skeleton />}
      above={canRaise && <Banner onPress={getVerified} />}
      testID="account_limit_flat_list"
    >
      {(info) =>
        convertDataAccountLimitInfo(info, accountType ?? undefined, LightTheme).map(
          (limit, index) => (
            <Limit key={limit.title} {...limit} testID={`account_limit_item_${index}`} />
          ),
        )
      }
    </RecordScreen>
  );
}

const { colors, components, radius, space } = LightTheme;
const { icons } = components;
const blocks = [
  { width: 180, height: 20, borderRadius: 4, alignSelf: 'center' },
  { width: 140, height: 32, borderRadius: 4, marginTop: 16 },
  { width: 140, height: 32, borderRadius: 4, marginTop: 12 },
] as const;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    padding: scaled(space[3]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.primaryOpacity8,
  },
  text: { flex: 1 },
  card: {
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    borderWidth: 1,
    borderRadius: scaled(radius.lg),
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  figures: { gap: scaled(space[2]) },
});
