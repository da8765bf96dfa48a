import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts, SCREEN_HEIGHT } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Icon, type IconName } from './Icon';
import { Overlay } from './Overlay';
import { Press } from './Press';
import { slideIn } from './slideIn';
import { useKeyboardTop } from './useKeyboardTop';

type Props = {
  visible: boolean;
  title: string;
  /** Called by the back button and by a tap beside the sheet. The owner must hide it. */
  onClose: () => void;
  /** Smallest and largest height, as a share of the window's. */
  minHeight?: number;
  maxHeight?: number;
  /** Opacity of the black layer over the rest of the screen, as two hexadecimal digits. */
  dim?: string;
  /** Shows a close button beside the title. */
  hasCloseButton?: boolean;
  /** Icon before the title, for sheets with a close button. */
  sign?: IconName;
  children: ReactNode;
};

/**
 * A sheet that a screen renders itself. For simple choices use the app's shared sheet, `BottomSheetUtils`.
 */
export function BottomModal({
  visible,
  title,
  onClose,
  minHeight = 0,
  maxHeight = 0.9,
  dim = '1A',
  hasCloseButton = false,
  sign,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const covered = useKeyboardTop() === null ? insets.bottom : 0;
  return (
    <Overlay visible={visible} label={title} dim={colors.black + dim} onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" style={[styles.window, { paddingTop: insets.top }]}>
        <Animated.View
          style={[
            styles.sheet,
            slideIn,
            { minHeight: SCREEN_HEIGHT * minHeight, maxHeight: SCREEN_HEIGHT * maxHeight },
            { paddingBottom: Math.max(covered, 16) },
          ]}
        >
          <View style={hasCloseButton && styles.header}>
            {sign && (
              <View style={styles.sign}>
                <Icon name={sign} size={20} color={colors.white} />
              </View>
            )}
            <CustomText role="heading" style={[styles.title, hasCloseButton && styles.besideButton]}>
              {title}
            </CustomText>
            {hasCloseButton && (
              <Press aria-label="Close" hitSlop={12} onPress={onClose}>
                <Icon name="close" size={24} color={colors.muted} />
              </Press>
            )}
          </View>
          <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    // Shrinks when the keyboard takes room.
    flexShrink: 1,
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: -16,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  sign: { ...disc(36, colors.primary), marginRight: 12 },
  besideButton: { flex: 1, marginRight: 16, textAlign: 'left' },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.xl, textAlign: 'center' },
});
