import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useUserId } from '@/core/store/currentUser';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { FormFooter } from '@/core/ui/FormFooter';
import { Header } from '@/core/ui/Header';
import { Picture } from '@/core/ui/Picture';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { StarInput } from '@/core/ui/StarInput';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { useRateProviderMutation } from './afterCareApi';
import { useShowResult } from './useShowResult';

/** Rates the provider of a completed booking. */
export function ProviderRating() {
  const { booking } = useParams('ProviderRating');
  const navigation = useServicesNavigation();
  const userId = useUserId();
  const [rating, setRating] = useState(0);
  const [review, setReview] = useState('');
  const { mutateAsync: rateProvider } = useRateProviderMutation();
  const showResult = useShowResult();

  async function submit() {
    const { id: bookingId, providerId, providerServiceId: serviceId } = booking;
    try {
      await rateProvider({ providerId, bookingId, serviceId, userId, rating, review });
    } catch {
      // The toast has said why.
      return;
    }
    showResult('Review Submitted', booking.serviceName, navigation.goBack);
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading="Rate Provider" showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.page}>
        <Picture source={booking.providerProfileImage} fallback={person} style={styles.picture} />
        <CustomText role="heading" style={styles.name}>
          {booking.providerName}
        </CustomText>
        <CustomText style={styles.question}>How was your experience?</CustomText>
        <StarInput label="How was your experience?" rating={rating} onChange={setRating} size={40} />
        <View style={styles.review}>
          <CustomTextInput
            aria-label="Review"
            placeholder="Tell us more..."
            multiline
            numberOfLines={7}
            value={review}
            onChangeText={setReview}
          />
        </View>
      </ScreenScroll>
      <FormFooter primaryLabel="Submit Review" disabled={rating === 0} onSubmit={(send) => send(submit)} />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { padding: 24, alignItems: 'center', gap: 16 },
  picture: { width: 100, height: 100, backgroundColor: colors.skeletonDark, borderRadius: 50 },
  name: {
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes['2xl'],
    textAlign: 'center',
  },
  review: { alignSelf: 'stretch' },
  question: { color: colors.textMuted, fontSize: fontSizes.base },
});
