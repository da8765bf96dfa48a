import { chooseImages } from '@/core/utils/photos';
import { showError } from '@/core/utils/showError';

const PROBLEMS = {
  refused: ['Permission Denied', 'Gallery permission is required to select images'],
  failed: ['Error', 'Failed to select image. Please try again.'],
} as const;

/** One photo from the gallery. Null when there is none, and the user knows why. */
export async function pickImageFromGallery(): Promise<string | null> {
  const [photo = null] = await chooseImages(1, (problem) => {
    const [title, text] = PROBLEMS[problem];
    showError(text, { title });
  });
  return photo;
}
