import { AccessibilityInfo } from 'react-native';
import { act, create } from 'react-test-renderer';
import { IsInFront } from '@/core/platform/IsInFront';
import { Spoken } from '@/core/ui/Spoken';
import { TotalRow } from '@/core/ui/TotalRow';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const said = () => announce.mock.calls.map(([text]) => text);

beforeEach(() => announce.mockClear());

test('a sum is said when it changes on the page in front, not when the page opens', async () => {
  const page = (total: number, isInFront = true) => (
    <IsInFront value={isInFront}>
      <TotalRow label="Total" note="" total={total} />
    </IsInFront>
  );
  let app!: ReturnType<typeof create>;
  const live = () => app.root.findByProps({ collapsable: false }).props['aria-live'];
  await act(async () => {
    app = create(page(26.75));
  });
  expect(live()).toBe('off');
  for (const next of [page(30.9), page(30.9, false), page(32.9, false), page(32.9), page(26.75)]) {
    await act(async () => app.update(next));
  }
  expect(said()).toEqual(['RM 30.90', 'RM 26.75']);
  expect(live()).toBe('polite');
  await act(async () => app.unmount());
});

test('a rider who answers "Yes" twice is heard twice', async () => {
  let app!: ReturnType<typeof create>;
  await act(async () => {
    app = create(<Spoken text="" />);
  });
  for (const id of [1, 1, 2]) await act(async () => app.update(<Spoken id={id} text="Rider: Yes" />));
  expect(said()).toEqual(['Rider: Yes', 'Rider: Yes']);
  await act(async () => app.unmount());
});
