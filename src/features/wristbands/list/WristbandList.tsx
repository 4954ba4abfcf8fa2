import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, ListScreen, type PageAsked, useItemsList, VerticalList } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { useChosenCard } from '@/domain/cards/chosenCards';
import { translate } from '../texts';
import { askForWristbands } from './askForWristbands';
import { WristbandItem, WristbandSkeleton } from './WristbandItem';

const pageSize = 20;

type WristbandListProps = { srcCard?: CardRecord; emptyString: string };

export function WristbandList({ srcCard, emptyString }: WristbandListProps) {
  const card = useChosenCard('srcCard', srcCard);
  const list = useItemsList({
    ask: (page: PageAsked) => askForWristbands(page, card),
    filters: { pageSize },
    renewOn: ['refreshNfcDevicesList'],
  });
  return (
    <ListScreen title={translate('wallet.nfcList.title')}>
      <VerticalList
        list={list}
        keyExtractor={({ bandId }, index) => String(bandId ?? index)}
        renderItem={({ item }) => <WristbandItem wristband={item} />}
        renderSkeleton={() => <WristbandSkeleton />}
        skeletonCount={pageSize}
        extensionProps={{ emptyString }}
        contentContainerStyle={styles.rows}
        testID="nfc_devices_list"
      />
    </ListScreen>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: scaled(LightTheme.space[4]) } });
