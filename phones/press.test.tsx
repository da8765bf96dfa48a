import { act, create } from 'react-test-renderer';
import { Press } from '@/core/ui/Press';

test('a button that was disabled tells Android that it no longer is', async () => {
  let app: ReturnType<typeof create>;
  const state = () => app.root.findByProps({ accessible: true }).props.accessibilityState;
  await act(async () => {
    app = create(<Press disabled />);
  });
  expect(state()).toMatchObject({ disabled: true });
  await act(async () => app.update(<Press />));
  expect(state()).toMatchObject({ disabled: false });
});
