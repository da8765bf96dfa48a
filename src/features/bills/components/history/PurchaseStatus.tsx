import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { billingTopupStatusMap } from '@/core/utils/statusLabels';

export function PurchaseStatus({ status }: { status: string }) {
  return (
    <CustomText style={[styles.status, status === 'FAILED' && styles.failed]}>
      {billingTopupStatusMap[status]}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  status: { color: colors.success, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  failed: { color: colors.danger },
});
