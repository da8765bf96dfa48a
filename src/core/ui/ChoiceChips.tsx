import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon, type IconName } from './Icon';
import { Press } from './Press';

type Props<Value> = {
  options: readonly { value: Value; label: string; icon?: IconName }[];
  value: Value | null;
  onChange: (value: Value) => void;
  /** Of all chips. Without it, only the chosen one is coloured. */
  color?: string;
};

/** Short answers, one of which can be chosen. */
export function ChoiceChips<Value extends string | number>(props: Props<Value>) {
  const { options, value: chosen, onChange, color } = props;
  const chosenStyle = { backgroundColor: color ?? colors.primary, borderColor: color ?? colors.primary };
  return (
    <View role="radiogroup" style={styles.chips}>
      {options.map(({ value, label, icon }) => {
        const isChosen = value === chosen;
        const textColor = isChosen ? colors.white : (color ?? colors.muted);
        return (
          <Press
            key={value}
            role="radio"
            aria-checked={isChosen}
            hitSlop={4}
            onPress={() => onChange(value)}
            style={[styles.chip, { borderColor: color ?? colors.line }, isChosen && chosenStyle]}
          >
            {icon && <Icon name={icon} size={16} color={textColor} />}
            <CustomText style={[styles.label, { color: textColor }]}>{label}</CustomText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexShrink: 1,
    minHeight: 36,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderRadius: borderRadius.full,
  },
  label: { flexShrink: 1, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
