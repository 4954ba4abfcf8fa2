import { StyleSheet, View } from 'react-native';
import { moneyOf, scaled, scaledSize, unknownFigure, toldFigure } from '@/core';
import {
  Button,
  Detail,
  ImageBase,
  LightTheme,
  Panel,
  QRCodeGenerate,
  RecordScreen,
  Row,
  SchemaSkeleton,
  Text,
  Toggle,
} from '@/common-ui';
import { translate } from '../texts';
import { linkedTimeOf, ownerOf, type Wristband } from '../wristband';
import { LimitField } from './LimitField';
import { isActive } from './settings';
import { useWristband } from './useWristband';

const testID = 'nfc_device_detail';

const limits = [
  ['dailyLimit', 'wallet.nfcDetail.dailySpendingLimit', 'wallet.nfcDetail.perDay'],
  ['weeklyLimit', 'wallet.nfcDetail.weeklySpendingLimit', 'wallet.nfcDetail.perWeek'],
  ['spendingLimit', 'wallet.nfcDetail.monthlySpendingLimit', 'wallet.nfcDetail.perMonth'],
] as const;

/** The card that the wristband pays from. */
const PayingCard = ({ last4, sdBalance, currency }: Wristband) => (
  <View style={styles.card}>
    <ImageBase source={LightTheme.images.sand_dollar_bg} style={styles.picture} />
    <View style={styles.texts}>
      <Text variants="bodyLargeBold" numberOfLines={1}>
        {translate('wallet.nfcDetail.sandDollarCard')} *{last4 ?? ''}
      </Text>
      <Text variants="body" numberOfLines={1} testID={`${testID}_balance`}>
        {toldFigure(sdBalance) === undefined
          ? unknownFigure
          : moneyOf(sdBalance, currency?.toUpperCase(), true)}
      </Text>
    </View>
  </View>
);

const Skeleton = () =>
  skeletons.map((blocks, index) => (
    <Panel key={index}>
      <SchemaSkeleton items={blocks} speed={1500} />
    </Panel>
  ));

/** Whose wristband it is, what it may pay, and its end. */
export default function NFCDeviceDetailScreen() {
  const { detail, setActive, setLimit, onUnlink } = useWristband();
  return (
    <RecordScreen
      title={translate('wallet.nfcDetail.title')}
      detail={detail}
      skeleton={<Skeleton />}
      testID={testID}
    >
      {(wristband) => (
        <>
          <Panel style={styles.code}>
            <QRCodeGenerate value={wristband.sdQr ?? ''} size={side} />
            <Text variants="body" textAlignCenter numberOfLines={2} testID={`${testID}_address`}>
              {wristband.sdAddress}
            </Text>
          </Panel>
          <Panel>
            <Text variants="h6" role="heading">
              {translate('wallet.nfcDetail.information')}
            </Text>
            <Detail
              staysEmpty
              label={translate('wallet.nfcDetail.ownerName')}
              value={ownerOf(wristband)}
              testID={`${testID}_owner`}
            />
            <Detail
              staysEmpty
              label={translate('wallet.nfcDetail.ownerPhoneNumber')}
              value={wristband.phone}
              testID={`${testID}_phone`}
            />
            <Detail
              staysEmpty
              label={translate('wallet.nfcDetail.linkedTime')}
              value={linkedTimeOf(wristband)}
              testID={`${testID}_linked`}
            />
          </Panel>
          <Panel style={styles.settings}>
            <Row
              title={translate('wallet.nfcDetail.usedForPaymentCard')}
              titleVariant="bodyLargeBold"
              titleLines={0}
              trailing={
                <Toggle
                  value={isActive(wristband)}
                  onToggle={setActive}
                  aria-label={translate('wallet.nfcDetail.usedForPaymentCard')}
                  testID={`${testID}_toggle`}
                />
              }
            />
            <PayingCard {...wristband} />
            {limits.map(([name, title, unit]) => (
              <LimitField
                key={name}
                title={translate(title)}
                unit={translate(unit)}
                limit={wristband[name]}
                onSet={(limit) => setLimit({ [name]: limit })}
                testID={`${testID}_${name}`}
              />
            ))}
          </Panel>
          <Button
            type="linked"
            text={translate('wallet.nfcDetail.unlinkDevice')}
            onPress={onUnlink}
            testID={`${testID}_unlink`}
          />
        </>
      )}
    </RecordScreen>
  );
}

const { radius, space } = LightTheme;
const side = scaledSize.moderateScale(200);
const line = { height: 20, marginTop: 12 };
const field = { height: 48, marginTop: 12 };
const skeletons = [
  [{ width: side, height: side, alignSelf: 'center' }, line],
  [{ width: 120, height: 20 }, line, line, line],
  [{ width: 160, height: 20 }, line, field, field, field],
] as const;

const styles = StyleSheet.create({
  code: { alignItems: 'center' },
  settings: { gap: scaled(space[4]) },
  card: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  picture: { width: 40, height: 40, borderRadius: scaled(radius.lg) },
  texts: { flex: 1 },
});
