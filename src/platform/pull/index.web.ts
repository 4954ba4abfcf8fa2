import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';
import { swallowClick } from '../swallow-click';

type PullOptions = {
  /** Asked when the finger comes down, too: who scrolls up to the top doesn't pull on from there. */
  isFree: (event: GestureResponderEvent) => boolean;
  /** The finger has moved down by this much since it took hold. */
  onMove: (distance: number) => void;
  /** It has let go; a fast one wants to throw down what it holds. */
  onEnd: (distance: number, isThrown: boolean) => void;
};

/** Less than this is a press. */
const slack = 8;
/** In points a millisecond. */
const throwSpeed = 0.5;

/** Follows a finger or a mouse that pulls something down. Phones have gestures of their own for it. */
export function createPull() {
  let start = { x: 0, y: 0 };
  let last = { y: 0, time: 0 };
  let speed = 0;
  let startedFree = false;

  const distance = ({ nativeEvent }: GestureResponderEvent) =>
    Math.max(nativeEvent.pageY - start.y - slack, 0);

  return ({ isFree, onMove, onEnd }: PullOptions): GestureResponderHandlers => ({
    onStartShouldSetResponderCapture(event) {
      const { pageX, pageY, timestamp } = event.nativeEvent;
      startedFree = isFree(event);
      start = { x: pageX, y: pageY };
      last = { y: pageY, time: timestamp };
      speed = 0;
      return false;
    },
    onMoveShouldSetResponderCapture(event) {
      const { pageX, pageY } = event.nativeEvent;
      const down = pageY - start.y;
      const isDown = down > slack && down > 2 * Math.abs(pageX - start.x);
      return isDown && startedFree && isFree(event);
    },
    onResponderGrant: () => swallowClick(),
    onResponderMove(event) {
      const { pageY, timestamp } = event.nativeEvent;
      speed = (pageY - last.y) / Math.max(timestamp - last.time, 1);
      last = { y: pageY, time: timestamp };
      onMove(distance(event));
    },
    onResponderRelease: (event) => onEnd(distance(event), speed > throwSpeed),
    onResponderTerminationRequest: () => false,
    onResponderTerminate: () => onEnd(0, false),
  });
}
