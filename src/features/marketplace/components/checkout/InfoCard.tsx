/*
 * Shows one fact of the checkout in a card: an icon, a title with up to two lines of text, and a
 * value at the right if there is one. It only displays what it is given and reports nothing back.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { Card } from '../Card';

type Props = {
  icon: IconName;
  title: string;
  text: string;
  value?: string;
  /** Looks as if it could be changed, but the demonstration has nothing else to offer. */
  canBePressed?: boolean;
};

/**
 * `canBePressed` decides two things together, the chevron and the pressable wrapper, so a card
 * without the arrow does not react to touch either.
 */
export function InfoCard({ icon, title, text, value, canBePressed = false }: Props) {
  const card = (
    <Card>
      <View style={styles.row}>
        <Icon name={icon} size={22} color={colors.primary} />
        <View style={styles.texts}>
          <CustomText style={styles.title}>{title}</CustomText>
          <CustomText numberOfLines={2} style={styles.text}>
            {text}
          </CustomText>
        </View>
        {value && <CustomText style={styles.value}>{value}</CustomText>}
        {canBePressed && <Icon name="chevron-right" size={20} color={colors.textMuted} />}
      </View>
    </Card>
  );
  // The wrapper has no handler, so a tap leads nowhere.
  return canBePressed ? <Press>{card}</Press> : card;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
