import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { type TopupPreset, useGetAllTopupsQuery } from '../../topupApi';

type Props = { chosen: TopupPreset | null; onChoose: (preset: TopupPreset) => void };

/** Usual amounts to choose from. */
export function Presets({ chosen, onChoose }: Props) {
  const t = useTranslate();
  const { data: presets, isLoading, isError } = useGetAllTopupsQuery();
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityLoaderAnimation useSimpleLoader />
      </View>
    );
  }
  if (isError) return <CustomText style={styles.failure}>{t('topup.failedToLoad')}</CustomText>;
  return (
    <View role="radiogroup" style={styles.grid}>
      {presets?.map((preset) => {
        const isChosen = preset.id === chosen?.id;
        return (
          <Press
            key={preset.id}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(preset)}
            style={[styles.card, isChosen && styles.chosen]}
          >
            <CustomText style={styles.amount}>{ringgit(preset.amount)}</CustomText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16 },
  /** As high as the usual four amounts. */
  loading: { height: 124 },
  card: {
    flexGrow: 1,
    flexBasis: '40%',
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: 1.5,
    borderColor: colors.line,
    borderRadius: borderRadius.xl,
  },
  chosen: { borderColor: colors.darkGreen, backgroundColor: colors.green },
  amount: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  failure: { paddingHorizontal: 16, color: colors.textMuted, fontSize: fontSizes.sm },
});
