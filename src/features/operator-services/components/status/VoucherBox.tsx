import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { copyText } from '@/core/platform/clipboard';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import type { Voucher } from './statusLook';

/** The code that an application has brought, to be copied into the wallet. */
export function VoucherBox({ text, isCode }: Voucher) {
  const { showSnackbar } = useSnackbar();

  async function handleCopyVoucherCode() {
    await copyText(text);
    showSnackbar('Voucher code copied');
  }

  return (
    <View style={[styles.box, isCode && styles.codeBox]}>
      <CustomText numberOfLines={1} selectable={isCode} style={[styles.text, isCode && styles.code]}>
        {text}
      </CustomText>
      {isCode && (
        <Press aria-label="Copy voucher code" hitSlop={12} onPress={handleCopyVoucherCode}>
          <Icon name="content-copy" size={20} color={colors.servicesPrimary} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: normalizeHeight(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.card,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  codeBox: { backgroundColor: `${colors.servicesPrimary}14`, borderColor: `${colors.servicesPrimary}66` },
  text: { flex: 1, color: colors.servicesMuted, fontSize: fontSizes.base },
  code: { color: colors.servicesTextMain, fontFamily: fonts.semiBold },
});
