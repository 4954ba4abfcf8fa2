import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DateFormat,
  type DateValue,
  formatDate,
  moneyOf,
  NavigationService,
  readDate,
  scaled,
  useHandedOver,
} from '@/core';
import {
  Container,
  Content,
  Detail,
  Header,
  LightTheme,
  Text,
  Touchable,
  TryAgain,
  useAdjustBrightness,
  withIconResizeHOC,
} from '@/common-ui';
import type { HeldGiftCardRecord } from '@/domain/gift-cards/giftCardCases';
import { CodeBox } from '@/domain/paying/CodeBox';
import { NavRow, TextRows } from '../TextRows';
import { translate } from '../texts';
import { HeldCode, isDrawable } from './HeldCode';
import { RedeemableLocationsDrawer } from './RedeemableLocationsDrawer';
import { useHeldGiftCard } from './useHeldGiftCard';

type LocationsRowProps = Pick<
  ReturnType<typeof useHeldGiftCard>,
  'locationCount' | 'countAgain' | 'openLocations'
> & { title: string };

/** Has its place before it is known how many there are: nothing moves below, and no error covers the code. */
function LocationsRow({ title, locationCount, countAgain, openLocations }: LocationsRowProps) {
  const testID = 'gift_card_locations';
  if (locationCount === 0) return null;
  if (locationCount)
    return <NavRow title={`${title} (${locationCount})`} onPress={openLocations} testID={testID} />;
  return (
    <NavRow
      title={title}
      trailing={countAgain ? <TryAgain retry={countAgain} /> : null}
      testID={testID}
    />
  );
}

function Held({ giftCard }: { giftCard: HeldGiftCardRecord }) {
  const { code, copyCode, copyNumber, locations, ...places } = useHeldGiftCard(giftCard);
  const { cert_value, currency, cardNum, description, redeemInstructions, cert_terms_conditions } =
    giftCard;
  const expiryDate = formatDate(readDate(giftCard.expiredDate as DateValue), DateFormat.MDY);
  const locationsTitle = translate('giftCardDetail.redeemableLocations');
  const [isDrawn, setDrawn] = useState(() => isDrawable(giftCard));
  useAdjustBrightness();
  return (
    <Content scrollEnabled contentContainerStyle={styles.body}>
      <View style={styles.paper}>
        <Text variants="bodyLarge" textAlignCenter>
          {translate('giftCardDetail.showThisCodeToTheCashier')}
        </Text>
        {isDrawn && <HeldCode giftCard={giftCard} onError={() => setDrawn(false)} />}
      </View>
      <View style={styles.texts}>
        <CodeBox
          code={code}
          pin={giftCard.giftango_pin_id_string}
          startsCovered
          onCopy={copyCode}
          testID="gift_card"
        />
        <Detail
          label={translate('giftCardDetail.name')}
          value={giftCard.name}
          testID="gift_card_name"
        />
        <Detail
          label={translate('giftCardDetail.balance')}
          value={Number(cert_value) ? moneyOf(cert_value, currency, true) : ''}
          testID="gift_card_balance"
        />
        <Detail
          label={translate('giftCardDetail.expiryDate')}
          value={expiryDate}
          testID="gift_card_expiry_date"
        />
        <View>
          <TextRows
            items={[
              [translate('giftCardDetail.about'), description],
              [translate('giftCardDetail.howToUse'), redeemInstructions],
              [translate('giftCardDetail.termsAndConditions'), cert_terms_conditions, 'always'],
            ]}
          />
          <LocationsRow {...places} title={locationsTitle} />
        </View>
        <Touchable onPress={copyNumber} style={styles.support} testID="gift_card_support">
          <Text variants="caption" color={colors.secondaryText} style={styles.supportText}>
            {translate('giftCardDetail.pleaseContactSupportAndQuoteYourGiftCardID', {
              ID: String(cardNum ?? ''),
            })}
          </Text>
          {withIconResizeHOC(components.icons.copyCustom, { s: 36, color: colors.primary })}
        </Touchable>
      </View>
      <RedeemableLocationsDrawer {...locations} title={locationsTitle} />
    </Content>
  );
}

/** A gift card of the member's own, for a till: its code is there without a connection, too. */
export default function GiftCardDetailScreen() {
  const giftCard = useHandedOver('giftCardDetailScreen')?.giftCardData;
  useEffect(() => {
    if (!giftCard) NavigationService.navigate('WalletTab');
  }, [giftCard]);
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('giftCardDetail.giftCardDetails')} />}
    >
      {giftCard && <Held giftCard={giftCard} />}
    </Container>
  );
}

const { colors, components, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0 },
  paper: {
    alignItems: 'center',
    gap: scaled(space[4]),
    paddingVertical: scaled(space[4]),
    backgroundColor: colors.white,
  },
  texts: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
  support: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  supportText: { flex: 1, minWidth: 0 },
});
