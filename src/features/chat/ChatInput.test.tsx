import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { clearUser, setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { ChatInput } from './ChatInput';

const signIn = (id: number) => store.dispatch(setUser({ id, email: 'aina@example.com', name: 'Aina' }));
const drawChat = (visit: number) => (
  <Provider store={store}>
    <ChatInput key={visit} name="provider/31" />
  </Provider>
);
const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');

test('a half-written text stands in the input next time, but not for the next customer', () => {
  signIn(7);
  const { rerender, unmount } = render(drawChat(1));
  fireEvent.change(field(), { target: { value: 'The gate code is' } });
  rerender(drawChat(2));
  expect(field().value).toBe('The gate code is');

  fireEvent.change(field(), { target: { value: 'The gate code is 4711' } });
  act(() => void store.dispatch(clearUser()));
  unmount();
  signIn(8);
  render(drawChat(3));
  expect(field().value).toBe('');
});
