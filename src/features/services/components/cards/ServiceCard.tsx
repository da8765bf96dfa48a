import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import { ringgit } from '@/core/utils/money';
import { useServicesNavigation } from '@/core/utils/routes';
import type { ServiceSummary } from '../../types';
import { RatingLine } from './RatingLine';

/** A service in a list, as wide as the list. */
export function ServiceCard({ service }: { service: ServiceSummary }) {
  const navigation = useServicesNavigation();
  const { id, name, profileImage, categoryName, price } = service;
  return (
    <Press onPress={() => navigation.navigate('ServiceDetails', { id, name })} style={styles.card}>
      <View>
        <Picture source={profileImage} fallback={serviceImage} style={styles.picture} />
        {Boolean(categoryName) && (
          <CustomText numberOfLines={1} style={styles.category}>
            {categoryName}
          </CustomText>
        )}
      </View>
      <View style={styles.info}>
        <CustomText numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
        <CustomText style={styles.price}>{`From ${ringgit(price)}`}</CustomText>
        <RatingLine service={service} />
      </View>
    </Press>
  );
}

export function ServiceCardSkeleton() {
  return (
    <Pulse style={styles.card}>
      <Skeleton style={styles.picture} />
      <View style={styles.info}>
        <Skeleton style={styles.nameBar} />
        <Skeleton style={styles.priceBar} />
        <Skeleton style={styles.ratingBar} />
      </View>
    </Pulse>
  );
}

const PICTURE = SCREEN_WIDTH / 3;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 10,
    backgroundColor: colors.card,
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: PICTURE, height: (PICTURE * 9) / 16, borderRadius: borderRadius.xl },
  category: {
    position: 'absolute',
    top: 4,
    left: 4,
    maxWidth: PICTURE - 8,
    paddingHorizontal: 6,
    paddingVertical: 1,
    color: colors.white,
    fontFamily: fonts.medium,
    fontSize: 10,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.lg,
    overflow: 'hidden',
  },
  info: { flex: 1, gap: 4 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  price: { color: colors.servicesPrimary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  nameBar: { width: '80%', height: 16 },
  priceBar: { width: '50%', height: 14 },
  ratingBar: { width: '60%', height: 12 },
});
