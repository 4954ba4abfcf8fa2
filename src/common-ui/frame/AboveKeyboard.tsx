import { createContext, use, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { HasFoot, StandAtFoot, useInsets } from '../helpers/insets';
import { useKeyboard } from '../hooks/useKeyboard';

const IsClear = createContext(false);

/**
 * Reaches down to the screen's edge, and what stands in it ends where the keyboard begins. That covers the
 * device's own bar too, which then takes no room. One within another adds nothing.
 */
export function AboveKeyboard({ style, ...rest }: ViewProps) {
  const isClear = use(IsClear);
  const insets = useInsets();
  const { keyboardHeight } = useKeyboard();
  const covered = isClear ? 0 : keyboardHeight;
  const hasOuterFoot = use(HasFoot);
  const [feet, setFeet] = useState(0);
  const [standAtFoot] = useState(() => () => {
    setFeet((count) => count + 1);
    return () => setFeet((count) => count - 1);
  });
  return (
    <IsClear value>
      <SafeAreaInsetsContext value={covered ? { ...insets, bottom: 0 } : insets}>
        <StandAtFoot value={standAtFoot}>
          <HasFoot value={hasOuterFoot || feet > 0}>
            <View {...rest} style={[style, covered > 0 && { paddingBottom: covered }]} />
          </HasFoot>
        </StandAtFoot>
      </SafeAreaInsetsContext>
    </IsClear>
  );
}
