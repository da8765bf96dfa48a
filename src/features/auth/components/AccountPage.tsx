import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import zavito from '@/assets/visuals/zavito.png';
import { CLIENT_KEY, IOS_CLIENT_KEY } from '@/core/config/settings';
import { borderRadius, colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { configureGoogle } from '@/core/platform/signIn';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { Glow } from './Glow';
import { HeadingLines } from './HeadingLines';
import { SocialButtons } from './SocialButtons';

type Props = {
  page: 'auth' | 'signup';
  /** The form. */
  children: ReactNode;
  /** Shown at the top right, such as a skip button. */
  corner?: ReactNode;
  /** The link from login to sign-up, or back. */
  other: { text: string; link: string; onPress: () => void };
};

/** What login and sign-up have in common. */
export function AccountPage({ page, children, corner, other }: Props) {
  const t = useTranslate();
  useEffect(() => configureGoogle(CLIENT_KEY, IOS_CLIENT_KEY), []);

  return (
    <Container enableKeyboardAvoiding>
      <Glow />
      <ScreenScroll contentContainerStyle={styles.page}>
        <View style={styles.top}>
          <View style={styles.logo}>
            <Picture source={zavito} fit="contain" style={styles.mark} />
          </View>
          {corner}
        </View>
        <HeadingLines mainHeading={t(`${page}.header.title`)} subHeading={t(`${page}.header.subtitle`)} />
        <View style={styles.form}>{children}</View>
        <View style={styles.divider}>
          <View style={styles.line} />
          <CustomText style={styles.text}>{t(`${page}.dividerText`)}</CustomText>
          <View style={styles.line} />
        </View>
        {page === 'auth' ? (
          <SocialButtons google="googleLogin" apple="appleLogin" />
        ) : (
          <SocialButtons google="googleSignup" apple="appleSignup" />
        )}
        <View style={styles.other}>
          <CustomText style={styles.text}>{other.text} </CustomText>
          <Press role="link" hitSlop={12} onPress={other.onPress}>
            <CustomText style={styles.link}>{other.link}</CustomText>
          </Press>
        </View>
      </ScreenScroll>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: spacing.md },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.md,
  },
  logo: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
    borderRadius: borderRadius['2xl'],
  },
  mark: { width: 20, height: 26 },
  form: { marginTop: spacing.md },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: spacing.sm },
  line: { flex: 1, height: 1, backgroundColor: colors.line },
  text: { color: colors.textMuted, fontSize: fontSizes.base },
  other: { flexDirection: 'row', justifyContent: 'center', marginTop: spacing.md },
  link: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
