import { chooseImages } from '@/core/utils/photos';
import { showToast } from '@/core/utils/showToast';

const PROBLEMS = {
  refused: ['Permission Denied', 'Gallery permission is required to select images'],
  failed: ['Error', 'Failed to select image. Please try again.'],
} as const;

/** One photo from the gallery. Null when there is none, and the user knows why. */
export async function pickImageFromGallery(): Promise<string | null> {
  const [photo = null] = await chooseImages(1, (problem) => {
    const [title, text] = PROBLEMS[problem];
    showToast('error', title, text);
  });
  return photo;
}
