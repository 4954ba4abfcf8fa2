import { StyleSheet } from 'react-native';
import { useRouteParams } from '@/core';
import { Image, LightTheme, Text } from '@/common-ui';
import { LookupScreen } from '../flow/LookupScreen';
import { translate } from '../texts';
import { powerLookup } from './lookup';
import { TwoNumbers } from './TwoNumbers';

export default function PowerAccountScreen() {
  const { selectedMerchant } = useRouteParams<'bplBillCheckScreen'>();
  return (
    <LookupScreen
      lookup={powerLookup}
      biller={selectedMerchant}
      renderField={(input) => <TwoNumbers {...input} />}
    >
      <Text variants="body" color={LightTheme.colors.secondaryText}>
        {translate('bplBill.checkBill.accountNumberDescription')}
      </Text>
      <Image
        source={LightTheme.images.bpl_background}
        resizeMode="contain"
        isFramed={false}
        style={styles.statement}
      />
    </LookupScreen>
  );
}

const styles = StyleSheet.create({ statement: { width: '100%', aspectRatio: 1.6 } });
