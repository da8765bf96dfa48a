import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { BottomModal } from '@/core/ui/BottomModal';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useIsReadable } from '@/core/ui/useIsReadable';
import type { OtpChannel } from './api';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The owner must hide the modal then too. */
  onSelect: (channel: OtpChannel) => void;
};

const channels = [
  { channel: 'whatsapp', texts: 'whatsApp', icon: 'whatsapp', color: colors.success },
  { channel: 'sms', texts: 'sms', icon: 'message-text', color: colors.primary },
] as const;

/** Lets the user choose whether a one-time code comes by WhatsApp or SMS. */
export function PhoneOtpOptionsModal({ isVisible, onClose, onSelect }: Props) {
  const t = useTranslate();
  const isReadable = useIsReadable(isVisible);
  return (
    <BottomModal
      visible={isVisible}
      title={t('phoneOtpOptionsModal.headerTitle')}
      onClose={onClose}
      hasCloseButton
    >
      <CustomText style={styles.text}>{t('phoneOtpOptionsModal.sendVia')}</CustomText>
      {channels.map(({ channel, texts, icon, color }) => (
        <Press key={channel} disabled={!isReadable} onPress={() => onSelect(channel)} style={styles.row}>
          <View style={[styles.icon, { backgroundColor: `${color}1A` }]}>
            <Icon name={icon} size={24} color={color} />
          </View>
          <View style={styles.texts}>
            <CustomText style={styles.title}>{t(`phoneOtpOptionsModal.${texts}.title`)}</CustomText>
            <CustomText style={styles.text}>{t(`phoneOtpOptionsModal.${texts}.subtitle`)}</CustomText>
          </View>
          <Icon name="chevron-right" size={22} color={colors.placeholder} />
        </Press>
      ))}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: spacing.sm,
    backgroundColor: colors.background,
    borderRadius: borderRadius.xl,
  },
  icon: disc(44),
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
