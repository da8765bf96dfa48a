import { ScrollView, StyleSheet, type TextProps } from 'react-native';
import { CustomText } from './CustomText';

/** The text of a dialog. It scrolls when the window is too low, so the buttons below stay visible. */
export function LongText(props: TextProps) {
  return (
    <ScrollView style={styles.scroll}>
      <CustomText {...props} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ scroll: { flexGrow: 0, flexShrink: 1 } });
