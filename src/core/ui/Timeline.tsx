import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Icon } from './Icon';
import { Spoken } from './Spoken';

type Props = { steps: { id: number; label: string; time: string }[] };

/** What has happened to an order so far, with the times, scrolled to the latest. */
export function Timeline({ steps }: Props) {
  const row = useRef<ScrollView>(null);
  return (
    <>
      <ScrollView
        ref={row}
        onContentSizeChange={() => row.current?.scrollToEnd({ animated: false })}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.area}
        contentContainerStyle={styles.steps}
      >
        {steps.map(({ id, label, time }, index) => (
          <View key={id} style={styles.step}>
            {index > 0 && <View style={styles.line} />}
            <View style={styles.dot}>
              <Icon name="check-bold" size={10} color={colors.white} />
            </View>
            <CustomText numberOfLines={2} style={styles.label}>
              {label}
            </CustomText>
            <CustomText style={styles.time}>{time}</CustomText>
          </View>
        ))}
      </ScrollView>
      <Spoken text={steps.at(-1)?.label ?? ''} />
    </>
  );
}

const STEP_WIDTH = 110;
const DOT = 18;

const styles = StyleSheet.create({
  area: {
    flexGrow: 0,
    flexShrink: 0,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  steps: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16, paddingHorizontal: 8 },
  step: { width: STEP_WIDTH, alignItems: 'center', gap: 4 },
  dot: disc(DOT, colors.primary),
  /** From the dot before. */
  line: {
    position: 'absolute',
    top: DOT / 2 - 1,
    left: (DOT - STEP_WIDTH) / 2 + 4,
    width: STEP_WIDTH - DOT - 8,
    height: 2,
    backgroundColor: colors.primaryLight,
  },
  label: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm, textAlign: 'center' },
  time: { color: colors.textMuted, fontSize: fontSizes.xs },
});
