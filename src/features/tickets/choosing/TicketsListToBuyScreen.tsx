import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { scaled, translate as common } from '@/core';
import {
  LightTheme,
  ListScreen,
  type SheetHandle,
  SubmitButton,
  VerticalList,
  WebViewDrawer,
} from '@/common-ui';
import { translate } from '../texts';
import { TicketsItemToBuy, TicketsItemToBuySkeleton } from './TicketsItemToBuy';
import { useTicketsListToBuy } from './useTicketsListToBuy';

/** The tickets that a merchant's tile leads to: how many of each, before anything else is asked. */
export default function TicketsListToBuyScreen() {
  const { list, chosen, quantityOf, choose, buy } = useTicketsListToBuy();
  const sheet = useRef<SheetHandle>(null);
  const [read, setRead] = useState({ title: '', text: '' });
  const [onRead] = useState(() => (title: string, text: string) => {
    setRead({ title, text });
    sheet.current?.open();
  });
  return (
    <ListScreen title={translate('ticket.ticketsListToBuy.title')}>
      <VerticalList
        list={list}
        extraData={chosen}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item, index }) => (
          <TicketsItemToBuy
            item={item}
            quantity={quantityOf(item)}
            onChangeQuantity={choose}
            onRead={onRead}
            testID={`ticket_to_buy_${index}`}
          />
        )}
        renderSkeleton={() => <TicketsItemToBuySkeleton />}
        skeletonCount={3}
        extensionProps={{ emptyString: common('noResultsFound') }}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
      <SubmitButton text={translate('ticket.ticketsListToBuy.submitButton')} onSubmit={buy} />
      <WebViewDrawer ref={sheet} title={read.title} htmlString={read.text} scaleByContentHeight />
    </ListScreen>
  );
}

const { colors, sizes } = LightTheme;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray },
  rows: { padding: scaled(sizes.horizontalPadding) },
});
