/*
 * Draws a left-to-right gradient with a title and a message, and optionally a control beside them.
 * `OrderBar` passes its switch as children, while the closed and pickup-only notes pass none.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = {
  title: string;
  message: string;
  /** Shown at the right. Without it, the texts are centred. */
  children?: ReactNode;
};

/** The coloured band at the top of the confirmation. */
export function OrangeBand({ title, message, children }: Props) {
  return (
    <LinearGradient
      colors={[colors.primary, colors.secondary]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.band}
    >
      <View style={[styles.texts, !children && styles.centred]}>
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={[styles.message, !children && styles.centredText]}>{message}</CustomText>
      </View>
      {children}
    </LinearGradient>
  );
}

/**
 * `centred` places the text blocks in the middle of the column, `centredText` centres the lines
 * inside the message. A message that wraps fills the width, so it needs the second one too.
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 14, flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 2 },
  centred: { alignItems: 'center' },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  message: { color: colors.white, fontSize: fontSizes.sm },
  centredText: { textAlign: 'center' },
});
