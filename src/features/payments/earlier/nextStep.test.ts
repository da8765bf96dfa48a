/*
 * Pins down the rules of `nextStep`, mostly as tables: `found` builds a purchase from defaults and
 * a few overrides, and the rows give the steps expected for a press for the same thing, for
 * something else, or for no press at all. The later tests cover what outlives a call, since
 * `noteAsAsked` records an id in another module and that silences some questions afterwards. Ages
 * are counted back from the clock, so limits such as ten minutes or a day are just reached.
 */
import { noteAsAsked } from '../questions/askedPurchases';
import { DAY, HOUR, type KeptPurchase, MINUTE, type Subject } from './keptPurchases';
import type { Found } from './lookAt';
import { firstStep, nextStep, type Step } from './nextStep';

const laksa: Subject = { id: 'laksa', words: '', details: 'hot' };
const satay: Subject = { id: 'satay', words: '' };

/** When the customer presses for the same, presses for something else, and opens Home. */
type Steps = [
  same: ReturnType<typeof nextStep>,
  other: ReturnType<typeof nextStep>,
  home: ReturnType<typeof nextStep>,
];
type Given = Partial<KeptPurchase> & { age?: number };

/**
 * By default a payment with a key that the sheet has not reported. `given` is spread last, so an
 * override replaces a whole field such as `proof`. The random id keeps a purchase noted as asked
 * in one test from silencing another.
 */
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
/**
 * This `age` moves only `sentAt` back, while `startedAt` stays at the present. A missing
 * `isPending` means that the bank has not answered.
 */
const sent = (age = 0, isPending?: boolean) => ({
  proof: { key: null, boughtBefore: [], sentAt: Date.now() - age, isPending },
});
/**
 * Makes even an unchanged cart worth a warning, because a bank could take the money twice.
 */
const atBank = { purchase: { body: { paymentTypeName: 'razorpay' } } };
const unsent = { proof: { key: null, boughtBefore: [], sentAt: null } };

// A reported payment that now looks unpaid still gives "ask", whereas an unreported one gives
// nothing until it is a day old and is then forgotten.
test.each<[string, Found['state'], Given, Steps]>([
  ['made', 'made', {}, ['tell', 'tell', 'tell']],
  ['made yesterday', 'made', { age: DAY }, ['tell', 'tell', 'tell']],
  ['made and delivered', 'over', {}, ['forget', null, 'tell']],
  ['a cart that was delivered', 'over', cart, ['tell', null, 'tell']],
  ['a bill that was refunded', 'over', { kind: 'bill' }, ['forget', null, 'forget']],
  ['paid', 'paid', { age: DAY }, ['ask', 'ask', 'ask']],
  ['paid twice', 'paid', { ...cart, isBoughtAgain: true }, ['refund', 'refund', 'refund']],
  ['not paid', 'unpaid', {}, [null, null, null]],
  ['never paid', 'unpaid', { age: DAY }, ['forget', 'forget', 'forget']],
  ['perhaps refunded', 'unpaid', { ...reported, age: HOUR }, ['ask', 'ask', 'ask']],
  ['not known to the backend', 'waiting', { age: HOUR }, [null, null, null]],
  ['never known to the backend', 'waiting', { age: DAY }, ['forget', 'forget', 'forget']],
  ['not to be asked about', 'unknown', {}, ['ask', 'ask', null]],
  ['never taken to the bank', 'unpaid', unsent, [null, null, null]],
])('%s', (_what, state, given, steps) => {
  const one = found(state, given);
  expect([nextStep(one, laksa), nextStep(one, satay), nextStep(one)]).toEqual(steps);
});

const presses = { same: laksa, corrected: { ...laksa, details: 'mild' }, other: satay };
type Press = keyof typeof presses;
const offer = { ...cart, kind: 'booking' as const };
const all: Press[] = ['same', 'corrected', 'other'];

