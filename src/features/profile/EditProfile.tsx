import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { refreshUser } from '@/core/api/refreshUser';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { User } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { DateTimePicker } from '@/core/ui/DateTimePicker';
import { FormFooter, type Send } from '@/core/ui/FormFooter';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { PickerField } from '@/core/ui/PickerField';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { SheetOptionList } from '@/core/ui/SheetOptionList';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { formatDate } from '@/core/utils/times';
import { capitalizeWords } from '@/core/utils/words';
import { type ProfileChanges, useSaveProfile } from './accountApi';
import { fromPickerDate, toDay, toPickerDate } from './components/edit/birthDate';
import { EmailField } from './components/edit/EmailField';
import { PhoneNumberField, usePhoneNumber } from './components/edit/PhoneNumberField';
import { ProfilePicture } from './components/edit/ProfilePicture';

/**
 * Edits the profile. One button saves name, picture, gender and birthday; password and phone number have
 * their own steps.
 */
export function EditProfile() {
  const user = useAppSelector(({ auth }) => auth.user);
  // Signed out: the sign-in is about to open.
  return user ? <ProfileForm user={user} /> : <Container />;
}

function ProfileForm({ user }: { user: User }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const saveProfile = useSaveProfile(user.id);
  const [changes, setChanges] = useState<ProfileChanges>({});
  const { name, gender, dateOfBirth } = { ...user, ...changes };
  const birthDate = toDay(dateOfBirth);
  const phone = usePhoneNumber(user);
  const [isPickingDate, setIsPickingDate] = useState(false);

  // A checkout that asks for a verified number leads here. Another phone may have verified one since.
  useEffect(() => {
    refreshUser(user.id);
  }, [user.id]);

  const change = (fields: ProfileChanges) => setChanges((former) => ({ ...former, ...fields }));
  const fail = (text: string) => showError(text, { title: t('editProfile.errorTitle') });

  function handleSave(send: Send) {
    if (!name?.trim()) return fail(t('editProfile.errorNameEmpty'));
    if (phone.isNew && phone.isWrong) return fail(t('express.senderDetails.phoneError'));
    send(save);
  }

  async function save() {
    try {
      await saveProfile(changes);
      setChanges({});
      showToast('success', t('editProfile.successTitle'), t('editProfile.successProfileUpdated'));
      if (!navigation.isFocused()) return;
      // Going back would lose the new number, which only its code can save.
      if (phone.isNew) phone.setIsChoosingChannel(true);
      else navigation.goBack();
    } catch {
      fail(t('editProfile.errorProfileUpdate'));
    }
  }

  function chooseGender() {
    const options = [
      { id: '1', label: t('editProfile.male'), value: 'male' },
      { id: '2', label: t('editProfile.female'), value: 'female' },
    ];
    BottomSheetUtils.show({
      header: <SheetHeader title={t('editProfile.genderTitle')} />,
      content: (
        <SheetOptionList
          options={options}
          selectedValue={gender}
          onOptionSelected={(gender) => change({ gender })}
        />
      ),
      snapPoints: ['40%'],
    });
  }

  function pickBirthDate(date: Date) {
    setIsPickingDate(false);
    change({ dateOfBirth: fromPickerDate(date) });
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading={t('editProfile.title')} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.page}>
        <ProfilePicture
          user={user}
          picked={changes.profileUrl ?? null}
          onPick={(profileUrl) => change({ profileUrl })}
        />
        <CustomTextInput
          label={t('editProfile.name')}
          placeholder={t('editProfile.fullName')}
          autoCapitalize="words"
          value={name}
          onChangeText={(name) => change({ name })}
        />
        <EmailField user={user} />
        <PickerField
          label={t('editProfile.password')}
          value="************"
          rightChild={
            <>
              <CustomText aria-hidden style={styles.change}>
                {t('editProfile.changePassword')}
              </CustomText>
              <Icon name="chevron-right" size={20} color={colors.primary} />
            </>
          }
          onPress={() => navigation.navigate('ChangePassword')}
        />
        <PhoneNumberField user={user} phone={phone} />
        <PickerField
          label={t('editProfile.gender')}
          value={capitalizeWords(gender)}
          rightChild={<Icon name="chevron-down" size={20} color={colors.muted} />}
          onPress={chooseGender}
        />
        <PickerField
          label={t('editProfile.birthday')}
          placeholder={t('editProfile.birthDatePlaceholder')}
          value={formatDate(birthDate, 'MMM dd, yyyy')}
          leftIcon={<Icon name="calendar-month-outline" size={20} color={colors.muted} />}
          onPress={() => setIsPickingDate(true)}
        />
      </ScreenScroll>
      <FormFooter primaryLabel={t('editProfile.update')} onSubmit={handleSave} />
      <DateTimePicker
        visible={isPickingDate}
        mode="date"
        title={t('editProfile.selectDate')}
        confirmText={t('alert.confirm')}
        cancelText={t('alert.cancel')}
        value={toPickerDate(birthDate)}
        maximumDate={new Date()}
        onConfirm={pickBirthDate}
        onCancel={() => setIsPickingDate(false)}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  change: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
