import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = { mainHeading: string; subHeading: string };

/** The heading of a sign-in screen, with a line of explanation. */
export function HeadingLines({ mainHeading, subHeading }: Props) {
  return (
    <View style={styles.block}>
      <CustomText role="heading" style={styles.heading}>
        {mainHeading}
      </CustomText>
      <CustomText style={styles.subHeading}>{subHeading}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  heading: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
  subHeading: { color: colors.textMuted, fontSize: fontSizes.lg, lineHeight: 24 },
});
