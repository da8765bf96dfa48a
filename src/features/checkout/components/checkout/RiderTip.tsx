import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { ringgit, tipOptions } from '@/core/utils/money';
import { CheckoutCard } from './CheckoutCard';

type Props = { tip: number; onChange: (tip: number) => void };

const FACES = ['😶', '😊', '😄', '🤩'];

/** Choice of a tip for the rider. A second press on the chosen amount removes it. */
export function RiderTip({ tip, onChange }: Props) {
  const t = useTranslate();
  return (
    <CheckoutCard
      title="Tip your rider ❤️"
      titleStyle={styles.title}
      place={2}
      aside={
        tip > 0 && (
          <View style={styles.badge}>
            <CustomText style={styles.badgeText}>+{ringgit(tip)}</CustomText>
          </View>
        )
      }
    >
      <CustomText style={styles.subtitle}>Show some love for great service</CustomText>
      <View role="radiogroup" style={styles.options}>
        {tipOptions.map(({ value }, index) => {
          const isChosen = value === tip;
          return (
            <Press
              key={value}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChange(isChosen ? 0 : value)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <CustomText style={styles.face}>{FACES[index] ?? '😊'}</CustomText>
              <CustomText style={[styles.value, isChosen && styles.chosenValue]}>
                {value === 0 ? t('confirmOrder.summary.tips.none') : `RM ${value}`}
              </CustomText>
            </Press>
          );
        })}
      </View>
    </CheckoutCard>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.textMain, fontSize: fontSizes.lg, letterSpacing: 0, textTransform: 'none' },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    backgroundColor: colors.surfaceDark,
    borderRadius: borderRadius.full,
  },
  badgeText: { color: colors.primaryDark, fontFamily: fonts.bold, fontSize: fontSizes.sm },
  subtitle: { marginTop: -8, color: colors.textMuted, fontSize: fontSizes.sm },
  options: { flexDirection: 'row', gap: 8 },
  option: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius['2xl'],
  },
  chosen: { backgroundColor: colors.primary, borderColor: colors.primary },
  face: { fontSize: fontSizes.xl },
  value: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  chosenValue: { color: colors.white },
});
