import { StyleSheet, View, type TextStyle } from 'react-native';
import { AppService, scaled, scaledSize, toMoneyString } from '@/core';
import {
  concatTestID,
  LightTheme,
  Loading,
  PrefetchImage,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import type { IconPicture } from '@/icons';
import type { ImageName } from '@/icons/pictures';
import { holdsMoney, type CardRecord } from './cardRecord';
import { translate } from './texts';
import { AccountType, CardType } from './vocabulary';
import { WalletItem } from './WalletItem';

type Kind = {
  ground?: ImageName;
  /** Until its own picture has come, and where it has none, the one of any card stands in. */
  hasOwnGround?: boolean;
  expires?: boolean;
};

const kinds: Partial<Record<string, Kind>> = {
  [AccountType.DEFAULT_CASH_CARD]: { hasOwnGround: true },
  [AccountType.SAVING_CARD]: { hasOwnGround: true, expires: true },
  [AccountType.SAND_DOLLAR_CARD]: { ground: 'sand_dollar_bg' },
  [AccountType.CREDIT_CARD]: { ground: 'visa_bg', expires: true },
  [AccountType.BANK_CARD]: { ground: 'bank_account' },
  [AccountType.BANK_TRANSFER]: { ground: 'bank_account' },
};
const anyOther: Kind = { expires: true };

const { colors, components, images, radius, space } = LightTheme;
const { icons } = components;

const networks: Partial<Record<string, IconPicture>> = {
  [CardType.MASTER_CARD]: icons.masterCardLogo,
  [CardType.VISA]: icons.visaLogo,
  [CardType.DISCOVER]: icons.discoverCardIcon,
  [CardType.AMEX]: icons.americanExpressCardIcon,
  [CardType.DINER]: icons.dinersClubCardIcon,
  [CardType.JCB]: icons.jcbCardIcon,
};

type FaceProps = { card: CardRecord; isBalanceLoading: boolean; testID: string };

/** What sort of card it is, as its kind shows that: a name, a bank or a network. */
function KindMark({ card, testID }: Omit<FaceProps, 'isBalanceLoading'>) {
  const { accountType, bankName, cardInfo, cardType } = card;
  const name = (text: string | null | undefined, color: string = colors.white) => (
    <Text variants="h4" color={color} numberOfLines={2} style={styles.name} testID={testID}>
      {text}
    </Text>
  );
  if (accountType === AccountType.CREDIT_CARD)
    return <View testID={testID}>{withIconResizeHOC(networks[cardType ?? ''], { s: 48 })}</View>;
  if (accountType === AccountType.SAND_DOLLAR_CARD)
    return (
      <>
        {withIconResizeHOC(icons.sandDollarLogo, { s: 32 })}
        {name(translate('payment.loadInStore.sandDollarCard'))}
      </>
    );
  if (accountType === AccountType.BANK_CARD || accountType === AccountType.BANK_TRANSFER)
    return name(bankName);
  return kinds[accountType ?? ''] === undefined
    ? null
    : name(cardInfo?.name, cardInfo?.textColor ?? undefined);
}

const balanceOf = ({ balance, currency, cardInfo }: CardRecord) =>
  toMoneyString(balance, {
    symbol: currency || cardInfo?.currency || AppService.instance.currency,
  }).toUpperCase();

/** The picture of a card, with what its owner looks for on it. */
export function CardFace({ card, isBalanceLoading, testID }: FaceProps) {
  const { accountType, balance, cardInfo } = card;
  const { ground, hasOwnGround, expires } = kinds[accountType ?? ''] ?? anyOther;
  const { cardExpiry, cardName } = new WalletItem(card);
  const last4 = accountType === AccountType.DEFAULT_CASH_CARD ? cardInfo?.lastFour : card.last4;
  const amount = balanceOf(card);
  const part = (role: string) => concatTestID(testID, role);
  const label = (text: string) => (
    <Text variants="caption" color={colors.white} style={styles.label}>
      {text}
    </Text>
  );

  return (
    <View
      style={[faceSize, styles.face, accountType === AccountType.SAND_DOLLAR_CARD && styles.sea]}
    >
      <PrefetchImage
        uri={hasOwnGround ? cardInfo?.bgImgUrl : undefined}
        defaultImageSource={images[ground ?? 'default_card_background']}
        style={styles.ground}
      />
      <View style={[styles.row, styles.kind]}>
        <KindMark card={card} testID={part('card_type_name')} />
      </View>
      {holdsMoney(card) && (
        <View style={styles.row}>
          {(balance != null || !isBalanceLoading) && (
            <Text
              // An amount that is cut short would be a wrong one.
              variants={amount.length > 18 ? 'h4' : 'h2'}
              color={colors.white}
              numberOfLines={1}
              style={styles.balance}
              testID={part('card_balance')}
            >
              {amount}
            </Text>
          )}
          {isBalanceLoading && <Loading size="small" color={colors.white} />}
        </View>
      )}
      <View style={[styles.row, styles.foot]}>
        <View style={styles.holder}>
          {expires && !!cardExpiry && (
            <View style={styles.row}>
              {label(translate('payment.loadInStore.validThru'))}
              <Text
                variants="bodyLargeBold"
                color={colors.white}
                style={styles.large}
                testID={part('card_expiry')}
              >
                {cardExpiry}
              </Text>
            </View>
          )}
          <Text
            variants="bodyLargeBold"
            color={colors.white}
            numberOfLines={2}
            style={styles.large}
            testID={part('card_owner_name')}
          >
            {cardName.toUpperCase()}
          </Text>
        </View>
        {!!last4 && (
          <View style={styles.digits}>
            {label(translate('payment.loadInStore.endingIn'))}
            <Text
              variants="h5"
              color={colors.white}
              numberOfLines={1}
              style={styles.large}
              testID={part('card_last4')}
            >
              {last4}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const width = scaledSize.deviceWidth - 2 * scaled(space[4]);
export const faceSize = { width, height: width / 1.6 };

const shadow: TextStyle = {
  textShadowColor: colors.black30,
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 2,
};

const styles = StyleSheet.create({
  face: {
    justifyContent: 'space-between',
    padding: scaled(space[5]),
    borderRadius: scaled(radius['2xl']),
    overflow: 'hidden',
    // The white texts can be read before the picture is there.
    backgroundColor: colors.primary,
  },
  sea: { backgroundColor: colors.sandDollar },
  // A phone counts 100% without the card's padding.
  ground: { position: 'absolute', top: 0, left: 0, ...faceSize },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  // Beside it is the picture's emblem.
  kind: { maxWidth: '64%' },
  foot: { alignItems: 'flex-end', justifyContent: 'space-between', gap: scaled(space[4]) },
  name: { ...shadow, flexShrink: 1 },
  balance: { ...shadow, flexShrink: 1 },
  holder: { flex: 1 },
  digits: { alignItems: 'flex-end' },
  large: { ...shadow, lineHeight: scaled(26) },
  label: { ...shadow, letterSpacing: 0.5, textTransform: 'uppercase' },
});
