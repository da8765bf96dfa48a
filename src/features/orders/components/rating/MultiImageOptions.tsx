import { PhotoSources } from '@/core/ui/PhotoSources';
import { captureImage, chooseImages } from '@/core/utils/photos';
import { showError } from '@/core/utils/showError';

export const MOST_PHOTOS = 6;

type Props = {
  /** Photos on the device, fewer than `MOST_PHOTOS`. */
  existingImages: string[];
  /** Called with the complete new list. */
  onImageSelected: (images: string[]) => void;
};

/** Lets the customer add photos, as content of the bottom sheet. */
export function MultiImageOptions({ existingImages, onImageSelected }: Props) {
  const room = MOST_PHOTOS - existingImages.length;

  async function capture() {
    const photo = await captureImage({ usesStorage: true });
    if (photo) onImageSelected([...existingImages, photo]);
  }

  async function choose() {
    const photos = await chooseImages(room);
    if (photos.length === 0) return;
    onImageSelected([...existingImages, ...photos.slice(0, room)]);
    if (photos.length > room) showError(`Only ${room} images were added (max ${MOST_PHOTOS})`);
  }

  return <PhotoSources onCapture={capture} onChoose={choose} />;
}
