import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/core/config/theme';

/** The tip of the rider's marker. */
export function PinTip() {
  return (
    <View style={styles.tip}>
      <Svg width={12} height={10} viewBox="0 0 12 10">
        <Path d="M0 0H12L6 10Z" fill={colors.white} />
        <Path d="M0.500 1 6 9.500 11.500 1" stroke={colors.primary60} fill="none" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ tip: { alignSelf: 'center', marginTop: -1 } });
