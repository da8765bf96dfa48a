import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import type { ZavitoService } from '../../types';

type Props = { service: ZavitoService; onPress: () => void };

export function ZavitoServiceCard({ service, onPress }: Props) {
  const { name, description, bannerUrl } = service;
  return (
    <Press onPress={onPress} style={styles.card}>
      <Picture source={bannerUrl} fallback={serviceImage} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
        {description ? (
          <CustomText numberOfLines={2} style={styles.description}>
            {description}
          </CustomText>
        ) : null}
      </View>
    </Press>
  );
}

export function ZavitoServiceCardSkeleton() {
  return (
    <Pulse style={styles.card}>
      <Skeleton style={styles.picture} />
      <View style={styles.texts}>
        <Skeleton style={styles.nameBlock} />
        <Skeleton style={styles.descriptionBlock} />
      </View>
    </Pulse>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, marginHorizontal: 16, marginBottom: 16, overflow: 'hidden' },
  picture: { width: '100%', height: (SCREEN_WIDTH - 32) * 0.5625, borderRadius: 0 },
  texts: { gap: 4, padding: 12 },
  name: { color: colors.servicesTextMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  description: { color: colors.servicesTextMuted, fontSize: fontSizes.sm, lineHeight: fontSizes.sm * 1.5 },
  nameBlock: { width: '60%', height: 18 },
  descriptionBlock: { width: '90%', height: 14 },
});
