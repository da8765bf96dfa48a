import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { textShadow } from '@/core/ui/textShadow';
import { useFailedPicture } from '@/core/ui/useFailedPicture';
import { bubble } from './bubble';

type Props = {
  label: string;
  imageUrl: string;
  timestamp: string;
  isSender: boolean;
  onImagePress: () => void;
};

export function ImageMessageCard({ label, imageUrl, timestamp, isSender, onImagePress }: Props) {
  const [failed, setFailed] = useFailedPicture();
  const isMissing = failed === imageUrl;
  return (
    <Press
      aria-label={label}
      disabled={isMissing}
      onPress={onImagePress}
      style={[bubble.base, isSender ? bubble.own : bubble.other]}
    >
      {isMissing ? (
        <View style={[styles.picture, styles.missing]}>
          <Icon name="image-off-outline" size={40} color={colors.muted} />
        </View>
      ) : (
        <Picture source={imageUrl} onError={() => setFailed(imageUrl)} style={styles.picture} />
      )}
      <CustomText style={styles.time}>{timestamp}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  picture: { width: 200, height: 200 },
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.skeletonDark },
  time: {
    ...textShadow,
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: 12,
    paddingVertical: 4,
    color: colors.white,
    backgroundColor: `${colors.black}1A`,
    fontSize: fontSizes.xs,
    textAlign: 'right',
  },
});
