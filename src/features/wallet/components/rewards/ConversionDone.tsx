import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { ringgit } from '@/core/utils/money';

type Props = { amount: number; onClose: () => void };

export function ConversionDone({ amount, onClose }: Props) {
  return (
    <>
      <Animated.View entering={ZoomIn.springify().damping(14)} style={styles.message}>
        <View style={styles.disc}>
          <Icon name="check-circle" size={48} color={colors.success} />
        </View>
        <CustomText role="heading" style={styles.title}>
          Conversion Successful!
        </CustomText>
        <CustomText style={styles.text}>
          <CustomText style={styles.amount}>{ringgit(amount)}</CustomText>
          {' has been added to your wallet'}
        </CustomText>
      </Animated.View>
      <Button label="Done" onPress={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  disc: { ...disc(88, colors.green), marginBottom: 8 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  text: { color: colors.muted, fontSize: fontSizes.base, textAlign: 'center' },
  amount: { color: colors.success, fontFamily: fonts.bold },
});
