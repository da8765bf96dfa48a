import { StyleSheet, View } from 'react-native';
import mail from '@/assets/visuals/mail.png';
import smartphone from '@/assets/visuals/smartphone.png';
import { colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useAuthNavigation } from './authStackRoutes';
import { StepScreen } from './components/StepScreen';

const choices = [
  { picture: smartphone, text: 'forgotPassword.options.sms', route: 'ResetViaSMS' },
  { picture: mail, text: 'forgotPassword.options.email', route: 'ResetViaEmail' },
] as const;

/** First step of a password reset: SMS or e-mail. */
export function ForgotPassword() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  return (
    <StepScreen heading={t('forgotPassword.title')} subheading={t('forgotPassword.subtitle')}>
      <View style={styles.choices}>
        {choices.map(({ picture, text, route }) => (
          <Press key={route} onPress={() => navigation.navigate(route)} style={styles.card}>
            <Picture source={picture} fit="contain" style={styles.picture} />
            <CustomText numberOfLines={1} style={styles.text}>
              {t(text)}
            </CustomText>
            <Icon name="chevron-right" size={24} color={colors.placeholder} />
          </Press>
        ))}
      </View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  choices: { gap: spacing.sm },
  card: { ...cardFrame, flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.sm },
  picture: { width: 36, height: 36 },
  text: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.lg },
});
