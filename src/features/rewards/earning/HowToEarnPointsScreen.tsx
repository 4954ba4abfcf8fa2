import { useRef, useState } from 'react';
import type { RewardsAccountInfoGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import {
  ListScreen,
  PointItem,
  type SheetHandle,
  useItemsList,
  VerticalList,
  WebViewDrawer,
} from '@/common-ui';
import { PointLine, PointSkeleton } from '../PointRows';
import { pointsTold } from '../pointsTold';
import { getAllEnablePointType } from '../rewardCases';
import { translate } from '../texts';

type Way = ResultOf<typeof RewardsAccountInfoGQL.GetAllEnablePointType>[number];

/** Not everything is told in the member's language. */
const titleOf = ({ nameLocale, name }: Way) => nameLocale || name || '';

/** What earns points at present, and how many. What has no fixed number explains itself. */
export default function HowToEarnPointsScreen() {
  const list = useItemsList({ ask: getAllEnablePointType, filters: {}, renewOn: ['return'] });
  const sheet = useRef<SheetHandle>(null);
  const [explained, setExplained] = useState<(typeof list.items)[number]>();
  return (
    <ListScreen
      title={translate('wallet.pointsTab.howToEarnPoints')}
      testID="how_to_earn_points_screen_header"
    >
      <VerticalList
        list={list}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => (
          <PointItem
            title={titleOf(item)}
            value={pointsTold(item.points)}
            isUnlimited={!!item.descriptionLocale}
            onPressInfo={() => {
              setExplained(item);
              sheet.current?.open();
            }}
          />
        )}
        renderSkeleton={() => <PointSkeleton />}
        ItemSeparatorComponent={PointLine}
        extensionProps={{ emptyString: translate('noResultsFound') }}
        testID="how_to_earn_points_list"
      />
      <WebViewDrawer
        ref={sheet}
        title={explained && titleOf(explained)}
        htmlString={explained?.descriptionLocale}
        scaleByContentHeight
      />
    </ListScreen>
  );
}
