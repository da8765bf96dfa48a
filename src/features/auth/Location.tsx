import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import picture from '@/assets/welcome/location.webp';
import { platformVariant } from '@/core/config/platformVariant';
import { colors, fontSizes, fonts, SCREEN_WIDTH, spacing } from '@/core/config/theme';
import { type TextKey, useTranslate } from '@/core/i18n/useTranslate';
import { onAppStateChange } from '@/core/platform/appState';
import { turnLocationServiceOn } from '@/core/platform/location';
import { openAppSettings } from '@/core/platform/permissions';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { checkLocationPermission } from '@/core/utils/permissions';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { findPositionProblem, type PositionProblem } from './components/findPositionProblem';
import { Glow } from './components/Glow';

type Texts = { title: TextKey; message: TextKey; button: TextKey };

const texts: Record<PositionProblem | 'none', Texts> = {
  none: { title: 'location.title', message: 'location.message', button: 'location.button' },
  permission_denied: {
    title: 'location.permissionDeniedTitle',
    message: 'location.permissionDeniedMessage',
    button: 'location.openSettings',
  },
  location_unavailable: {
    title: 'location.serviceOffTitle',
    message: 'location.serviceOffMessage',
    button: 'location.enableServiceButton',
  },
  timeout: {
    title: 'location.timeoutTitle',
    message: 'location.timeoutMessage',
    button: 'location.retryButton',
  },
};

/** Asks for the permission to use the position and tests that it works. The position itself is not kept. */
export function Location() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { openFromRoot = true } = useParams('Location');
  const { isRunning, run } = useOneRun();
  const [problem, setProblem] = useState<PositionProblem | null>(null);
  const { title, message, button } = texts[problem ?? 'none'];

  function leave() {
    if (openFromRoot) navigation.reset({ index: 0, routes: [{ name: 'Main' }] });
    else navigation.goBack();
  }

  async function requestPosition() {
    setProblem(null);
    const found = await findPositionProblem();
    setProblem(found);
    // The user may have skipped meanwhile.
    if (!found && navigation.isFocused()) leave();
  }

  // The user may have solved the problem in the phone's settings.
  const lookAgain = useEffectEvent(async () => {
    if (problem && (await checkLocationPermission()) === 'granted') run(requestPosition);
  });
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') lookAgain();
      }),
    [],
  );

  async function openLocationSettings() {
    if (platformVariant === 'ios') return openAppSettings();
    try {
      await turnLocationServiceOn();
    } catch (error) {
      const { code } = error as { code?: string };
      if (code === 'ERR02' || code === 'ERR03') await openAppSettings();
      return;
    }
    // The service needs a moment to start.
    await new Promise((resolve) => setTimeout(resolve, 500));
    await requestPosition();
  }

  const actions = {
    none: requestPosition,
    permission_denied: openAppSettings,
    location_unavailable: openLocationSettings,
    timeout: requestPosition,
  };

  return (
    <Container>
      <Glow />
      <ScreenScroll contentContainerStyle={styles.page}>
        <Picture source={picture} fit="contain" style={styles.picture} />
        <CustomText role="heading" style={styles.title}>
          {t(title)}
        </CustomText>
        <CustomText style={styles.message}>{t(message)}</CustomText>
        <Button
          label={t(button)}
          loading={isRunning}
          onPress={() => run(actions[problem ?? 'none'])}
          buttonStyle={styles.button}
        />
        <Press hitSlop={8} onPress={leave} style={styles.skip}>
          <CustomText style={styles.skipText}>{t('location.skip')}</CustomText>
        </Press>
      </ScreenScroll>
    </Container>
  );
}

const WIDTH = Math.min(SCREEN_WIDTH - 2 * spacing.md, 340);

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.md },
  picture: { width: WIDTH, height: (WIDTH * 600) / 680 },
  title: {
    marginTop: spacing.md,
    textAlign: 'center',
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes['3xl'],
  },
  message: {
    marginTop: 12,
    textAlign: 'center',
    color: colors.textMuted,
    fontSize: fontSizes.lg,
    lineHeight: 24,
  },
  button: { width: '70%', marginTop: spacing.lg },
  skip: { marginTop: spacing.xs, padding: 12 },
  skipText: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
