import { hook } from './sandboxHook';
import { storage } from './storage';

afterEach(() => {
  hook.storageFails = false;
  localStorage.clear();
});

test('values keep their JSON form; an absent key is null, a text that is not JSON a failure', async () => {
  await storage.setValue('isFirstLaunch', false);
  await storage.setValue('token', 'abc');
  localStorage.setItem('user', 'Aina');

  expect(localStorage.getItem('token')).toBe('"abc"');
  expect([await storage.getValue('isFirstLaunch'), await storage.getValue('token')]).toEqual([false, 'abc']);
  expect(await storage.getValue('appCountryCode')).toBeNull();
  await expect(storage.getValue('user')).rejects.toThrow(SyntaxError);
});

test('what the device has no room for holds until it is written again or removed', async () => {
  await storage.setValue('token', 'old');
  hook.storageFails = true;
  await storage.keepValue('token', 'new');
  expect(await storage.getValue('token')).toBe('new');
  hook.storageFails = false;
  await storage.removeItem('token');
  expect(await storage.getValue('token')).toBeNull();
});

test('dismissed announcements are listed once, in order; a failure answers false and changes nothing', async () => {
  for (const id of ['12', '12', '15']) expect(await storage.addDismissedNotification(id)).toBe(true);
  hook.storageFails = true;
  expect(await storage.addDismissedNotification('16')).toBe(false);
  expect(await storage.getValue('markedNotifications')).toEqual(['12', '15']);
});
