import { StyleSheet } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { bubble } from './bubble';

type Props = { imageUrl: string; timestamp: string; isSender: boolean; onImagePress: () => void };

export function ImageMessageCard({ imageUrl, timestamp, isSender, onImagePress }: Props) {
  return (
    <Press
      aria-label={`Picture, ${timestamp}`}
      onPress={onImagePress}
      style={[bubble.base, isSender ? bubble.own : bubble.other]}
    >
      <Picture source={imageUrl} style={styles.picture} />
      <CustomText style={styles.time}>{timestamp}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  picture: { width: 200, height: 200 },
  time: {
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
    textShadowColor: `${colors.black}80`,
    textShadowRadius: 4,
  },
});
