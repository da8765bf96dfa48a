/*
 * Checks how a press compares with an earlier purchase: `isSameThing` decides first, and
 * `hasSameDetails` only matters once the thing is the same.
 */
import { hasSameDetails, isSameThing, type Subject } from './keptPurchases';

const visit: Subject = { id: 5, places: [{ lat: 3.1, lng: 101.7 }], words: '', address: '7 Jalan Ipoh' };

// 0.0001 degrees of latitude are about 11 metres, within the limit of 30; 0.002 degrees are about
// 220.
test.each<[string, Partial<Subject>, string]>([
  ['where the phone finds itself a bit beside', { places: [{ lat: 3.1001, lng: 101.7 }] }, 'the same'],
  ['three streets away', { places: [{ lat: 3.102, lng: 101.7 }] }, 'another one'],
  ['with a corrected address', { address: '7A Jalan Ipoh' }, 'a corrected one'],
  ['whose address is not found yet', { address: '' }, 'the same'],
])('a visit %s is %s', (_what, change, expected) => {
  const pressed = { ...visit, ...change };
  const isCorrected = !hasSameDetails(visit, pressed);
  expect(isSameThing(visit, pressed) ? (isCorrected ? 'a corrected one' : 'the same') : 'another one').toBe(
    expected,
  );
});
