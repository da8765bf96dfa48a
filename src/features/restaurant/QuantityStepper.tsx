import { StyleSheet, View } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { lightTap } from '@/core/platform/haptics';
import { showShortMessage } from '@/core/platform/systemMessages';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { Spoken } from '@/core/ui/Spoken';
import { showError } from '@/core/utils/showError';
import { isMoreInStock, MAX_QUANTITY, type Stock } from './menuChoices';

type Props = {
  quantity: number;
  /** Pass 0 where going below 1 removes the dish. */
  least?: 0 | 1;
  item: Stock;
  disabled?: boolean;
  isSmall?: boolean;
  onChange: (quantity: number) => void;
};

/** Plus and minus for the quantity of a dish, limited by its stock. */
export function QuantityStepper({ quantity, least = 1, item, disabled, isSmall, onChange }: Props) {
  function step(to: number) {
    lightTap();
    onChange(to);
  }

  const spokenQuantity = `Quantity ${quantity}`;
  return (
    <View style={styles.row}>
      <StepButton
        label={quantity > 1 || least > 0 ? 'Less' : 'Remove'}
        icon="minus"
        isSmall={isSmall}
        disabled={disabled || quantity <= least}
        onPress={() => step(quantity - 1)}
      />
      <Spoken text={spokenQuantity}>
        <CustomText aria-label={spokenQuantity} style={[styles.quantity, isSmall && styles.smallQuantity]}>
          {quantity}
        </CustomText>
      </Spoken>
      <StepButton
        label="More"
        icon="plus"
        isSmall={isSmall}
        disabled={disabled || quantity >= MAX_QUANTITY}
        onPress={() => (isMoreInStock(quantity, item) ? step(quantity + 1) : tellStockLimit())}
      />
    </View>
  );
}

type StepProps = {
  label: string;
  icon: 'minus' | 'plus';
  isSmall?: boolean;
  disabled: boolean;
  onPress: () => void;
};

function StepButton({ label, icon, isSmall, disabled, onPress }: StepProps) {
  const size = isSmall ? 24 : 36;
  return (
    <Press
      aria-label={label}
      hitSlop={(TOUCH_AREA - size) / 2}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { width: size, height: size }, disabled && styles.disabled]}
    >
      <Icon name={icon} size={isSmall ? 16 : 20} color={colors.primary} />
    </Press>
  );
}

function tellStockLimit() {
  const text = 'You cannot add more items due to limited stock availability.';
  if (platformVariant === 'ios') showError(text);
  else showShortMessage(text);
}

const TOUCH_AREA = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surfaceDark,
    borderRadius: TOUCH_AREA / 2,
  },
  disabled: { opacity: 0.4 },
  quantity: {
    minWidth: 32,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.lg,
    textAlign: 'center',
  },
  smallQuantity: { fontSize: fontSizes.base },
});
