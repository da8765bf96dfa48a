import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { act, create } from 'react-test-renderer';
import { IsInFront } from '@/core/platform/IsInFront';
import { FormField } from '@/core/ui/FormField';
import { Spoken } from '@/core/ui/Spoken';
import { TotalRow } from '@/core/ui/TotalRow';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const said = () => announce.mock.calls.map(([text]) => text);
let app: ReturnType<typeof create>;

async function open(element: ReactElement) {
  await act(async () => {
    app = create(element);
  });
}

async function show(element: ReactElement, forMs = 1000) {
  await act(async () => app.update(element));
  await act(async () => jest.advanceTimersByTime(forMs));
}

beforeEach(() => {
  jest.useFakeTimers();
  announce.mockClear();
});
afterEach(() => act(async () => app.unmount()));

test('a sum is said when it changes, once its page is in front, but not when the page opens', async () => {
  const page = (total: number, isInFront = true) => (
    <IsInFront value={isInFront}>
      <TotalRow label="Total" note="" total={total} />
    </IsInFront>
  );
  const live = () => app.root.findByProps({ collapsable: false }).props['aria-live'];
  await open(page(26.75));
  expect(live()).toBe('off');
  await show(page(30.9));
  expect(live()).toBe('polite');
  await show(page(32.9, false));
  expect([live(), said()]).toEqual(['off', ['RM 30.90']]);
  await show(page(32.9));
  expect([live(), said()]).toEqual(['polite', ['RM 30.90', 'RM 32.90']]);
});

test('what is wrong with the first digit of a sum is not said while the second one is typed', async () => {
  const field = (error: string) => <FormField error={error}>{null}</FormField>;
  await open(field(''));
  await show(field('Minimum amount is RM 2'));
  await show(field(''), 5000);
  expect(said()).toEqual([]);
  await show(field('Maximum amount is RM 5000'), 5000);
  expect(said()).toEqual(['Maximum amount is RM 5000']);
});

test('a rider who answers "Yes" twice is heard twice, but his answer is not found a second time later', async () => {
  const label = () => app.root.findByProps({ collapsable: false }).props['aria-label'];
  await open(<Spoken text="" />);
  for (const id of [1, 1, 2]) await show(<Spoken id={id} text="Rider: Yes" />);
  expect([label(), said()]).toEqual(['Rider: Yes', ['Rider: Yes', 'Rider: Yes']]);
  await show(<Spoken id={2} text="Rider: Yes" />, 5000);
  expect(label()).toBe('');
});
