import { StyleSheet } from 'react-native';
import { PagedList } from '@/core/ui/PagedList';
import { ExpressOnDemandOrderCard } from '../../ExpressOnDemandOrderCard';
import type { useGetCustomerOrdersQuery } from '../../ordersApi';
import { NoOrders } from './NoOrders';
import { OrderCard } from './OrderCard';
import { OrderCardSkeleton } from './OrderCardSkeleton';

type Props = {
  query: ReturnType<typeof useGetCustomerOrdersQuery>;
  empty: { heading: string; subtitle: string };
  errorText: string;
};

/** A list of food orders and parcels. */
export function OrderList({ query, empty, errorText }: Props) {
  return (
    <PagedList
      query={query}
      keyExtractor={({ id }) => String(id)}
      getItemType={({ typeOfOrder }) => typeOfOrder ?? 'food'}
      renderItem={({ item }) =>
        item.typeOfOrder === 'parcel' ? (
          <ExpressOnDemandOrderCard order={{ ...item, id: item.parcelId }} />
        ) : (
          <OrderCard order={item} />
        )
      }
      skeleton={<OrderCardSkeleton />}
      empty={<NoOrders {...empty} />}
      errorText={errorText}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
