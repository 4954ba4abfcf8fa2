import { LightTheme, Text, Toast, Touchable } from '@/common-ui';
import { translate } from './texts';

const duration = 5000;

/** Says that two are connected now, and offers to put the new connection into groups. */
export function offerGroups(onAccept: () => void) {
  const id = Toast.globalToast?.show(translate('myConnection.connectSuccessful'), {
    type: 'success',
    duration,
    renderRightElement: () => (
      <Touchable
        reach={12}
        onPress={() => {
          withdraw();
          onAccept();
        }}
      >
        <Text variants="bodyLargeBold" color={LightTheme.colors.info}>
          {translate('myConnection.addToGroup')}
        </Text>
      </Touchable>
    ),
  });
  const withdraw = () => id && Toast.globalToast?.hide(id);
  return withdraw;
}
