import { useState } from 'react';
import { Animated, Text } from 'react-native';
import { act, render, screen } from '@testing-library/react-native';
import { backButton } from '@/platform/back';
import { pressBack } from '@/platform/back/index.web';
import { Sheet, type SheetHandle } from '../sheet';
import { LayerHost, ModalCustom } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const back = () => {
  act(() => pressBack());
  act(() => jest.advanceTimersByTime(500));
};

it('takes the back button before the screen beneath, and after a sheet in it', () => {
  let sheet: SheetHandle | null = null;
  const leaveScreen = jest.fn(() => true);
  backButton.subscribe(leaveScreen);

  function Screen() {
    const [visible, setVisible] = useState(true);
    return (
      <ModalCustom visible={visible} onRequestClose={() => setVisible(false)}>
        <Text>Recipients</Text>
        <Sheet ref={(handle) => void (sheet = handle)}>
          <Text>Filter</Text>
        </Sheet>
      </ModalCustom>
    );
  }
  render(
    <LayerHost>
      <Screen />
    </LayerHost>,
  );
  act(() => sheet?.open());
  const shown = () => screen.queryAllByText(/./, { includeHiddenElements: true }).length;
  const counts = [shown()];
  for (let press = 0; press < 2; press += 1) {
    back();
    counts.push(shown());
  }
  expect(counts).toEqual([2, 1, 0]);
  expect(leaveScreen).not.toHaveBeenCalled();
  back();
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});

it('goes though its way out is cut short, as a tab is that another one covers, and stays if opened again', () => {
  let cutShort = () => {};
  jest.spyOn(Animated, 'timing').mockReturnValue({
    start: (tell) => void (cutShort = () => tell?.({ finished: false })),
    stop: () => cutShort(),
    reset: () => {},
  });
  const modal = (visible: boolean) => (
    <LayerHost>
      <ModalCustom visible={visible}>
        <Text>Recipients</Text>
      </ModalCustom>
    </LayerHost>
  );
  const { rerender } = render(modal(true));
  rerender(modal(false));
  rerender(modal(true));
  expect(screen.getByText('Recipients')).toBeOnTheScreen();
  rerender(modal(false));
  act(() => cutShort());
  expect(screen.queryByText('Recipients')).toBeNull();
  jest.restoreAllMocks();
});
