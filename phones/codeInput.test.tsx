import { TextInput } from 'react-native';
import { act, create } from 'react-test-renderer';
import { OtpCodeInput } from '@/core/ui/OtpCodeInput';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

type Event = [box: number, text: string | 'focus'];

test.each<[string, Event[]]>([
  [
    'slowly',
    [
      [0, '1'],
      [1, 'focus'],
      [1, '2'],
      [2, 'focus'],
      [2, '3'],
      [3, 'focus'],
      [3, '4'],
    ],
  ],
  [
    'before the focus moves on',
    [
      [0, '1'],
      [0, '12'],
      [1, 'focus'],
      [1, '3'],
      [2, 'focus'],
      [2, '4'],
    ],
  ],
  [
    'before it moves at all',
    [
      [0, '1'],
      [0, '12'],
      [0, '123'],
      [0, '1234'],
    ],
  ],
  ['by the phone', [[0, '1234']]],
])('a code that is typed %s is read as a whole', async (_how, events) => {
  const codes: string[] = [];
  let page!: ReturnType<typeof create>;
  await act(async () => {
    page = create(<OtpCodeInput onCodeFilled={async (code) => void codes.push(code)} />);
  });
  for (const [box, text] of events) {
    const { onFocus, onChangeText } = page.root.findAllByType(TextInput)[box].props;
    await act(async () => (text === 'focus' ? onFocus() : onChangeText(text)));
  }
  expect(codes).toEqual(['1234']);
  await act(async () => page.unmount());
});
