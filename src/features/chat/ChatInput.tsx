import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { forgetUnsentTexts, keepUnsentText } from '@/core/store/chatSlice';
import { isSignedIn, useUserId } from '@/core/store/currentUser';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { GrowingInput } from '@/core/ui/GrowingInput';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

type Props = {
  /** Tells this chat from all others. */
  name: string;
  /** Must reject when the text could not be sent. Leave it out until the receiver is known. */
  onSend?: (text: string) => Promise<unknown>;
  /** Shown before the field. */
  children?: ReactNode;
};

/**
 * The text field of a chat. A text that could not be sent comes back into it, before what was typed since, even if
 * the chat was left meanwhile. So does what was typed when the chat closed.
 */
export function ChatInput({ name, onSend, children }: Props) {
  const dispatch = useAppDispatch();
  const userId = useUserId();
  const unsent = useAppSelector(({ chat }) => chat.unsentTexts[name]) ?? [];
  const [typed, setTyped] = useState('');
  const draft = [...unsent.map(({ text }) => text), ...(typed ? [typed] : [])].join('\n');
  const text = draft.trim();
  const canSend = Boolean(text && onSend);

  function change(value: string) {
    dispatch(forgetUnsentTexts(name));
    setTyped(value);
  }

  function keep(unsentText: string, sentAt: number) {
    // The next customer may write to the same provider.
    if (isSignedIn(userId)) dispatch(keepUnsentText({ chat: name, text: unsentText, sentAt }));
  }

  const keepTyped = useEffectEvent(() => {
    if (typed.trim()) keep(typed, Date.now());
  });
  useEffect(() => () => keepTyped(), []);

  async function send() {
    if (!onSend) return;
    const sentAt = Date.now();
    change('');
    await onSend(text).catch(() => keep(text, sentAt));
  }

  return (
    <View style={styles.bar}>
      {children}
      <GrowingInput placeholder="Type a message" maxHeight={100} value={draft} onChangeText={change} />
      <Press aria-label="Send" disabled={!canSend} hitSlop={8} onPress={send} style={styles.send}>
        <Icon name="send" size={24} color={canSend ? colors.primary : colors.placeholder} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  send: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
