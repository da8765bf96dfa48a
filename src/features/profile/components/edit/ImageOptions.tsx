import { PhotoSources } from '@/core/ui/PhotoSources';
import { captureImage, chooseImages } from '@/core/utils/photos';

/** `PhotoSources` for a single picture. */
export function ImageOptions({ onImageSelected }: { onImageSelected: (uri: string) => void }) {
  const report = (uri: string | null | undefined) => {
    if (uri) onImageSelected(uri);
  };
  return (
    <PhotoSources
      onCapture={() => captureImage().then(report)}
      onChoose={() => chooseImages(1).then(([uri]) => report(uri))}
    />
  );
}
