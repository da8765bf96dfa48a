import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useIsGuest } from '@/core/store/currentUser';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { useDialog } from '@/core/ui/DialogProvider';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { newKey } from '@/core/utils/newKey';
import { useServicesNavigation } from '@/core/utils/routes';
import { absenceOf } from '../../absenceOf';
import { BookingFooter } from '../../BookingFooter';
import { QuestionsAndAnswers } from '../../QuestionsAndAnswers';
import { ServiceBanner } from '../../ServiceBanner';
import { ServiceDetailsSection } from '../../ServiceDetailsSection';
import { ServicePromises } from '../../ServicePromises';
import type { ServiceDetailsResponse } from '../../types';
import { CertifiedBadge } from '../CertifiedBadge';
import { PricePlans } from './PricePlans';
import { ServiceFavoriteButton } from './ServiceFavoriteButton';
import { ServiceHeading } from './ServiceHeading';
import { TopReviews } from './TopReviews';

export function ServiceContent({ page }: { page: ServiceDetailsResponse }) {
  const { service } = page;
  const pricePlans = page.pricePlans ?? [];
  const earlierWork = (page.previousServiceImagesProof ?? []).filter(({ imageURL }) => imageURL);
  const { id: serviceId, name: title, providerId, providerName, providerProfileImage } = service;
  const positive = service.positiveReviewPercent ?? '';
  const navigation = useServicesNavigation();
  const { showMessageDialog } = useDialog();
  const isGuest = useIsGuest();
  const isAvailable = useAppSelector(
    ({ providerAvailability }) =>
      (providerAvailability.providers[providerId] ?? service.isAvailableForWork) === 1,
  );
  const [chosenPlanId, setChosenPlanId] = useState<number>();
  const plan = pricePlans.find(({ id }) => id === chosenPlanId) ?? pricePlans.at(0);
  // What reads "Selected" stays, also when the provider puts another plan first.
  if (plan && plan.id !== chosenPlanId) setChosenPlanId(plan.id);
  const pictures = new Set([service.profileImage, ...earlierWork.map(({ imageURL }) => imageURL)]);

  function book() {
    const pricePlanId = plan?.id ?? null;
    navigation.navigate('PreCheckout', { draft: newKey(), serviceId, providerId, title, pricePlanId });
  }

  function explainAbsence() {
    showMessageDialog(absenceOf(providerName));
  }

  function chat() {
    if (!providerId) return;
    navigation.navigate('ServiceChat', {
      receiverId: providerId,
      receiverName: providerName || 'Provider',
      receiverProfile: providerProfileImage || null,
    });
  }

  return (
    <>
      <ScrollView bounces={false} overScrollMode="never">
        <ServiceBanner pictures={[...pictures].filter(Boolean)}>
          {Boolean(service.isServiceCertified) && <CertifiedBadge />}
          {!isGuest && <ServiceFavoriteButton serviceId={serviceId} />}
        </ServiceBanner>
        <ServiceHeading service={service} />
        {plan && <PricePlans plans={pricePlans} selected={plan} onSelect={setChosenPlanId} />}
        <ServicePromises />
        {service.serviceRatingCount > 0 && (
          <View style={styles.reviews}>
            <View style={styles.reviewsHead}>
              <CustomText role="heading" style={styles.title}>
                {`User Reviews (${service.serviceRatingCount}+)`}
              </CustomText>
              <Press
                hitSlop={8}
                onPress={() => navigation.navigate('ServiceAllReviews', { service: page })}
                style={styles.allReviews}
              >
                <CustomText style={styles.positive}>
                  {positive === '' ? 'All Reviews' : `${positive}% Positive Reviews`}
                </CustomText>
                <Icon name="chevron-right" size={18} color={colors.servicesPrimary} />
              </Press>
            </View>
            <TopReviews service={service} />
          </View>
        )}
        <ServiceDetailsSection description={service.description} galleryImages={earlierWork} />
        <QuestionsAndAnswers faqs={page.faqs ?? []} />
      </ScrollView>
      <BookingFooter
        contact={isGuest ? undefined : { label: 'Chat', onPress: chat }}
        onBook={book}
        onUnavailable={isAvailable ? undefined : explainAbsence}
      />
    </>
  );
}

const styles = StyleSheet.create({
  reviews: { borderBottomWidth: 4, borderColor: colors.card },
  reviewsHead: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
  },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  allReviews: { flexDirection: 'row', alignItems: 'center' },
  positive: { color: colors.servicesPrimary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
