import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import user from '@/assets/visuals/user.png';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import { ringgit } from '@/core/utils/money';
import { useServicesNavigation } from '@/core/utils/routes';
import type { ServiceSummary } from '../../types';
import { CertifiedBadge } from '../CertifiedBadge';

/** A service as a tall picture, two in a row. */
export function ServiceCardGrid({ service }: { service: ServiceSummary }) {
  const navigation = useServicesNavigation();
  const { id, name, profileImage, price, isServiceCertified } = service;
  return (
    <Press onPress={() => navigation.navigate('ServiceDetails', { id, name })} style={styles.card}>
      <Picture source={profileImage} fallback={serviceImage} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['transparent', `${colors.black}CC`]} style={styles.shade} />
      {Boolean(isServiceCertified) && <CertifiedBadge />}
      <View style={styles.info}>
        <CustomText numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
        <CustomText style={styles.price}>
          <CustomText style={styles.small}>From </CustomText>
          {ringgit(price)}
        </CustomText>
        <ProviderLine service={service} />
      </View>
    </Press>
  );
}

function ProviderLine({ service }: { service: ServiceSummary }) {
  const { providerName, providerImage, isPremiumProvider, rating } = service;
  if (!providerName) return null;
  return (
    <View style={styles.provider}>
      <Picture source={providerImage} fallback={user} style={styles.person} />
      <CustomText numberOfLines={1} style={styles.providerName}>
        {providerName.split(' ')[0]}
      </CustomText>
      {Boolean(isPremiumProvider) && <Icon name="check-decagram" size={12} color={colors.white} />}
      {Number(rating) > 0 && (
        <View style={styles.rating}>
          <Icon name="star" size={12} color={colors.warning} />
          <CustomText style={styles.small}>{Number(rating).toFixed(1)}</CustomText>
        </View>
      )}
    </View>
  );
}

/** A row of the grid. */
export function ServiceCardGridSkeleton() {
  return (
    <Pulse style={styles.row}>
      <Skeleton style={styles.card} />
      <Skeleton style={styles.card} />
    </Pulse>
  );
}

/** 8 points at each side and 4 between the cards, half of which is each card's margin. */
const WIDTH = (SCREEN_WIDTH - 20) / 2;
export const gridStyle = { paddingHorizontal: 6 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  card: {
    width: WIDTH,
    height: WIDTH / 0.8,
    margin: 2,
    justifyContent: 'flex-end',
    borderRadius: borderRadius['2xl'],
    overflow: 'hidden',
  },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '65%' },
  info: { padding: 10, gap: 4 },
  name: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.base },
  price: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  small: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.xs },
  provider: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  person: { width: 20, height: 20, borderRadius: 10 },
  providerName: { flexShrink: 1, color: colors.white, fontSize: fontSizes.sm },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto' },
});
