import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { DateRangePickerModal } from '@/core/ui/DateRangePickerModal';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { SheetOptionList } from '@/core/ui/SheetOptionList';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { formatDate } from '@/core/utils/times';
import type { OrderListStatus } from '../../ordersApi';

/** From the first day to the last, both included. */
export type Period = { start: Date; end: Date };

type Props = {
  status: OrderListStatus;
  onStatusChange: (status: OrderListStatus) => void;
  period: Period | null;
  onPeriodChange: (period: Period) => void;
};

export function HistoryFilters({ status, onStatusChange, period, onPeriodChange }: Props) {
  const t = useTranslate();
  const [isPickingDates, setIsPickingDates] = useState(false);
  const options: { id: string; label: string; value: OrderListStatus }[] = [
    { id: '1', label: t('myOrders.allStatus'), value: 'history' },
    { id: '2', label: t('myOrders.completed'), value: 'delivered' },
    { id: '3', label: t('myOrders.cancelled'), value: 'cancelled' },
  ];
  const chosen = options.find(({ value }) => value === status) ?? options[0];
  const dates = period && `${formatDate(period.start, 'dd/MM/yy')} - ${formatDate(period.end, 'dd/MM/yy')}`;

  function pickStatus() {
    BottomSheetUtils.show({
      header: <SheetHeader title={t('myOrders.status')} />,
      content: <SheetOptionList options={options} selectedValue={status} onOptionSelected={onStatusChange} />,
      snapPoints: ['40%'],
    });
  }

  return (
    <View style={styles.row}>
      <Box label={chosen.label} onPress={pickStatus} />
      <Box label={dates ?? t('myOrders.allDates')} onPress={() => setIsPickingDates(true)} />
      <DateRangePickerModal
        visible={isPickingDates}
        onClose={() => setIsPickingDates(false)}
        initialStartDate={period?.start}
        initialEndDate={period?.end}
        onDateChange={(start, end) => onPeriodChange({ start, end })}
      />
    </View>
  );
}

function Box({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.box}>
      <CustomText numberOfLines={1} style={styles.label}>
        {label}
      </CustomText>
      <Icon name="chevron-down" size={20} color={colors.muted} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 12, paddingHorizontal: 16, flexDirection: 'row', gap: 12 },
  box: {
    flex: 1,
    height: 40,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.lg,
  },
  label: { flex: 1, color: colors.textMain, fontSize: fontSizes.sm },
});
