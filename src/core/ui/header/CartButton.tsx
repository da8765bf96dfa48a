import { useAppSelector } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { CountBadge } from '../CountBadge';
import { cartCount } from './cartCount';
import { HeaderButton } from './HeaderButton';

export function CartButton() {
  const navigation = useAppNavigation();
  const count = useAppSelector(({ auth }) => cartCount(auth.user));
  return (
    <HeaderButton label="Cart" icon="cart-outline" onPress={() => navigation.navigate('OrderCart')}>
      <CountBadge count={count} />
    </HeaderButton>
  );
}
