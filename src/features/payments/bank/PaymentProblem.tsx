/*
 * Fills its area with a payment problem: an icon, a heading, an explanation and a button that
 * leads back. It decides nothing itself, as the caller supplies both texts and what going back
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';

type Props = { title: string; message: string; onBackPress: () => void };

export function PaymentProblem({ title, message, onBackPress }: Props) {
  // The whole area is one alert, so that assistive technology can treat the title and the message
  // as urgent and not as ordinary text.
  return (
    <View role="alert" style={styles.area}>
      <View style={styles.badge}>
        <Icon name="alert-circle-outline" size={40} color={colors.danger} />
      </View>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <CustomText style={styles.message}>{message}</CustomText>
      <Button label="Go Back" onPress={onBackPress} buttonStyle={styles.button} />
    </View>
  );
}

/**
 * The badge's margin adds to the gap of the area, so 8 + 8 = 16 separate it from the title, while
 * the title and the message are only 8 apart.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  badge: { ...disc(80, colors.dangerLight), marginBottom: 8 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl, textAlign: 'center' },
  message: { color: colors.textMuted, fontSize: fontSizes.base, lineHeight: 21, textAlign: 'center' },
  button: { width: '70%', marginTop: 16 },
});
