import { StyleSheet, View } from 'react-native';
import expressCart from '@/assets/visuals/expressCart.png';
import expressTruck from '@/assets/visuals/expressTruck.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { disc } from '@/core/ui/disc';
import { ExpressPage } from '@/core/ui/ExpressPage';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation } from '@/core/utils/routes';

/** Start page of the express area: sending a parcel, or shopping with assistance. */
export function Express() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  return (
    <ExpressPage title={t('express.welcomeTitle')} description={t('express.welcomeDescription')}>
      <ScreenScroll contentContainerStyle={styles.content}>
        <CustomText role="heading" style={styles.heading}>
          {t('express.chooseService')}
        </CustomText>
        <ServiceCard
          picture={expressTruck}
          title={t('express.expressServiceTitle')}
          text={t('express.expressServiceDescription')}
          onPress={() => navigation.navigate('ExpressService')}
        />
        <ServiceCard
          picture={expressCart}
          title={t('ruvoTandle.serviceTitle')}
          text={t('ruvoTandle.serviceDescription')}
          onPress={() => navigation.navigate('RuvoTandle')}
        />
      </ScreenScroll>
    </ExpressPage>
  );
}

type CardProps = { picture: number; title: string; text: string; onPress: () => void };

function ServiceCard({ picture, title, text, onPress }: CardProps) {
  return (
    <Press onPress={onPress} style={styles.card}>
      <View style={styles.disc}>
        <Picture source={picture} fit="contain" style={styles.picture} />
      </View>
      <CustomText style={styles.title}>{title}</CustomText>
      <CustomText style={styles.text}>{text}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, gap: 16 },
  heading: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  card: {
    ...cardFrame,
    alignItems: 'center',
    gap: 6,
    padding: 24,
    boxShadow: `0 2px 10px ${colors.black}0D`,
  },
  disc: { ...disc(84, colors.surfaceDark), marginBottom: 6 },
  picture: { width: 48, height: 48 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
