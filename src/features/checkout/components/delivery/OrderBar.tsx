/*
 * Offers two ways to receive the order as a pair of icon buttons inside an `OrangeBand`. The mode
 * is derived from `isSelfPickup` in the checkout, and a press writes that flag back, so the texts
 * and the highlighted button follow the same value.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useCheckout } from '../../useCheckout';
import { OrangeBand } from './OrangeBand';

/**
 * The names are parts of the translation keys under `deliveryOptions` and are compared with
 * `mode`, so a renamed one must change in all these places.
 */
const modes = [
  { name: 'homeDelivery', icon: 'truck-outline' },
  { name: 'selfPickup', icon: 'storefront-outline' },
] as const;

/** Choice between home delivery and self-pickup. */
export function OrderBar() {
  const t = useTranslate();
  const { isSelfPickup, choose } = useCheckout();
  const mode = isSelfPickup ? 'selfPickup' : 'homeDelivery';

  return (
    <OrangeBand title={t(`deliveryOptions.${mode}.title`)} message={t(`deliveryOptions.${mode}.description`)}>
      <View role="radiogroup" style={styles.toggle}>
        {modes.map(({ name, icon }) => (
          <Press
            key={name}
            role="radio"
            aria-label={t(`deliveryOptions.${name}.accessibility`)}
            aria-checked={name === mode}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => choose({ isSelfPickup: name === 'selfPickup' })}
            style={[styles.button, name === mode && styles.chosen]}
          >
            <Icon name={icon} size={22} color={name === mode ? colors.textMain : colors.white} />
          </Press>
        ))}
      </View>
    </OrangeBand>
  );
}

/**
 * The appended `40` is the alpha value, 64 of 255 or about a quarter opaque. It needs
 * `colors.white` to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  toggle: { padding: 4, flexDirection: 'row', backgroundColor: `${colors.white}40`, borderRadius: 24 },
  button: { width: 48, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  chosen: { backgroundColor: colors.white },
});
