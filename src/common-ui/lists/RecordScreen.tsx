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
  /** What is known without the record: it stands above it, whether that has come or not. */
  above?: ReactNode;
  children: (item: Item) => ReactNode;
  testID?: string;
};

/** A screen that is one record under its title. */
export function RecordScreen<Item>({
  title,
  detail: { item, isWaiting, manualRefreshing, getItem },
  skeleton,
  above,
  children,
  testID,
}: RecordScreenProps<Item>) {
  const reload = () => getItem();
  return (
    <Container HeaderComponentContainer={Header} headerComponentProps={{ title }} testID={testID}>
      <Content
        scrollEnabled
        contentContainerStyle={styles.body}
        refreshControl={<RefreshControl refreshing={manualRefreshing} onRefresh={reload} />}
      >
        {!item && isWaiting ? (
          skeleton
        ) : (
          <>
            {above}
            {item ? children(item) : <Failed retry={reload} />}
          </>
        )}
      </Content>
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: scaled(LightTheme.space[3]) },
});
