import { storeFiles } from '@/core/api/uploadFiles';
import { isWebLink } from '@/core/platform/isWebLink';
import { print } from '@/core/utils/print';

/** Uploads the photos of a booking. If that fails, only those that were uploaded before are left. */
export async function storePhotos(serviceId: number, photos: string[]) {
  try {
    return { stored: await storeFiles(serviceId, photos), areSomeLost: false };
  } catch (failure) {
    print('The photos of a booking could not be uploaded', (failure as Error).message);
    return { stored: photos.filter(isWebLink), areSomeLost: true };
  }
}
