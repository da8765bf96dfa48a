import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { PhotoRow } from '@/core/ui/PhotoRow';
import { PhotoSources } from '@/core/ui/PhotoSources';
import { PhotoTile } from '@/core/ui/PhotoTile';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { captureImage, chooseImages } from '@/core/utils/photos';
import { showError } from '@/core/utils/showError';
import { useSteady } from '@/core/utils/useSteady';

const MOST_PHOTOS = 6;

type Props = { photos: string[]; onChange: (photos: string[]) => void };

/** The photos of a rating. */
export function RatingPhotos({ photos, onChange }: Props) {
  const t = useTranslate();
  const count = `${photos.length}/${MOST_PHOTOS}`;
  const room = MOST_PHOTOS - photos.length;

  /** `useSteady`, because others may be added while these are still loading from the cloud. */
  const add = useSteady((added: string[]) => {
    if (added.length === 0) return;
    onChange([...photos, ...added.slice(0, room)]);
    BottomSheetUtils.hide();
    if (added.length > room) showError(`Only ${room} images were added (max ${MOST_PHOTOS})`);
  });

  async function capture() {
    const photo = await captureImage({ usesStorage: true });
    if (photo) add([photo]);
  }

  function chooseSource() {
    if (room === 0) {
      Keyboard.dismiss();
      showError(t('orderRating.errors.maxImages'));
      return;
    }
    BottomSheetUtils.show({
      header: <SheetHeader title="Upload" />,
      content: <PhotoSources onCapture={capture} onChoose={async () => add(await chooseImages(room))} />,
      snapPoints: ['50%', '75%'],
    });
  }

  return (
    <View style={styles.row}>
      <PhotoTile label={count} aria-label={`Photos ${count}`} onPress={chooseSource} />
      <PhotoRow photos={photos} onChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 } });
