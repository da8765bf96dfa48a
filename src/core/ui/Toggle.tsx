import { Switch, type SwitchProps } from 'react-native';
import { colors } from '@/core/config/theme';

type Props = Pick<SwitchProps, 'value' | 'onValueChange' | 'disabled'> & { 'aria-label': string };

/** Without it, browsers draw the thumb green. */
const browserOnly = { activeThumbColor: colors.white };

export function Toggle(props: Props) {
  return (
    <Switch
      trackColor={{ false: colors.switchTrack, true: colors.primary }}
      thumbColor={colors.white}
      ios_backgroundColor={colors.switchTrack}
      {...browserOnly}
      {...props}
      // On phones, a switch knows no other name for it.
      accessibilityLabel={props['aria-label']}
    />
  );
}
