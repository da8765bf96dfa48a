import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Dialog } from './Dialog';
import { LongText } from './LongText';

type Props = {
  visible: boolean;
  onDismiss: () => void;
  title: string;
  message: string;
  buttonText?: string;
  buttonColor?: string;
};

export function MessageDialog({
  visible,
  onDismiss,
  title,
  message,
  buttonText = 'OK',
  buttonColor = colors.primary,
}: Props) {
  return (
    <Dialog
      visible={visible}
      title={title}
      message={message}
      onDismiss={onDismiss}
      actions={[{ label: buttonText, color: buttonColor, onPress: onDismiss }]}
    >
      <LongText style={styles.message}>{message}</LongText>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  message: {
    color: colors.textMuted,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
    lineHeight: 22,
  },
});
