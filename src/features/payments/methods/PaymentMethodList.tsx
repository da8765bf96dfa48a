/*
 * Shows the payment methods offered for a purchase as rows and hands the code of the pressed one
 * to the caller. The rows come from the user's settings, filtered by the rules of the purchase's
 * kind, and the shared method for phones gets its platform's name and icon just before it is
 * drawn. A press first closes the sheet and reports the choice after a short delay.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useIsReadable } from '@/core/ui/useIsReadable';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { capitalizeSentences } from '@/core/utils/words';
import type { Offer } from '../purchaseKinds';
import { getPlatformSpecificPaymentMethod } from './getPlatformSpecificPaymentMethod';
import { useOfferedMethods } from './useOfferedMethods';

/** Lets the sheet close before the screen below changes. */
const CLOSING_MS = 200;

type Props = { offer: Offer; onChoose: (code: string) => void };

/**
 * The payment methods as content of the bottom sheet, which closes with the choice. Open it with
 * `choosePaymentMethod`.
 */
export function PaymentMethodList({ offer, onChoose }: Props) {
  // The list can grow after the first render: on Android the phone's own payment counts as
  // unavailable until the check has answered.
  const methods = useOfferedMethods(offer);
  const settings = useAppSelector(({ auth }) => auth.settings);
  const isReadable = useIsReadable();

  function choose(code: string) {
    BottomSheetUtils.hide();
    // The timer does not depend on this component, so the choice still arrives when the closing
    // sheet has unmounted the list.
    setTimeout(() => onChoose(code), CLOSING_MS);
  }

  return (
    <View style={styles.list}>
      {methods.map((method) => {
        // Only the looks change here. The code stays 'gp_ap' on both platforms, and that is what
        // onChoose receives.
        const { pId, code, name, icon, description } = getPlatformSpecificPaymentMethod(method, settings);
        return (
          <Press key={pId} disabled={!isReadable} onPress={() => choose(code)} style={styles.card}>
            <Picture source={icon} fit="contain" style={styles.icon} />
            <View style={styles.texts}>
              <CustomText style={styles.name}>{name}</CustomText>
              <CustomText style={styles.description}>
                {capitalizeSentences(description?.toLowerCase()) || 'Secure payment'}
              </CustomText>
            </View>
            <Icon name="chevron-right" size={22} color={colors.placeholder} />
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 72,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  description: { color: colors.textMuted, fontSize: fontSizes.sm },
});
