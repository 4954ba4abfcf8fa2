import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  AmountInput,
  Button,
  Container,
  Content,
  Header,
  IconButton,
  LightTheme,
  Panel,
  QRCodeGenerate,
  SkeletonPlaceholder,
  Text,
} from '@/common-ui';
import { limitProblem } from '@/domain/paying/amountProblem';
import { translate } from '../texts';
import { useReceive } from './useReceive';

/** The code by which others send Sand Dollars to the member. */
export default function ReceiveScreen() {
  const { code, address, isAsking, askAgain, amount, setAmount, copy } = useReceive();
  const problem = amount ? limitProblem(Number(amount)) : '';
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('receiveSandDollarCard.title')} />}
    >
      <Content scrollEnabled>
        <Panel style={styles.panel}>
          <Text variants="bodyLarge" textAlignCenter>
            {translate('receiveSandDollarCard.lblShowCode')}
          </Text>
          {code ? (
            <>
              <QRCodeGenerate value={code} size={side} testID="receive_code" />
              <View style={styles.address}>
                <Text
                  variants="bodyLarge"
                  textAlignCenter
                  style={styles.text}
                  testID="receive_address"
                >
                  {address}
                </Text>
                <IconButton
                  icon={icons.copyTransactionCustom}
                  iconColor={colors.primary}
                  accessibilityLabel={translate('receiveSandDollarCard.copy')}
                  size={24}
                  isFixSize
                  onPress={copy}
                  testID="receive_copy"
                />
              </View>
            </>
          ) : (
            <SkeletonPlaceholder enabled={isAsking} style={styles.waiting}>
              <SkeletonPlaceholder.Item width={side} height={side} />
              <SkeletonPlaceholder.Item width={side} height={20} />
            </SkeletonPlaceholder>
          )}
          {!code && !isAsking && (
            <Button type="linked" text={translate('btnTryAgain')} onPress={askAgain} />
          )}
          <Text variants="bodyLarge" textAlignCenter>
            {translate('receiveSandDollarCard.lblAmountReceive')}
          </Text>
          <AmountInput
            value={amount}
            onChangeValue={(typed) => setAmount(typed ?? '')}
            status={problem ? 'Error' : 'Normal'}
            messageError={problem}
            autoFocus={hasRoomForKeys}
            testID="receive_amount"
          />
        </Panel>
      </Content>
    </Container>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;
const side = scaledSize.verticalScale(200);
/** On a lower phone the keyboard would push half of the code off the screen. */
const hasRoomForKeys = scaledSize.deviceHeight >= 780;

const styles = StyleSheet.create({
  panel: { gap: scaled(space[4]) },
  address: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
  waiting: { alignItems: 'center', gap: scaled(space[4]) },
});
