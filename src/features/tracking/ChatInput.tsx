import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { GrowingInput } from '@/core/ui/GrowingInput';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

type Props = {
  /** Rejects when the text could not be sent. Left out while nobody is known who could get it. */
  onSend?: (text: string) => Promise<unknown>;
  /** Stands before the text. */
  children?: ReactNode;
};

type Text = { text: string; sentAt: number };

/** Where a message is written. A text that could not be sent comes back, before what was written since. */
export function ChatInput({ onSend, children }: Props) {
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
      {children}
      <View style={styles.field}>
        <GrowingInput
          placeholder="Type a message"
          maxHeight={100}
          value={draft}
          onChangeText={(value) => setTexts(value ? [{ text: value, sentAt: Number.POSITIVE_INFINITY }] : [])}
        />
      </View>
      <Press aria-label="Send" disabled={!text} hitSlop={8} onPress={send} style={styles.send}>
        <Icon name="send" size={24} color={text ? colors.primary : colors.placeholder} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  field: { flex: 1, paddingHorizontal: 16, backgroundColor: colors.card, borderRadius: borderRadius['3xl'] },
  send: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
