import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { PhotoRow } from '@/core/ui/PhotoRow';
import { PhotoTile } from '@/core/ui/PhotoTile';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { showError } from '@/core/utils/showError';
import { MOST_PHOTOS, MultiImageOptions } from './MultiImageOptions';

type Props = { photos: string[]; onChange: (photos: string[]) => void };

/** The photos of a rating. */
export function RatingPhotos({ photos, onChange }: Props) {
  const t = useTranslate();
  const count = `${photos.length}/${MOST_PHOTOS}`;

  function add(images: string[]) {
    onChange(images);
    BottomSheetUtils.hide();
  }

  function chooseSource() {
    if (photos.length >= MOST_PHOTOS) {
      Keyboard.dismiss();
      showError(t('orderRating.errors.maxImages'));
      return;
    }
    BottomSheetUtils.show({
      header: <SheetHeader title="Upload" />,
      content: <MultiImageOptions existingImages={photos} onImageSelected={add} />,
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
