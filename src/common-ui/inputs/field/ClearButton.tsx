import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { makeTestAttributes } from '../../helpers/testAttributes';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { translate } from '../texts';

type ClearButtonProps = { size?: number; color?: string; onPress: () => void; testID: string };

export function ClearButton({ size = 24, color, onPress, testID }: ClearButtonProps) {
  return (
    <Touchable
      aria-label={translate('inputs.clear')}
      // It goes when its field is left: the next stop on the way through a form is the next field.
      tabIndex={-1}
      reach={(44 - size) / 2}
      onPress={onPress}
      style={styles.button}
      {...makeTestAttributes(testID)}
    >
      {withIconResizeHOC(LightTheme.components.icons.cancel, { s: size, color })}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: scaled(24), alignItems: 'center' },
});
