import { uploadFiles } from '@/core/api/uploadFiles';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';

const isStored = (photo: string) => /^https?:\/\//.test(photo);

/**
 * Uploads those photos that are still on the phone, and returns the addresses of all in their order. If that
 * fails, only those that were uploaded before are left.
 */
export async function storePhotos(serviceId: number, photos: string[]) {
  const local = photos.filter((photo) => !isStored(photo));
  if (local.length === 0) return { stored: photos, areSomeLost: false };
  const url = path`/files/upload/multiple/file/service/zavito/${serviceId}`;
  const files = local.map((uri) => ({ uri }));
  try {
    const { data } = await uploadFiles(url, 'files', files);
    const addresses = data?.files?.map(({ filePath }) => filePath) ?? [];
    if (addresses.length !== local.length) throw new Error('Some were not kept.');
    const stored = photos.map((photo) => (isStored(photo) ? photo : addresses[local.indexOf(photo)]));
    return { stored, areSomeLost: false };
  } catch (failure) {
    print('The photos of a booking could not be uploaded', (failure as Error).message);
    return { stored: photos.filter(isStored), areSomeLost: true };
  }
}
