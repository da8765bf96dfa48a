/*
 * Tests the heart of a restaurant against the real store and query cache, with only the network
 * replaced. A fake adapter records each request and holds back its answer, so that a test can
 * close the screen or change the user first. The checks then compare the store and the cached list
 * with what the answer should leave behind.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { cacheKeys } from '@/core/api/cacheKeys';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { useFavourite } from './useFavourite';

/**
 * The same restaurant without and with its heart. The id 57 returns in the reply to an add and in
 * the address of a removal.
 */
const plain = { id: 12, isFavorite: 0, fvrtId: null };
const marked = { id: 12, isFavorite: 1, fvrtId: 57 };
/**
 * The body is JSON text because axios has already serialised it when the adapter is called; a
 * removal has no body.
 */
const add = ['post', '/restaurant/favorites/create', '{"restaurantId":12}'];
const removal = ['delete', '/restaurant/favorites/delete/57', undefined];
/**
 * Arrives with HTTP status 200, so only the `status` in the body tells that it failed.
 */
const refused = { status: 'ERROR', data: null };

function heartOf(restaurant: typeof marked | typeof plain) {
  store.dispatch(setUser({ id: 7, email: 'aina@example.com', name: 'Aina' }));
  return renderHook(() => useFavourite(restaurant), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    ),
  });
}

// Columns: the record before, the expected request, the reply (undefined for a network error) and
// the record afterwards. When a change fails, before and after are the same object, which the last
// check relies on.
test.each([
  ['An add', plain, add, { status: 'OK', data: { id: 57 } }, marked],
  ['An add that is refused', plain, add, refused, plain],
  ['An add that fails', plain, add, undefined, plain],
  ['A removal', marked, removal, { status: 'OK', data: null }, plain],
  ['A removal that is refused', marked, removal, refused, marked],
  ['A removal that fails', marked, removal, undefined, marked],
])('%s is settled after its screen has gone', async (_, before, request, reply, after) => {
  // An extra part after the prefix shows that lists are found by prefix and not by their exact
  // key.
  const list = [...cacheKeys.nearRestaurants, 'all'];
  const pageOf = (record: object) => ({
    pages: [{ status: 'OK', data: { records: [record] } }],
    pageParams: [1],
  });
  // Writing the data also clears the invalidated mark that an earlier row may have left on this
  // key.
  queryClient.setQueryData(list, pageOf(before));
  let answer = () => {};
  const sent: unknown[] = [];
  api.defaults.adapter = (config) => {
    sent.push([config.method, config.url, config.data]);
    return new Promise((resolve, reject) => {
      const response = { status: 200, statusText: '', headers: {}, config, data: reply };
      // The promise stays open until the test calls `answer`, which leaves time to act while the
      // change is unanswered.
      answer = () => (reply ? resolve(response) : reject(new Error('Network Error')));
    });
  };
  const heart = heartOf(before);
  const isShown = () => heart.result.current.isFavourite;

  await act(async () => heart.result.current.toggleFavourite());
  // The heart has already turned although no answer has come.
  expect(isShown()).toBe(before === plain);
  // A second tap during the wait must be ignored, so `sent` still holds a single request.
  await act(async () => heart.result.current.toggleFavourite());
  expect(sent).toEqual([request]);

  // Unmounting before the answer proves that the outcome is handled by the mutation's own
  // callbacks, which run without the component.
  heart.unmount();
  answer();
  // The store keeps a boolean where the records have 1 or 0.
  const mark = { isFavorite: after.isFavorite === 1, fvrtId: after.fvrtId };
  await waitFor(() => {
    expect(store.getState().favourites.items[12]).toEqual(mark);
    expect(queryClient.getQueryData(list)).toEqual(pageOf(after));
    // After a failure nobody knows what the backend has stored.
    expect(queryClient.getQueryState(list)?.isInvalidated).toBe(before === after);
  });
});

// Both changes are refused here, since it is the undo that could write the old user's heart into
// the new user's store.
test.each([
  ['An add', plain],
  ['A removal', marked],
])('%s that is answered after the next user has signed in changes nothing for them', async (_, before) => {
  let answer = () => {};
  api.defaults.adapter = (config) =>
    new Promise((resolve) => {
      const response = { status: 200, statusText: '', headers: {}, config, data: refused };
      answer = () => resolve(response);
    });
  const heart = heartOf(before);
  await act(async () => heart.result.current.toggleFavourite());
  heart.unmount();
  // User 8 signs in while the request of user 7 is still open; its late answer must add no entry.
  store.dispatch(setUser({ id: 8, email: 'ben@example.com', name: 'Ben' }));
  await act(async () => answer());
  expect(store.getState().favourites.items).toEqual({});
});

test('a favourite whose id is unknown stays one', async () => {
  // An id of 0 cannot be used for a removal, so the tap must neither clear the heart nor start a
  // mutation.
  const heart = heartOf({ id: 13, isFavorite: 1, fvrtId: 0 });
  await act(async () => heart.result.current.toggleFavourite());
  expect(heart.result.current.isFavourite).toBe(true);
  expect(queryClient.isMutating()).toBe(0);
});
