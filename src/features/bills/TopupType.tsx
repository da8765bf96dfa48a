import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { disc } from '@/core/ui/disc';
import { Header } from '@/core/ui/Header';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation, useParams } from '@/core/utils/routes';

/** First step to a top-up of a phone: whether the customer wants credit or data. */
export function TopupType() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { option } = useParams('TopupType');
  return (
    <Container>
      <Header heading={t('chooseTopupType')} showBackIcon onBackPress={navigation.goBack} />
      <View style={styles.cards}>
        <TypeCard
          icon="cash-plus"
          title={t('mobileCredit')}
          text={t('mobileCreditDescription')}
          onPress={() => navigation.navigate('ServiceArea', { option, type: 'topup', subType: 'prepaid' })}
        />
        <TypeCard
          icon="chart-donut-variant"
          title={t('mobileData')}
          text={t('mobileDataDescription')}
          onPress={() => navigation.navigate('ChooseProvider', { option, type: 'topup', subType: 'data' })}
        />
      </View>
    </Container>
  );
}

type CardProps = { icon: IconName; title: string; text: string; onPress: () => void };

function TypeCard({ icon, title, text, onPress }: CardProps) {
  return (
    <Press onPress={onPress} style={styles.card}>
      <View style={styles.ground}>
        <Icon name={icon} size={26} color={colors.primary} />
      </View>
      <View style={styles.texts}>
        <CustomText style={styles.title}>{title}</CustomText>
        <CustomText style={styles.text}>{text}</CustomText>
      </View>
      <Icon name="chevron-right" size={24} color={colors.placeholder} />
    </Press>
  );
}

const styles = StyleSheet.create({
  cards: { padding: 16, gap: 12 },
  card: { ...cardFrame, padding: 16, flexDirection: 'row', alignItems: 'center', gap: 14 },
  ground: disc(52, colors.primaryLight),
  texts: { flex: 1, gap: 3 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
});
