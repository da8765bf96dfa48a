import { onlineManager } from '@tanstack/react-query';
import { Shared, useShared } from '@/core/platform/Shared';
import { useStateOf } from '@/core/utils/useStateOf';

const tries = new Shared(0);

/** Pictures may have failed only because the network was gone for a moment. */
export const retryPictures = () => tries.set(tries.get() + 1);

onlineManager.subscribe((isOnline) => isOnline && retryPictures());

/** The picture that failed, until it is worth another try. Rows are used again for others, so a flag would not do. */
export const useFailedPicture = () =>
  useStateOf<string | number | null | undefined>([useShared(tries)], () => undefined);
