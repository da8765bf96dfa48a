import { ActivityIndicator } from 'react-native';
import { colors } from '@/core/config/theme';
import { commonStyles } from '@/core/ui/commonStyles';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/** The round arrow that leads to the review. */
export function NextButton({ isBusy, onPress }: { isBusy: boolean; onPress: () => void }) {
  return (
    <Press
      aria-label="Next"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={commonStyles.fabButton}
    >
      {isBusy ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <Icon name="chevron-right" size={32} color={colors.white} />
      )}
    </Press>
  );
}
