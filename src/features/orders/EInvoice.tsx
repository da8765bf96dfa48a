import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CategorySelectionDialog } from '@/core/ui/CategorySelectionDialog';
import { Checkbox } from '@/core/ui/Checkbox';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { FormFooter, type Send } from '@/core/ui/FormFooter';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { PickerField } from '@/core/ui/PickerField';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation, useCloseScreen, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { InvoiceTerms } from './components/invoice/InvoiceTerms';
import {
  type EinvoiceForm,
  entityTypes,
  getOrderType,
  type InvoiceField,
  labelOf,
  newForm,
  registrationTypes,
  toRequest,
  validateForm,
} from './components/invoice/invoiceForm';
import { useCreateEinvoice } from './einvoiceApi';

const CLOSES_AFTER_MS = 1000;

/**
 * Form to request the tax invoice of any kind of order. The requested ones are listed in `RequestedInvoices`.
 */
export function EInvoice() {
  const params = useParams('Einvoice');
  const { orderId, order } = params;
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();
  const user = useAppSelector(({ auth }) => auth.user);
  const [typed, setTyped] = useState<Partial<EinvoiceForm>>({});
  // Only shown: the backend has no field for it yet, so nothing stores it.
  const [isDefault, setIsDefault] = useState(false);
  const [openChoice, setOpenChoice] = useState<'entityType' | 'registrationType' | null>(null);
  const { mutateAsync: createEinvoice, isSuccess } = useCreateEinvoice(order?.parcel?.id ?? orderId);

  // What the user has typed wins over later changes of the account.
  const form = { ...newForm(user), ...typed };
  const change = (name: InvoiceField, text: string) => setTyped({ ...typed, [name]: text });
  const field = (name: InvoiceField) => ({
    label: labelOf(name),
    value: form[name],
    onChangeText: (text: string) => change(name, text),
  });
  const choice = (name: 'entityType' | 'registrationType') => ({
    label: labelOf(name),
    value: form[name],
    rightChild: <Icon name="chevron-down" size={20} color={colors.muted} />,
    onPress: () => setOpenChoice(name),
  });

  const close = useEffectEvent(closeScreen);
  useEffect(() => {
    if (!isSuccess) return;
    const timer = setTimeout(() => close(), CLOSES_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isSuccess]);

  function submit(send: Send) {
    const problem = validateForm(form);
    if (problem) return showError(problem);
    if (!user) return showError('User information not found');
    const request = toRequest(form, { orderType: getOrderType(params), orderId, userId: user.id });
    // `useCreateEinvoice` shows the failure.
    send(() => createEinvoice(request).catch(() => {}));
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading="Request E-Invoice" showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll>
        <View style={styles.band}>
          <Icon name="bell-outline" size={22} color={colors.secondary} />
          <CustomText style={styles.bandText}>{PURPOSE}</CustomText>
        </View>
        <View style={styles.section}>
          <CustomText role="heading" style={styles.title}>
            Invoice Information
          </CustomText>
          <CustomTextInput
            label="Order Id"
            value={String(order?.id ?? orderId)}
            editable={false}
            inputColor={colors.card}
          />
          <PickerField {...choice('entityType')} />
          <CustomTextInput {...field('legalName')} autoCapitalize="words" />
          <PickerField {...choice('registrationType')} />
          <CustomTextInput {...field('registrationNo')} />
          <CustomTextInput {...field('sstRegistrationNo')} />
          <CustomTextInput {...field('tin')} />
        </View>
        <View style={styles.divider} />
        <View style={styles.section}>
          <CustomText role="heading" style={styles.title}>
            Personal Information
          </CustomText>
          <CustomTextInput {...field('fullName')} autoCapitalize="words" />
          <CustomTextInput {...field('mobileNumber')} keyboardType="phone-pad" />
          <CustomTextInput {...field('address')} multiline />
          <CustomTextInput {...field('postalCode')} keyboardType="numeric" />
          <CustomTextInput {...field('city')} autoCapitalize="words" />
          <CustomTextInput {...field('state')} autoCapitalize="words" />
          <CustomTextInput {...field('email')} keyboardType="email-address" autoCapitalize="none" />
          <Checkbox label="Set as default invoice information" checked={isDefault} onChange={setIsDefault} />
        </View>
        <InvoiceTerms />
      </ScreenScroll>
      <FormFooter primaryLabel="Submit request" loading={isSuccess} onSubmit={submit} />
      <CategorySelectionDialog
        visible={openChoice === 'entityType'}
        title="Select Entity Type"
        categories={entityTypes}
        selectedCategory={form.entityType}
        onCategorySelected={({ name }) => change('entityType', name)}
        onClose={() => setOpenChoice(null)}
      />
      <CategorySelectionDialog
        visible={openChoice === 'registrationType'}
        title="Select Registration Type"
        categories={registrationTypes}
        selectedCategory={form.registrationType}
        onCategorySelected={({ name }) => change('registrationType', name)}
        onClose={() => setOpenChoice(null)}
      />
    </Container>
  );
}

const PURPOSE =
  'The information provided will be used to generate your tax invoice in compliance with LHDN E-Invoice requirements. Please ensure that the information provided is accurate and up-to-date.';

const styles = StyleSheet.create({
  band: {
    marginTop: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    flexDirection: 'row',
    gap: 12,
    backgroundColor: colors.surface,
  },
  bandText: { flex: 1, color: colors.muted, fontSize: fontSizes.sm, lineHeight: 18 },
  section: { padding: 16 },
  title: { marginBottom: 16, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl },
  divider: { height: 8, backgroundColor: colors.card },
});
