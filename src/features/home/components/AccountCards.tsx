/*
 * Draws two equal cards side by side, one for the wallet and one for the rewards, and reports taps
 * through callbacks. Amounts arrive as plain numbers and are formatted here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import walletFull from '@/assets/visuals/walletFull.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';

/**
 * Exported because the home contents of both countries extend it and pass these props through.
 */
export type AccountCardsProps = {
  walletBalance: number;
  rewardPoints: number;
  onWalletPress: () => void;
  onRewardsPress: () => void;
  /**
   * Replaces the picture of coins when given.
   */
  rewardsIcon?: ReactNode;
};

/** Wallet balance and reward points. */
export function AccountCards({
  walletBalance,
  rewardPoints,
  onWalletPress,
  onRewardsPress,
  rewardsIcon = <Picture source={coins} fit="contain" style={styles.icon} />,
}: AccountCardsProps) {
  // The locale is fixed, so 12500 points read "12,500 pts" whatever the phone's language.
  return (
    <View style={styles.row}>
      <Card
        icon={<Picture source={walletFull} fit="contain" style={styles.icon} />}
        name="Wallet"
        value={ringgit(walletBalance)}
        onPress={onWalletPress}
      />
      <Card
        icon={rewardsIcon}
        name="Rewards"
        value={`${rewardPoints.toLocaleString('en-US')} pts`}
        onPress={onRewardsPress}
      />
    </View>
  );
}

type CardProps = { icon: ReactNode; name: string; value: string; onPress: () => void };

/**
 * A long value shrinks to stay on one line instead of wrapping and making its card taller.
 */
function Card({ icon, name, value, onPress }: CardProps) {
  return (
    <Press onPress={onPress} style={styles.card}>
      {icon}
      <View style={styles.texts}>
        <CustomText style={styles.name}>{name}</CustomText>
        <CustomText numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {value}
        </CustomText>
      </View>
    </Press>
  );
}

/**
 * In a row 320 wide each card gets (320 - 10) / 2 = 155. Padding, icon and gap take 24 + 36 + 10,
 * which leaves 85 for the texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    backgroundColor: colors.surface,
    borderRadius: borderRadius['2xl'],
  },
  icon: { width: 36, height: 36 },
  texts: { flex: 1 },
  name: { color: colors.muted, fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
});
