import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { GrowingInput } from '@/core/ui/GrowingInput';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/** `onSend` must reject when the text could not be sent. Leave it out until the receiver is known. */
type Props = {
  onSend?: (text: string) => Promise<unknown>;
  /** Shown before the field. */
  children?: ReactNode;
};

type Text = { text: string; sentAt: number };

/**
 * The text field of a chat. A text that could not be sent comes back into it, before what was typed since.
 */
export function ChatInput({ onSend, children }: Props) {
  /** Texts that came back, in the order they were sent, and last the one being typed. */
  const [texts, setTexts] = useState<Text[]>([]);
  const draft = texts.map(({ text }) => text).join('\n');
  const text = draft.trim();

  async function send() {
    if (!onSend) return;
    const sent = { text, sentAt: Date.now() };
    setTexts([]);
    await onSend(text).catch(() =>
      setTexts((later) => [...later, sent].sort((one, other) => one.sentAt - other.sentAt)),
    );
  }

  return (
    <View style={styles.bar}>
      {children}
      <GrowingInput
        placeholder="Type a message"
        maxHeight={100}
        value={draft}
        onChangeText={(value) => setTexts(value ? [{ text: value, sentAt: Number.POSITIVE_INFINITY }] : [])}
      />
      <Press aria-label="Send" disabled={!text} hitSlop={8} onPress={send} style={styles.send}>
        <Icon name="send" size={24} color={text ? colors.primary : colors.placeholder} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  send: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
