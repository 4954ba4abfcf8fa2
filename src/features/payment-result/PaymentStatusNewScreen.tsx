import { StyleSheet, View } from 'react-native';
import { scaled, useRouteParams } from '@/core';
import { Detail, Divider, LightTheme, Text } from '@/common-ui';
import { Party } from '@/domain/paying/Party';
import { type PaymentResult, StatusLabel } from '@/domain/paying/result';
import { ResultMark } from '@/domain/paying/ResultMark';
import { LastDetails, ResultFrame } from './blocks';
import { amountText } from './figures';
import { translate } from './texts';

const nameID = 'payment_status_receiver_phone_number';
const isTold = (record?: object) => Object.values(record ?? {}).some(Boolean);

function Parties({ result }: { result: PaymentResult }) {
  const { storeInfo, externalSDRecipient, phoneTopUpService, receiverInfo } = result;
  return (
    <>
      {isTold(storeInfo) && (
        <Party
          image={storeInfo?.storeImage}
          thumbnail={storeInfo?.thumbnailStoreImage}
          name={storeInfo?.name}
          lines={[{ text: storeInfo?.address }]}
          testIDs={{ image: 'payment_status_logo_store', name: 'payment_status_address_store' }}
        />
      )}
      {result.paymentService === 'transfer' && !!externalSDRecipient && (
        <Party
          image={LightTheme.images['sd-external-avatar']}
          name={externalSDRecipient}
          testIDs={{ name: nameID }}
        />
      )}
      {isTold(phoneTopUpService) && (
        <Party
          image={phoneTopUpService?.logo}
          name={phoneTopUpService?.name}
          testIDs={{ name: nameID }}
        />
      )}
      {isTold(receiverInfo) && (
        <Party
          isMember
          image={receiverInfo?.avatar}
          thumbnail={receiverInfo?.thumbnailAvatar}
          name={receiverInfo?.name}
          lines={[
            { text: receiverInfo?.phoneNumber },
            { text: receiverInfo?.email, testID: 'payment_status_receiver_email' },
          ]}
          testIDs={{ image: 'payment_status_receiver_avatar', name: nameID }}
        />
      )}
    </>
  );
}

function Details({ result }: { result: PaymentResult }) {
  const { projectName, paymentService, billPayCourtExtraInfo = {} } = result;
  const service =
    paymentService && translate(`payment.paymentStatus.serviceInfoNew.${paymentService}`);
  return (
    <View style={styles.details}>
      <Detail
        label={translate(`payment.paymentStatus.${projectName ? 'project' : 'service'}`)}
        value={projectName || service}
        testID="payment_status_service"
      />
      {Object.entries(billPayCourtExtraInfo).map(([key, { name, value }]) => (
        <Detail
          key={key}
          label={name}
          value={String(value ?? '')}
          testID={`payment_status_billPayCourt_${key}`}
        />
      ))}
      <LastDetails fee={result.feeValue} memo={result.memoValue} />
    </View>
  );
}

/** Where every movement of money ends: that it is done, how much it was, and then the rest. */
export default function PaymentStatusNewScreen() {
  const result = useRouteParams<'paymentStatusNewScreen'>();
  const { isPaymentSuccess = true, statusLabel = StatusLabel.default } = result;
  return (
    <ResultFrame
      isSuccess={isPaymentSuccess}
      style={styles.screen}
      contentStyle={styles.body}
      testID="payment_status_new_screen"
    >
      <View style={styles.moment}>
        <ResultMark isSuccess={isPaymentSuccess} />
        <Text variants="bodyLarge" color={colors.secondaryText} testID="payment_label_status">
          {translate(`payment.paymentStatus.subTitle.${statusLabel}`)}
        </Text>
        <Text
          variants="h3"
          textAlignCenter
          numberOfLines={2}
          adjustsFontSizeToFit
          testID="payment_amount"
        >
          {amountText(result.amountValue)}
        </Text>
      </View>
      <Parties result={result} />
      <Divider />
      <Details result={result} />
    </ResultFrame>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background },
  body: { gap: scaled(space[6]), paddingVertical: scaled(space[10]) },
  moment: { alignItems: 'center', gap: scaled(space[2]) },
  details: { gap: scaled(space[4]) },
});
