import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppNavigation } from '@/core/utils/routes';
import { Container } from './Container';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Icon, type IconName } from './Icon';
import { Press } from './Press';

type Props = {
  title: string;
  description?: string;
  onBack?: () => void;
  /** Shown at the right of the title. */
  aside?: ReactNode;
  children: ReactNode;
};

/** A page with its title on the brand's colours, and the content on a white panel below. */
export function ExpressPage({ title, description, onBack, aside, children }: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  return (
    <Container includeTopSafeArea={false} enableKeyboardAvoiding>
      <LinearGradient colors={[colors.primary, colors.secondary]} style={{ paddingTop: top }}>
        <View style={styles.header}>
          <RoundButton label="Back" icon="chevron-left" onPress={onBack ?? navigation.goBack} />
          <View style={styles.texts}>
            <CustomText role="heading" numberOfLines={2} style={styles.title}>
              {title}
            </CustomText>
            {description && (
              <CustomText numberOfLines={2} style={styles.description}>
                {description}
              </CustomText>
            )}
          </View>
          {aside}
        </View>
      </LinearGradient>
      <View style={styles.panel}>{children}</View>
    </Container>
  );
}

type ButtonProps = { label: string; icon: IconName; onPress: () => void };

/** A button for the header of an `ExpressPage`. */
export function RoundButton({ label, icon, onPress }: ButtonProps) {
  return (
    <Press aria-label={label} hitSlop={8} onPress={onPress} style={styles.button}>
      <Icon name={icon} size={24} color={colors.white} />
    </Press>
  );
}

const CORNER = borderRadius['3xl'];

const styles = StyleSheet.create({
  header: {
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: 20 + CORNER,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
  },
  button: disc(40, `${colors.white}33`),
  texts: { flex: 1, gap: 2 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  description: { color: colors.white, fontSize: fontSizes.base },
  panel: {
    flex: 1,
    marginTop: -CORNER,
    backgroundColor: colors.white,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    overflow: 'hidden',
  },
});
