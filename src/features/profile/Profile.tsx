import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { GUEST_ID } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ProfileCategory } from '@/core/ui/ProfileCategory';
import { ProfileOption } from '@/core/ui/ProfileOption';
import { isBruneiCountry } from '@/core/utils/appCountry';
import { alertEmitter } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { joinSentences } from '@/core/utils/words';
import { closeDeletedAccount, closeSession } from '@/features/auth/session';
import { useDeleteAccount } from './accountApi';
import { AppVersion } from './components/tab/AppVersion';
import { CollapsingPage } from './components/tab/CollapsingPage';
import { profileMenu } from './components/tab/profileMenu';
import { UserCard } from './components/tab/UserCard';
import { useOptionActions } from './components/tab/useOptionActions';

/** The last main tab: the user's account, settings and help. */
export function Profile() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const isBrunei = useAppSelector(({ auth }) => isBruneiCountry(auth.appCountryCode));
  const deleteAccount = useDeleteAccount();
  const actions = { ...useOptionActions(), deleteAccount: handleDeleteAccount };
  const isGuest = user?.id === GUEST_ID;

  function handleLogout() {
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('profile.logout.title'),
      message: t('profile.logout.message'),
      onConfirm: () => closeSession(navigation).catch(() => showError(t('profile.logout.error.message'))),
    });
  }

  function handleDeleteAccount() {
    if (!user) return;
    const { walletBalance } = user;
    const left =
      Boolean(walletBalance) && t('profile.deleteAccount.balance', { amount: ringgit(walletBalance) });
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('profile.deleteAccount.title'),
      message: joinSentences(left, t('profile.deleteAccount.message')),
      confirmText: 'DELETE',
      onConfirm: () =>
        deleteAccount.mutateAsync(user).then(
          () => closeDeletedAccount(navigation),
          // `useDeleteAccount` has told the user.
          () => {},
        ),
    });
  }

  // Signed out: the sign-in is about to open.
  if (!user) return <Container />;
  return (
    <Container includeTopSafeArea={false}>
      <CollapsingPage title={t('profile.header')} card={<UserCard user={user} />}>
        {profileMenu({ isGuest, isBrunei }).map(({ title, options }) => (
          <ProfileCategory key={title} title={t(`profile.categories.${title}`)}>
            {options.map(({ name, icon }, index) => {
              const color = name === 'deleteAccount' ? colors.danger : undefined;
              return (
                <ProfileOption
                  key={name}
                  icon={<Icon name={icon} size={20} color={color ?? colors.muted} />}
                  title={t(`profile.options.${name}`)}
                  color={color}
                  isLast={index === options.length - 1}
                  onPress={() => actions[name]()}
                />
              );
            })}
          </ProfileCategory>
        ))}
        {isGuest ? (
          <Button label="Login / Signup" onPress={() => navigation.navigate('AuthStack')} />
        ) : (
          <Press onPress={handleLogout} style={styles.logout}>
            <View style={styles.turned}>
              <Icon name="logout" size={20} color={colors.textMain} />
            </View>
            <CustomText style={styles.logoutText}>{t('profile.options.logout')}</CustomText>
          </Press>
        )}
      </CollapsingPage>
      <AppVersion showDev />
      <ActivityModal isVisible={deleteAccount.isPending} />
    </Container>
  );
}

const styles = StyleSheet.create({
  logout: {
    height: normalizeHeight(54),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: colors.white,
    borderRadius: borderRadius.xl,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  logoutText: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
