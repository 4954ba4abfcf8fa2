import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Box, LightTheme, Text } from '@/common-ui';
import { translate } from './texts';

const { colors } = LightTheme;

/** How to give the application the use of the sensor. */
export function PermissionSteps({ biometricName = '' }: { biometricName?: string }) {
  const steps = [
    translate('security.step1'),
    translate('security.step2', { biometric: biometricName }),
  ];
  return (
    <Box marginTop="2" spacing="2">
      {steps.map((step, index) => (
        <Box key={step} rowAlignCenter spacing="2">
          <View style={styles.badge}>
            <Text variants="bodyBold" color={colors.white}>
              {index + 1}
            </Text>
          </View>
          <Text variants="body">{step}</Text>
        </Box>
      ))}
    </Box>
  );
}

const side = scaled(24);
const styles = StyleSheet.create({
  badge: {
    width: side,
    height: side,
    borderRadius: side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
});
