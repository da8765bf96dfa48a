import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { GrowingInput } from '@/core/ui/GrowingInput';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/** `onSend` rejects when the text could not be sent. It is left out while nobody is known who could get it. */
type Props = { onSend?: (text: string) => Promise<unknown> };

type Text = { text: string; sentAt: number };

/** Where a message is written. A text that could not be sent comes back, before what was written since. */
export function ChatInput({ onSend }: Props) {
  /** What came back, in the order in which it was sent, and at last what is being written. */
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
