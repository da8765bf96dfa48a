import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { ringgit } from '@/core/utils/money';
import { PILL_HEIGHT } from './Pill';

type Props = {
  heading: string;
  date: string;
  /** Keeps the date off a button in the corner of the card. */
  isBesideButton?: boolean;
  picture: ReactElement;
  name: string;
  address: string;
  amount: number;
  items: string;
  status?: string;
  statusColor: string;
};

/** What the cards of food orders and of e-invoices show. Their buttons lie above the bottom right corner. */
export function CardContent({ heading, date, isBesideButton, picture, ...props }: Props) {
  return (
    <>
      <View style={[cardStyles.line, isBesideButton && styles.besideButton]}>
        <CustomText numberOfLines={1} style={[styles.soft, styles.heading]}>
          {heading}
        </CustomText>
        <CustomText style={styles.soft}>{date}</CustomText>
      </View>
      <View style={cardStyles.main}>
        {picture}
        <View style={styles.texts}>
          <CustomText numberOfLines={2} style={styles.name}>
            {props.name}
          </CustomText>
          <CustomText numberOfLines={1} style={styles.soft}>
            {props.address}
          </CustomText>
          <CustomText style={styles.name}>
            {ringgit(props.amount)} <CustomText style={styles.soft}>{props.items}</CustomText>
          </CustomText>
        </View>
      </View>
      <View style={cardStyles.footer}>
        <CustomText style={[styles.status, { color: props.statusColor }]}>{props.status}</CustomText>
      </View>
    </>
  );
}

/** Also for the placeholder of these cards. */
export const cardStyles = StyleSheet.create({
  card: { ...cardFrame, marginTop: 12, marginHorizontal: 16 },
  content: { padding: 16, gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: borderRadius.lg },
  footer: {
    minHeight: PILL_HEIGHT + 12,
    paddingTop: 12,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  buttons: { position: 'absolute', right: 16, bottom: 16, flexDirection: 'row', gap: 8 },
});

const styles = StyleSheet.create({
  besideButton: { paddingRight: 32 },
  heading: { flex: 1 },
  soft: { color: colors.textMuted, fontFamily: fonts.regular, fontSize: fontSizes.sm },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  status: { fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
