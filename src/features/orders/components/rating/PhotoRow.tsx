import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { showToast } from '@/core/utils/showToast';
import { MOST_PHOTOS, MultiImageOptions } from './MultiImageOptions';

type Props = { photos: string[]; onChange: (photos: string[]) => void };

export function PhotoRow({ photos, onChange }: Props) {
  const t = useTranslate();

  function add(images: string[]) {
    onChange(images);
    BottomSheetUtils.hide();
  }

  function chooseSource() {
    Keyboard.dismiss();
    if (photos.length >= MOST_PHOTOS) {
      showToast('error', 'Error', t('orderRating.errors.maxImages'));
      return;
    }
    setTimeout(() => {
      BottomSheetUtils.show({
        header: <SheetHeader title="Upload" />,
        content: <MultiImageOptions existingImages={photos} onImageSelected={add} />,
        snapPoints: ['50%', '75%'],
      });
    }, 100);
  }

  return (
    <View style={styles.row}>
      <Press
        aria-label={`Photos ${photos.length}/${MOST_PHOTOS}`}
        onPress={chooseSource}
        style={styles.button}
      >
        <Icon name="camera-outline" size={24} color={colors.primary} />
        <CustomText style={styles.count}>{`${photos.length}/${MOST_PHOTOS}`}</CustomText>
      </Press>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {photos.map((uri) => (
          <View key={uri}>
            <Picture source={uri} alt="Your photo" style={styles.photo} />
            <Press
              aria-label="Remove photo"
              hitSlop={8}
              onPress={() => onChange(photos.filter((other) => other !== uri))}
              style={styles.remove}
            >
              <Icon name="close" size={14} color={colors.white} />
            </Press>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const PHOTO = 72;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    width: PHOTO,
    height: PHOTO,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: borderRadius.xl,
  },
  count: { color: colors.primary, fontSize: fontSizes.sm },
  // Room for the remove buttons on the corners.
  strip: { gap: 12, paddingTop: 8, paddingRight: 8 },
  photo: { width: PHOTO, height: PHOTO, borderRadius: borderRadius.xl },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.textMain,
    borderRadius: 12,
  },
});
