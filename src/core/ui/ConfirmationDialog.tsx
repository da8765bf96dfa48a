import { StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Dialog } from './Dialog';
import { LongText } from './LongText';
import { useIsReadable } from './useIsReadable';

type Props = {
  visible: boolean;
  onDismiss: () => void;
  /** Does not close the dialog: the owner must hide it. */
  onConfirm: () => void;
  /** What was confirmed is being done. */
  loading?: boolean;
  title: string;
  message: string;
  confirmText?: string;
  cancelText?: string;
  confirmButtonColor?: string;
};

export function ConfirmationDialog({
  visible,
  onDismiss,
  onConfirm,
  loading,
  title,
  message,
  confirmText,
  cancelText,
  confirmButtonColor = colors.danger,
}: Props) {
  const t = useTranslate();
  const isReadable = useIsReadable(visible);
  return (
    <Dialog
      visible={visible}
      title={title}
      message={message}
      onDismiss={onDismiss}
      actions={[
        { label: cancelText ?? t('common.cancel'), color: colors.textMuted, onPress: onDismiss },
        {
          label: confirmText ?? t('common.delete', 'Delete'),
          color: confirmButtonColor,
          loading,
          isHeld: !isReadable,
          onPress: onConfirm,
        },
      ]}
    >
      <LongText style={styles.message}>{message}</LongText>
    </Dialog>
  );
}

const styles = StyleSheet.create({ message: { color: colors.black } });
