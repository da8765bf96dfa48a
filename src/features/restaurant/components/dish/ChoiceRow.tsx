import { StyleSheet } from 'react-native';
import checkbox from '@/assets/visuals/checkbox.png';
import checkboxFilled from '@/assets/visuals/checkboxFilled.png';
import radio from '@/assets/visuals/radio.png';
import radioFilled from '@/assets/visuals/radioFilled.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { capitalizeWords } from '@/core/utils/words';

const marks = {
  checkbox: { on: checkboxFilled, off: checkbox },
  radio: { on: radioFilled, off: radio },
};

type Props = {
  kind: keyof typeof marks;
  name: string;
  price: string | false;
  isChosen: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function ChoiceRow({ kind, name, price, isChosen, disabled, onPress }: Props) {
  const tone = isChosen && styles.chosen;
  return (
    <Press
      role={kind}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, disabled && styles.disabled]}
    >
      <Picture source={marks[kind][isChosen ? 'on' : 'off']} style={styles.mark} />
      <CustomText style={[styles.name, tone]}>{capitalizeWords(name)}</CustomText>
      {price && <CustomText style={[styles.price, tone]}>{price}</CustomText>}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  mark: { width: 20, height: 20 },
  name: { flex: 1, color: colors.muted, fontSize: fontSizes.base },
  price: { color: colors.muted, fontSize: fontSizes.sm },
  chosen: { color: colors.textMain, fontFamily: fonts.medium },
});
