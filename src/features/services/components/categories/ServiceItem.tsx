import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Skeleton } from '@/core/ui/Skeleton';
import { ringgit } from '@/core/utils/money';
import { useServicesNavigation } from '@/core/utils/routes';
import type { ServiceGroup } from '../../types';

/** The last row of a group has no line below it. */
type Props = { service: ServiceGroup['services'][number]; isLast: boolean };

export function ServiceItem({ service, isLast }: Props) {
  const navigation = useServicesNavigation();
  const { id, name, description, price, profileImage } = service;
  return (
    <Press
      pressedOpacity={0.7}
      onPress={() => navigation.navigate('ServiceDetails', { id, name })}
      style={[styles.row, !isLast && styles.line]}
    >
      <Picture source={profileImage} fallback={serviceImage} style={styles.picture} />
      <View style={styles.info}>
        <CustomText numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
        <CustomText numberOfLines={2} style={styles.text}>
          {description}
        </CustomText>
        <CustomText style={styles.price}>{ringgit(price)}</CustomText>
      </View>
    </Press>
  );
}

export function ServiceItemSkeleton({ isLast = false }: Partial<Props>) {
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <Skeleton style={styles.picture} />
      <View style={styles.info}>
        <Skeleton style={styles.nameBar} />
        <Skeleton style={styles.textBar} />
        <Skeleton style={styles.priceBar} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 10, paddingVertical: 10 },
  line: { borderBottomWidth: 1, borderColor: colors.line },
  picture: { width: 70, height: 70, borderRadius: borderRadius.xl },
  info: { flex: 1, gap: 3 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  text: { color: colors.textMuted, fontSize: fontSizes.xs },
  price: { color: colors.servicesPrimary, fontFamily: fonts.bold, fontSize: fontSizes.sm },
  nameBar: { width: '70%', height: 14 },
  textBar: { width: '90%', height: 12 },
  priceBar: { width: 80, height: 14 },
});
