import { getAddressFromCoordinates, getNearbySuggestions } from './geocoding';

const request = jest.fn();
const reply = (body: unknown, ok = true) => request.mockResolvedValueOnce({ ok, json: async () => body });

beforeAll(() => {
  jest.useFakeTimers();
  global.fetch = request;
});
beforeEach(() => request.mockReset());
afterAll(() => jest.useRealTimers());

async function openMapAddress(): Promise<string> {
  const address = getAddressFromCoordinates(3.1, 101.6, true);
  await jest.advanceTimersByTimeAsync(1000);
  return address;
}

test.each([
  [{ display_name: 'Jalan 1, Kuching' }, true, 'Jalan 1, Kuching'],
  [{ address: { road: 'Jalan 1', town: 'Bau', country: 'Malaysia' } }, true, 'Jalan 1, Bau, Malaysia'],
  [
    { address: { suburb: 'Tabuan', neighbourhood: 'Jaya', village: 'x', city: 'Kuching' } },
    true,
    'Jaya, Kuching',
  ],
  [{ address: {} }, true, 'Unknown Location'],
  [{ error: 'Unable to geocode' }, true, 'Unknown Location'],
  [{ display_name: 'Too many requests' }, false, 'Unknown Location'],
])('the open map answer %j, a success: %s, gives "%s"', async (body, ok, address) => {
  reply(body, ok);
  expect(await openMapAddress()).toBe(address);
});

test('open map requests are sent a second apart, also after one that failed', async () => {
  await jest.advanceTimersByTimeAsync(1000);
  const start = Date.now();
  const sentAt: number[] = [];
  request.mockImplementation(async () => {
    sentAt.push(Date.now() - start);
    throw new Error('Network request failed');
  });

  const together = [1, 2, 3].map((latitude) => getAddressFromCoordinates(latitude, 101.6, true));
  await jest.advanceTimersByTimeAsync(2300);
  expect(await Promise.all(together)).toEqual(Array(3).fill('Unknown Location'));
  getAddressFromCoordinates(4, 101.6, true);
  await jest.advanceTimersByTimeAsync(700);
  expect(sentAt).toEqual([0, 1000, 2000, 3000]);
});

test('only the last of many points takes a turn when the others are no longer needed', async () => {
  await jest.advanceTimersByTimeAsync(1000);
  let selected = 0;
  const askedFor: string[] = [];
  request.mockImplementation(async (url: string) => {
    askedFor.push(new URL(url).searchParams.get('lat') ?? '');
    return { ok: true, json: async () => ({ display_name: 'Jalan 5' }) };
  });

  let address = Promise.resolve('');
  for (const latitude of [1, 2, 3, 4, 5]) {
    selected = latitude;
    address = getAddressFromCoordinates(latitude, 101.6, true, () => selected === latitude);
    await jest.advanceTimersByTimeAsync(100);
  }
  await jest.advanceTimersByTimeAsync(500);
  expect(await address).toBe('Jalan 5');
  expect(askedFor).toEqual(['1', '5']);
});

test.each([
  [{ results: [{ formatted_address: 'Jalan 1, Kuching' }] }, 'Jalan 1, Kuching'],
  [{ results: [] }, 'Unknown Location'],
  [{}, 'Unknown Location'],
])('the answer of Google %j gives "%s"', async (body, address) => {
  reply(body);
  expect(await getAddressFromCoordinates(3.1, 101.6)).toBe(address);
  expect(request.mock.calls[0][0]).toContain('/maps/api/geocode/json?latlng=3.1,101.6&key=');
});

test('a lookup without an answer ends after ten seconds', async () => {
  request.mockImplementation((_url, { signal }: RequestInit) => {
    return new Promise((_, reject) => signal?.addEventListener('abort', reject));
  });
  const address = getAddressFromCoordinates(3.1, 101.6);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await address).toBe('Unknown Location');
});

test('nearby places are the first few; a failure gives none', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const geometry = { location: { lat: 1, lng: 2 } };
  const results = Array.from({ length: 20 }, (_, index) => ({ name: `${index}`, vicinity: 'Bau', geometry }));
  reply({ results });
  const places = await getNearbySuggestions({ lat: 1, lng: 2 });
  expect(places.map(({ name }) => name)).toEqual(['0', '1', '2', '3', '4']);
  expect(places[0]).toEqual({ name: '0', address: 'Bau', location: { lat: 1, lng: 2 } });

  reply({ error_message: 'Denied' });
  expect(await getNearbySuggestions({ lat: 1, lng: 2 })).toEqual([]);
});
