/*
 * Moves the delivery location in the real store and checks when `useCoordinates` follows.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { setLocation } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { useCoordinates } from './useCoordinates';

test('restaurants are looked for anew only around another place, not where the phone measures a bit beside it', () => {
  const place = { lat: 3.139, lng: 101.6869 };
  const deliverTo = (lat: number) =>
    act(() => void store.dispatch(setLocation({ ...place, lat, tempLocation: '' })));
  // Comes before the hook is rendered, because the hook takes its first value from the store.
  deliverTo(3.139);
  const { result } = renderHook(useCoordinates, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // About 170 metres to the north, which still counts as the same place.
  deliverTo(3.1405);
  expect(result.current).toEqual(place);
  // Over a kilometre from the start, so the hook must take it over.
  deliverTo(3.15);
  expect(result.current).toEqual({ ...place, lat: 3.15 });
});
