import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import orderDetailsInfo from '@/assets/visuals/orderDetailsInfo.webp';
import productDescriptionInfo from '@/assets/visuals/productDescriptionInfo.webp';
import productItemInfo from '@/assets/visuals/productItemInfo.webp';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { useAppDispatch } from '@/core/store/store';
import { Icon } from '@/core/ui/Icon';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { Press } from '@/core/ui/Press';
import { pickImageFromGallery } from '../../pickImageFromGallery';
import { PictureBox } from '../PictureBox';
import type { HelpStoreRequest } from './requestRules';

const PICTURES = [
  { field: 'sellerDetailsImage', label: 'ruvoTandle.form.screenshotOrderDetails', example: orderDetailsInfo },
  {
    field: 'storeScreenshotImage',
    label: 'ruvoTandle.form.screenshotReceipt',
    example: productDescriptionInfo,
  },
  { field: 'itemScreenshotImage', label: 'ruvoTandle.form.screenshotProduct', example: productItemInfo },
] as const;

/** Shows the inspectors what should be in the parcel. */
export function ProofPictures({ request }: { request: HelpStoreRequest }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const [example, setExample] = useState<number | null>(null);

  async function choose(field: (typeof PICTURES)[number]['field']) {
    const picture = await pickImageFromGallery();
    if (picture) dispatch(setHelpStoreDetails({ [field]: picture }));
  }

  return (
    <View style={styles.row}>
      {PICTURES.map(({ field, label, example: picture }) => (
        <View key={field} style={styles.cell}>
          <PictureBox
            uri={request[field]}
            label={t(label)}
            icon="image-outline"
            onPress={() => choose(field)}
          />
          <Press
            aria-label={`Example: ${t(label)}`}
            hitSlop={6}
            onPress={() => setExample(picture)}
            style={styles.info}
          >
            <Icon name="information" size={20} color={colors.primary} />
          </Press>
        </View>
      ))}
      <ImageViewerModel isVisible={example !== null} onClose={() => setExample(null)} imageUri={example} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 12, flexDirection: 'row', gap: 10 },
  cell: { flex: 1 },
  info: { position: 'absolute', top: 4, right: 4, backgroundColor: colors.white, borderRadius: 10 },
});
