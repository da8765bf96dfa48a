import { useState } from 'react';
import { ImageSelectionDialog } from './ImageSelectionDialog';
import { PhotoRow } from './PhotoRow';
import { PhotoTile } from './PhotoTile';

type Props = {
  photos: string[];
  /** Called when one is removed. */
  onChange: (photos: string[]) => void;
  /** How many photos there may be. */
  max: number;
  /** Both ask for the permission first. */
  onCapture: () => void;
  onChoose: () => void;
};

const SIZE = 110;

/** The photos of a form, on a page with margins of 16. The tile after them lets the user take or choose another one. */
export function PhotoStrip({ photos, onChange, max, onCapture, onChoose }: Props) {
  const [isAdding, setIsAdding] = useState(false);
  const room = max - photos.length;
  return (
    <>
      <PhotoRow photos={photos} onChange={onChange} size={SIZE} inset={16}>
        {room > 0 && (
          <PhotoTile
            label="Add Image"
            hint={photos.length > 0 ? `${room} remaining` : undefined}
            size={SIZE}
            onPress={() => setIsAdding(true)}
          />
        )}
      </PhotoRow>
      <ImageSelectionDialog
        visible={isAdding}
        onClose={() => setIsAdding(false)}
        onCameraPress={onCapture}
        onGalleryPress={onChoose}
      />
    </>
  );
}
