import { NavigationService, useRouteParams } from '@/core';
import { pricesIn } from '../pack';
import { getLinqoSubZubList } from '../packCases';
import { PackPage } from '../PackPage';
import { PackTile, PackTileSkeleton } from './PackTile';
import { usePackList } from './usePackList';

const testID = 'linqo_sub_zub_list';

/** What a pack holds: each can be bought by itself. */
export default function SubPackListScreen() {
  const { linqoZubId } = useRouteParams<'linqoSubZubListScreen'>();
  // An address may not say which pack it means.
  const { list, head } = usePackList(
    getLinqoSubZubList,
    linqoZubId ? { linqoZubId, pageSize: 20 } : undefined,
  );
  return (
    <PackPage
      list={linqoZubId ? list : { ...list, reload: () => undefined }}
      picture={head?.posterUrl}
      title={head?.title}
      renderTile={({ id, name, imageUrl, originalPrice, discountPrice }, index) => (
        <PackTile
          {...pricesIn(head?.currency, discountPrice, originalPrice)}
          picture={imageUrl}
          title={name}
          onPress={() =>
            NavigationService.navigateWithoutAuthentication('linqoZubDetailScreen', {
              linqoSubZubId: id,
            })
          }
          testID={`${testID}_item_${index}`}
        />
      )}
      renderSkeleton={() => <PackTileSkeleton />}
      testID={testID}
    />
  );
}
