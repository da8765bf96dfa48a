import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ChoiceChips } from '@/core/ui/ChoiceChips';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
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
      <ChoiceChips
        options={tipOptions.map(({ value }) => ({ value, label: value === 0 ? 'None' : `RM ${value}` }))}
        value={tip}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: colors.textMain, fontSize: fontSizes.base },
});
