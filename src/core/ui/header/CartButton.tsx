import { useAppSelector } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { CountBadge, withCount } from '../CountBadge';
import { cartCount } from './cartCount';
import { HeaderButton } from './HeaderButton';

export function CartButton() {
  const navigation = useAppNavigation();
  const count = useAppSelector(({ auth }) => cartCount(auth.user));
  return (
    <HeaderButton
      label={withCount('Cart', count)}
      icon="cart-outline"
      onPress={() => navigation.navigate('OrderCart')}
    >
      <CountBadge count={count} />
    </HeaderButton>
  );
}
