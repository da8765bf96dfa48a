/*
 * Fills the space of a list that has no rows with a centred icon, a heading and a line of advice.
 * It keeps no state: the caller chooses the words and, where there is a way on, a button with its
 * handler.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';

type Props = {
  icon: IconName;
  title: string;
  text: string;
  /**
   * Leave it out where the user can do nothing from here; the page then ends with the text.
   */
  button?: { label: string; onPress: () => void };
};

/** Instead of a list without rows: an icon on a round ground, and what to do about it. */
export function EmptyPage({ icon, title, text, button }: Props) {
  // `area` takes the free height of its parent, so the content is centred only if that parent is
  // itself stretched, as `ProductGrid` does with `flexGrow`.
  return (
    <View style={styles.area}>
      <View style={styles.ground}>
        <Icon name={icon} size={44} color={colors.primary} />
      </View>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <CustomText style={styles.text}>{text}</CustomText>
      {button && <Button {...button} buttonStyle={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  ground: { ...disc(96, colors.surface), marginBottom: 8 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl, textAlign: 'center' },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
  button: { width: 'auto', marginTop: 16, paddingHorizontal: 32, borderRadius: borderRadius.full },
});
