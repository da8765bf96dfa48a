import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { BottomModal } from '@/core/ui/BottomModal';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

const reasons = [
  { id: 'inappropriate', icon: 'alert-circle-outline', colour: colors.warning },
  { id: 'spam', icon: 'exclamation', colour: colors.danger },
  { id: 'quality', icon: 'image-off-outline', colour: colors.muted },
  { id: 'duplicate', icon: 'content-copy', colour: colors.info },
  { id: 'other', icon: 'dots-horizontal', colour: colors.textMuted },
] as const;

export type ReportReason = (typeof reasons)[number]['id'];

type FormProps = { onClose: () => void; onReport: (reason: ReportReason) => void };

export function ReportModal({ isVisible, ...form }: FormProps & { isVisible: boolean }) {
  return isVisible && <ReportForm {...form} />;
}

/** Each opening starts without a choice. The choice stays while another screen covers the sheet. */
function ReportForm({ onClose, onReport }: FormProps) {
  const t = useTranslate();
  const [chosen, setChosen] = useState<ReportReason>();

  function report() {
    if (chosen) onReport(chosen);
    onClose();
  }

  return (
    <BottomModal visible title={t('reportModal.headerTitle')} hasCloseButton onClose={onClose}>
      <CustomText style={styles.title}>{t('reportModal.sectionTitle')}</CustomText>
      <ScrollView
        role="radiogroup"
        accessibilityLabel={t('reportModal.sectionTitle')}
        style={styles.list}
        contentContainerStyle={styles.reasons}
      >
        {reasons.map(({ id, icon, colour }) => (
          <Press
            key={id}
            role="radio"
            aria-checked={id === chosen}
            onPress={() => setChosen(id)}
            style={[styles.reason, id === chosen && styles.chosen]}
          >
            <View style={[styles.icon, { backgroundColor: `${colour}1F` }]}>
              <Icon name={icon} size={22} color={colour} />
            </View>
            <View style={styles.texts}>
              <CustomText style={styles.name}>{t(`reportModal.reasons.${id}.title`)}</CustomText>
              <CustomText style={styles.subtitle}>{t(`reportModal.reasons.${id}.subtitle`)}</CustomText>
            </View>
            {id === chosen && <Icon name="check" size={22} color={colors.primary} />}
          </Press>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          label={t('reportModal.cancel')}
          onPress={onClose}
          buttonStyle={[styles.button, styles.cancel]}
          textStyle={styles.cancelText}
        />
        <Button
          label={t('reportModal.reportIssue')}
          disabled={!chosen}
          onPress={report}
          buttonStyle={styles.button}
        />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  list: { flexGrow: 0, flexShrink: 1 },
  reasons: { gap: 8 },
  reason: {
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderColor: colors.itemTagBorder,
    borderRadius: borderRadius.xl,
  },
  chosen: { backgroundColor: colors.surface, borderColor: colors.primary },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.lg,
  },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.sm },
  footer: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  cancel: { backgroundColor: colors.card },
  cancelText: { color: colors.textMain },
});
