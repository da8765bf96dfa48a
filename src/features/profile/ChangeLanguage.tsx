import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import chinese from '@/assets/visuals/chinese.png';
import english from '@/assets/visuals/english.png';
import iban from '@/assets/visuals/iban.png';
import malay from '@/assets/visuals/malay.png';
import radio from '@/assets/visuals/radio.png';
import radioFilled from '@/assets/visuals/radioFilled.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { setEngineLanguage } from '@/core/i18n/engine';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setLanguage } from '@/core/store/languageSlice';
import { GUEST_ID } from '@/core/store/records';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { Header } from '@/core/ui/Header';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { addRequestLanguage } from './accountApi';
import { CustomSwitch } from './components/language/CustomSwitch';

const languages = [
  { code: 'en', name: 'English', picture: english },
  { code: 'ms', name: 'Malay', picture: malay },
  { code: 'zh', name: 'Chinese', picture: chinese },
  { code: 'iban', name: 'Iban', picture: iban },
] as const;

/** Choice of the app's language, with a form to ask for others. */
export function ChangeLanguage() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const current = useAppSelector(({ language }) => language.language);
  const [selected, setSelected] = useState(current);
  const [wanted, setWanted] = useState('');
  const [notifyMe, setNotifyMe] = useState(false);

  function handleSave() {
    dispatch(setLanguage(selected));
    if (wanted.trim() && userId) requestLanguage(userId);
    navigation.goBack();
  }

  /** Its messages are already in the new language. */
  async function requestLanguage(user_id: number) {
    const translate = await setEngineLanguage(selected);
    try {
      await addRequestLanguage({ user_id, language_name: wanted, notify_me: notifyMe });
      const title = translate('changeLanguage.toastSuccessTitle');
      showToast('success', title, translate('changeLanguage.toastSuccessText'));
    } catch {
      showError(translate('changeLanguage.toastErrorText'));
    }
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading={t('changeLanguage.heading')} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.page}>
        <View role="radiogroup" style={styles.list}>
          {languages.map(({ code, name, picture }, index) => (
            <Press
              key={code}
              role="radio"
              aria-checked={code === selected}
              onPress={() => setSelected(code)}
              style={[styles.language, index > 0 && styles.parted]}
            >
              <Picture source={picture} fit="contain" style={styles.picture} />
              <CustomText style={styles.name}>{name}</CustomText>
              <Picture source={code === selected ? radioFilled : radio} fit="contain" style={styles.mark} />
            </Press>
          ))}
        </View>
        {userId !== GUEST_ID && (
          <View style={styles.box}>
            <CustomText role="heading" style={styles.title}>
              {t('changeLanguage.beInformed')}
            </CustomText>
            <View style={styles.question}>
              <CustomText style={styles.text}>{t('changeLanguage.informDescription')}</CustomText>
              <CustomSwitch
                label={t('changeLanguage.beInformed')}
                size="small"
                value={notifyMe}
                onToggle={setNotifyMe}
              />
            </View>
            <CustomTextInput
              aria-label={t('changeLanguage.inputPlaceholder')}
              placeholder={t('changeLanguage.inputPlaceholder')}
              autoCapitalize="none"
              inputColor={colors.card}
              value={wanted}
              onChangeText={setWanted}
            />
          </View>
        )}
      </ScreenScroll>
      <ScreenFooter primaryLabel={t('changeLanguage.save')} onPrimaryPress={handleSave} />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  list: { backgroundColor: colors.white, borderRadius: borderRadius.xl },
  language: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  parted: { borderTopWidth: 1, borderColor: colors.mutedBorder },
  picture: { width: 32, height: 32 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  mark: { width: 20, height: 20 },
  box: { padding: 16, paddingBottom: 0, backgroundColor: colors.white, borderRadius: borderRadius.xl },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  question: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 4, marginBottom: 16 },
  text: { flex: 1, color: colors.textMuted, fontSize: fontSizes.sm, lineHeight: fontSizes.sm * 1.5 },
});
