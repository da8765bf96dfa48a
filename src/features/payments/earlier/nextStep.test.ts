import { noteAsAsked } from '../questions/askedPurchases';
import { DAY, HOUR, type KeptPurchase, MINUTE, type Subject } from './keptPurchases';
import type { Found } from './lookAt';
import { firstStep, nextStep } from './nextStep';

const laksa: Subject = { id: 'laksa', words: '', details: 'hot' };
const satay: Subject = { id: 'satay', words: '' };

/** When the customer presses for the same, presses for something else, and opens Home. */
type Steps = [
  same: ReturnType<typeof nextStep>,
  other: ReturnType<typeof nextStep>,
  home: ReturnType<typeof nextStep>,
];
type Given = Partial<KeptPurchase> & { age?: number };

function found(state: Found['state'], { age = 0, ...given }: Given): Found {
  const startedAt = Date.now() - age;
  const proof = { key: 'pi_1', isReported: false };
  return {
    state,
    kept: {
      id: Math.random(),
      kind: 'food',
      startedAt,
      subject: laksa,
      amount: 5,
      purchase: { body: {} },
      proof,
      ...given,
    },
  };
}

const cart = { subject: { ...laksa, isUnique: true } };
const reported = { proof: { key: 'pi_1', isReported: true } };
const sent = (age = 0, isPending?: boolean) => ({
  proof: { key: null, boughtBefore: [], sentAt: Date.now() - age, isPending },
});
const atBank = { purchase: { body: { paymentTypeName: 'razorpay' } } };
const unsent = { proof: { key: null, boughtBefore: [], sentAt: null } };

test.each<[string, Found['state'], Given, Steps]>([
  ['made', 'made', {}, ['tell', 'tell', 'tell']],
  ['made yesterday', 'made', { age: DAY }, ['tell', 'tell', 'tell']],
  ['made and delivered', 'over', {}, ['forget', 'forget', 'tell']],
  ['made and seen', 'made', { isSeen: true }, ['forget', 'forget', 'forget']],
  ['a cart that was delivered', 'over', cart, ['tell', 'forget', 'tell']],
  ['a cart that was placed and seen', 'made', { ...cart, isSeen: true }, ['tell', 'forget', 'forget']],
  ['paid', 'paid', { age: DAY }, ['ask', 'ask', 'ask']],
  ['paid twice', 'paid', { ...cart, isBoughtAgain: true }, ['refund', 'refund', 'refund']],
  ['not paid', 'unpaid', {}, [null, null, null]],
  ['never paid', 'unpaid', { age: DAY }, ['forget', 'forget', 'forget']],
  ['perhaps refunded', 'unpaid', { ...reported, age: HOUR }, ['ask', 'ask', 'ask']],
  ['not known to the backend', 'waiting', { age: HOUR }, [null, null, null]],
  ['never known to the backend', 'waiting', { age: DAY }, ['forget', 'forget', 'forget']],
  ['not to be asked about', 'unknown', {}, ['ask', 'ask', null]],
  ['not to be searched', 'unknown', sent(), ['block', 'block', null]],
  ['on its way', 'waiting', sent(), ['warn', 'warn', null]],
  ['bought again since', 'waiting', { ...sent(), isBoughtAgain: true }, [null, null, null]],
  ['on its way for long', 'waiting', sent(10 * MINUTE), [null, null, null]],
  ['pending at the bank', 'waiting', sent(20 * MINUTE, true), ['warn', null, null]],
  ['pending for long', 'waiting', sent(HOUR, true), ['warn', null, 'explain']],
  ['just approved by the bank', 'waiting', sent(MINUTE, false), ['warn', 'warn', null]],
  ['approved, but not made', 'waiting', sent(11 * MINUTE, false), ['warn', null, 'explain']],
  ['approved, and perhaps delivered since', 'waiting', sent(HOUR, false), ['warn', null, null]],
  ['a cart that was approved', 'waiting', { ...sent(HOUR, false), ...cart }, [null, null, 'explain']],
  ['known to be missing', 'waiting', { ...sent(HOUR, true), isKnownMissing: true }, ['warn', null, null]],
  ['a cart on its way', 'waiting', { ...sent(), ...cart }, [null, null, null]],
  ['a cart left at the bank', 'waiting', { ...sent(), ...cart, ...atBank }, ['warn', null, null]],
  ['an offer on its way', 'waiting', { ...sent(), ...cart, kind: 'booking' }, ['warn', null, null]],
  ['never taken to the bank', 'unpaid', unsent, [null, null, null]],
])('%s', (_what, state, given, steps) => {
  const one = found(state, given);
  expect([nextStep(one, laksa), nextStep(one, satay), nextStep(one)]).toEqual(steps);
});

test('a cart on its way is asked about when something in it has changed', () => {
  const one = found('waiting', { ...sent(), ...cart });
  expect(nextStep(one, { ...laksa, details: 'mild' })).toBe('warn');
});

test('who has gone on in spite of a purchase on its way is warned again only about the same thing', () => {
  const one = found('waiting', sent());
  noteAsAsked(one.kept.id);
  expect([nextStep(one, laksa), nextStep(one, satay)]).toEqual(['warn', null]);
});

test('Home asks again after an hour, or after the next start if the same was bought again', () => {
  const once = found('paid', {});
  const again = found('paid', { isBoughtAgain: true });
  for (const { kept } of [once, again]) noteAsAsked(kept.id);
  expect([nextStep(once), nextStep(again), nextStep(once, laksa)]).toEqual([null, null, 'ask']);
  jest.useFakeTimers({ now: Date.now() + HOUR });
  expect([nextStep(once), nextStep(again)]).toEqual(['ask', null]);
  jest.useRealTimers();
});

test('what was made comes before every question, and what is paid before what may still arrive', () => {
  const [late, paid, made] = [found('waiting', sent()), found('paid', {}), found('made', {})];
  expect(firstStep([late, paid, made], satay)?.kept).toBe(made.kept);
  expect(firstStep([late, paid], satay)?.kept).toBe(paid.kept);
});
