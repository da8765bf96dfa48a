import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { commonStyles } from '@/core/ui/commonStyles';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { StarInput } from '@/core/ui/StarInput';
import type { RatingTag } from '../../ratingApi';
import { TagChips } from './TagChips';
import { isLiked, tagsFor } from './tagChoice';
import type { Answer } from './useAnswer';

type Props = {
  picture: ReactNode;
  name?: string;
  hint: string;
  answer: Answer;
  tags: RatingTag[];
  canSubmit?: boolean;
  isSending: boolean;
  onSubmit: () => void;
  /** If sending may take long. */
  onLeave?: () => void;
  /** Shown below the review, once stars are chosen. */
  children?: ReactNode;
};

/**
 * Stars, tags and review for the rider or for the restaurant. Tags and review appear once stars are chosen.
 */
export function RatingForm({
  picture,
  name,
  hint,
  answer,
  tags,
  canSubmit = true,
  isSending,
  onSubmit,
  onLeave,
  children,
}: Props) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const { rating } = answer;
  const isReady = canSubmit && rating > 0;

  return (
    <>
      <ScreenScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {picture}
        <View style={styles.texts}>
          <CustomText role="heading" style={styles.name}>
            {name}
          </CustomText>
          <CustomText style={styles.hint}>{hint}</CustomText>
        </View>
        <View style={styles.stars}>
          <StarInput label={hint} rating={rating} onChange={answer.setRating} size={44} />
          <CustomText style={styles.word}>{rating !== 0 && t(`orderRating.ratingText.${rating}`)}</CustomText>
        </View>
        {rating > 0 && (
          <>
            <View style={styles.tags}>
              <CustomText style={styles.prompt}>
                {t(isLiked(rating) ? 'orderRating.complimentsPrompt' : 'orderRating.improvementsPrompt')}
              </CustomText>
              <TagChips tags={tagsFor(tags, rating)} chosen={answer.tagIds} onToggle={answer.toggleTag} />
            </View>
            <View style={styles.review}>
              <CustomTextInput
                placeholder={t('orderRating.reviewPlaceholder')}
                multiline
                numberOfLines={4}
                value={answer.review}
                onChangeText={answer.setReview}
              />
            </View>
            {children}
          </>
        )}
      </ScreenScroll>
      <Press
        aria-label="Submit"
        disabled={!isReady}
        onPress={onSubmit}
        style={[commonStyles.fabButton, { marginBottom: bottom }, !isReady && styles.disabled]}
      >
        <Icon name="chevron-right" size={32} color={colors.white} />
      </Press>
      <ActivityModal isVisible={isSending} onLeave={onLeave} />
    </>
  );
}

const styles = StyleSheet.create({
  // Lets the user scroll the last line clear of the button.
  page: { paddingTop: 24, paddingHorizontal: 24, paddingBottom: 100, gap: 20 },
  texts: { alignItems: 'center', gap: 4 },
  name: {
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes['2xl'],
    textAlign: 'center',
  },
  hint: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
  stars: { alignItems: 'center', gap: 8 },
  word: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl },
  prompt: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  tags: { gap: 12 },
  // The field has a bottom margin of its own.
  review: { marginBottom: -16 },
  disabled: { opacity: 0.7 },
});
