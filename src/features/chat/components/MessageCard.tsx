import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { openWebLink } from '@/core/platform/links';
import { CustomText } from '@/core/ui/CustomText';
import { showError } from '@/core/utils/showError';
import { bubble } from './bubble';

type Props = {
  /** What screen readers say in place of the texts. */
  label: string;
  message: string;
  timestamp: string;
  isSender: boolean;
  /** The message is a web address. A press opens it. */
  isLink?: boolean;
};

export function MessageCard({ label, message, timestamp, isSender, isLink = false }: Props) {
  const color = isSender ? colors.white : colors.textMain;
  const openLink = () => openWebLink(message).catch(() => showError('Failed to open link.'));

  return (
    <View
      // Phones can't press a link inside what they read as one.
      accessible={!isLink}
      role="group"
      aria-label={isLink ? undefined : label}
      style={[bubble.base, isSender ? bubble.own : bubble.other, styles.card]}
    >
      {isLink ? (
        <CustomText
          role="link"
          aria-label={label}
          onPress={openLink}
          style={[styles.text, styles.link, { color }]}
        >
          {message}
        </CustomText>
      ) : (
        <CustomText style={[styles.text, { color }]}>{message}</CustomText>
      )}
      <CustomText style={[styles.time, { color }]}>{timestamp}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, paddingTop: 10, paddingBottom: 8 },
  text: { fontSize: fontSizes.base, lineHeight: fontSizes.base * 1.4 },
  link: { textDecorationLine: 'underline' },
  time: { alignSelf: 'flex-end', fontSize: fontSizes.xs, opacity: 0.7 },
});
