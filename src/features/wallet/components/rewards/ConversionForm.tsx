import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import walletFull from '@/assets/visuals/walletFull.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { pointsRate, worthOfPoints } from './worthOfPoints';

const PRESETS = [100, 500, 1000];

type Props = {
  points: number;
  onChoose: (points: number) => void;
  isConverting: boolean;
  /** Gets what the points are worth. */
  onConvert: (amount: number) => void;
};

export function ConversionForm({ points, onChoose, isConverting, onConvert }: Props) {
  const user = useAppSelector(({ auth }) => auth.user);
  const rate = useAppSelector(({ auth }) => pointsRate(auth.settings));
  const rewardPoints = user?.rewardPoints ?? 0;
  const worthOf = (some: number) => ringgit(worthOfPoints(some, rate));
  const amount = worthOfPoints(points, rate);
  const canConvert = amount > 0 && points <= rewardPoints;

  return (
    <>
      <View style={styles.cards}>
        <Figure
          picture={coins}
          label="Available Points"
          value={rewardPoints.toLocaleString('en-US')}
          detail={`≈ ${ringgit(user?.rewardAmount)}`}
        />
        <Icon name="arrow-right" size={20} color={colors.textMuted} />
        <Figure
          picture={walletFull}
          label="You'll Receive"
          value={worthOf(points)}
          detail={points > 0 ? `${points} pts` : '—'}
          color={colors.primary}
        />
      </View>
      <View style={styles.rate}>
        <Icon name="information-outline" size={16} color={colors.muted} />
        <CustomText style={styles.rateText}>{`1000 pts = RM ${rate}`}</CustomText>
      </View>
      <CustomText style={styles.label}>Select Amount</CustomText>
      <View role="radiogroup" style={styles.chips}>
        {PRESETS.map((preset) => (
          <Chip
            key={preset}
            label={`${preset} pts`}
            detail={preset <= rewardPoints ? worthOf(preset) : undefined}
            isChosen={points === preset}
            isOutOfReach={preset > rewardPoints}
            onPress={() => onChoose(preset)}
          />
        ))}
        <Chip
          label="All"
          detail={`${rewardPoints} pts`}
          isChosen={points === rewardPoints}
          onPress={() => onChoose(rewardPoints)}
        />
      </View>
      <Button
        label={points > 0 ? `Convert ${points} pts → ${worthOf(points)}` : 'Select points to convert'}
        disabled={!canConvert}
        loading={isConverting}
        onPress={() => onConvert(amount)}
      />
    </>
  );
}

type FigureProps = { picture: number; label: string; value: string; detail: string; color?: string };

function Figure({ picture, label, value, detail, color = colors.textMain }: FigureProps) {
  return (
    <View style={styles.card}>
      <Picture source={picture} fit="contain" style={styles.picture} />
      <CustomText style={styles.cardLabel}>{label}</CustomText>
      <CustomText numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color }]}>
        {value}
      </CustomText>
      <CustomText style={styles.detail}>{detail}</CustomText>
    </View>
  );
}

type ChipProps = {
  label: string;
  detail?: string;
  isChosen: boolean;
  isOutOfReach?: boolean;
  onPress: () => void;
};

function Chip({ label, detail, isChosen, isOutOfReach, onPress }: ChipProps) {
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      disabled={isOutOfReach}
      onPress={onPress}
      style={[styles.chip, isChosen && styles.chosen, isOutOfReach && styles.outOfReach]}
    >
      <CustomText style={[styles.chipLabel, isChosen && styles.chosenLabel]}>{label}</CustomText>
      {detail && <CustomText style={styles.chipDetail}>{detail}</CustomText>}
    </Press>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 12,
    paddingHorizontal: 8,
    backgroundColor: colors.surface,
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: 40, height: 40, marginBottom: 4 },
  cardLabel: { color: colors.muted, fontSize: fontSizes.sm },
  value: { fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  detail: { color: colors.textMuted, fontSize: fontSizes.sm },
  rate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  rateText: { color: colors.muted, fontSize: fontSizes.sm },
  label: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  chips: { flexDirection: 'row', gap: 8 },
  chip: {
    flex: 1,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.xl,
  },
  chosen: { backgroundColor: colors.surface, borderColor: colors.primary },
  outOfReach: { opacity: 0.35 },
  chipLabel: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  chosenLabel: { color: colors.primary },
  chipDetail: { color: colors.textMuted, fontSize: fontSizes.xs },
});
