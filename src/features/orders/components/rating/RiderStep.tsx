import { StyleSheet } from 'react-native';
import person from '@/assets/visuals/user.png';
import { failureText } from '@/core/api/failureText';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Picture } from '@/core/ui/Picture';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { type OrderRatingInfo, useAddRiderRating } from '../../ratingApi';
import { RatingForm } from './RatingForm';
import type { Answer } from './useAnswer';

type Props = {
  orderId: number;
  order: OrderRatingInfo;
  /** Whether the order has loaded. */
  isKnown: boolean;
  answer: Answer;
  onRated: () => void;
};

export function RiderStep({ orderId, order: { info, tags }, isKnown, answer, onRated }: Props) {
  const t = useTranslate();
  const { mutateAsync: addRating } = useAddRiderRating();
  const { isRunning, run } = useOneRun();

  async function submit() {
    const { rating, review, tagIds } = answer;
    try {
      await addRating({ rating, review, orderId, ratingStatus: 'rated', selectedRiderTagsIdz: tagIds });
      onRated();
    } catch (failure) {
      showError(failureText(failure, t('orderRating.errors.riderRatingFailed')));
    }
  }

  return (
    <RatingForm
      picture={<Picture source={info.riderProfileUrl} fallback={person} style={styles.face} />}
      name={info.riderName}
      hint={t('orderRating.riderFeedback')}
      answer={answer}
      tags={tags.rider}
      canSubmit={isKnown}
      isSending={isRunning}
      onSubmit={() => run(submit)}
    />
  );
}

const FACE = 72;

const styles = StyleSheet.create({
  face: { alignSelf: 'center', width: FACE, height: FACE, borderRadius: FACE / 2 },
});
