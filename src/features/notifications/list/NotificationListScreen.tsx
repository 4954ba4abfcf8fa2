import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, translate as translateCommon } from '@/core';
import {
  Container,
  Drawer,
  getConfigurableColor,
  Header,
  IconButton,
  LightTheme,
  SearchBar,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import { filters } from '../kinds';
import { translate } from '../texts';
import { NotificationItem, NotificationSkeleton } from './NotificationItem';
import { PermissionCard } from './PermissionCard';
import { useNotifications } from './useNotifications';

/** What the platform has told the member, the newest first. */
export default function NotificationListScreen() {
  const { permission, list, open, readAll, ...found } = useNotifications();
  const [isFiltering, setFiltering] = useState(false);
  const color = getConfigurableColor(LightTheme);
  const choices = filters.map(({ title, types }) => ({ title: translate(title), types }));
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: translate('notification.title'),
        shadow: 2,
        rightActionComponent: (
          <View style={styles.actions}>
            <IconButton
              accessibilityLabel={translate('notification.markAllRead')}
              icon={() => withIconResizeHOC(icons.allDoneIconCustom, { s: 24, color })}
              onPress={() => void readAll()}
              testID="NotificationListScreen_read_all"
            />
            <IconButton
              accessibilityLabel={translate('notification.settings.title')}
              icon={() => withIconResizeHOC(icons.notificationSettingCustom, { s: 24, color })}
              onPress={() => NavigationService.navigate('notificationSettingsScreen')}
              testID="NotificationListScreen_settings"
            />
          </View>
        ),
      }}
    >
      <View style={styles.search} testID="NotificationListScreen_filter_and_search_">
        <View style={styles.field}>
          <SearchBar
            editable
            placeholder={translate('notification.filter.search_noti')}
            value={found.searchText}
            onChangeText={found.search}
            testID="NotificationListScreen_filter_and_search_search_input"
          />
        </View>
        <IconButton
          accessibilityLabel={translate('notification.filter.title')}
          icon={() => withIconResizeHOC(icons.filter, { s: 24 })}
          onPress={() => setFiltering(true)}
          testID="NotificationListScreen_filter_and_search_filter_button"
        />
        {found.type !== filters[0]!.types && <View style={styles.dot} />}
      </View>
      {permission.isGranted === false && <PermissionCard onAllow={permission.allow} />}
      <VerticalList
        list={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <NotificationItem notification={item} onPress={() => void open(item)} />
        )}
        renderSkeleton={() => <NotificationSkeleton />}
        skeletonCount={15}
        extensionProps={{ emptyString: translateCommon('noResultsFound') }}
        testID="NotificationListScreen_noti_list"
        testIDs={{
          empty: 'NotificationListScreen_empty',
          loadingMore: 'NotificationListScreen_load_more_indicator',
        }}
      />
      <Drawer.SingleSelectWithoutSearch
        visible={isFiltering}
        onDismiss={() => setFiltering(false)}
        title={translate('notification.filter.title')}
        data={choices}
        itemSelected={choices.find(({ types }) => types === found.type)}
        onSelect={({ types }) => found.filter(types)}
        itemVariant="outline-only-bottom"
        testID="NotificationListScreen_filter_and_search__filter_drawer"
      />
    </Container>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    padding: scaled(space[4]),
  },
  field: { flex: 1 },
  dot: {
    position: 'absolute',
    // Over the corner of the funnel.
    top: scaled(space[6]),
    right: scaled(space[6]),
    width: scaled(8),
    height: scaled(8),
    borderRadius: 999,
    backgroundColor: colors.error,
  },
});
