import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { formatDate } from '@/core/utils/times';
import { CustomText } from './CustomText';
import { commonStyles } from './commonStyles';
import { DateRangePickerModal } from './DateRangePickerModal';
import { Icon } from './Icon';
import { Press } from './Press';
import { SheetHeader } from './SheetHeader';
import { SheetOptionList } from './SheetOptionList';

/** Both days included. */
export type Period = { start: Date; end: Date };

type Props<Value> = {
  title: string;
  /** The first is shown when `value` is none of them. */
  options: readonly { id: string; label: string; value: Value }[];
  value: Value;
  onValueChange: (value: Value) => void;
  /** Null means all time. */
  period: Period | null;
  onPeriodChange: (period: Period) => void;
};

/** Filters above a list of past orders or payments: a choice and a date range. */
export function ListFilters<Value>(props: Props<Value>) {
  const { title, options, value, onValueChange, period, onPeriodChange } = props;
  const t = useTranslate();
  const [isPickingDates, setIsPickingDates] = useState(false);
  const chosen = options.find((option) => option.value === value) ?? options[0];
  const dates = period && `${formatDate(period.start, 'dd/MM/yy')} - ${formatDate(period.end, 'dd/MM/yy')}`;

  function choose() {
    BottomSheetUtils.show({
      header: <SheetHeader title={title} />,
      content: <SheetOptionList options={options} selectedValue={value} onOptionSelected={onValueChange} />,
      snapPoints: ['40%'],
    });
  }

  return (
    <View style={[commonStyles.aboveList, styles.row]}>
      <Box label={chosen.label} onPress={choose} />
      <Box label={dates ?? t('myOrders.allDates')} onPress={() => setIsPickingDates(true)} />
      <DateRangePickerModal
        // A period that ends today moves on at midnight.
        key={dates}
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
  row: { flexDirection: 'row', gap: 12 },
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
