/*
 * Shows the state of an application from two route parameters, a status and a voucher code.
 * `getStatusLook` turns them into the picture, texts, voucher box and footer colours, so the
 * screen itself has no branches by status. Nothing is fetched here: a status that changes while
 * the screen is open does not appear until it is opened with new parameters.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { disc } from '@/core/ui/disc';
import { FooterBar } from '@/core/ui/FooterBar';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { Icon } from '@/core/ui/Icon';
import { PanelPage } from '@/core/ui/PanelPage';
import { Picture } from '@/core/ui/Picture';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useParams } from '@/core/utils/routes';
import { getStatusLook } from './components/status/statusLook';
import { VoucherBox } from './components/status/VoucherBox';

/** How an application for an operator's service stands, as its booking said when it was opened. */
export function DynamicServiceStatus() {
  const { status, voucherCode } = useParams('DynamicServiceStatus');
  // `picture` may be missing; the screen then draws a tick on a tinted disc instead. `voucher` is
  // an object of props that is spread into `VoucherBox` unchanged.
  const { picture, title, message, voucher, label, labelColor, background } = getStatusLook(
    status,
    voucherCode,
  );

  return (
    <PanelPage header={<HomeHeader currentStep={2} />}>
      <ScreenScroll contentContainerStyle={styles.content}>
        <View style={[styles.disc, !picture && styles.tintedDisc]}>
          {picture ? (
            <Picture source={picture} fit="contain" style={styles.picture} />
          ) : (
            <Icon name="check-circle" size={64} color={colors.primary} />
          )}
        </View>
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={styles.message}>{message}</CustomText>
        <View style={styles.card}>
          <CustomText role="heading" style={styles.cardTitle}>
            What Happens Next?
          </CustomText>
          <CustomText style={styles.cardText}>{NEXT}</CustomText>
          <CustomText style={styles.cardText}>Please check back for updates!</CustomText>
          <VoucherBox {...voucher} />
        </View>
      </ScreenScroll>
      <FooterBar>
        <View style={[styles.status, { backgroundColor: background }]}>
          <CustomText style={[styles.label, { color: labelColor }]}>{label}</CustomText>
        </View>
      </FooterBar>
    </PanelPage>
  );
}

/**
 * The text points to the voucher "below", so `VoucherBox` has to stay under it in the card. The
 * constant may stand after the component because it is read only on rendering, when the module has
 * already been evaluated.
 */
const NEXT =
  'Once your application is approved and the onboarding process is completed, you will receive a unique voucher code and it will be displayed in the column below, which you can use to top up your VuzezuZed account.';

/**
 * `tintedDisc` comes after `disc` in the style array and so replaces its background; `1A` is an
 * alpha of about 10% and needs `colors.primary` to be a hex colour of six digits. `content`
 * centres its children, which would shrink the card to its contents, hence `alignSelf: 'stretch'`.
 * In `card` the shared frame is spread first, so the values after it win.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingVertical: 24, paddingHorizontal: 16 },
  disc: disc(100, colors.card),
  tintedDisc: { backgroundColor: `${colors.primary}1A` },
  picture: { width: 60, height: 60 },
  title: {
    marginTop: 16,
    marginBottom: 8,
    color: colors.primary,
    fontFamily: fonts.bold,
    fontSize: fontSizes['2xl'],
    textAlign: 'center',
  },
  message: {
    color: colors.muted,
    fontSize: fontSizes.base,
    lineHeight: fontSizes.base * 1.5,
    textAlign: 'center',
  },
  card: { ...cardFrame, alignSelf: 'stretch', marginTop: 24, gap: 12, padding: 16 },
  cardTitle: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  cardText: { color: colors.muted, fontSize: fontSizes.base, lineHeight: fontSizes.base * 1.5 },
  status: {
    flex: 1,
    height: normalizeHeight(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.xl,
  },
  label: { fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
