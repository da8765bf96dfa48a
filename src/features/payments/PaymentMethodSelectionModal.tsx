import { ScrollView, StyleSheet, View } from 'react-native';
import radio from '@/assets/visuals/radio.png';
import radioFilled from '@/assets/visuals/radioFilled.png';
import { colors, fontSizes, fonts, SCREEN_HEIGHT } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Dialog } from '@/core/ui/Dialog';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { capitalizeSentences } from '@/core/utils/words';
import { getPlatformSpecificPaymentMethod } from './methods/getPlatformSpecificPaymentMethod';
import { useOfferedMethods } from './methods/useOfferedMethods';
import type { Offer } from './purchaseKinds';

type Props = {
  offer: Offer;
  visible: boolean;
  onClose: () => void;
  onMethodSelected: (code: string) => void;
  selectedMethod?: string | null;
  title?: string;
  /** Codes of methods that are shown but cannot be chosen. */
  disabledMethods?: string[];
};

/**
 * Lets the customer choose a payment method in a dialog, with the current one marked. `choosePaymentMethod`
 * does it in the bottom sheet.
 */
export function PaymentMethodSelectionModal({
  offer,
  visible,
  onClose,
  onMethodSelected,
  selectedMethod,
  title = 'Select Payment Method',
  disabledMethods = [],
}: Props) {
  const settings = useAppSelector(({ auth }) => auth.settings);
  const methods = useOfferedMethods(offer, visible);

  function select(code: string) {
    onMethodSelected(code);
    onClose();
  }

  return (
    <Dialog
      visible={visible}
      title={title}
      onDismiss={onClose}
      actions={[{ label: 'Cancel', color: colors.textMuted, onPress: onClose }]}
    >
      <ScrollView role="radiogroup" style={styles.list}>
        {methods.map((method) => {
          const { pId, code, name, icon, description } = getPlatformSpecificPaymentMethod(method, settings);
          const isSelected = code === selectedMethod;
          const isDisabled = disabledMethods.includes(code);
          return (
            <Press
              key={pId}
              role="radio"
              aria-checked={isSelected}
              disabled={isDisabled}
              onPress={() => select(code)}
              style={[styles.row, isDisabled && styles.disabled]}
            >
              {icon && <Picture source={icon} fit="contain" style={styles.icon} />}
              <View style={styles.texts}>
                <CustomText style={[styles.name, isSelected && styles.selected]}>{name}</CustomText>
                {description && (
                  <CustomText style={styles.description}>
                    {capitalizeSentences(description.toLowerCase())}
                  </CustomText>
                )}
              </View>
              <Picture source={isSelected ? radioFilled : radio} style={styles.mark} />
            </Press>
          );
        })}
      </ScrollView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: SCREEN_HEIGHT * 0.6 },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 8 },
  disabled: { opacity: 0.5 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  selected: { color: colors.primary },
  description: { color: colors.textMuted, fontSize: fontSizes.sm },
  mark: { width: 20, height: 20 },
});
