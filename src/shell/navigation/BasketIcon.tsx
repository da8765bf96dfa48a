import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { CountBadge } from '@/core/ui/CountBadge';

/** The icon of an "Orders" tab, with the number of carts and ongoing orders. */
export function BasketIcon({ children }: { children: ReactNode }) {
  const count = useAppSelector(({ auth }) => auth.user?.basketCount ?? 0);
  return (
    <View>
      {children}
      <CountBadge count={count} />
    </View>
  );
}
