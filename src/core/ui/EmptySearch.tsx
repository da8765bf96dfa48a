import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Picture } from './Picture';

type Props = {
  /** As wide as the screen, with room for the texts in its middle. */
  picture: number;
  title: string;
  text: string;
};

/** A search without results. */
export function EmptySearch({ picture, title, text }: Props) {
  return (
    <View style={styles.area}>
      <Picture source={picture} style={StyleSheet.absoluteFill} />
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <CustomText style={styles.text}>{text}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    // The picture has much empty space at its top, and the keyboard may cover the lower half of the screen.
    marginTop: -SCREEN_WIDTH / 4,
    width: SCREEN_WIDTH,
    height: (SCREEN_WIDTH * 2739) / 1125,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 40,
    gap: 8,
  },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
