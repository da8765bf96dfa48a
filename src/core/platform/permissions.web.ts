import { forgetRefusal, isPositionRefused } from './location';
import { hook, record } from './sandboxHook';
import type { PermissionAnswer, PermissionName } from './types';

const isAboutPosition = (name: PermissionName) => name.endsWith('Location');

export async function checkPermission(name: PermissionName): Promise<PermissionAnswer> {
  if (isAboutPosition(name) && (await isPositionRefused())) return 'denied';
  return hook.permissions[name] ?? 'granted';
}

export async function requestPermissions(names: PermissionName[]): Promise<PermissionAnswer[]> {
  record('requestPermissions', names);
  if (names.some(isAboutPosition)) forgetRefusal();
  for (const name of names) {
    if (hook.permissions[name] === 'denied') hook.permissions[name] = hook.onRequest[name] ?? 'granted';
  }
  return Promise.all(names.map(checkPermission));
}

export async function openAppSettings(): Promise<void> {
  record('openAppSettings');
}
