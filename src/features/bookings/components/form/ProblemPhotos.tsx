/*
 * Collects up to five photos from the camera or the gallery in the booking's draft. Added photos
 * pass through a check of the room left, while changes made in the strip are stored directly.
 */
import { draftIn } from '@/core/store/serviceCheckoutSlice';
import { store } from '@/core/store/store';
import { PhotoStrip } from '@/core/ui/PhotoStrip';
import { captureImage, chooseImages } from '@/core/utils/photos';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useDraft } from '../useDraft';

const MOST_PHOTOS = 5;

/** The photos of what the technician has to deal with. */
export function ProblemPhotos() {
  const { key, draft, change } = useDraft();
  const photos = draft.problemImages;
  const keep = (problemImages: string[]) => change({ problemImages });

  /** Reads the photos anew: they may have changed while the camera or the gallery was open. */
  function add(added: string[]) {
    const current = draftIn(store.getState().serviceCheckout, key).problemImages;
    const room = MOST_PHOTOS - current.length;
    if (room === 0) return showError(`You can only upload up to ${MOST_PHOTOS} images`);
    // With 4 photos kept and 3 added, room is 1: the message names 1 image, and the slice below
    // keeps the first five of the seven.
    if (added.length > room) showToast('info', 'Info', `Only ${room} images were added (max ${MOST_PHOTOS})`);
    keep([...current, ...added].slice(0, MOST_PHOTOS));
  }

  return (
    <PhotoStrip
      photos={photos}
      max={MOST_PHOTOS}
      onCapture={async () => {
        const photo = await captureImage({ usesStorage: true });
        // Without a photo nothing is added, so the limit isn't reported either.
        if (photo) add([photo]);
      }}
      onChoose={async () => add(await chooseImages(MOST_PHOTOS - photos.length))}
      onChange={keep}
    />
  );
}
