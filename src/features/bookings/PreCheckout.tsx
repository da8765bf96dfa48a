import { StyleSheet } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { store } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { FormField } from '@/core/ui/FormField';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { PanelPage } from '@/core/ui/PanelPage';
import { PlaceField, useIsLocating } from '@/core/ui/PlaceField';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { TOO_EARLY } from './bookingRules';
import { ProblemPhotos } from './components/form/ProblemPhotos';
import { useFillDraft } from './components/form/useFillDraft';
import { VisitTimeField } from './components/form/VisitTimeField';
import { useDraft } from './components/useDraft';

/** First step of a booking: when, where and what for. The second step is `ServiceCheckout`. */
export function PreCheckout() {
  const params = useParams('PreCheckout');
  const navigation = useServicesNavigation();
  const { key, draft, change } = useDraft();
  const { date, address, latitude, longitude, issue, technicianNote } = draft;
  const isLocating = useIsLocating();
  useFillDraft(params);

  function goOn() {
    // The customer will have read the place: a late position must not change it any more.
    if (draft.filledVersion === 0) change({ filledVersion: store.getState().auth.locationVersion });
    navigation.navigate('ServiceCheckout', { draft: key, chatOffer: params.chatOffer });
  }

  const place = latitude !== null && longitude !== null ? { address, latitude, longitude } : null;
  return (
    <PanelPage header={<HomeHeader currentStep={1} />} enableKeyboardAvoiding>
      <ScreenScroll contentContainerStyle={styles.page}>
        <SectionTitle title="Enter your Information" />
        <VisitTimeField date={date} onChange={(time) => change({ date: time })} />
        <CustomText style={[styles.hint, styles.timeHint]}>
          {TOO_EARLY} Your booking is subject to the provider's confirmation.
        </CustomText>
        <FormField label="Enter Address">
          <PlaceField
            place={place}
            hint="Select Location"
            onLocate={(located) => change({ ...located, filledVersion: null })}
            onChooseFromMap={() => navigation.navigate('ServicePickAddress', { draft: key })}
          />
        </FormField>
        <CustomTextInput
          label="Explain the issue"
          placeholder="Please let us know what specific issue you are facing so that we can assist you better."
          inputColor={colors.card}
          multiline
          numberOfLines={5}
          value={issue}
          onChangeText={(text) => change({ issue: text })}
        />
        <FormField label="Upload Problem Images (Optional)">
          <CustomText style={styles.hint}>
            You can upload up to 5 images to help the technician better understand the issue. This will help
            us provide faster and more accurate service.
          </CustomText>
          <ProblemPhotos />
        </FormField>
        <CustomTextInput
          label="Note to Technician"
          placeholder="Add a note for the technician (optional)"
          inputColor={colors.card}
          multiline
          numberOfLines={3}
          value={technicianNote}
          onChangeText={(text) => change({ technicianNote: text })}
        />
      </ScreenScroll>
      <ScreenFooter
        primaryLabel="Next"
        loading={isLocating}
        disabled={!date || !place || !issue}
        onPrimaryPress={goOn}
      />
    </PanelPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 24 },
  hint: { marginBottom: 12, color: colors.textMuted, fontSize: fontSizes.xs * 1.1, lineHeight: 16 },
  // Closer to the time than to the address below it.
  timeHint: { marginTop: -8 },
});
