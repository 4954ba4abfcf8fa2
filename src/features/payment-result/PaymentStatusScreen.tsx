import { StyleSheet, View } from 'react-native';
import { type ParamsOf, scaled, scaledSize, useRouteParams } from '@/core';
import { Detail, Divider, LightTheme, Text } from '@/common-ui';
import { getBasicCardTitleWithLast4 } from '@/domain/cards/titles';
import { WalletItem } from '@/domain/cards/WalletItem';
import { Party } from '@/domain/paying/Party';
import type { StatusLabel } from '@/domain/paying/result';
import { ResultMark } from '@/domain/paying/ResultMark';
import { LastDetails, ResultFrame } from './blocks';
import { amountText } from './figures';
import { translate } from './texts';

type Receipt = ParamsOf<'paymentStatus'>;

const titleOf = (card: Receipt['sourceCard']) => (card ? getBasicCardTitleWithLast4(card) : '');
const nameOf = (card: Receipt['targetCard']) => card && new WalletItem(card).getNameOfAccountType();
const loadTo = (cardName = '') =>
  translate('payment.paymentStatus.serviceInfo.loadTo', { cardName });

type Kind = (receipt: Receipt) => {
  service: string;
  method: string;
  done: StatusLabel;
  failed: StatusLabel | 'loadFailed';
};

/** What each kind of receipt says of itself. */
const kinds = {
  payment: ({ sourceCard }: Receipt) => ({
    service: translate('payment.paymentStatus.serviceInfo.payAtStore'),
    done: 'paymentSuccess',
    failed: 'paymentSuccess',
    method: titleOf(sourceCard),
  }),
  loadAtStore: ({ targetCard }: Receipt) => ({
    service: loadTo(nameOf(targetCard) ?? translate('cardInfoPaymentApp.titleVP')),
    done: 'loadSuccess',
    failed: 'loadFailed',
    method: translate('payment.cashAtStore'),
  }),
  loadFromCard: ({ sourceCard, targetCard }: Receipt) => ({
    service: loadTo(nameOf(targetCard)),
    done: 'loadSuccess',
    failed: 'loadFailed',
    method: titleOf(sourceCard),
  }),
  transfer: ({ sourceCard }: Receipt) => ({
    service: translate('payment.paymentStatus.serviceInfo.transferMoney'),
    done: 'transferSuccess',
    failed: 'transferSuccess',
    method: titleOf(sourceCard),
  }),
} satisfies Record<string, Kind>;
export type PaymentStatusType = keyof typeof kinds;

const Edge = LightTheme.components.icons.receiptCutoffLine;

/** The same end as a receipt, with the number that the platform knows the movement by. */
export default function PaymentStatusScreen() {
  const receipt = useRouteParams<'paymentStatus'>();
  const { isPaymentSuccess = true, paymentStatusType = 'payment' } = receipt;
  const { merchantInfo, receiverInfo } = receipt;
  const transactionId = receipt.referenceId || receipt.transactionId;
  const { service, method, done, failed } = kinds[paymentStatusType](receipt);
  const isAtStore = paymentStatusType === 'payment' || paymentStatusType === 'loadAtStore';
  return (
    <ResultFrame
      isSuccess={isPaymentSuccess}
      contentStyle={styles.body}
      testID="payment_status_screen"
    >
      <View style={styles.status}>
        <View style={styles.mark}>
          <ResultMark isSuccess={isPaymentSuccess} />
        </View>
        <Text variants="bodyLarge" color={colors.secondaryText} testID="payment_status_title">
          {translate(`payment.paymentStatus.subTitle.${isPaymentSuccess ? done : failed}`)}
        </Text>
        <Text variants="h3" testID="payment_status_value">
          {amountText(receipt.amountValue)}
        </Text>
        {isAtStore && merchantInfo && (
          <Party
            image={merchantInfo.imageMedium}
            name={merchantInfo.plimName}
            lines={[{ text: merchantInfo.cityName, testID: 'payment_status_merchant_city_name' }]}
            testIDs={{ whole: 'payment_status_merchant', name: 'payment_status_merchant_name' }}
          />
        )}
        {paymentStatusType === 'transfer' && typeof receiverInfo === 'object' && (
          <Party
            isMember
            image={receiverInfo.imageSmall}
            name={receiverInfo.plimName}
            testIDs={{ whole: 'payment_status_receiver', name: 'payment_status_receiver_name' }}
          />
        )}
      </View>
      <View>
        <Edge {...edge} />
        <View style={styles.paper}>
          {!!transactionId && (
            <>
              <Detail
                label={translate('payment.paymentStatus.transactionId')}
                value={transactionId}
                testID="payment_status_transaction"
              />
              <Divider />
            </>
          )}
          <Detail
            label={translate('payment.paymentStatus.service')}
            value={service}
            testID="payment_status_service"
          />
          <Detail
            label={translate('payment.paymentStatus.paymentMethod')}
            value={method}
            testID="payment_status_method"
          />
          <LastDetails fee={receipt.feeValue} memo={receipt.memoValue} />
        </View>
        <View style={styles.mirrored}>
          <Edge {...edge} />
        </View>
      </View>
    </ResultFrame>
  );
}

const { colors, iconSizes, radius, sizes, space } = LightTheme;
const edge = {
  width: scaledSize.deviceWidth - 2 * scaled(sizes.horizontalPadding),
  height: scaled(10),
  fill: colors.white,
};
const markSide = iconSizes[13];

const styles = StyleSheet.create({
  body: { gap: scaled(space[6]), paddingTop: scaled(space[6] + markSide / 2) },
  status: {
    alignItems: 'center',
    gap: scaled(space[2]),
    padding: scaled(space[4]),
    paddingTop: scaled(space[4] + markSide / 2),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
  },
  // Half of it stands out above the card.
  mark: { position: 'absolute', top: scaled(-markSide / 2) },
  paper: { gap: scaled(space[3]), padding: scaled(space[4]), backgroundColor: colors.white },
  mirrored: { transform: [{ scaleY: -1 }] },
});
