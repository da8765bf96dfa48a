import { StyleSheet } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';
import { DEV } from '@/core/config/settings';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { appVersion, buildNumber } from '@/core/platform/device';
import { CustomText } from '@/core/ui/CustomText';

/** The version that users tell support: the build number on iOS, the app's version on Android. */
export function AppVersion({ showDev = false }: { showDev?: boolean }) {
  const t = useTranslate();
  const version = platformVariant === 'ios' ? buildNumber : appVersion;
  return (
    <CustomText style={styles.text}>
      {t('profile.version')} {version} {showDev && DEV && t('profile.devTag')}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: 8, color: colors.textMuted, fontSize: fontSizes.sm, textAlign: 'center' },
});
