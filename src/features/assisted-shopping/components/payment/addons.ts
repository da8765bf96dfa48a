import type { IconName } from '@/core/ui/Icon';
import type { AddonChoice, AddonPrices } from '../../types';

export type RuvoTandleAddon = {
  key: keyof AddonChoice;
  icon: IconName;
  /** Name of its texts. */
  text: 'doubleWrapping' | 'bundleItem' | 'throwAwayPacking' | 'helpReturn' | 'dropOffToCar';
  price: keyof AddonPrices;
};

/** The paid services that an order can have, in the order in which they are shown. */
export const addons: RuvoTandleAddon[] = [
  {
    key: 'cartDoubleWrappingProtectionEnabled',
    icon: 'cube-outline',
    text: 'doubleWrapping',
    price: 'cartDoubleWrappingProtectionPrice',
  },
  {
    key: 'cartBundleItemEnabled',
    icon: 'content-copy',
    text: 'bundleItem',
    price: 'cartBundleItemPrice',
  },
  {
    key: 'cartThrowAwayPackingEnabled',
    icon: 'trash-can-outline',
    text: 'throwAwayPacking',
    price: 'cartThrowAwayPackingPrice',
  },
  {
    key: 'cartHelpReturnDefectiveItemCourierEnabled',
    icon: 'keyboard-return',
    text: 'helpReturn',
    price: 'cartHelpReturnDefectiveItemCourierPrice',
  },
  {
    key: 'cartDropOffToMyCarEnabled',
    icon: 'car-outline',
    text: 'dropOffToCar',
    price: 'cartDropOffToMyCarPrice',
  },
];
