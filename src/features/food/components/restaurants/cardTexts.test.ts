/*
 * Runs the card's text functions over tables of plain inputs, one row per case, without rendering
 * anything. The rows lean on the edges: a null, a zero, an empty title, or a count just below the
 * next step.
 */
import { closureOf, formatOrderCount, offerTags, ratingText } from './cardTexts';

/**
 * An open restaurant, over which each row below lays only the fields that matter to it.
 */
const open = { isOpen: 1, isTemporarilyClosed: 0, closureType: null, formattedOpeningTime: '5:00 PM' };

test.each([
  [{}, undefined],
  [{ closureType: 'close_until_reopen' }, undefined],
  [{ isTemporarilyClosed: 1 }, ['Temporarily Closed', false]],
  [{ isOpen: 0, closureType: 'busy_now' }, ['Busy till 5:00 PM', true]],
  [{ isOpen: 0, closureType: 'close_until_reopen' }, ['Temporarily Closed', false]],
  [{ isOpen: 0 }, ['Opens at 5:00 PM', true]],
  [{ isOpen: 0, formattedOpeningTime: null }, ['Opens at ', true]],
  [{ isOpen: 0, formattedOpeningTime: 'Temporarily closed' }, ['Temporarily Closed', true]],
])('%j is closed as %j', (state, expected) => {
  const closure = closureOf({ ...open, ...state });
  // `&&` passes on the undefined of an open restaurant; a closure becomes a pair that fits into a
  // table row.
  expect(closure && [closure.text, closure.takesLaterOrders]).toEqual(expected);
});

// `toFixed` turns 4.25 into 4.3. A zero rating or count drops its part together with the dot.
test.each([
  [4.25, 75, '⭐️ 4.3 · 50+ orders'],
  [0, 75, '50+ orders'],
  [4, 0, '⭐️ 4.0'],
  [0, 0, ''],
])('a rating of %d with %d orders reads "%s"', (avgRating, deliveredOrdersCount, text) => {
  expect(ratingText({ avgRating, deliveredOrdersCount })).toBe(text);
});

test.each([
  [1, '1 order'],
  [9, '9 orders'],
  [10, '10+ orders'],
  [49, '10+ orders'],
  [99, '50+ orders'],
  [999, '100+ orders'],
  [25000, '1k+ orders'],
])('%d orders read "%s"', (count, text) => expect(formatOrderCount(count)).toBe(text));

const free = { id: 1, type: 'free_delivery', title: 'A' };
const price = { id: 2, type: 'price_off', title: 'B' };
const nameless = { id: 3, type: 'discount', title: '' };

// In the fourth row the free delivery comes first although it is second in the list, and its title
// replaces the fee of 3.5.
test.each([
  [[], 0, ['Free Delivery']],
  [[], 2, ['RM 2.00 Delivery Fee']],
  [[], null, []],
  [[price, free, nameless], 3.5, ['A', 'B']],
  [[{ ...free, title: '' }], 3.5, ['Free Delivery']],
  ['no list', 2, ['RM 2.00 Delivery Fee']],
  [null, null, []],
])('offers %j with a fee of %j give the tags %j', (offers, fee, tags) => {
  // 'no list' goes in as it is, being no valid JSON, while null becomes the text "null".
  expect(offerTags(typeof offers === 'string' ? offers : JSON.stringify(offers), fee)).toEqual(tags);
});
