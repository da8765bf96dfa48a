import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';
import { commonStyles } from '@/core/ui/commonStyles';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/** The round arrow that leads to the review. */
export function NextButton({ isBusy, onPress }: { isBusy: boolean; onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Press
      aria-label="Next"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={[commonStyles.fabButton, { marginBottom: bottom }]}
    >
      {isBusy ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <Icon name="chevron-right" size={32} color={colors.white} />
      )}
    </Press>
  );
}
