import { StyleSheet, View } from 'react-native';
import { __hasDecimals, moneyOf, scaled, scaledSize } from '@/core';
import {
  AmountInput,
  Container,
  Content,
  Failed,
  FormField,
  Header,
  Image,
  LightTheme,
  MemoInput,
  RefreshControl,
  SchemaSkeleton,
  SelectionChip,
  SubmitButton,
  Text,
} from '@/common-ui';
import { Recipient } from '@/domain/recipients/Recipient';
import { TextRows } from '../TextRows';
import { translate } from '../texts';
import { useGiftCardInfo } from './useGiftCardInfo';

/** A gift card that is for sale: how much of it, for whom, and what there is to know before. */
export default function GiftCardInfoScreen() {
  const { item, isWaiting, form, title, manualRefreshing, getItem, ...sale } = useGiftCardInfo();

  function body() {
    if (sale.isNotSold)
      return (
        <Text variants="bodyLarge" color={colors.secondaryText} textAlignCenter>
          {translate('giftCardInfo.notSold')}
        </Text>
      );
    if (isWaiting) return <SchemaSkeleton items={blocks} />;
    if (!item) return <Failed retry={() => getItem()} />;
    return (
      <>
        <Image source={{ uri: item.imgCard ?? undefined }} style={styles.picture} />
        <View style={styles.amount}>
          <Text variants="bodyLargeBold">{translate('giftCardInfo.amount.label')}</Text>
          {sale.fixedAmount === undefined ? (
            <FormField form={form} name="amount">
              {({ amountInput }) => (
                <AmountInput
                  {...amountInput}
                  currency={item.locale?.currency ?? undefined}
                  forceDecimalDigits={__hasDecimals}
                  autoFocus={false}
                  messageDescription={sale.hint}
                  testID="gift_card_amount"
                />
              )}
            </FormField>
          ) : (
            <SelectionChip
              text={moneyOf(sale.fixedAmount, item.locale?.currency)}
              style={styles.chip}
              testID="gift_card_fixed_amount"
            />
          )}
        </View>
        <FormField form={form} name="recipient">
          {({ input }) => (
            <Recipient
              {...input}
              label={translate('giftCardInfo.recipient.label')}
              hasOptionMe
              testID="gift_card_recipient"
            />
          )}
        </FormField>
        <FormField form={form} name="memo">
          {({ input }) => (
            <MemoInput
              {...input}
              label={translate('giftCardInfo.recipient.memo')}
              placeholder={translate('giftCardInfo.recipient.plMemo')}
              maxLength={200}
              style={styles.memo}
              testID="gift_card_memo"
            />
          )}
        </FormField>
        <TextRows
          items={[
            [translate('giftCardInfo.about'), item.description],
            [translate('giftCardInfo.howToUse'), item.usageInstructions],
            [translate('giftCardInfo.term'), item.mainTermsAndConditions],
          ]}
        />
      </>
    );
  }
  return (
    <Container HeaderComponentContainer={<Header title={title} />}>
      <Content
        scrollEnabled
        contentContainerStyle={styles.body}
        refreshControl={
          <RefreshControl refreshing={manualRefreshing} onRefresh={() => getItem()} />
        }
      >
        {body()}
      </Content>
      <SubmitButton
        caption={translate('giftCardInfo.caption')}
        text={translate('giftCardInfo.buyNow')}
        disabled={sale.isNotSold}
        onSubmit={form.submit}
      />
    </Container>
  );
}

const { colors, radius, sizes, space } = LightTheme;
const scale = (length: number) => scaledSize.scale(length);
const picture = { width: scale(192), height: scale(120), borderRadius: scaled(radius.lg) };
const label = { width: scale(120), height: scale(18), marginTop: scale(24) };
const line = { height: scale(18), marginTop: scale(16) };

const blocks = [
  { ...picture, alignSelf: 'center' as const },
  ...[label, { height: scale(48), marginTop: scale(8) }],
  ...[label, { height: scale(48), marginTop: scale(8) }],
  ...[{ ...line, marginTop: scale(32) }, line, { ...line, width: '50%' as const }],
];

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
  picture: { ...picture, alignSelf: 'center' },
  amount: { gap: scaled(space[2]) },
  chip: { alignSelf: 'flex-start' },
  memo: { height: scale(120) },
});
