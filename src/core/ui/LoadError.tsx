import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import loadError from '@/assets/visuals/loadError.webp';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from './Button';
import { CustomText } from './CustomText';
import { Picture } from './Picture';
import { Press } from './Press';

type Props = {
  title?: string;
  message: string;
  retryText?: string;
  onRetry: () => void;
  onBack?: () => void;
};

/** Shown instead of a whole page that could not be loaded. For a part of a screen use `ErrorState`. */
export function LoadError({
  title = 'Something Went Wrong',
  message,
  retryText = 'Try Again',
  onRetry,
  onBack,
}: Props) {
  return (
    <View role="alert" style={styles.area}>
      <Animated.View style={swaying}>
        <Picture source={loadError} fit="contain" style={styles.picture} />
      </Animated.View>
      <CustomText style={styles.title}>{title}</CustomText>
      <CustomText style={styles.message}>{message}</CustomText>
      <Button label={retryText} onPress={() => onRetry()} buttonStyle={styles.button} />
      {onBack && (
        <Press hitSlop={8} onPress={onBack} style={styles.back}>
          <CustomText style={styles.backText}>Go Back</CustomText>
        </Press>
      )}
    </View>
  );
}

const swaying = {
  animationName: { from: { transform: [{ rotate: '-5deg' }] }, to: { transform: [{ rotate: '5deg' }] } },
  animationDuration: 1200,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  picture: { width: 150, height: 150 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl, textAlign: 'center' },
  message: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
  button: { width: '70%', marginTop: 16 },
  back: { paddingVertical: 8 },
  backText: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
