/*
 * Loads the reasons for a dispute and shows them as chips, with a pulsing placeholder until they
 * arrive. The choice itself is held by the parent.
 */
import { StyleSheet } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { ChoiceChips } from '@/core/ui/ChoiceChips';
import { Loading } from '@/core/ui/Loading';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import { useGetReportReasonsQuery } from '../../afterCareApi';

type Props = { chosen: string | null; onChange: (reason: string | null) => void };

/** The backend's reasons for a dispute. One can be chosen, and a second press clears it. */
export function ReasonChips({ chosen, onChange }: Props) {
  // Without data, for instance after a failed request, the list is empty and no chips appear.
  const { data: reasons = [], isLoading } = useGetReportReasonsQuery();
  if (isLoading) return <ReportReasonsSkeleton />;
  return (
    <ChoiceChips
      options={reasons.map((reason) => ({ value: reason, label: reason }))}
      value={chosen}
      onChange={(reason) => onChange(reason === chosen ? null : reason)}
      color={colors.danger}
    />
  );
}

/**
 * The widths also serve as keys, so each must occur only once. Their variety makes the row look
 * like texts of different lengths.
 */
function ReportReasonsSkeleton() {
  return (
    <Loading>
      <Pulse ms={800} style={styles.chips}>
        {[150, 120, 180, 100, 160].map((width) => (
          <Skeleton key={width} style={[styles.skeleton, { width }]} />
        ))}
      </Pulse>
    </Loading>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  skeleton: { height: 32, borderRadius: borderRadius.full },
});
