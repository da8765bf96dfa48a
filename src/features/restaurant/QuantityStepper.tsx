import { StyleSheet, View } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { lightTap } from '@/core/platform/haptics';
import { showShortMessage } from '@/core/platform/systemMessages';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { showToast } from '@/core/utils/showToast';
import { isMoreInStock, MAX_QUANTITY } from './menuChoices';
import type { MenuItemDetail } from './types';

type Props = {
  quantity: number;
  item: MenuItemDetail;
  disabled?: boolean;
  onChange: (quantity: number) => void;
};

/** How many of a dish, as far as the stock goes. */
export function QuantityStepper({ quantity, item, disabled, onChange }: Props) {
  function step(to: number) {
    lightTap();
    onChange(to);
  }

  return (
    <View style={styles.row}>
      <StepButton
        label="Less"
        icon="minus"
        disabled={disabled || quantity <= 1}
        onPress={() => step(quantity - 1)}
      />
      <CustomText aria-label={`Quantity ${quantity}`} style={styles.quantity}>
        {quantity}
      </CustomText>
      <StepButton
        label="More"
        icon="plus"
        disabled={disabled || quantity >= MAX_QUANTITY}
        onPress={() => (isMoreInStock(quantity, item) ? step(quantity + 1) : tellStockLimit())}
      />
    </View>
  );
}

type StepProps = { label: string; icon: 'minus' | 'plus'; disabled: boolean; onPress: () => void };

function StepButton({ label, icon, disabled, onPress }: StepProps) {
  return (
    <Press
      aria-label={label}
      hitSlop={4}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Icon name={icon} size={20} color={colors.primary} />
    </Press>
  );
}

function tellStockLimit() {
  const text = 'You cannot add more items due to limited stock availability.';
  if (platformVariant === 'ios') showToast('error', 'Error', text);
  else showShortMessage(text);
}

const BUTTON = 36;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surfaceDark,
    borderRadius: BUTTON / 2,
  },
  disabled: { opacity: 0.4 },
  quantity: {
    minWidth: 32,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.lg,
    textAlign: 'center',
  },
});
