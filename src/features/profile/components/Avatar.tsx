import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { useFailedPicture } from '@/core/ui/useFailedPicture';

type Props = {
  picture: string | null | undefined;
  /** Shown when there is no picture, or when it cannot be loaded. */
  initials: string;
  size: number;
};

export function Avatar({ picture, initials, size }: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const [failed, setFailed] = useFailedPicture();
  if (picture && picture !== failed) {
    return <Picture source={picture} onError={() => setFailed(picture)} style={circle} />;
  }
  return (
    <View style={[styles.placeholder, circle]}>
      <CustomText style={styles.initials}>{initials}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.surfaceDark },
  initials: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
});
