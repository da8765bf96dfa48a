import { StyleSheet, View } from 'react-native';
import user from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Picture } from '@/core/ui/Picture';
import { Pulse } from '@/core/ui/Pulse';
import { Skeleton } from '@/core/ui/Skeleton';
import { StarRating } from '@/core/ui/StarRating';
import type { ProviderReview } from '../types';

type Props = {
  item: ProviderReview;
  /** In a row that scrolls sideways. */
  isHorizontal?: boolean;
};

/** Reviews carry no names. */
export function ServiceReviewCard({ item: { rating, review }, isHorizontal = false }: Props) {
  return (
    <View style={[styles.card, isHorizontal && styles.narrow]}>
      <View style={styles.head}>
        <Picture source={user} style={styles.person} />
        <View style={styles.lines}>
          <CustomText style={styles.name}>Anonymous User</CustomText>
          <StarRating rating={Math.ceil(rating)} starSize={14} />
        </View>
      </View>
      {Boolean(review) && <CustomText style={styles.text}>{review}</CustomText>}
    </View>
  );
}

export function ServiceReviewCardSkeleton({ isHorizontal = false }: Pick<Props, 'isHorizontal'>) {
  return (
    <Pulse ms={800} style={[styles.card, isHorizontal && styles.narrow]}>
      <View style={styles.head}>
        <Skeleton style={styles.person} />
        <View style={styles.lines}>
          <Skeleton style={styles.nameBar} />
          <Skeleton style={styles.starsBar} />
        </View>
      </View>
      <Skeleton style={styles.textBar} />
      <Skeleton style={styles.textBar} />
    </Pulse>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, marginBottom: 12, padding: 14, gap: 10 },
  narrow: { width: 300 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  person: { width: 40, height: 40, borderRadius: 20 },
  lines: { gap: 4 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.muted, fontSize: fontSizes.base, lineHeight: fontSizes.base * 1.4 },
  nameBar: { width: 120, height: 14 },
  starsBar: { width: 80, height: 12 },
  textBar: { height: 14 },
});
