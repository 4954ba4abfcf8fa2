import { StyleSheet } from 'react-native';
import { NavigationService, scaled, translate as common } from '@/core';
import { LightTheme, ListScreen, useItemsList, VerticalList } from '@/common-ui';
import { getRunningProjectListing } from '../givingCases';
import type { Project } from '../project';
import { translate } from '../texts';
import { ProjectItem, ProjectItemSkeleton } from './ProjectItem';

const open = ({ id }: Project) =>
  NavigationService.navigateWithoutAuthentication('projectDetailsScreen', { id });

/** The projects that can be given to. Guests see them too. */
export default function ProjectsScreen() {
  const list = useItemsList({
    threadId: 'quorra',
    ask: getRunningProjectListing,
    filters: { pageSize: 20 },
    renewOn: ['getCauseList'],
  });
  return (
    <ListScreen title={common('homeServices.quorra')} testID="quorra_screen">
      <VerticalList
        list={list}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => <ProjectItem project={item} onPress={open} />}
        renderSkeleton={() => <ProjectItemSkeleton />}
        skeletonCount={3}
        extensionProps={{ emptyString: translate('quorra.allCauses.empty') }}
        contentContainerStyle={styles.rows}
        testID="quorra_list"
      />
    </ListScreen>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: scaled(LightTheme.space[4]) } });
