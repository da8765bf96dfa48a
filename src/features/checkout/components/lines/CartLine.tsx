import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { SwipeRow } from '@/core/ui/SwipeRow';
import { ringgit } from '@/core/utils/money';
import { QuantityStepper } from '@/features/restaurant/QuantityStepper';
import type { OrderMenuLine } from '@/features/restaurant/types';

type Props = {
  line: OrderMenuLine;
  /** How many of the dish it may hold, if there is a limit. */
  room?: number | null;
  /** Opens the editor of the line, if it can be edited. */
  onPress?: (line: OrderMenuLine) => void;
  /** 0 removes the line. */
  onChange: (line: OrderMenuLine, quantity: number) => void;
  canSwipe?: boolean;
};

/**
 * One dish of `CartLines`. Keep both handlers the same between renders: only the changed line is then drawn
 * again.
 */
export const CartLine = memo(function CartLine({ line, room, onPress, onChange, canSwipe = true }: Props) {
  const t = useTranslate();
  const { menuName, menuImageURL, optionsName, addons, instructionText, quantity, commissionedPrice } = line;
  return (
    <SwipeRow
      itemId={line.id}
      enabled={canSwipe}
      action={{ label: t('addressCard.delete'), icon: 'trash-can-outline', onPress: () => onChange(line, 0) }}
    >
      <View style={styles.row}>
        <Press disabled={!onPress} onPress={() => onPress?.(line)} style={styles.content}>
          <Picture source={menuImageURL} fallback={menuPlaceholder} priority="high" style={styles.picture} />
          <View style={styles.texts}>
            <CustomText numberOfLines={1} style={styles.name}>
              {menuName}
            </CustomText>
            {!!optionsName && <CustomText style={styles.choice}>{optionsName}</CustomText>}
            {!!instructionText && <CustomText style={styles.choice}>{instructionText}</CustomText>}
            {!!addons?.length && (
              <>
                <CustomText style={styles.addons}>{t('confirmOrder.menuItems.addons')}</CustomText>
                {addons.map(({ addonId, name }) => (
                  <CustomText key={addonId} style={styles.choice}>{`+ ${name}`}</CustomText>
                ))}
              </>
            )}
          </View>
          <View style={styles.amounts}>
            <CustomText style={styles.choice}>{`${quantity}x`}</CustomText>
            <CustomText style={styles.amount}>{ringgit(commissionedPrice)}</CustomText>
          </View>
        </Press>
        <View style={styles.stepper}>
          <QuantityStepper
            // The list reuses its rows. The number of another dish is not a change that would be said.
            key={line.id}
            isSmall
            least={0}
            quantity={quantity}
            item={{ remainingQuantity: room }}
            onChange={(next) => onChange(line, next)}
          />
        </View>
      </View>
    </SwipeRow>
  );
});

const styles = StyleSheet.create({
  row: { backgroundColor: colors.white },
  /** Room for the stepper at the bottom. */
  content: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 52 },
  picture: { width: 40, height: 40, borderRadius: borderRadius.lg },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  choice: { color: colors.textMuted, fontSize: fontSizes.sm },
  addons: { marginTop: 4, color: colors.muted, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  amounts: { alignItems: 'flex-end', gap: 2 },
  amount: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  stepper: { position: 'absolute', right: 16, bottom: 16 },
});
