import { ListScreen, PointItem, PointItemHeader, useItemsList, VerticalList } from '@/common-ui';
import { getRewardInfo } from '@/domain/points/rewardCases';
import { pointsTold } from '../pointsTold';
import { getUserPointHistoryWithTimeZone, PointHistory } from '../rewardCases';
import { translate } from '../texts';
import { PointLine, PointSkeleton } from '../PointRows';

type PointHistoryScreenProps = { shows: keyof typeof PointHistory };

const kinds = {
  received: { title: translate('wallet.pointsTab.myRewards'), sign: '+ ', testID: 'my_rewards' },
  spent: {
    title: translate('wallet.pointsTab.pointRedemption'),
    sign: '',
    testID: 'point_redemption',
  },
};

/** The points that the member was given, or has spent, day by day. */
export function PointHistoryScreen({ shows }: PointHistoryScreenProps) {
  const { title, sign, testID } = kinds[shows];
  const list = useItemsList({
    ask: getUserPointHistoryWithTimeZone,
    filters: { type: PointHistory[shows], pageSize: 20 },
    renewOn: ['walletScreenRefresh'],
  });
  function reload() {
    list.reload();
    // What was new has been seen.
    if (shows === 'received') void getRewardInfo();
  }
  return (
    <ListScreen title={title} testID={`${testID}_screen_header`}>
      <VerticalList
        list={{ ...list, reload }}
        keyExtractor={({ id }, index) => String(id ?? index)}
        groupOf={({ day }) => day}
        renderGroup={(day) => <PointItemHeader title={day} />}
        renderItem={({ item }) => (
          <PointItem
            title={item.pointTypeNameLocale || item.pointTypeName || ''}
            value={sign + pointsTold(item.point)}
          />
        )}
        renderSkeleton={() => <PointSkeleton />}
        ItemSeparatorComponent={PointLine}
        extensionProps={{ emptyString: translate('noResultsFound') }}
        testID={`${testID}_list`}
      />
    </ListScreen>
  );
}
