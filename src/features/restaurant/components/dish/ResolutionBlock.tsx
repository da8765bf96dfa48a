import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { MenuBlock } from './MenuBlock';
import { ResolutionOptions } from './ResolutionOptions';

type Props = { selectedId: number; disabled: boolean; onChange: (id: number) => void };

/** Lets the customer choose what the restaurant does if the dish has run out. */
export function ResolutionBlock({ selectedId, disabled, onChange }: Props) {
  const t = useTranslate();
  const options = useAppSelector(({ auth }) => auth.settings?.orderResolutionOptions) ?? [];
  const selected = options.find(({ id }) => id === selectedId);

  function openOptions() {
    BottomSheetUtils.show({
      header: <SheetHeader title="If this product is not available" />,
      content: (
        <ResolutionOptions
          options={options}
          selectedOptionId={selectedId}
          onSelect={({ id }) => {
            onChange(id);
            BottomSheetUtils.hide();
          }}
        />
      ),
      snapPoints: ['40%', '50%'],
    });
  }

  return (
    <MenuBlock title={t('menuItem.productNotAvailable')}>
      <Press disabled={disabled} onPress={openOptions} style={styles.button}>
        <CustomText style={styles.text}>{selected?.optionName ?? t('menuItem.selectOption')}</CustomText>
        <Icon name="chevron-down" size={22} color={colors.muted} />
      </Press>
    </MenuBlock>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    paddingHorizontal: 16,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  text: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
});
