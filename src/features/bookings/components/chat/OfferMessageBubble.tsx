import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { type ChatOffer, priceOfOffer, stateOfOffer } from '@/features/chat/offers';

type Props = {
  offer: ChatOffer;
  isSender: boolean;
  /** Missing when the offer can't be booked. */
  onBook?: () => void;
};

/** An offer in a chat with a provider. */
export function OfferMessageBubble({ offer, isSender, onBook }: Props) {
  const t = useTranslate();
  const state = stateOfOffer(offer);
  const isOpen = state === 'open';
  const headings = {
    open: t('chat.attachment.offer'),
    booked: t('chat.offer.booked'),
    withdrawn: t('chat.offer.withdrawnOffer'),
  };

  return (
    <Press
      role={onBook ? 'button' : 'none'}
      disabled={!onBook}
      onPress={onBook}
      style={[styles.card, isSender ? styles.own : styles.other, !isOpen && styles.closed]}
    >
      <View style={[styles.heading, !isOpen && styles.closedHeading]}>
        <Icon name="tag-outline" size={16} color={colors.white} />
        <CustomText style={styles.headingText}>{headings[state]}</CustomText>
      </View>
      <View style={styles.content}>
        <CustomText numberOfLines={2} style={styles.title}>
          {offer.title}
        </CustomText>
        <View style={styles.facts}>
          <Fact icon="clock-outline" text={`${offer.deliveryTime ?? 0} Days`} />
          <Fact icon="refresh" text={`${offer.revisions ?? 0} Revisions`} />
        </View>
        <CustomText style={styles.description}>{offer.description}</CustomText>
        <View style={styles.price}>
          <CustomText style={styles.priceLabel}>{t('serviceDetails.price')}</CustomText>
          <CustomText style={styles.amount}>{ringgit(priceOfOffer(offer))}</CustomText>
        </View>
      </View>
      {onBook && <CustomText style={styles.book}>{t('chat.offer.bookNow')}</CustomText>}
    </Press>
  );
}

function Fact({ icon, text }: { icon: IconName; text: string }) {
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={16} color={colors.textMuted} />
      <CustomText style={styles.factText}>{text}</CustomText>
    </View>
  );
}

const ROUND = borderRadius['2xl'];

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.7,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: ROUND,
    overflow: 'hidden',
  },
  own: { alignSelf: 'flex-end', borderTopRightRadius: 0 },
  other: { alignSelf: 'flex-start', borderTopLeftRadius: 0 },
  closed: { opacity: 0.6 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colors.primary,
  },
  closedHeading: { backgroundColor: colors.textMuted },
  headingText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  content: { padding: 14, gap: 10 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  facts: { flexDirection: 'row', gap: 16 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  factText: { color: colors.textMuted, fontSize: fontSizes.sm },
  description: {
    paddingTop: 10,
    color: colors.muted,
    fontSize: fontSizes.sm,
    lineHeight: 18,
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  price: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  priceLabel: { color: colors.textMuted, fontSize: fontSizes.base },
  amount: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  book: {
    paddingVertical: 12,
    color: colors.primary,
    fontFamily: fonts.bold,
    fontSize: fontSizes.base,
    textAlign: 'center',
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
});
