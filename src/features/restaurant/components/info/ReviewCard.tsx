/*
 * Renders one review as a card, from the reviewer down to the merchant's reply. Tags, dishes and
 * photos are parsed from fields of the review first, and a block without content is left out.
 * Dishes are handed to ReviewedDish, while a press on a photo stores its address in the card's
 * only state, which opens the image viewer.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import userPicture from '@/assets/visuals/user.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { StarRating } from '@/core/ui/StarRating';
import { safeParse } from '@/core/utils/safeParse';
import type { MenuTag, RestaurantReview, ReviewedMenuItem } from '../../types';
import { ReviewedDish } from './ReviewedDish';

export function ReviewCard({ review }: { review: RestaurantReview }) {
  // The address of the photo in the viewer. Null means that the viewer is closed, so one value
  // holds both whether it is open and what it shows.
  const [photo, setPhoto] = useState<string | null>(null);
  // All three results are used as arrays below, through their length and map. Tag names also serve
  // as React keys, so they have to be unique within a review.
  const tags = safeParse<Pick<MenuTag, 'name' | 'icon'>>(review.ratingTags);
  const dishes = safeParse<ReviewedMenuItem>(review.menus);
  // Each entry is an address that is used as the picture's source, as the React key and as the
  // value for the viewer.
  const photos = safeParse<string>(review.images);

  // The lists are tested with "length > 0" because a bare length of 0 would be rendered as text
  // outside a text component, which React Native does not allow. The texts use a ternary with null
  // for the same reason, as an empty string would otherwise become a child of the view. A rating
  // that is missing is drawn as 0 stars. A dish is keyed by its menuId, and by its id only when
  // menuId is null or undefined.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Picture source={userPicture} style={styles.user} />
        <View style={styles.reviewer}>
          <CustomText numberOfLines={1} style={styles.name}>
            {review.name}
          </CustomText>
          <StarRating rating={review.rating || 0} starSize={14} />
        </View>
        <CustomText style={styles.date}>{review.formatedDate}</CustomText>
      </View>
      {review.review ? <CustomText style={styles.text}>{review.review}</CustomText> : null}
      {tags.length > 0 && (
        <View style={styles.wrap}>
          {tags.map(({ name, icon }) => (
            <View key={name} style={styles.tag}>
              <Picture source={icon} fit="contain" style={styles.tagIcon} />
              <CustomText style={styles.tagName}>{name}</CustomText>
            </View>
          ))}
        </View>
      )}
      {dishes.length > 0 && (
        // The list recycles this row for other reviews; the key makes them start at the first dish.
        <ScrollView
          key={review.id}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.dishes}
        >
          {dishes.map((dish) => (
            <ReviewedDish key={dish.menuId ?? dish.id} dish={dish} />
          ))}
        </ScrollView>
      )}
      {photos.length > 0 && (
        <View style={styles.wrap}>
          {photos.map((address) => (
            <Press key={address} aria-label="Photo" onPress={() => setPhoto(address)}>
              <Picture source={address} priority="high" style={styles.photo} />
            </Press>
          ))}
        </View>
      )}
      {review.merchantReply ? (
        <View style={styles.reply}>
          <CustomText style={styles.replyLabel}>Merchant’s Response</CustomText>
          <CustomText style={styles.text}>{review.merchantReply}</CustomText>
        </View>
      ) : null}
      <ImageViewerModel isVisible={photo !== null} imageUri={photo} onClose={() => setPhoto(null)} />
    </View>
  );
}

/**
 * The shared frame is spread first, so the entries after it win where both set the same property.
 * The middle column takes the free width, which pushes the date to the right edge and cuts a long
 * name to one line. The user picture is a circle, as its radius of 20 is half its size of 40.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, marginTop: 12, marginHorizontal: 16, padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  user: { width: 40, height: 40, borderRadius: 20 },
  reviewer: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  text: { color: colors.textMain, fontSize: fontSizes.base },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: colors.surface,
    borderRadius: borderRadius.full,
  },
  tagIcon: { width: 16, height: 16 },
  tagName: { color: colors.textMain, fontSize: fontSizes.sm },
  dishes: { gap: 12 },
  photo: { width: 120, height: 80, borderRadius: borderRadius.lg },
  reply: { padding: 12, gap: 4, backgroundColor: colors.surface, borderRadius: borderRadius.xl },
  replyLabel: { color: colors.primaryDark, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
