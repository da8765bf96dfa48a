import {
  DeviceEventEmitter,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  TextInput,
  View,
} from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { act, create } from 'react-test-renderer';
import { Container } from '@/core/ui/Container';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';

const frame = { x: 0, y: 0, width: 375, height: 812 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };
const keyboard = { endCoordinates: { screenX: 0, screenY: 512, width: 375, height: 300 } };

async function openForm() {
  let page!: ReturnType<typeof create>;
  await act(async () => {
    page = create(
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <Container enableKeyboardAvoiding>
          <ScreenScroll />
          <ScreenFooter primaryLabel="Next" onPrimaryPress={() => {}} />
        </Container>
      </SafeAreaProvider>,
    );
  });
  const belowButton = () =>
    StyleSheet.flatten(page.root.findByType(ScreenFooter).findAllByType(View)[0].props.style).paddingBottom;
  return { page, belowButton };
}

test('the button of a form stands right above the keyboard, and the focused field above the button', async () => {
  const { page, belowButton } = await openForm();
  const view = page.root.findByType(KeyboardAvoidingView).findAllByType(View)[0];
  const room = () => StyleSheet.flatten(view.props.style).paddingBottom;

  const layout = { nativeEvent: { layout: frame }, persist() {} };
  await act(async () => view.props.onLayout(layout));
  expect([room(), belowButton()]).toEqual([0, 34]);

  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', keyboard));
  expect([room(), belowButton()]).toEqual([300, 8]);
  // The page makes the room, so the list must not make it once more.
  expect(page.root.findByType(ScrollView).props.automaticallyAdjustKeyboardInsets).toBeFalsy();

  const field = { getBoundingClientRect: () => ({ bottom: 480 }) };
  const list = { contains: () => true, getBoundingClientRect: () => ({ bottom: 430 }), scrollTop: 100 };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const scroll = page.root.findByType(ScrollView).instance;
  scroll.getNativeScrollRef = () => list;
  scroll.scrollTo = jest.fn();
  DeviceEventEmitter.emit('keyboardDidShow', keyboard);
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(scroll.scrollTo).toHaveBeenCalledWith({ y: 166 });
  await act(async () => page.unmount());
});

test('a form that opens while the keyboard is closing leaves the system its bar', async () => {
  DeviceEventEmitter.emit('keyboardDidShow', keyboard);
  DeviceEventEmitter.emit('keyboardWillHide', keyboard);
  const { page, belowButton } = await openForm();
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide', keyboard));
  expect(belowButton()).toBe(34);
  await act(async () => page.unmount());
});
