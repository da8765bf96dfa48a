import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

type Props = {
  orderId: number;
  title: string | null | undefined;
  riderProfileImage: string | null | undefined;
};

/** Says which order the chat is about. */
export function ChatOrder({ orderId, title, riderProfileImage }: Props) {
  const ownPicture = useAppSelector(({ auth }) => auth.user?.profileUrl);
  return (
    <View style={styles.line}>
      <View style={styles.people}>
        <Picture source={ownPicture} fallback={person} style={styles.photo} />
        <Picture source={riderProfileImage} fallback={person} style={[styles.photo, styles.second]} />
      </View>
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={styles.code}>{`Order code ${orderId}`}</CustomText>
      </View>
    </View>
  );
}

const PHOTO = 30;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  people: { flexDirection: 'row' },
  photo: {
    width: PHOTO,
    height: PHOTO,
    backgroundColor: colors.skeletonDark,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: PHOTO / 2,
  },
  second: { marginLeft: -PHOTO / 3 },
  texts: { flex: 1 },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  code: { color: colors.muted, fontSize: fontSizes.sm },
});
