import { type ComponentProps, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import deleteSign from '@/assets/visuals/delete.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { type AddressForm, keepAddressForm } from '@/core/store/addressSlice';
import { useUserId } from '@/core/store/currentUser';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { Header } from '@/core/ui/Header';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { Skeleton } from '@/core/ui/Skeleton';
import { completeAddress, UNKNOWN_LOCATION } from '@/core/utils/geocoding';
import { useAppNavigation, useParams, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { capitalizeWords } from '@/core/utils/words';
import { reloadAddress, useAddAddress, useNewestAddress, useUpdateAddress } from './addressesApi';
import { newAddress, toAddressForm } from './addressForm';
import { AddressTypeChips } from './components/address/AddressTypeChips';
import { useAddressDeletion } from './components/address/useAddressDeletion';
import type { SavedAddress } from './types';

const NOT_FOUND = 'The address of this place could not be found. Please try again.';

/**
 * Second step of a new address, or the editor of a saved one. The place itself is chosen in `PickAddress`.
 */
export function AddressDetails() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const userId = useUserId();
  const saved = useNewestAddress(useParams('AddressDetails').address);
  const dispatch = useAppDispatch();
  const { selectedLocation: picked, form: kept } = useAppSelector(({ address }) => address);
  const [changes, setChanges] = useState<Partial<AddressForm>>(() => (!saved && kept) || {});
  const fill = (address?: SavedAddress) => ({
    ...(address ? toAddressForm(address) : newAddress),
    ...changes,
  });
  const form = fill(saved);
  const { mutateAsync: addAddress } = useAddAddress();
  const { mutateAsync: updateAddress } = useUpdateAddress();
  const { isRunning, run } = useOneRun();
  const { isDeleting, askToDelete } = useAddressDeletion();

  const address = saved ? saved.address : picked?.address;

  function change(fields: Partial<AddressForm>) {
    setChanges({ ...changes, ...fields });
    if (!saved) dispatch(keepAddressForm({ ...form, ...fields }));
  }

  async function handleSave() {
    Keyboard.dismiss();
    if (!form.label.trim()) return showError(t('addressDetails.requiredFields'));
    const { addressType, label, ...texts } = fill(saved && (await reloadAddress(saved, userId)));
    if (saved) {
      const update = { addressId: saved.id, address: saved.address, name: label, ...texts };
      return save(
        updateAddress(update),
        t('addressDetails.successUpdate'),
        'Failed to update address details.',
      );
    }
    if (!picked?.address) return showError(t('addressDetails.requiredFields'));
    const { lat, lng } = picked.location;
    // It can't be corrected later.
    const address = await completeAddress({ address: picked.address, latitude: lat, longitude: lng });
    if (address === UNKNOWN_LOCATION) return showError(NOT_FOUND);
    const added = { address, name: label, ...texts, lat, lng };
    return save(addAddress(added), t('addressDetails.successAdd'), 'Failed to add address.');
  }

  async function save(saving: Promise<unknown>, success: string, failure: string) {
    try {
      await saving;
      if (!saved) dispatch(keepAddressForm(null));
      showToast('success', 'Success', success);
      // Also closes the map of a new address, or the list that a saved one was opened from.
      whenInFront(() => navigation.pop(2));
    } catch {
      showError(failure);
    }
  }

  function handleDelete(address: SavedAddress) {
    Keyboard.dismiss();
    askToDelete(address, { onSuccess: () => whenInFront(navigation.goBack) });
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header
        heading={t(saved ? 'addressDetails.titleEdit' : 'addressDetails.titleAdd')}
        showBackIcon
        onBackPress={navigation.goBack}
        RightComponent={
          saved && (
            <Press aria-label={t('addressCard.delete')} hitSlop={12} onPress={() => handleDelete(saved)}>
              <Picture source={deleteSign} fit="contain" tintColor={colors.danger} style={styles.delete} />
            </Press>
          )
        }
      />
      <ScreenScroll contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <CustomText style={styles.caption}>{t('addressDetails.selectAddress')}</CustomText>
          {address === '' && !saved && <Skeleton style={styles.address} />}
          {!!address && <CustomText style={styles.address}>{capitalizeWords(address)}</CustomText>}
          <Field
            label={t('addressDetails.locationPlaceholder')}
            placeholder="Details"
            multiline
            numberOfLines={2}
            value={form.locationDetail}
            onChangeText={(locationDetail) => change({ locationDetail })}
          />
          <Field
            label={t('addressDetails.landmarkPlaceholder')}
            placeholder="Enter landmark"
            multiline
            numberOfLines={2}
            value={form.landMark}
            onChangeText={(landMark) => change({ landMark })}
          />
        </View>
        <View style={styles.card}>
          <AddressTypeChips type={form.addressType} onSelect={change} />
          {form.addressType === 'Other' && (
            <Field
              label={t('addressDetails.labelPlaceholder')}
              placeholder="Label"
              value={form.label}
              onChangeText={(label) => change({ label })}
            />
          )}
        </View>
        <View style={styles.card}>
          <Field
            label={t('addressDetails.namePlaceholder')}
            placeholder="Your name"
            value={form.contactName}
            onChangeText={(contactName) => change({ contactName })}
          />
          <Field
            label={t('addressDetails.phonePlaceholder')}
            placeholder="Your phone number"
            keyboardType="phone-pad"
            value={form.contactPhone}
            onChangeText={(contactPhone) => change({ contactPhone })}
          />
        </View>
        <View style={styles.card}>
          <Field
            label={t('addressDetails.notePlaceholder')}
            multiline
            value={form.noteToRider}
            onChangeText={(noteToRider) => change({ noteToRider })}
          />
        </View>
        <Button
          label={t('addressDetails.saveButton')}
          disabled={!saved && !address}
          onPress={() => run(handleSave)}
        />
      </ScreenScroll>
      <ActivityModal isVisible={isRunning || isDeleting} />
    </Container>
  );
}

/** Stands out from the white cards. */
function Field(props: ComponentProps<typeof CustomTextInput>) {
  return <CustomTextInput inputColor={colors.card} {...props} />;
}

const styles = StyleSheet.create({
  delete: { width: 22, height: 22 },
  page: { gap: 12, padding: 16 },
  card: { padding: 16, paddingBottom: 0, backgroundColor: colors.white, borderRadius: borderRadius.xl },
  caption: { marginBottom: 8, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  address: {
    minHeight: fontSizes.base * 1.5,
    marginBottom: 16,
    color: colors.muted,
    fontSize: fontSizes.base,
    lineHeight: fontSizes.base * 1.5,
  },
});
