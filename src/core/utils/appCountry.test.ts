import { getLocaleIdentifier } from '@/core/platform/device';
import { storage } from '@/core/platform/storage';
import { ensureAppCountryStored, isBruneiCountry, parseCountryFromLocale } from './appCountry';

jest.mock('@/core/platform/device');

const request = jest.fn();

beforeEach(() => {
  localStorage.clear();
  request.mockReset();
  global.fetch = request;
});

test.each([
  ['en_MY', 'MY'],
  ['ms-BN', 'BN'],
  ['zh_Hant_TW', 'HANT_TW'],
  ['en', null],
  ['en-', null],
  [null, null],
])('the locale %s has the region %s', (locale, region) => {
  expect(parseCountryFromLocale(locale)).toBe(region);
});

test.each([
  ['brunei', true],
  ['Bn', true],
  ['BRU', false],
  [null, false],
])('%s is Brunei: %s', (code, expected) => {
  expect(isBruneiCountry(code)).toBe(expected);
});

const answer = (body: unknown, ok = true) => ({ ok, json: async () => body });

test.each<[string, unknown, string | null, unknown, string | null, unknown]>([
  ['a stored code wins and stays as written', 'bn', 'en_US', answer({}), 'BN', 'bn'],
  ['blanks count as nothing stored', ' ', 'en_us', answer({}), 'US', 'US'],
  ['neither does a number', 60, 'en_US', answer({}), 'US', 'US'],
  ['without a region the address decides', null, 'en', answer({ country: 'bn' }), 'BN', 'BN'],
  ['a refused lookup stores nothing', null, 'en', answer({ country: 'BN' }, false), null, null],
  ['nor does an unreadable one', null, 'en', answer({ country: 60 }), null, null],
])('%s', async (_rule, stored, locale, reply, code, storedAfter) => {
  if (stored !== null) await storage.setValue('appCountryCode', stored);
  jest.mocked(getLocaleIdentifier).mockReturnValue(locale);
  request.mockResolvedValue(reply);

  expect(await ensureAppCountryStored()).toBe(code);
  expect(await storage.getValue('appCountryCode')).toBe(storedAfter);
  expect(request).toHaveBeenCalledTimes(locale === 'en' ? 1 : 0);
});

test('a lookup without an answer is given up after three seconds', async () => {
  jest.useFakeTimers();
  jest.mocked(getLocaleIdentifier).mockReturnValue('en');
  request.mockReturnValue(new Promise(() => {}));
  const code = ensureAppCountryStored();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await code).toBeNull();
  jest.useRealTimers();
});
