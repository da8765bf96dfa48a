/*
 * Wraps Card with a heading row of its own: an upper-case title, an optional element at the right,
 * a rule below, then the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Card } from '../Card';

type Props = {
  title: string;
  /** At the right of the title. */
  side?: ReactNode;
  children: ReactNode;
};

/**
 * Card gets no title here, since the row drawn inside replaces it.
 */
export function SectionCard({ title, side, children }: Props) {
  return (
    <Card>
      <View style={styles.heading}>
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        {side}
      </View>
      {children}
    </Card>
  );
}

/**
 * `space-between` pushes `side` to the right edge; without it the title simply stays at the left.
 */
const styles = StyleSheet.create({
  heading: {
    paddingBottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    borderBottomWidth: 1,
    borderColor: colors.surface,
  },
  title: {
    color: colors.textMuted,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
});
