import { useState } from 'react';
import { StyleSheet } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { failureText } from '@/core/api/failureText';
import { borderRadius } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Picture } from '@/core/ui/Picture';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { useStateOf } from '@/core/utils/useStateOf';
import { type OrderRatingInfo, uploadRatingImages, useAddRestaurantRating } from '../../ratingApi';
import { DishRatings } from './DishRatings';
import { RatingForm } from './RatingForm';
import { RatingPhotos } from './RatingPhotos';
import { type DishTags, preselectForDishes, toggle } from './tagChoice';
import type { Answer } from './useAnswer';

type Props = { orderId: number; order: OrderRatingInfo; answer: Answer; onRated: () => void };

export function RestaurantStep({ orderId, order: { info, tags }, answer, onRated }: Props) {
  const t = useTranslate();
  const [photos, setPhotos] = useState<string[]>([]);
  const { mutateAsync: addRating } = useAddRestaurantRating();
  const { isRunning, run } = useOneRun();
  const { rating, review, tagIds } = answer;
  const { menuItems } = info;

  const [dishTags, setDishTags] = useStateOf<DishTags>([menuItems, tags.menu_item, rating], () =>
    preselectForDishes(menuItems, tags.menu_item, rating),
  );

  async function submit() {
    // If the photos cannot be uploaded, the rating is sent without them.
    const images = photos.length > 0 ? await uploadRatingImages(orderId, photos).catch(() => []) : [];
    try {
      await addRating({
        rating,
        review,
        orderId,
        ratingStatus: 'rated',
        selectedRestTagsIdz: tagIds,
        menuSelectedTags: Object.entries(dishTags).map(([id, tagIdz]) => ({ menuId: Number(id), tagIdz })),
        restaurantRatingImages: images,
      });
    } catch (failure) {
      showError(failureText(failure, t('orderRating.errors.restaurantRatingFailed')));
      return;
    }
    const arePhotosLost = images.length < photos.length;
    showToast(
      'success',
      'Success',
      t(arePhotosLost ? 'orderRating.errors.photosNotSent' : 'orderRating.errors.success'),
    );
    onRated();
  }

  return (
    <RatingForm
      picture={
        <Picture source={info.restaurantProfileUrl} fallback={restPlaceholder} style={styles.banner} />
      }
      name={info.restaurantName}
      hint={t('orderRating.restaurantFeedback')}
      answer={answer}
      tags={tags.restaurant}
      isSending={isRunning}
      onSubmit={() => run(submit)}
      onLeave={onRated}
    >
      <RatingPhotos photos={photos} onChange={setPhotos} />
      <DishRatings
        dishes={menuItems}
        tags={tags.menu_item}
        chosen={dishTags}
        onToggle={(dishId, id) => setDishTags({ ...dishTags, [dishId]: toggle(dishTags[dishId], id) })}
      />
    </RatingForm>
  );
}

const styles = StyleSheet.create({ banner: { height: 100, borderRadius: borderRadius.xl } });
