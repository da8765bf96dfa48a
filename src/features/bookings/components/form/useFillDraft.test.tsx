/*
 * Runs the hook on the real store and follows the address of one draft through a series of
 * location changes. The steps build on each other, so their order matters.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { followPosition, leaveLocation, setLocation } from '@/core/store/authSlice';
import { draftIn, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { store } from '@/core/store/store';
import { useFillDraft } from './useFillDraft';

// A plain effect takes the place of the focus effect, so the hook runs without a navigator, as if
// its screen were in front.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: require('react').useEffect }));

const home = { lat: 1, lng: 1, tempLocation: 'Home' };
const work = { lat: 2, lng: 2, tempLocation: 'Work' };
const found = (tempLocation: string, locatedAt: number) =>
  setLocation({ lat: 3, lng: locatedAt, tempLocation, locatedAt });

test('a place that was only filled in follows the one that the customer has chosen', () => {
  const draft = 1;
  const openForm = () =>
    renderHook(() => useFillDraft({ draft }), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
  // Called without actions, it only reads the address that the draft has now.
  const placeAfter = (...actions: Parameters<typeof store.dispatch>[0][]) => {
    for (const action of actions) act(() => void store.dispatch(action));
    return draftIn(store.getState().serviceCheckout, draft).address;
  };
  placeAfter(setLocation(home), followPosition());
  let form = openForm();
  expect(placeAfter()).toBe('Home');
  expect(placeAfter(found('KL Sentral', 1))).toBe('KL Sentral');
  expect(placeAfter(followPosition(), found('Penang', 2))).toBe('KL Sentral');

  form.unmount();
  // The location changes while no form is open, so only the next form can take it over.
  placeAfter(setLocation(work));
  form = openForm();
  expect(placeAfter()).toBe('Work');
  expect(placeAfter(leaveLocation(work))).toBe('');
  expect(placeAfter(found('Penang', 3))).toBe('Penang');

  // With filledVersion null the hook returns before it writes a place, so 'Home' can't replace
  // 'School'.
  const school = { draft, address: 'School', latitude: 4, longitude: 4, filledVersion: null };
  expect(placeAfter(setServiceDetails(school), setLocation(home))).toBe('School');
});
