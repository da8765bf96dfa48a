import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { useAppDispatch } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { DateTimePicker } from '@/core/ui/DateTimePicker';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Toggle } from '@/core/ui/Toggle';
import { Question } from '../Question';
import { ChoiceField } from './ChoiceField';
import { ProofPictures } from './ProofPictures';
import { dayOf, type HelpStoreRequest } from './requestRules';

/** The paid inspection, with the pictures and the deadline that it needs. */
export function Inspection({ request }: { request: HelpStoreRequest }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  /** Set while the deadline is chosen, which can't be in the past. */
  const [openedAt, setOpenedAt] = useState<Date | null>(null);
  const { zavitoProtection, refundTimeframeDate } = request;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.badge}>
          <Icon name="shield-check-outline" size={24} color={colors.primary} />
        </View>
        <View style={styles.texts}>
          <CustomText style={styles.title}>{t('ruvoTandle.form.zavitoProtection')}</CustomText>
          <CustomText style={styles.subtitle}>{t('ruvoTandle.form.zavitoProtectionLabel')}</CustomText>
          <CustomText style={styles.price}>+ RM 10.00</CustomText>
        </View>
        <Toggle
          aria-label={t('ruvoTandle.form.zavitoProtection')}
          value={zavitoProtection}
          onValueChange={(value) => {
            dispatch(setHelpStoreDetails({ zavitoProtection: value }));
          }}
        />
      </View>
      <CustomText style={styles.hint}>{t('ruvoTandle.form.zavitoProtectionHelper')}</CustomText>
      {zavitoProtection && (
        <>
          <ProofPictures request={request} />
          <Question
            title={t('ruvoTandle.form.refundTimeframe')}
            hint={t('ruvoTandle.form.refundTimeframeHelper')}
          >
            <ChoiceField
              label={t('ruvoTandle.form.refundTimeframe')}
              placeholder={t('ruvoTandle.form.placeholderDate')}
              value={dayOf(refundTimeframeDate)}
              icon="chevron-right"
              onPress={() => setOpenedAt(new Date())}
            />
          </Question>
        </>
      )}
      <DateTimePicker
        visible={openedAt !== null}
        mode="date"
        title={t('ruvoTandle.datePicker.title')}
        confirmText={t('ruvoTandle.datePicker.confirm')}
        cancelText={t('ruvoTandle.datePicker.cancel')}
        value={refundTimeframeDate ? new Date(refundTimeframeDate) : (openedAt ?? new Date())}
        minimumDate={openedAt ?? undefined}
        onConfirm={(day) => {
          setOpenedAt(null);
          dispatch(setHelpStoreDetails({ refundTimeframeDate: day.toISOString() }));
        }}
        onCancel={() => setOpenedAt(null)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: {
    padding: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.surface,
    borderRadius: borderRadius['2xl'],
  },
  badge: disc(44, colors.primaryLight),
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.sm },
  price: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  hint: { color: colors.textMuted, fontSize: fontSizes.sm, lineHeight: 17 },
});
