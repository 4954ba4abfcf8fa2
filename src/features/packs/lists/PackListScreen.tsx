import { NavigationService, translate } from '@/core';
import { getLinqoZubList } from '../packCases';
import { PackPage } from '../PackPage';
import { PackTile, PackTileSkeleton } from './PackTile';
import { usePackList } from './usePackList';

const testID = 'linqo_zub_list';
const filters = { pageSize: 20 };

/** The packs that there are. */
export default function PackListScreen() {
  const { list, head } = usePackList(getLinqoZubList, filters);
  return (
    <PackPage
      list={list}
      picture={head?.posterUrl}
      title={translate('homeServices.linqo-zub')}
      renderTile={({ id, name, shortDescription, imageUrl }, index) => (
        <PackTile
          picture={imageUrl}
          title={name}
          subTitle={shortDescription}
          onPress={() =>
            NavigationService.navigateWithoutAuthentication('linqoSubZubListScreen', {
              linqoZubId: id,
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
