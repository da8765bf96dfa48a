import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { Icon, type IconName } from '../Icon';
import { Press } from '../Press';

/** No extra width: the buttons touch each other. */
const HIT_SLOP = { top: 8, bottom: 8 };

type Props = {
  label: string;
  icon: IconName;
  onPress: () => void;
  /** Drawn on the icon, such as a badge. */
  children?: ReactNode;
};

export function HeaderButton({ label, icon, onPress, children }: Props) {
  return (
    <Press aria-label={label} hitSlop={HIT_SLOP} onPress={onPress} style={styles.button}>
      <View>
        <Icon name={icon} size={24} color={colors.white} />
        {children}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
