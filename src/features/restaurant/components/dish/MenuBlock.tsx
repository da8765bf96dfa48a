import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';

type Props = {
  title: string;
  hint?: string;
  state?: 'optional' | 'required' | 'completed';
  children: ReactNode;
};

/** A titled section of the dish's form. */
export function MenuBlock({ title, hint, state, children }: Props) {
  const t = useTranslate();
  return (
    <View
      role="group"
      // On Android it is read in place of the heading.
      aria-label={[title, hint, state && t(`common.${state}`)].filter(Boolean).join(', ')}
      style={styles.block}
    >
      <View style={styles.heading}>
        <View style={styles.texts}>
          <CustomText role="heading" style={styles.title}>
            {title}
          </CustomText>
          {hint && <CustomText style={styles.hint}>{hint}</CustomText>}
        </View>
        {state && <CustomText style={styles[state]}>{t(`common.${state}`)}</CustomText>}
      </View>
      {children}
    </View>
  );
}

const badge = {
  paddingHorizontal: 10,
  paddingVertical: 4,
  fontFamily: fonts.medium,
  fontSize: fontSizes.xs,
  borderRadius: borderRadius.xl,
  overflow: 'hidden',
} as const;

const styles = StyleSheet.create({
  block: {
    padding: 16,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}0D`,
  },
  heading: { marginBottom: 8, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  hint: { color: colors.textMuted, fontSize: fontSizes.sm },
  optional: { color: colors.textMuted, fontSize: fontSizes.sm },
  required: { ...badge, color: colors.primaryDark, backgroundColor: colors.surfaceDark },
  completed: { ...badge, color: colors.white, backgroundColor: colors.primary },
});
