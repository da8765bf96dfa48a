import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { tipOptions } from '@/core/utils/money';

type Props = { tip: number; onChange: (tip: number) => void };

export function CourierTip({ tip, onChange }: Props) {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Icon name="hand-coin-outline" size={22} color={colors.primary} />
        <CustomText style={styles.title}>{t('expressCheckout.tipsLabel')}</CustomText>
      </View>
      <View role="radiogroup" style={styles.options}>
        {tipOptions.map(({ value }) => {
          const isChosen = value === tip;
          return (
            <Press
              key={value}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChange(value)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <CustomText style={[styles.value, isChosen && styles.chosenValue]}>
                {value === 0 ? 'None' : `RM ${value}`}
              </CustomText>
            </Press>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: colors.textMain, fontSize: fontSizes.base },
  options: { flexDirection: 'row', gap: 8 },
  option: {
    flex: 1,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.full,
  },
  chosen: { backgroundColor: colors.primary, borderColor: colors.primary },
  value: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  chosenValue: { color: colors.white },
});
