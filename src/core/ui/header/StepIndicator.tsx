import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { disc } from '@/core/ui/disc';
import { CustomText } from '../CustomText';
import { Icon } from '../Icon';

/** The current step already has its check mark. */
export function StepIndicator({ currentStep }: { currentStep: number }) {
  return (
    <View style={styles.pill}>
      <Step number={1} currentStep={currentStep} />
      <View style={[styles.line, currentStep >= 2 && styles.reachedLine]} />
      <Step number={2} currentStep={currentStep} />
    </View>
  );
}

function Step({ number, currentStep }: { number: number; currentStep: number }) {
  const isReached = currentStep >= number;
  const isCurrent = currentStep === number;
  const name = `Step ${number}`;
  return (
    <View accessible role="group" aria-label={isCurrent ? `${name}, now` : name} style={styles.step}>
      <View style={[styles.circle, isReached && styles.reachedCircle]}>
        <Icon
          name={isReached ? 'check-circle' : 'circle-outline'}
          size={20}
          color={isReached ? colors.primary : colors.white}
        />
      </View>
      <CustomText style={[styles.label, isReached && styles.reachedLabel, isCurrent && styles.currentLabel]}>
        {name}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    maxWidth: 210,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: `${colors.white}26`,
    borderRadius: borderRadius['3xl'],
  },
  step: { alignItems: 'center', gap: 2 },
  circle: { ...disc(34, `${colors.white}33`), borderWidth: 2, borderColor: `${colors.white}66` },
  reachedCircle: {
    backgroundColor: colors.white,
    borderColor: colors.white,
    boxShadow: `0 2px 6px ${colors.black}33`,
  },
  label: { color: colors.white, fontSize: fontSizes.xs, opacity: 0.8 },
  reachedLabel: { fontFamily: fonts.medium, opacity: 1 },
  currentLabel: { fontFamily: fonts.bold },
  line: { flex: 1, height: 2, marginHorizontal: 8, marginBottom: 14, backgroundColor: `${colors.white}4D` },
  reachedLine: { backgroundColor: colors.white },
});
