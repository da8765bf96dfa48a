import { type ComponentProps, useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { draftIn } from '@/core/store/serviceCheckoutSlice';
import { store, useAppSelector } from '@/core/store/store';
import { ConfirmationDialog } from '@/core/ui/ConfirmationDialog';
import { useIsLocating } from '@/core/ui/PlaceField';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { SectionTitle } from '@/core/ui/SectionTitle';
import type { Answers, DynamicFormConfig, DynamicFormField } from '../../types';
import { DynamicFieldRenderer } from './DynamicFieldRenderer';
import { useSubmission } from './useSubmission';
import { findWrongField, hasRequiredAnswers } from './validation';

type Props = { draft: number; form: DynamicFormConfig };

/** The form of a service. The terms have to be accepted before it is sent. */
export function ApplicationForm({ draft, form }: Props) {
  const { fields, termsConditionText } = form;
  const [checked, setChecked] = useState<Answers>();
  const [isAgreeing, setIsAgreeing] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const fieldTops = useRef<Record<string, number>>({});
  const getAnswers = () => draftIn(store.getState().serviceCheckout, draft).dynamicFields;
  const { isSending, isUploading, submit } = useSubmission(form);

  function handlePressConfirmAndSubmit() {
    const answers = getAnswers();
    const wrongField = findWrongField(fields, answers);
    Keyboard.dismiss();
    setChecked(answers);
    setIsAgreeing(!wrongField);
    if (wrongField) scroll.current?.scrollTo({ y: fieldTops.current[wrongField.name] });
  }

  function handleAgree() {
    setIsAgreeing(false);
    submit(getAnswers());
  }

  return (
    <>
      <ScreenScroll ref={scroll} contentContainerStyle={styles.content}>
        <SectionTitle title="Enter your Information" />
        <View style={[styles.fields, isSending && styles.locked]}>
          {fields.map((field) => (
            <View
              key={field.name}
              onLayout={({ nativeEvent }) => {
                fieldTops.current[field.name] = nativeEvent.layout.y;
              }}
            >
              <DynamicFieldRenderer draft={draft} field={field} checked={checked} isLocked={isSending} />
            </View>
          ))}
        </View>
      </ScreenScroll>
      <Footer
        draft={draft}
        fields={fields}
        primaryLabel={isUploading ? 'Uploading Files...' : 'Confirm and Submit'}
        loading={isSending}
        onPrimaryPress={handlePressConfirmAndSubmit}
      />
      <ConfirmationDialog
        visible={isAgreeing}
        title="Terms & Conditions"
        message={termsConditionText || DEFAULT_TERMS}
        confirmText="Confirm"
        confirmButtonColor={colors.primary}
        onConfirm={handleAgree}
        onDismiss={() => setIsAgreeing(false)}
      />
    </>
  );
}

type FooterProps = ComponentProps<typeof ScreenFooter> & { draft: number; fields: DynamicFormField[] };

/** Reads the answers itself, so that typing does not redraw the form. */
function Footer({ draft, fields, loading, ...props }: FooterProps) {
  const isLocating = useIsLocating();
  const isReady = useAppSelector(({ serviceCheckout }) =>
    hasRequiredAnswers(fields, draftIn(serviceCheckout, draft).dynamicFields),
  );
  return <ScreenFooter {...props} loading={loading || isLocating} disabled={!isReady} />;
}

const DEFAULT_TERMS = 'By tapping Confirm, you agree to the Terms & Conditions for this service.';

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  fields: { gap: 8 },
  locked: { opacity: 0.6, pointerEvents: 'none' },
});
