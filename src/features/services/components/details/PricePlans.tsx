import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { formatCurrency } from '@/core/utils/money';
import type { PricePlan } from '../../types';

type Props = { plans: PricePlan[]; selected: PricePlan; onSelect: (planId: number) => void };

export function PricePlans({ plans, selected, onSelect }: Props) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {plans.map((plan) => {
        const isSelected = plan === selected;
        return (
          <Press
            key={plan.id}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(plan.id)}
            style={[styles.card, isSelected && styles.selected]}
          >
            <CustomText style={styles.name}>{plan.name}</CustomText>
            <CustomText style={styles.price}>
              <CustomText style={styles.currency}>RM </CustomText>
              {formatCurrency(plan.price)}
            </CustomText>
            {Boolean(plan.description) && <CustomText style={styles.text}>{plan.description}</CustomText>}
            {isSelected && (
              <View style={styles.badge}>
                <CustomText style={styles.badgeText}>Selected</CustomText>
              </View>
            )}
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Above the cards there is room for the badge.
  row: { gap: 12, paddingTop: 12, paddingBottom: 16, paddingHorizontal: 16 },
  card: {
    width: SCREEN_WIDTH * 0.4,
    padding: 12,
    paddingTop: 16,
    gap: 4,
    backgroundColor: colors.white,
    borderWidth: 1.5,
    borderColor: colors.line,
    borderRadius: borderRadius['2xl'],
  },
  selected: { borderColor: colors.primary },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  price: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  currency: { color: colors.textMuted, fontFamily: fonts.regular, fontSize: fontSizes.sm },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
  badge: {
    position: 'absolute',
    top: -11,
    right: 10,
    paddingHorizontal: 8,
    paddingVertical: 2,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  badgeText: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.xs },
});
