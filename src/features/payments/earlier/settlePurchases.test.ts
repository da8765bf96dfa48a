/*
 * Checks which step a press leads to when it meets an earlier payment, depending on the payment's
 * age, its flags and the verdict on it. A row names only the facts that differ from a fresh,
 * unreported purchase that can be repeated.
 */
import { HOUR } from './keptPurchases';
import { nextStep } from './settlePurchases';

type Verdict = Parameters<typeof nextStep>[1];
type Given = { age?: number; isUnique?: boolean; isReported?: boolean };

test.each<[Verdict, ReturnType<typeof nextStep>, Given]>([
  ['made', 'finish', {}],
  ['made', 'forget', { age: 25 * HOUR }],
  ['made', 'finish', { isUnique: true, age: 25 * HOUR }],
  ['paid', 'ask', { age: 25 * HOUR }],
  ['silent', 'ask', { age: 25 * HOUR }],
  ['unpaid', null, {}],
  ['unpaid', 'ask', { isReported: true }],
  ['unpaid', 'forget', { isReported: true, age: HOUR }],
  ['refused', null, {}],
  ['refused', 'ask', { age: HOUR }],
  ['refused', 'forget', { age: 25 * HOUR }],
])('a press meets an earlier payment that is %s: %s %j', (verdict, step, given) => {
  // The age is taken off the current time in milliseconds, so the default 0 means just started.
  const { age = 0, isUnique = false, isReported = false } = given;
  const subject = { id: 'laksa', words: '', isUnique };
  const payment = { startedAt: Date.now() - age, proof: { key: 'pi_1', isReported }, subject };
  expect(nextStep(payment, verdict)).toBe(step);
});
