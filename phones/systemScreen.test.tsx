import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { act, create } from 'react-test-renderer';
import { withSystemScreen } from '@/core/platform/systemScreen';
import { Overlay } from '@/core/ui/Overlay';
import { WindowTop } from '@/core/ui/WindowTop';

const loaded = jest.fn();

function Receipt() {
  useEffect(loaded, []);
  return null;
}

const shown = [1, 'auto', true];
const hidden = [0, 'none', false];

test('on iOS, overlays close the keyboard and make way for what the system shows', async () => {
  jest.useFakeTimers();
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  let app = {} as ReturnType<typeof create>;
  await act(async () => {
    app = create(
      <>
        <WindowTop />
        <Overlay visible label="Receipt">
          <Receipt />
        </Overlay>
      </>,
    );
  });
  expect(dismiss).toHaveBeenCalledTimes(1);
  await act(async () => jest.runAllTimers());

  const overlay = app.root.findByType(FullWindowOverlay);
  const look = () => {
    const { pointerEvents, style } = overlay.find(({ props }) => props.collapsable === false).props;
    const isModal = overlay.props.unstable_accessibilityContainerViewIsModal;
    return [StyleSheet.flatten(style).opacity ?? 1, pointerEvents, isModal];
  };
  const touch = () =>
    act(async () => app.root.findAll(({ props }) => props?.onTouchStart)[0].props.onTouchStart());

  let close = () => {};
  const share = () => act(async () => void withSystemScreen(() => new Promise<void>((end) => (close = end))));
  expect(look()).toEqual(shown);
  await share();
  expect(look()).toEqual(hidden);
  await act(async () => close());
  expect(look()).toEqual(shown);

  // Without a word from the system, only a touch tells that its screen has closed.
  await share();
  await touch();
  expect(look()).toEqual(hidden);
  await act(async () => jest.advanceTimersByTime(1001));
  await touch();
  expect(look()).toEqual(shown);
  expect(loaded).toHaveBeenCalledTimes(1);
});