// Ten minutes is already too old to count as new. A pending cart no longer warns about other
// things by then, but a pending parcel does, as it is not unique. An approved offer still warns
// about the same thing because, unlike a cart, it can be made twice.
test.each<[string, Given, Press[]]>([
  ['a parcel that was just sent', sent(), all],
  ['a parcel that was sent ten minutes ago', sent(10 * MINUTE), []],
  ['a parcel whose payment is pending', sent(HOUR, true), all],
  ['a parcel whose payment was approved', sent(HOUR, false), ['same', 'corrected']],
  ['a parcel that was bought again since', { ...sent(), isBoughtAgain: true }, []],
  ['a cart that was just sent', { ...sent(), ...cart }, ['corrected', 'other']],
  ['a cart that was just left at the bank', { ...sent(), ...cart, ...atBank }, all],
  ['a cart that was sent ten minutes ago', { ...sent(10 * MINUTE), ...cart }, []],
  ['a cart whose payment is pending', { ...sent(HOUR, true), ...cart }, ['same', 'corrected']],
  ['a cart whose payment was approved', { ...sent(HOUR, false), ...cart }, []],
  ['an offer that was just sent', { ...sent(), ...offer }, all],
  ['an offer that was sent ten minutes ago', { ...sent(10 * MINUTE), ...offer }, []],
  ['an offer whose payment is pending', { ...sent(HOUR, true), ...offer }, ['same', 'corrected']],
  ['an offer whose payment was approved', { ...sent(HOUR, false), ...offer }, ['same', 'corrected']],
])('%s is asked about when it may come twice', (_what, given, asking) => {
  const pressesWith = (step: Step, state: Found['state']) =>
    all.filter((press) => nextStep(found(state, given), presses[press]) === step);
  expect(pressesWith('warn', 'waiting')).toEqual(asking);
  // Nobody can buy the same while the backend does not say whether it was made.
  expect(pressesWith('block', 'unknown')).toEqual(
    all.filter((press) => press !== 'other' || asking.includes(press)),
  );
});

// The wait runs from `sentAt`: 30 minutes while pending, 2 once approved. Without any answer from
// the bank it never ends.
test.each<[string, Given, boolean]>([
  ['on its way for long', sent(HOUR), false],
  ['pending at the bank', sent(29 * MINUTE, true), false],
  ['pending for long', sent(30 * MINUTE, true), true],
  ['just approved by the bank', sent(MINUTE, false), false],
  ['approved, but not made', sent(2 * MINUTE, false), true],
  ['approved yesterday', sent(DAY, false), true],
  ['known to be missing', { ...sent(HOUR, true), isKnownMissing: true }, false],
])('Home explains what is missing: %s', (_what, given, isTold) => {
  expect(nextStep(found('waiting', given))).toBe(isTold ? 'explain' : null);
});

test('who has gone on in spite of a purchase on its way is warned again only about the same thing', () => {
  // Having been asked counts only for another thing; the same one warns for as long as the
  // purchase is new.
  const one = found('waiting', sent());
  noteAsAsked(one.kept.id);
  expect([nextStep(one, laksa), nextStep(one, satay)]).toEqual(['warn', null]);
});

test('Home asks again after an hour, or after the next start if the same was bought again', () => {
  const once = found('paid', {});
  const again = found('paid', { isBoughtAgain: true });
  for (const { kept } of [once, again]) noteAsAsked(kept.id);
  // A press asks regardless of when Home last did.
  expect([nextStep(once), nextStep(again), nextStep(once, laksa)]).toEqual([null, null, 'ask']);
  // Moves only the clock. What was noted as asked stays in memory, which is why the one bought
  // again remains silent.
  jest.useFakeTimers({ now: Date.now() + HOUR });
  expect([nextStep(once), nextStep(again)]).toEqual(['ask', null]);
  jest.useRealTimers();
});

test('what was made comes before every question, and what is paid before what may still arrive', () => {
  // Listed in reverse of the expected priority, so that taking the first entry would fail. For
  // satay their steps are "warn", "ask" and "tell".
  const [late, paid, made] = [found('waiting', sent()), found('paid', {}), found('made', {})];
  expect(firstStep([late, paid, made], satay)?.kept).toBe(made.kept);
  expect(firstStep([late, paid], satay)?.kept).toBe(paid.kept);
});
