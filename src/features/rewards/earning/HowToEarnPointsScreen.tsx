import { useRef, useState } from 'react';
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
            title={item.nameLocale ?? ''}
            value={pointsTold(item.points)}
            isUnlimited={item.descriptionLocale !== null}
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
        title={explained?.nameLocale ?? ''}
        htmlString={explained?.descriptionLocale}
        scaleByContentHeight
      />
    </ListScreen>
  );
}
