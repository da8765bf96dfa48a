import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';

const PAUSE_MS = 20_000;

/** Shown while all couriers are busy. `onWait` asks again from time to time whether one is free. */
export function BusyNotice({ onWait }: { onWait: () => void }) {
  const t = useTranslate();
  const ask = useEffectEvent(onWait);
  useEffect(() => {
    const timer = setInterval(() => ask(), PAUSE_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <View role="alert" style={styles.notice}>
      <CustomText style={styles.title}>{t('expressCheckout.busyHeader')}</CustomText>
      <CustomText style={styles.text}>{t('expressCheckout.busySubtext')}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    gap: 2,
    backgroundColor: colors.warning,
    borderRadius: borderRadius.xl,
  },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.base },
  text: { color: colors.textMain, fontSize: fontSizes.sm },
});
