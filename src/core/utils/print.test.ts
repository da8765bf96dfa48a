import { print } from './print';

function printed(...values: unknown[]): unknown[] {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  print(...values);
  const [shown] = log.mock.calls;
  log.mockRestore();
  return shown;
}

test('values without secrets are shown as they are', () => {
  const values = ['Socket', 7, null, undefined, [1, 'a'], { at: new Date(0), token: null, voucherCodeId: 3 }];
  expect(printed(...values)).toEqual(values);
});

test.each<[string, unknown, unknown]>([
  [
    'in records and lists',
    { data: [{ 'auth-token': 'a', name: 'Aina' }] },
    { data: [{ 'auth-token': '***', name: 'Aina' }] },
  ],
  [
    'of payments',
    { clientSecret: 'a', client_secret: 'b', paymentIntent: 'c' },
    { clientSecret: '***', client_secret: '***', paymentIntent: '***' },
  ],
  ['in messages', '{"message":"Gate \\"code\\" 4711","type":"text"}', '{"message":"***","type":"text"}'],
  ['in JSON text', '{"password":"a\\"b","otp": 1234,"id":7}', '{"password":"***","otp": "***","id":7}'],
])('secrets %s are masked', (_where, value, shown) => {
  expect(printed(value)).toEqual([shown]);
});

test('a failed request shows its message but neither its token nor its body', () => {
  const config = { headers: { Authorization: 'Bearer abc' }, data: '{"password":"abc"}' };
  const failure = Object.assign(new Error('Network Error'), { config, request: {} });
  failure.request = { failure };

  const [shown] = printed(failure) as [typeof failure];
  expect(shown).toBeInstanceOf(Error);
  expect(shown).toMatchObject({ message: 'Network Error', stack: failure.stack });
  expect(JSON.stringify(shown.config)).not.toContain('abc');
});
