import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { NavigationService } from '@/core';
import { Container, Content, Detail, Header, useSwipeBack } from '@/common-ui';
import { useReadFirst } from '@/domain/paying/useReadFirst';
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
  useSwipeBack(goHome);
  useReadFirst();
  return (
    <Container {...rest}>
      <Header title={title} showBackButton={false} showHomeButton />
      <Content scrollEnabled contentContainerStyle={contentStyle}>
        {children}
      </Content>
    </Container>
  );
}

type LastDetailsProps = { fee: unknown; memo: string | null | undefined; testID?: string };

export const LastDetails = ({ fee, memo, testID = 'payment_status' }: LastDetailsProps) => (
  <>
    <Detail
      label={translate('payment.paymentStatus.fee')}
      value={feeText(fee)}
      testID={`${testID}_fee`}
    />
    <Detail
      label={translate('payment.paymentStatus.memo')}
      value={memo}
      testID={`${testID}_memo`}
    />
  </>
);
