import { watchPosition } from '@/core/platform/location';
import { requestPermissions } from '@/core/platform/permissions';
import type { Fix, PositionError } from '@/core/platform/types';

type Watch = { stop(): void; onError?(error: PositionError): void };

/** The app runs one watch at a time. */
let running: Watch | null = null;

export const LocationService = {
  /** Looks until `signal` says that nobody needs it any more: it costs battery. */
  getCurrentPosition(signal?: AbortSignal): Promise<Fix> {
    return new Promise((resolve, reject) => {
      const stop = watchPosition(
        { highAccuracy: true, timeoutMs: 30000 },
        (fix) => {
          stop();
          resolve(fix);
        },
        (error) => {
          stop();
          reject(error);
        },
      );
      signal?.addEventListener('abort', () => {
        stop();
        reject(new Error('The position is no longer needed'));
      });
    });
  },

  /** Ends the watch that is running, which gets the error "unavailable". Returns what ends the new one, and no later one. */
  startWatchingPosition(onFix: (fix: Fix) => void, onError?: (error: PositionError) => void): () => void {
    const former = running;
    LocationService.stopWatchingPosition();
    former?.onError?.({ code: 2, message: 'The position was asked for elsewhere' });

    const options = { highAccuracy: false, timeoutMs: 10000 };
    const stop = watchPosition(options, onFix, (error) => onError?.(error));
    const watch = { stop, onError };
    running = watch;
    return () => {
      if (running === watch) LocationService.stopWatchingPosition();
    };
  },

  stopWatchingPosition(): void {
    running?.stop();
    running = null;
  },

  async requestAuthorization(): Promise<boolean> {
    try {
      const [answer] = await requestPermissions(['fineLocation']);
      return answer === 'granted';
    } catch {
      return false;
    }
  },
};
