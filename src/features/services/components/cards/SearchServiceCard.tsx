import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import user from '@/assets/visuals/user.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import { ringgit } from '@/core/utils/money';
import { useServicesNavigation } from '@/core/utils/routes';
import type { ServiceSummary } from '../../types';
import { RatingLine } from './RatingLine';

/** A search result. */
export function SearchServiceCard({ service }: { service: ServiceSummary }) {
  const navigation = useServicesNavigation();
  const { id, name, profileImage, categoryName, subCategoryName, providerImage, providerName } = service;
  return (
    <Press onPress={() => navigation.navigate('ServiceDetails', { id, name })} style={styles.row}>
      <Picture source={profileImage} fallback={serviceImage} style={styles.picture} />
      <View style={styles.info}>
        <CustomText numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
        <CustomText numberOfLines={1} style={styles.category}>
          {[categoryName, subCategoryName].filter(Boolean).join(' - ')}
        </CustomText>
        <RatingLine service={service} />
        <View style={styles.bottom}>
          <Picture source={providerImage} fallback={user} style={styles.person} />
          <CustomText numberOfLines={1} style={styles.provider}>
            {providerName}
          </CustomText>
          <CustomText style={styles.price}>{ringgit(service.price)}</CustomText>
        </View>
      </View>
    </Press>
  );
}

export function SearchServiceCardSkeleton() {
  return (
    <Pulse ms={800} style={styles.row}>
      <Skeleton style={styles.picture} />
      <View style={styles.info}>
        <Skeleton style={styles.nameBar} />
        <Skeleton style={styles.textBar} />
        <Skeleton style={styles.textBar} />
        <View style={styles.bottom}>
          <Skeleton style={styles.person} />
          <Skeleton style={styles.providerBar} />
          <Skeleton style={styles.priceBar} />
        </View>
      </View>
    </Pulse>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  picture: { width: 80, height: 80, borderRadius: borderRadius.xl },
  info: { flex: 1, gap: 3 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  category: { color: colors.textMuted, fontSize: fontSizes.sm },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  person: { width: 20, height: 20, borderRadius: 10 },
  provider: { flex: 1, color: colors.muted, fontSize: fontSizes.sm },
  price: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.base },
  nameBar: { width: '80%', height: 16 },
  textBar: { width: '50%', height: 12 },
  providerBar: { width: 90, height: 12 },
  priceBar: { width: 60, height: 16, marginLeft: 'auto' },
});
