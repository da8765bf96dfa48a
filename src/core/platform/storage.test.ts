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

test('dismissed announcements are listed once, in order; a failure answers false and changes nothing', async () => {
  for (const id of ['12', '12', '15']) expect(await storage.addDismissedNotification(id)).toBe(true);
  hook.storageFails = true;
  expect(await storage.addDismissedNotification('16')).toBe(false);
  expect(await storage.getValue('markedNotifications')).toEqual(['12', '15']);
});
