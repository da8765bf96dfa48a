import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { MessageDialog } from '@/core/ui/MessageDialog';
import { ringgit } from '@/core/utils/money';
import type { AddonPrices, RuvoTandleParcel } from '../../types';
import { CarDetails, ReturnCode } from './AddonDetails';
import { AddonRow } from './AddonRow';
import { addons, type RuvoTandleAddon } from './addons';
import { BundleChoice } from './BundleChoice';
import { type PaymentChoices, toggleBundled } from './paymentChoices';

type Props = {
  prices: AddonPrices;
  /** The customer's other orders that can be bundled with this one. */
  others: RuvoTandleParcel[];
  choices: PaymentChoices;
  onChange: (changed: Partial<PaymentChoices>) => void;
};

/** The paid services around a parcel. */
export function ServiceAddons({ prices, others, choices, onChange }: Props) {
  const t = useTranslate();
  const [explained, setExplained] = useState<RuvoTandleAddon>(addons[0]);
  const [isExplaining, setIsExplaining] = useState(false);
  const { bundleItemIds } = choices;

  function toggle({ key }: RuvoTandleAddon, isOn: boolean) {
    const isUnbundled = key === 'cartBundleItemEnabled' && !isOn;
    onChange({ addons: { ...choices.addons, [key]: isOn }, ...(isUnbundled && { bundleItemIds: [] }) });
  }

  const details = {
    doubleWrapping: null,
    bundleItem: (
      <BundleChoice
        orders={others}
        chosenIds={bundleItemIds}
        onToggle={(id) => onChange({ bundleItemIds: toggleBundled(bundleItemIds, id) })}
      />
    ),
    throwAwayPacking: null,
    helpReturn: <ReturnCode choices={choices} onChange={onChange} />,
    dropOffToCar: <CarDetails choices={choices} onChange={onChange} />,
  };

  return (
    <View style={styles.card}>
      <CustomText role="heading" style={styles.title}>
        {t('ruvoTandle.checkout.serviceAddons')}
      </CustomText>
      <CustomText style={styles.subtitle}>{t('ruvoTandle.checkout.serviceAddonsSubtitle')}</CustomText>
      {addons.map((addon) => {
        const price = prices[addon.price];
        const hasNoOrders = addon.key === 'cartBundleItemEnabled' && others.length === 0;
        return (
          <AddonRow
            key={addon.key}
            addon={addon}
            price={hasNoOrders ? 'No on-going orders to bundle' : price === undefined ? '—' : ringgit(price)}
            isOn={choices.addons[addon.key]}
            isDisabled={hasNoOrders}
            onToggle={(isOn) => toggle(addon, isOn)}
            onExplain={() => {
              setExplained(addon);
              setIsExplaining(true);
            }}
          >
            {details[addon.text]}
          </AddonRow>
        );
      })}
      <MessageDialog
        visible={isExplaining}
        onDismiss={() => setIsExplaining(false)}
        title={t(`ruvoTandle.checkout.addons.${explained.text}.title`)}
        message={t(`ruvoTandle.checkout.addons.${explained.text}.description`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, margin: 16, marginBottom: 0, padding: 16, paddingBottom: 4 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  subtitle: { marginTop: 2, marginBottom: 12, color: colors.textMuted, fontSize: fontSizes.sm },
});
