import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  alpha,
  Button,
  Container,
  Content,
  Footer,
  Header,
  LightTheme,
  Loading,
  RefreshControl,
  Text,
  TryAgain,
  withIconResizeHOC,
} from '@/common-ui';
import { translate } from '../texts';
import { useResubmitKyc } from './useResubmitKyc';

/** The documents were turned down: why, and the way to another try. */
export default function ResubmitKycScreen() {
  const { reason, isFetching, resubmit } = useResubmitKyc();
  const isLoading = !reason.item && reason.isWaiting;
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('kyc.title') }}
    >
      <Content
        scrollEnabled
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl refreshing={reason.manualRefreshing} onRefresh={() => reason.getItem()} />
        }
      >
        {withIconResizeHOC(icons.submitKycFailCustom, { s: 160, color: colors.primary })}
        <Text variants="h4" role="heading" textAlignCenter>
          {translate('kyc.resubmitKyc.lbStatus')}
        </Text>
        <Text variants="body" textAlignCenter>
          {translate('kyc.resubmitKyc.messageRemind')}
        </Text>
        <View style={styles.reason}>
          <Text variants="bodyBold">{translate('kyc.resubmitKyc.lbReason')}</Text>
          {isLoading && <Loading size="small" />}
          {reason.item && <Text variants="body">{reason.item.englishContent}</Text>}
          {!reason.item && !isLoading && <TryAgain retry={reason.getItem} />}
        </View>
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          text={translate('kyc.resubmitKyc.resubmit')}
          loading={isFetching}
          disabled={isLoading || isFetching}
          onPress={() => void resubmit()}
          testID="resubmitKycScreen-submit"
        />
      </Footer>
    </Container>
  );
}

const { colors, components, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: scaled(space[4]) },
  reason: {
    alignSelf: 'stretch',
    gap: scaled(space[2]),
    padding: scaled(space[4]),
    borderWidth: 1,
    borderRadius: scaled(radius.lg),
    borderColor: colors.warning,
    backgroundColor: alpha(colors.warning, 0.08),
  },
});
