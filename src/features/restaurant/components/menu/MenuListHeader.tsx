import { useFlashListContext } from '@shopify/flash-list';
import { View } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { Voucher } from '@/core/store/records';
import type { RestaurantProfile } from '../../types';
import { RestaurantVouchers } from '../vouchers/RestaurantVouchers';
import { closureText } from './closure';
import { RestaurantHero } from './RestaurantHero';
import { RestaurantMenuSkeleton } from './RestaurantMenuSkeleton';
import { RestHeader } from './RestHeader';

type Props = {
  id: number;
  headerImage: string | null | undefined;
  /** Missing while the page loads. The picture is the same before and after, so that it does not flicker. */
  restaurant: RestaurantProfile | null | undefined;
  vouchers: Voucher[];
};

/** Everything above the menu: picture, name, rating and vouchers. */
export function MenuListHeader({ id, headerImage, restaurant, vouchers }: Props) {
  const t = useTranslate();
  const list = useFlashListContext();
  return (
    // The list must be told when its header grows, or it draws the rows at the wrong place.
    <View onLayout={list?.layout}>
      <RestaurantHero
        picture={headerImage || (restaurant ? restaurant.profileUrl : restPlaceholder)}
        closure={restaurant ? closureText(restaurant, t) : undefined}
      />
      {restaurant ? (
        <>
          <RestHeader id={id} restaurant={restaurant} />
          <RestaurantVouchers vouchers={vouchers} />
        </>
      ) : (
        <RestaurantMenuSkeleton />
      )}
    </View>
  );
}
