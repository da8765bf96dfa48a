import { path } from './path';

test.each([
  [path`/customer/${7}`, '/customer/7'],
  [
    path`/customer/checkavailablilitybyphone/${'+60123456789'}`,
    '/customer/checkavailablilitybyphone/+60123456789',
  ],
  [path`/orders/${'7/../8?all=1#x'}/20`, '/orders/7%2F..%2F8%3Fall%3D1%23x/20'],
  [path`/reverse?lat=${3.1}&name=${'kopi & teh'}`, '/reverse?lat=3.1&name=kopi%20%26%20teh'],
])('%s', (built, expected) => {
  expect(built).toBe(expected);
});

test('dots in a value cannot lead to another path', () => {
  const { pathname } = new URL(path`/v1/orders/delete/${'..'}`, 'https://zavito.example');
  expect(pathname).toMatch(/^\/v1\/orders\/delete\/./);
});
