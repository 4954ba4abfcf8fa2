import { useCallback, type ReactNode } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import { Container, Content, Header, Image, LightTheme, Text } from '@/common-ui';
import { backButton } from '@/platform/back';
import { feeText } from './figures';
import { translate } from './texts';

function goHome() {
  NavigationService.navigateWithoutAuthentication('HomeTab');
  return true;
}

type ResultFrameProps = {
  isSuccess: boolean;
  title?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** From a result there is no way back into what led to it: the back button leads home too. */
export function ResultFrame({
  isSuccess,
  title = translate(`payment.paymentStatus.${isSuccess ? 'titleSuccess' : 'titleFailed'}`),
  contentStyle,
  children,
  ...rest
}: ResultFrameProps) {
  useFocusEffect(useCallback(() => backButton.subscribe(goHome), []));
  return (
    <Container {...rest}>
      <Header title={title} showBackButton={false} showHomeButton />
      <Content scrollEnabled contentContainerStyle={contentStyle}>
        {children}
      </Content>
    </Container>
  );
}

type PartyProps = {
  image?: string | number | null;
  thumbnail?: string | null;
  isMember?: boolean;
  name?: string | null;
  lines?: { text?: string | null; testID?: string }[];
  testIDs?: { whole?: string; image?: string; name?: string };
};

/** Whoever had the money, or gave it. */
export const Party = ({ image, thumbnail, isMember, name, lines = [], testIDs }: PartyProps) => (
  <View style={styles.party} testID={testIDs?.whole}>
    <Image
      source={typeof image === 'number' ? image : { uri: image ?? undefined }}
      thumbnail={thumbnail ? { uri: thumbnail } : undefined}
      variant={isMember ? 'avatar' : 'default'}
      rounded
      style={styles.picture}
      testID={testIDs?.image}
    />
    <Text variants="h6" textAlignCenter testID={testIDs?.name}>
      {name}
    </Text>
    {lines.map(
      ({ text, testID }, index) =>
        !!text && (
          <Text
            key={index}
            variants="body"
            color={colors.secondaryText}
            textAlignCenter
            numberOfLines={2}
            testID={testID}
          >
            {text}
          </Text>
        ),
    )}
  </View>
);

type DetailProps = { label: string; value: string | null | undefined; testID: string };

/** A line of the details; without a value there is none. */
export function Detail({ label, value, testID }: DetailProps) {
  const text = value?.trim();
  if (!text) return null;
  return (
    <View style={styles.detail}>
      <Text
        variants="bodyLarge"
        color={colors.secondaryText}
        style={styles.label}
        testID={`${testID}_label`}
      >
        {label}
      </Text>
      <Text
        variants="bodyLargeBold"
        numberOfLines={100}
        ellipsizeMode="head"
        style={styles.value}
        testID={`${testID}_value`}
      >
        {text}
      </Text>
    </View>
  );
}

type LastDetailsProps = { fee: unknown; memo: string | null | undefined };

export const LastDetails = ({ fee, memo }: LastDetailsProps) => (
  <>
    <Detail
      label={translate('payment.paymentStatus.fee')}
      value={feeText(fee)}
      testID="payment_status_fee"
    />
    <Detail
      label={translate('payment.paymentStatus.memo')}
      value={memo}
      testID="payment_status_memo"
    />
  </>
);

const { colors, sizes, space } = LightTheme;
const side = scaledSize.moderateScale(sizes[16]);

const styles = StyleSheet.create({
  party: { alignItems: 'center', gap: scaled(space[1]) },
  picture: { width: side, height: side, marginBottom: scaled(space[1]) },
  detail: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(space[4]) },
  label: { minWidth: '20%' },
  value: { flexShrink: 1, textAlign: 'right' },
});
