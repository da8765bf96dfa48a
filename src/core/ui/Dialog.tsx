import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, spacing } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { commonStyles } from './commonStyles';
import { Overlay } from './Overlay';
import { type SheetAction, SheetActions } from './SheetActions';

type Props = {
  visible: boolean;
  title: string;
  /** What screen readers say after the title when the dialog opens. The content shows it. */
  message?: string;
  /** Called by the back button and by a tap beside the dialog. The owner must hide it. */
  onDismiss: () => void;
  actions?: SheetAction[];
  children: ReactNode;
};

/** The base of the shared dialogs: title, content and text buttons. */
export function Dialog({ visible, title, message, onDismiss, actions = [], children }: Props) {
  const { top } = useSafeAreaInsets();
  const all = message ? `${title}. ${message}` : title;
  return (
    <Overlay visible={visible} label={all} dim={`${colors.black}66`} onRequestClose={onDismiss}>
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <View style={[styles.card, { marginVertical: Math.max(top, spacing.md) }]}>
          {/* On phones an overlay has no label, and its first text is read when it opens. */}
          <CustomText role="heading" aria-label={all} style={commonStyles.dialogTitle}>
            {title}
          </CustomText>
          {children}
          <SheetActions actions={actions} />
        </View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  card: {
    flexShrink: 1,
    // Not a padding of the window, which the keyboard's room replaces.
    margin: spacing.md,
    gap: spacing.sm,
    padding: spacing.md,
    paddingBottom: spacing.sm,
    backgroundColor: colors.white,
    borderRadius: borderRadius['3xl'],
  },
});
