import { post } from './requests';
import { devicePropertiesFor, updateDeviceProperties } from './updateDeviceProperties';

jest.mock('./requests', () => ({ post: jest.fn() }));

test.each([
  ['android', '{"appVersion":"2.3.0","buildVersion":"45","phone":"Android","uuid":"a1"}'],
  ['ios', '{"appVersion":"45","buildVersion":"2.3.0","phone":"Iphone","uuid":"a1"}'],
] as const)('version and build as %s reports them', (variant, text) => {
  const device = { version: '2.3.0', build: '45', uuid: 'a1' };
  expect(JSON.stringify(devicePropertiesFor(device, variant))).toBe(text);
});

test.each([
  ['token', { id: 7, appVersion: expect.any(String), deviceToken: 'token' }],
  ['', { id: 7, appVersion: expect.any(String) }],
  [undefined, { id: 7, appVersion: expect.any(String) }],
])('with the device token %p', async (deviceToken, body) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await updateDeviceProperties(7, deviceToken);
  expect(jest.mocked(post).mock.lastCall).toStrictEqual(['/customer/update', body, { anyStatus: true }]);
});
