import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import background from '@/assets/welcome/background.webp';
import checkout from '@/assets/welcome/checkout.webp';
import community from '@/assets/welcome/community.webp';
import services from '@/assets/welcome/services.webp';
import tracking from '@/assets/welcome/tracking.webp';
import { colors, fontSizes, fonts, SCREEN_WIDTH, spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Pager } from '@/core/ui/Pager';
import { Picture } from '@/core/ui/Picture';
import { useAppNavigation } from '@/core/utils/routes';
import { SlideDots } from './components/SlideDots';

/** Same order as the texts `onBoard.slides`. */
const pictures = [services, checkout, tracking, community];

/** The welcome slides of the first start. */
export function OnBoard() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  /** The slide that a button or dot scrolls to. Its dot is marked at once, not those on the way. */
  const [target, setTarget] = useState<number | null>(null);
  const current = target ?? page;

  function scrollTo(index: number) {
    setTarget(index);
    pager.current?.scrollTo({ x: index * SCREEN_WIDTH, animated: true });
  }

  function handlePage(reached: number) {
    setPage(reached);
    if (reached === target) setTarget(null);
  }

  const handleSkip = () => navigation.reset({ index: 0, routes: [{ name: 'AuthStack' }] });
  const handleNext = () => (current < pictures.length - 1 ? scrollTo(current + 1) : handleSkip());

  return (
    <View style={styles.screen}>
      <Picture source={background} style={StyleSheet.absoluteFill} />
      <View style={styles.panel} />
      <Pager
        ref={pager}
        bounces={false}
        overScrollMode="never"
        onPageChange={handlePage}
        onScrollBeginDrag={() => setTarget(null)}
      >
        {pictures.map((picture, index) => (
          <View key={picture} style={styles.slide}>
            <View style={styles.stage}>
              <Picture source={picture} fit="contain" priority="high" style={styles.picture} />
            </View>
            <View style={styles.texts}>
              <CustomText role="heading" style={styles.heading}>
                {t(`onBoard.slides.${index}.heading`)}
              </CustomText>
              <CustomText style={styles.description}>{t(`onBoard.slides.${index}.description`)}</CustomText>
            </View>
          </View>
        ))}
      </Pager>
      <View style={[styles.controls, { paddingBottom: bottom + spacing.md }]}>
        <View style={styles.buttons}>
          <Button
            label={t('onBoard.buttons.skip')}
            onPress={handleSkip}
            buttonStyle={[styles.button, styles.skip]}
            textStyle={styles.skipText}
          />
          <Button label={t('onBoard.buttons.next')} onPress={handleNext} buttonStyle={styles.button} />
        </View>
        <SlideDots count={pictures.length} current={current} onDotPress={scrollTo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryLight },
  panel: { position: 'absolute', top: '50%', right: 0, bottom: 0, left: 0, backgroundColor: colors.white },
  slide: { flexGrow: 1, width: SCREEN_WIDTH },
  stage: { height: '50%', justifyContent: 'flex-end' },
  picture: { width: SCREEN_WIDTH, height: SCREEN_WIDTH / 0.9337, maxHeight: '100%' },
  texts: { gap: 12, paddingTop: spacing.lg, paddingHorizontal: spacing.md },
  heading: {
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes['3xl'],
    textAlign: 'center',
  },
  description: { color: colors.textMuted, fontSize: fontSizes.lg, lineHeight: 24, textAlign: 'center' },
  controls: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    gap: spacing.md,
    paddingHorizontal: spacing.md,
  },
  buttons: { flexDirection: 'row', gap: spacing.sm },
  button: { flex: 1 },
  skip: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.line },
  skipText: { color: colors.textMuted },
});
