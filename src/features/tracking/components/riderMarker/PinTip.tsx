/*
 * Draws a small triangle that points down and closes the marker at the bottom.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/core/config/theme';

/** The tip of the rider's marker. */
export function PinTip() {
  return (
    <View style={styles.tip}>
      <Svg width={12} height={10} viewBox="0 0 12 10">
        <Path
          d="M1 1H11L6 9Z"
          fill={colors.white}
          stroke={colors.primary}
          strokeWidth={1.6}
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

/**
 * The negative margin moves the tip up by one unit, over the edge of what stands above it.
 */
const styles = StyleSheet.create({ tip: { alignSelf: 'center', marginTop: -1 } });
