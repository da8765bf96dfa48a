import { setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { store, useAppSelector } from '@/core/store/store';
import { PhotoStrip } from '@/core/ui/PhotoStrip';
import { captureImage, chooseImages } from '@/core/utils/photos';
import { showToast } from '@/core/utils/showToast';

const MOST_PHOTOS = 5;

/** The photos of what the technician has to deal with. */
export function ProblemPhotos() {
  const photos = useAppSelector(({ serviceCheckout }) => serviceCheckout.problemImages);

  return (
    <PhotoStrip
      photos={photos}
      max={MOST_PHOTOS}
      onCapture={async () => {
        const photo = await captureImage({ usesStorage: true });
        if (photo) add([photo]);
      }}
      onChoose={async () => add(await chooseImages(MOST_PHOTOS - photos.length))}
      onChange={keep}
    />
  );
}

const keep = (problemImages: string[]) => store.dispatch(setServiceDetails({ problemImages }));

/** Reads the photos anew: they may have changed while the camera or the gallery was open. */
function add(added: string[]) {
  const photos = store.getState().serviceCheckout.problemImages;
  const room = MOST_PHOTOS - photos.length;
  if (room === 0) return showToast('error', 'Error', `You can only upload up to ${MOST_PHOTOS} images`);
  if (added.length > room) showToast('info', 'Info', `Only ${room} images were added (max ${MOST_PHOTOS})`);
  keep([...photos, ...added].slice(0, MOST_PHOTOS));
}
