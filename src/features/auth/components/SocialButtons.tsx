import { ActivityIndicator, StyleSheet, View } from 'react-native';
import applePicture from '@/assets/visuals/apple.png';
import googlePicture from '@/assets/visuals/google.png';
import phonePicture from '@/assets/visuals/phone.png';
import { platformVariant } from '@/core/config/platformVariant';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useOneRun } from '@/core/utils/useOneRun';
import { socialLogin } from '../api';
import { useAuthNavigation } from '../authStackRoutes';
import { signIn } from './signIn';

type Props = { google: 'googleLogin' | 'googleSignup'; apple: 'appleLogin' | 'appleSignup' };

/** Sign-in by phone, Google and Apple. */
export function SocialButtons({ google, apple }: Props) {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  return (
    <View style={styles.column}>
      <SocialButton
        icon={phonePicture}
        label={t('auth.socialButtons.phone')}
        onPress={async () => navigation.navigate('PhoneAuth')}
      />
      <SocialButton
        icon={googlePicture}
        label={t('auth.socialButtons.google')}
        onPress={() => signIn(google, () => socialLogin('google'), navigation)}
      />
      {platformVariant === 'ios' && (
        <SocialButton
          icon={applePicture}
          label={t('auth.socialButtons.apple')}
          onPress={() => signIn(apple, () => socialLogin('apple'), navigation)}
        />
      )}
    </View>
  );
}

type ButtonProps = { icon: number; label: string; onPress: () => Promise<void> };

function SocialButton({ icon, label, onPress }: ButtonProps) {
  const { isRunning, run } = useOneRun();
  return (
    <Press aria-busy={isRunning} onPress={() => run(onPress)} style={styles.button}>
      <View style={styles.icon}>
        {isRunning ? (
          <ActivityIndicator size="small" color={colors.primary} />
        ) : (
          <Picture source={icon} fit="contain" style={styles.icon} />
        )}
      </View>
      <CustomText style={styles.label}>{label}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  button: {
    height: normalizeHeight(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.lg,
  },
  icon: { width: 24, height: 24, justifyContent: 'center' },
  label: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
