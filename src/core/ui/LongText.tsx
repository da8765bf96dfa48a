import { ScrollView, StyleSheet, type TextProps } from 'react-native';
import { CustomText } from './CustomText';

/** The text of an overlay. When the window is too low for all of it, it scrolls, and the buttons below stay in sight. */
export function LongText(props: TextProps) {
  return (
    <ScrollView style={styles.scroll}>
      <CustomText {...props} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ scroll: { flexGrow: 0, flexShrink: 1 } });
