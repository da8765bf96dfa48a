/*
 * Takes and shows a single photo that the parent holds, with null for none.
 */
import { PhotoRow } from '@/core/ui/PhotoRow';
import { PhotoTile } from '@/core/ui/PhotoTile';
import { captureImage } from '@/core/utils/photos';

type Props = { photo: string | null; onChange: (photo: string | null) => void };

const SIZE = 110;

export function ProofPhoto({ photo, onChange }: Props) {
  async function take() {
    const taken = await captureImage({ usesStorage: true });
    if (taken) onChange(taken);
  }

  // The row never has more than one photo, so its change can only mean removal.
  return (
    <PhotoRow photos={photo ? [photo] : []} onChange={() => onChange(null)} size={SIZE}>
      {!photo && <PhotoTile label="Take Photo" size={SIZE} onPress={take} />}
    </PhotoRow>
  );
}
