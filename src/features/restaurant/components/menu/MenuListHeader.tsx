import { useFlashListContext } from '@shopify/flash-list';
import { View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { Voucher } from '@/core/store/records';
import type { RestaurantProfile } from '../../types';
import { RestaurantVouchers } from '../vouchers/RestaurantVouchers';
import { closureText } from './closure';
import { RestaurantHero } from './RestaurantHero';
import { RestHeader } from './RestHeader';

type Props = {
  id: number;
  headerImage: string | null | undefined;
  restaurant: RestaurantProfile;
  vouchers: Voucher[];
};

/** The restaurant itself, above its menu. */
export function MenuListHeader({ id, headerImage, restaurant, vouchers }: Props) {
  const t = useTranslate();
  const list = useFlashListContext();
  return (
    // The list knows where its rows begin only when it is told that this part has grown.
    <View onLayout={list?.layout}>
      <RestaurantHero picture={headerImage || restaurant.profileUrl} closure={closureText(restaurant, t)} />
      <RestHeader id={id} restaurant={restaurant} />
      <RestaurantVouchers vouchers={vouchers} />
    </View>
  );
}
