import { StyleSheet, View } from 'react-native';
import sealBag from '@/assets/visuals/sealBag.png';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { ProgressCircle } from './ProgressCircle';
import { type CardSize, cardTexts, StatusCard } from './StatusCard';

type Props = CardSize & {
  timeRemaining: string;
  statusMessage: string;
  /** How far the ring is filled, from 0 to 1. */
  progress: number;
};

/** Shown while the rider is on the way to the customer. */
export function PickedStatusCard({ timeRemaining, statusMessage, progress, ...size }: Props) {
  return (
    <StatusCard {...size}>
      <View style={cardTexts.column}>
        {timeRemaining !== '' && (
          <CustomText numberOfLines={1} style={cardTexts.headline}>
            {timeRemaining}
          </CustomText>
        )}
        <CustomText style={cardTexts.label}>OUT FOR DELIVERY</CustomText>
        {statusMessage !== '' && <CustomText style={cardTexts.message}>{statusMessage}</CustomText>}
      </View>
      <ProgressCircle progress={progress}>
        <Picture source={sealBag} fit="contain" style={styles.bag} />
      </ProgressCircle>
    </StatusCard>
  );
}

const styles = StyleSheet.create({
  bag: { width: 36, height: 36 },
});
