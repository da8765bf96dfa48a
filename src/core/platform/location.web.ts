import { positionError } from './positionError';
import { sandboxDialog } from './sandboxDialog';
import { hook, record } from './sandboxHook';
import type { Fix, PositionError, PositionOptions } from './types';

export function watchPosition(
  options: PositionOptions,
  onFix: (fix: Fix) => void,
  onError: (error: PositionError) => void,
): () => void {
  const watch = navigator.geolocation.watchPosition(
    ({ coords, timestamp }) => {
      if (hook.positionSilent) return;
      const { latitude, longitude, accuracy, altitude, heading, speed } = coords;
      onFix({ latitude, longitude, accuracy, altitude, heading, speed, timestamp });
    },
    ({ code }) => {
      if (!hook.positionSilent) onError(positionError(code as PositionError['code']));
    },
    { enableHighAccuracy: options.highAccuracy, timeout: options.timeoutMs },
  );
  return () => navigator.geolocation.clearWatch(watch);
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
