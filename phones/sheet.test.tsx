import BottomSheet from '@gorhom/bottom-sheet';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';
import { act, create } from 'react-test-renderer';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { BottomSheetManager } from '@/shell/overlays/BottomSheetManager';

jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, default: () => null }));

test("a sheet is higher by the system's bar, and ends below the status bar", async () => {
  const { insets, frame } = initialWindowMetrics as Metrics;
  let app!: ReturnType<typeof create>;
  await act(async () => {
    app = create(<BottomSheetManager />);
  });
  await act(async () => BottomSheetUtils.show({ content: null, snapPoints: ['40%', '90%'] }));
  const [low, high] = app.root.findByType(BottomSheet).props.snapPoints;
  expect(low).toBe(frame.height * 0.4 + insets.bottom);
  expect(high).toBeLessThanOrEqual(frame.height - insets.top);
  await act(async () => app.unmount());
});
