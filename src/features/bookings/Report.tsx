import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { replyText } from '@/core/api/failureText';
import { colors, fontSizes } from '@/core/config/theme';
import { isWebLink } from '@/core/platform/isWebLink';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { FormFooter, type Send } from '@/core/ui/FormFooter';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { uploadDisputeProof, useSubmitBookingDisputeMutation } from './afterCareApi';
import { ProofPhoto } from './components/dispute/ProofPhoto';
import { ReasonChips } from './components/dispute/ReasonChips';
import { useShowResult } from './useShowResult';

/** Form to complain about a completed booking. */
export function Report() {
  const { id: bookingId, serviceName } = useParams('Report').booking;
  const navigation = useServicesNavigation();
  const [reason, setReason] = useState<string | null>(null);
  const [details, setDetails] = useState('');
  /** On the phone at first, then the address of the uploaded one. */
  const [photo, setPhoto] = useState<string | null>(null);
  const { mutateAsync: submitDispute } = useSubmitBookingDisputeMutation();
  const showResult = useShowResult();

  function submit(send: Send) {
    if (details.trim()) return send(sendDispute);
    showError('Please share what happened so we can help you.', { title: 'Details required' });
  }

  async function sendDispute() {
    if (!reason) return;
    try {
      await submitDispute({ bookingId, reason, details, imageURL: photo ? await upload(photo) : undefined });
    } catch (failure) {
      return showError(replyText(failure, 'Failed to submit dispute.'));
    }
    // Takes the form's place, so that Back can't send it again.
    showResult('Dispute Submitted', serviceName, () => navigation.replace('ReportConfirmation'));
  }

  async function upload(uri: string): Promise<string> {
    if (isWebLink(uri)) return uri;
    const address = await uploadDisputeProof(bookingId, uri);
    setPhoto((current) => (current === uri ? address : current));
    return address;
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading="Raise a Dispute" showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <CustomText style={styles.note}>
          Please share the issue details clearly. Our team will review your dispute and try to resolve it
          within 24 to 48 hours. If needed, we may contact you for more information.
        </CustomText>
        <SectionTitle title="Select a reason" />
        <ReasonChips chosen={reason} onChange={setReason} />
        <SectionTitle title="Provide more details" />
        <CustomTextInput
          aria-label="Details"
          placeholder="Tell us what happened..."
          multiline
          numberOfLines={7}
          value={details}
          onChangeText={setDetails}
        />
        <SectionTitle title="Attach proof photo (optional)" />
        <CustomText style={styles.hint}>Take a photo to help us understand the issue faster.</CustomText>
        <ProofPhoto photo={photo} onChange={setPhoto} />
      </ScreenScroll>
      <FormFooter
        primaryLabel="Submit Dispute"
        primaryColor={colors.danger}
        disabled={!reason}
        onSubmit={submit}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24 },
  note: { color: colors.muted, fontSize: fontSizes.base, lineHeight: 22, textAlign: 'center' },
  hint: { marginBottom: 12, color: colors.textMuted, fontSize: fontSizes.sm },
});
