import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { Toggle } from '@/core/ui/Toggle';
import type { RuvoTandleAddon } from './addons';

type Props = {
  addon: RuvoTandleAddon;
  price: string;
  isOn: boolean;
  isDisabled: boolean;
  onToggle: (isOn: boolean) => void;
  onExplain: () => void;
  /** What the add-on needs to know, shown while it is on. */
  children?: ReactNode;
};

/** A paid service with its price and a switch. */
export function AddonRow({
  addon: { icon, text },
  price,
  isOn,
  isDisabled,
  onToggle,
  onExplain,
  children,
}: Props) {
  const t = useTranslate();
  const title = t(`ruvoTandle.checkout.addons.${text}.title`);
  return (
    <View style={styles.addon}>
      <View style={[styles.row, isDisabled && styles.disabled]}>
        <Icon name={icon} size={24} color={isDisabled ? colors.textMuted : colors.primary} />
        <View style={styles.texts}>
          <CustomText style={[styles.title, isDisabled && styles.muted]}>{title}</CustomText>
          <CustomText style={styles.price}>{price}</CustomText>
        </View>
        <Press aria-label={`About ${title}`} hitSlop={10} onPress={onExplain}>
          <Icon name="information-outline" size={20} color={colors.textMuted} />
        </Press>
        <Toggle aria-label={title} value={isOn} disabled={isDisabled} onValueChange={onToggle} />
      </View>
      {isOn && children}
    </View>
  );
}

const styles = StyleSheet.create({
  addon: { paddingVertical: 12, gap: 12, borderTopWidth: 1, borderColor: colors.mutedBorder },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  muted: { color: colors.textMuted },
  price: { color: colors.textMuted, fontSize: fontSizes.sm },
});
