import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { apiEndpoints } from '@/core/api/endpoints';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { orderPaymentSuccessEmitter } from '@/core/utils/emitters';
import { openWhatsApp } from '@/core/utils/phoneApps';
import { useAppNavigation, useParams, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { WaitingScene } from './components/scenes/WaitingScene';
import { TopBar } from './components/TopBar';

/** Shown instead of `TrackOrder` until the payment at a bank is confirmed. */
export function TrackPendingOrder() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const { intentId } = useParams('PendingOrder');
  const contact = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);
  const { isRunning: isChecking, run } = useOneRun();

  const track = (id: number) => whenInFront(() => navigation.replace('TrackOrder', { id }));
  const onPaid = useEffectEvent(track);
  useEffect(
    () =>
      orderPaymentSuccessEmitter.on('orderPaymentSuccess', ({ razorPayOrderId, orderId }) => {
        if (razorPayOrderId === intentId) onPaid(orderId);
      }),
    [intentId],
  );

  async function check() {
    const payment = await apiEndpoints.order.checkIsPaymentVerified(intentId).catch(() => null);
    if (payment?.isVerified && payment.orderId) return track(payment.orderId);
    const notYet = 'Payment is still being processed. Please wait a moment and try again.';
    showError(notYet, { title: 'Payment Status', visibleFor: 3000 });
  }

  const contactSupport = () => contact && openWhatsApp(contact);

  return (
    <Container includeTopSafeArea={false}>
      <ScreenScroll contentContainerStyle={styles.content}>
        <WaitingScene />
        <Card
          icon="clock-outline"
          title={t('pendingOrder.status.title')}
          text={t('pendingOrder.status.message')}
        />
        <Card title={t('pendingOrder.action.title')} text={t('pendingOrder.action.message')}>
          <Press
            disabled={isChecking}
            onPress={() => run(check)}
            style={[styles.button, isChecking && styles.busy]}
          >
            <Animated.View style={isChecking && spin}>
              <Icon name="refresh" size={20} color={colors.white} />
            </Animated.View>
            <CustomText style={styles.buttonText}>
              {t(isChecking ? 'pendingOrder.action.refreshing' : 'pendingOrder.action.refresh')}
            </CustomText>
          </Press>
        </Card>
        <Card icon="headset" title={t('pendingOrder.support.title')} text={t('pendingOrder.support.message')}>
          <Press onPress={contactSupport} style={[styles.button, styles.support]}>
            <Icon name="whatsapp" size={20} color={colors.primary} />
            <CustomText style={[styles.buttonText, styles.supportText]}>
              {t('pendingOrder.support.contact')}
            </CustomText>
          </Press>
        </Card>
      </ScreenScroll>
      <TopBar isDark onHelp={contactSupport}>
        <CustomText role="heading" numberOfLines={1} style={styles.heading}>
          {t('pendingOrder.header.title')}
        </CustomText>
      </TopBar>
      <ActivityModal isVisible={isChecking} />
    </Container>
  );
}

type CardProps = { icon?: IconName; title: string; text: string; children?: ReactNode };

function Card({ icon, title, text, children }: CardProps) {
  return (
    <View style={styles.card}>
      {icon && (
        <View style={styles.badge}>
          <Icon name={icon} size={26} color={colors.primary} />
        </View>
      )}
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <CustomText style={styles.text}>{text}</CustomText>
      {children}
    </View>
  );
}

const spin = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 16 },
  heading: { flex: 1, color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  card: {
    marginHorizontal: 16,
    padding: 20,
    gap: 8,
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}0D`,
  },
  badge: { ...disc(52, colors.surfaceDark), marginBottom: 4 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg, textAlign: 'center' },
  text: {
    color: colors.muted,
    fontSize: fontSizes.base,
    lineHeight: fontSizes.base * 1.5,
    textAlign: 'center',
  },
  button: {
    minWidth: 200,
    minHeight: 48,
    marginTop: 8,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  busy: { backgroundColor: colors.gray },
  buttonText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  support: { backgroundColor: colors.white, borderWidth: 1.5, borderColor: colors.primary },
  supportText: { color: colors.primary },
});
