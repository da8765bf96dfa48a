import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import { useGetReportReasonsQuery } from '../../afterCareApi';

type Props = { chosen: string | null; onChange: (reason: string | null) => void };

/** The backend's reasons for a dispute. One can be chosen, and a second press clears it. */
export function ReasonChips({ chosen, onChange }: Props) {
  const { data: reasons = [], isLoading } = useGetReportReasonsQuery();
  if (isLoading) return <ReportReasonsSkeleton />;
  return (
    <View style={styles.chips}>
      {reasons.map((reason) => {
        const isChosen = reason === chosen;
        return (
          <Press
            key={reason}
            role="radio"
            aria-checked={isChosen}
            hitSlop={4}
            onPress={() => onChange(isChosen ? null : reason)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <CustomText style={[styles.text, isChosen && styles.chosenText]}>{reason}</CustomText>
          </Press>
        );
      })}
    </View>
  );
}

function ReportReasonsSkeleton() {
  return (
    <View role="progressbar" aria-label="Loading">
      <Pulse ms={800} style={styles.chips}>
        {[150, 120, 180, 100, 160].map((width) => (
          <Skeleton key={width} style={[styles.skeleton, { width }]} />
        ))}
      </Pulse>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 36,
    paddingHorizontal: 14,
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.danger,
    borderRadius: borderRadius.full,
  },
  chosen: { backgroundColor: colors.danger },
  text: { color: colors.danger, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  chosenText: { color: colors.white },
  skeleton: { height: 32, borderRadius: borderRadius.full },
});
