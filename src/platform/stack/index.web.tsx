import { useEffect, useRef } from 'react';
import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  useTheme,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { setAside } from '../focus';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  NativeStackNavigationOptions,
  NativeStackNavigationEventMap,
  NativeStackNavigationProp<ParamListBase>
>;

const isSeenThrough = ({ presentation }: NativeStackNavigationOptions) =>
  presentation === 'transparentModal' || presentation === 'containedTransparentModal';

/** As long as a phone's screens are on their way, in milliseconds. */
const motion = 300;

/**
 * A double tap opens a screen, or leaves one, and presses nothing on the next. A phone's are deaf while they
 * come. On the way back quick taps count, as soon as a phone would take them.
 */
function useOneTap(depth: number, screen: string | undefined) {
  const before = useRef({ depth, screen });
  useEffect(() => {
    const isOther = screen !== before.current.screen;
    const isLeft = depth < before.current.depth;
    before.current = { depth, screen };
    const page = isOther ? globalThis.document : undefined;
    const deafTo = isLeft ? performance.now() + motion : Infinity;
    const stop = () => page?.removeEventListener('click', take, true);
    function take(event: MouseEvent) {
      if (event.detail > 1 && event.timeStamp < deafTo) event.stopPropagation();
      else stop();
    }
    page?.addEventListener('click', take, true);
    return stop;
  }, [depth, screen]);
}

/** Screens one above the other, without the headers and the motion of a phone's. */
function Stack(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const { background } = useTheme().colors;
  const optionsOf = (key: string) => descriptors[key]?.options ?? {};
  useOneTap(state.index, state.routes[state.index]?.key);
  const lowest = state.routes.findLastIndex(({ key }) => !isSeenThrough(optionsOf(key)));
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => (
        <View
          key={key}
          ref={(screen) => setAside(screen, index !== state.index)}
          aria-hidden={index !== state.index}
          style={[
            StyleSheet.absoluteFill,
            !isSeenThrough(optionsOf(key)) && { backgroundColor: background },
            index < lowest && styles.covered,
          ]}
        >
          {descriptors[key]?.render()}
        </View>
      ))}
    </View>,
  );
}

export const createStack = createNavigatorFactory(
  Stack,
) as unknown as typeof createNativeStackNavigator;

const styles = StyleSheet.create({
  stack: { flex: 1 },
  // Unlike a display of none, this leaves what is covered its sizes and its place.
  covered: { contentVisibility: 'hidden' } as ViewStyle,
});
