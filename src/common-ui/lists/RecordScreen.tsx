import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Header } from '../frame';
import { LightTheme } from '../theme';
import { Failed } from './insteadOfRows';
import { RefreshControl } from './RefreshControl';
import type { useItemDetail } from './useItemDetail';

type RecordScreenProps<Item> = {
  title: string;
  detail: Pick<
    ReturnType<typeof useItemDetail<Item>>,
    'item' | 'isWaiting' | 'manualRefreshing' | 'getItem'
  >;
  /** In place of the record, as long as it may come. */
  skeleton: ReactNode;
  children: (item: Item) => ReactNode;
  testID?: string;
};

/** A screen that is one record under its title. */
export function RecordScreen<Item>({
  title,
  detail: { item, isWaiting, manualRefreshing, getItem },
  skeleton,
  children,
  testID,
}: RecordScreenProps<Item>) {
  const reload = () => getItem();
  function body() {
    if (item) return children(item);
    return isWaiting ? skeleton : <Failed retry={reload} />;
  }
  return (
    <Container HeaderComponentContainer={Header} headerComponentProps={{ title }} testID={testID}>
      <Content
        scrollEnabled
        contentContainerStyle={styles.body}
        refreshControl={<RefreshControl refreshing={manualRefreshing} onRefresh={reload} />}
      >
        {body()}
      </Content>
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: scaled(LightTheme.space[3]) },
});
