import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type DateValue,
  formatDate,
  moneyOf,
  readDate,
  scaled,
  scaledSize,
  unknownFigure,
  toldFigure,
} from '@/core';
import {
  Image,
  LightTheme,
  SchemaSkeleton,
  Text,
  Touchable,
  useHTMLHook,
  concatTestID,
} from '@/common-ui';
import { Quantity } from '@/domain/orders/Quantity';
import type { Ticket } from '../order';
import { translate } from '../texts';
import { CutText } from './CutText';
import { mostTickets } from './useTicketsListToBuy';

type TicketsItemToBuyProps = {
  item: Ticket;
  quantity: number;
  onChangeQuantity: (item: Ticket, change: (quantity: number) => number) => void;
  /** Opens a text that is too long for the card. */
  onRead: (title: string, text: string) => void;
  testID: string;
};

const momentOf = (value: unknown) =>
  formatDate(readDate((value || null) as DateValue), 'MMM DD, YYYY h:mm A');

type FieldTextProps = { name: string; value: string; numberOfLines?: number };

const FieldText = ({ name, value, numberOfLines = 1 }: FieldTextProps) => (
  <View style={styles.field}>
    <Text variants="body" color={colors.secondaryText}>
      {name}
    </Text>
    <Text variants="body" numberOfLines={numberOfLines} style={styles.value}>
      {value}
    </Text>
  </View>
);

/** Torn out of the card's sides, as out of a ticket's. */
const Notches = () => (
  <>
    <View style={[styles.notch, { left: -notch / 2 }]} />
    <View style={[styles.notch, { right: -notch / 2 }]} />
  </>
);

/** A ticket that is for sale, and how many of it are wanted. */
export const TicketsItemToBuy = memo(function TicketsItemToBuy({
  item,
  quantity,
  onChangeQuantity,
  onRead,
  testID,
}: TicketsItemToBuyProps) {
  const { title, imageUrl, price, startDate, endDate, ticketLocation } = item;
  const description = useHTMLHook(item.description).plainText;
  const hasTerms = !useHTMLHook(item.termAndCondition).isEmptyContent;
  const termsTitle = translate('tickets.termsAndConditions');
  const change = (by: (quantity: number) => number) => onChangeQuantity(item, by);
  return (
    <View style={styles.card} testID={testID}>
      <Image source={{ uri: imageUrl ?? undefined }} style={styles.picture} />
      <Notches />
      <View style={styles.texts}>
        <Text variants="h6" numberOfLines={2}>
          {title}
        </Text>
        <FieldText
          name={translate('ticket.ticketsListToBuy.startDate')}
          value={momentOf(startDate)}
        />
        <FieldText name={translate('ticket.ticketsListToBuy.endDate')} value={momentOf(endDate)} />
        <FieldText
          name={translate('ticket.ticketsListToBuy.location')}
          value={ticketLocation?.location ?? ''}
          numberOfLines={2}
        />
        {!!description && (
          <CutText
            text={description}
            onMore={() => onRead(translate('tickets.ticketDes'), item.description ?? '')}
            testID={concatTestID(testID, 'description')}
          />
        )}
        {hasTerms && (
          <Touchable
            onPress={() => onRead(termsTitle, item.termAndCondition ?? '')}
            reach={12}
            style={styles.terms}
            testID={concatTestID(testID, 'terms')}
          >
            <Text variants="body" color={colors.primary}>
              {termsTitle}
            </Text>
          </Touchable>
        )}
      </View>
      <View style={styles.foot}>
        <Text variants="bodyLargeBold" numberOfLines={1} style={styles.price}>
          {toldFigure(price) === undefined ? unknownFigure : moneyOf(price)}
        </Text>
        <Quantity
          of={title}
          quantity={quantity}
          isDisableMinus={quantity <= 0}
          isDisablePlus={quantity >= mostTickets}
          onMinusPress={() => change((now) => now - 1)}
          onPlusPress={() => change((now) => now + 1)}
          onChangeQuantity={(typed) => change(() => typed)}
          testID={testID}
        />
      </View>
    </View>
  );
});

/** Stands in for one that is being loaded. */
export const TicketsItemToBuySkeleton = () => (
  <View style={styles.card}>
    <SchemaSkeleton items={[{ height: scaledSize.verticalScale(248) }]} />
    <Notches />
    <View style={styles.texts}>
      <SchemaSkeleton items={bars} />
    </View>
  </View>
);

const { colors, radius, space } = LightTheme;
const notch = scaledSize.scale(32);
const bar = { height: scaled(20), marginBottom: scaled(space[2]) };
const bars = [bar, { ...bar, width: '50%' as const }, { ...bar, width: '50%' as const }];

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: scaled(radius.xl),
    backgroundColor: colors.white,
  },
  picture: { width: '100%', aspectRatio: 396 / 248, borderWidth: 0, borderRadius: 0 },
  notch: {
    position: 'absolute',
    top: scaledSize.scale(248 / 2) - notch,
    width: notch,
    height: notch,
    borderRadius: notch / 2,
    backgroundColor: colors.gray,
  },
  texts: { gap: scaled(space[2]), padding: scaled(space[4]) },
  field: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(space[4]) },
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
  terms: { alignSelf: 'flex-start' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    paddingHorizontal: scaled(space[4]),
    paddingVertical: scaled(space[3]),
    borderTopWidth: 1,
    borderTopColor: colors.grayscale12,
  },
  price: { flex: 1 },
});
