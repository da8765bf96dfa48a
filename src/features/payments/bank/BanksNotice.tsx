/*
 * Shows a centred title and text, with a link to try again if the caller gives onRetry. That one
 * prop also tells a failure from an empty result: only with it is the notice marked as an alert.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { Press } from '@/core/ui/Press';

/** Shown instead of the banks when there are none, or when they could not be loaded. */
export function BanksNotice({ title, text, onRetry }: { title: string; text: string; onRetry?: () => void }) {
  // Used for the retry label alone; the title and the text are shown as the caller passes them.
  const t = useTranslate();
  // Without onRetry, the role is undefined, so none is set. The arrow function around onRetry
  // keeps the press event from it: BankList passes the query's refetch, which would take the event
  // for its options.
  return (
    <View role={onRetry && 'alert'} style={styles.area}>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <CustomText style={styles.text}>{text}</CustomText>
      {onRetry && (
        <Press hitSlop={16} onPress={() => onRetry()}>
          <CustomText style={commonStyles.retryText}>{t('common.tapToRetry')}</CustomText>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl, textAlign: 'center' },
  text: { color: colors.textMuted, fontSize: fontSizes.base, lineHeight: 21, textAlign: 'center' },
});
