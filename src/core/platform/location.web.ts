import { positionError } from './positionError';
import { sandboxDialog } from './sandboxDialog';
import { hook, record } from './sandboxHook';
import type { Fix, PositionError, PositionOptions } from './types';

const watches = new Set<number>();
/** Where the user is, as long as a watch runs. */
let latest: Fix | null = null;

/** Whether the last request was refused. Browsers that were not told to remember it would ask again. */
let wasRefused = false;

export async function isPositionRefused(): Promise<boolean> {
  const setting = await navigator.permissions?.query({ name: 'geolocation' });
  return setting?.state === 'denied' || (setting?.state === 'prompt' && wasRefused);
}

/** Lets the browser ask again. */
export function forgetRefusal(): void {
  wasRefused = false;
}

export function watchPosition(
  options: PositionOptions,
  onFix: (fix: Fix) => void,
  onError: (error: PositionError) => void,
): () => void {
  const tell = () => {
    if (latest && watches.has(watch) && !hook.positionSilent) onFix(latest);
  };
  const watch = navigator.geolocation.watchPosition(
    ({ coords, timestamp }) => {
      const { latitude, longitude, accuracy, altitude, heading, speed } = coords;
      latest = { latitude, longitude, accuracy, altitude, heading, speed, timestamp };
      tell();
    },
    ({ code }) => {
      if (code === 1) wasRefused = true;
      if (!hook.positionSilent) onError(positionError(code as PositionError['code']));
    },
    { enableHighAccuracy: options.highAccuracy, timeout: options.timeoutMs },
  );
  watches.add(watch);
  // While one watch runs, browsers tell the next one nothing until the user moves.
  queueMicrotask(tell);
  return () => {
    navigator.geolocation.clearWatch(watch);
    watches.delete(watch);
    if (watches.size === 0) latest = null;
  };
}

export async function isLocationServiceOn(): Promise<boolean> {
  return hook.locationService === 'on';
}

export async function turnLocationServiceOn(): Promise<'enabled' | 'already-enabled'> {
  record('turnLocationServiceOn');
  if (hook.locationService === 'on') return 'already-enabled';
  if (hook.locationPromptError) throw serviceOff(hook.locationPromptError);
  const text = 'To continue, turn on device location.';
  const pressed = await sandboxDialog('Location', text, ['No thanks', 'Turn on'], { escape: 'No thanks' });
  if (pressed === 'No thanks') throw serviceOff('ERR00');
  hook.locationService = 'on';
  return 'enabled';
}

function serviceOff(code: string): Error {
  return Object.assign(new Error('The location service is off'), { code });
}
