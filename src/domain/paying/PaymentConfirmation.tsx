import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import {
  Container,
  Content,
  Header,
  Image,
  LightTheme,
  Panel,
  PanelLine,
  RefreshControl,
  Text,
} from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { SelectPaymentMethodWidget } from '@/domain/cards/SelectPaymentMethodWidget';
import { OrderItemSelect } from './OrderItemSelect';
import { PayBillSummarySkeleton, TicketConfirmationSkeleton } from './skeletons';
import { translate } from './texts';
import { YouWillPay, YouWillPaySkeleton } from './YouWillPay';

type PaymentConfirmationProps = {
  headerTitle?: string;
  projectImg?: string;
  resizeMode?: 'cover' | 'contain';
  projectTitle?: string;
  projectSubTitle1?: string;
  projectSubTitle2?: string;
  /** In place of the project: whom the money goes to, or what it buys. */
  payee?: ReactNode;
  /** In place of the summary: one with something to choose in it. */
  sum?: ReactNode;
  cardList?: CardRecord[];
  /** The card that pays. */
  itemSelected?: CardRecord | null;
  onSelected?: (card: CardRecord) => void;
  /** Draws a line above the cards. */
  isShowSeparator?: boolean;
  /** Each in the currency of all, unless it has one of its own. */
  summary?: { title: string; amount: number; currency?: string }[];
  currency?: string;
  /** Its fees and totals always have two; left out, as the tenant writes amounts. */
  hasDecimals?: boolean;
  total?: number;
  grandTotal?: number;
  isCashback?: boolean;
  cashback?: number;
  memoText?: string;
  isLoad?: boolean;
  isRefresh?: boolean;
  onRefresh?: () => void;
  /** Its figures are on their way. */
  isAsking?: boolean;
  isPay?: boolean;
  onProcessPayment?: () => void;
  /** Of its parts, where they have names of their own. */
  testIDs?: { [Part in keyof typeof ownTestIDs | 'footToCome']?: string };
};

const testID = 'payment_confirmation';
const ownTestIDs = {
  container: `${testID}_container`,
  content: `${testID}_content`,
  skeleton: `${testID}_skeleton`,
  cards: testID,
  summary: `${testID}_summary`,
  total: `${testID}_total`,
  memo: `${testID}_memo`,
  foot: testID,
};

const Project = (props: PaymentConfirmationProps) => (
  <Panel style={styles.item}>
    <Image
      source={{ uri: props.projectImg }}
      resizeMode={props.resizeMode ?? 'cover'}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <Text variants="bodyLargeBold" numberOfLines={1}>
        {props.projectTitle}
      </Text>
      {[props.projectSubTitle1, props.projectSubTitle2].map(
        (line, index) =>
          !!line && (
            <Text key={index} variants="body" color={colors.secondaryText} numberOfLines={1}>
              {line}
            </Text>
          ),
      )}
    </View>
  </Panel>
);

const Summary = ({
  summary = [],
  total,
  currency,
  hasDecimals,
  testIDs,
}: PaymentConfirmationProps) => (
  <Panel testID={testIDs?.summary ?? ownTestIDs.summary}>
    <Text variants="h6">{translate('paymentConfirmation.summary')}</Text>
    {summary.map(({ title, amount, currency: own = currency }) => (
      <OrderItemSelect
        key={title}
        title={title}
        amount={amount}
        unitCurrency={own}
        hasDecimals={hasDecimals}
        testID={testID}
      />
    ))}
    {total !== undefined && (
      <>
        <PanelLine />
        <OrderItemSelect
          title={translate('paymentConfirmation.total')}
          amount={total}
          unitCurrency={currency}
          hasDecimals={hasDecimals}
          styleText={styles.total}
          styleTotalText={styles.total}
          valueTestID={testIDs?.total ?? ownTestIDs.total}
        />
      </>
    )}
  </Panel>
);

/** What is bought, what pays, and what it comes to: the whole body of a confirmation. */
export const PaymentConfirmation = memo(function PaymentConfirmation(
  props: PaymentConfirmationProps,
) {
  const { isLoad, isPay = false, currency, cashback = 0, memoText } = props;
  const ids: typeof ownTestIDs & { footToCome?: string } = { ...ownTestIDs, ...props.testIDs };
  const pointWord = cashback > 1 ? 'points' : 'point';
  return (
    <Container>
      <Header
        title={props.headerTitle}
        testID={ids.container}
        backButtonOnPress={() => isPay || NavigationService.goBack()}
      />
      {isLoad ? (
        <Content contentContainerStyle={styles.body} testID={ids.skeleton}>
          <TicketConfirmationSkeleton />
        </Content>
      ) : (
        <Content
          scrollEnabled
          refreshControl={
            props.onRefresh && (
              <RefreshControl refreshing={props.isRefresh ?? false} onRefresh={props.onRefresh} />
            )
          }
          contentContainerStyle={styles.body}
          testID={ids.content}
        >
          {props.payee ?? <Project {...props} />}
          <SelectPaymentMethodWidget
            cardList={props.cardList}
            itemSelected={props.itemSelected}
            onSelected={props.onSelected}
            touchable={!isPay}
            isShowSeparator={props.isShowSeparator ?? false}
            testID={ids.cards}
          />
          {props.isAsking ? (
            <PayBillSummarySkeleton testID={`${ids.summary}_skeleton`} />
          ) : (
            (props.sum ?? <Summary {...props} />)
          )}
          {props.isCashback && (
            <Panel style={styles.ends}>
              <Text variants="bodyLarge">{translate('paymentConfirmation.cashback')}</Text>
              <Text
                variants="bodyLargeBold"
                color={colors.success}
                testID={`${testID}_${pointWord}`}
              >
                {`+${cashback} ${translate(`paymentConfirmation.${pointWord}`)}`}
              </Text>
            </Panel>
          )}
          {!!memoText && (
            <Panel testID={ids.memo}>
              <Text variants="h6">{translate('payment.paymentStatus.memo')}</Text>
              <Text variants="bodyLarge">{memoText}</Text>
            </Panel>
          )}
        </Content>
      )}
      {isLoad ? (
        <YouWillPaySkeleton testID={ids.footToCome ?? `${ids.foot}_you_will_pay`} />
      ) : (
        <YouWillPay
          shadow="none"
          total={props.grandTotal}
          currencyUnit={currency}
          hasDecimals={props.hasDecimals}
          loadingTotal={props.isAsking}
          loadingPayment={isPay}
          onProcessPayment={props.onProcessPayment}
          testID={ids.foot}
        />
      )}
    </Container>
  );
});

const { borderWidths, colors, fontWeights, radius, sizes } = LightTheme;
const side = scaledSize.verticalScale(64);

const styles = StyleSheet.create({
  body: { gap: scaled(sizes.horizontalPadding), padding: scaled(sizes.horizontalPadding) },
  item: { flexDirection: 'row', alignItems: 'center' },
  picture: {
    width: side,
    height: side,
    borderWidth: borderWidths.tiny,
    borderColor: colors.black12,
    borderRadius: scaled(radius.lg),
  },
  texts: { flex: 1 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  total: { fontWeight: fontWeights.bold },
});
