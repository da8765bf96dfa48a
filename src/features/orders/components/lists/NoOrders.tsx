import { StyleSheet } from 'react-native';
import noOrders from '@/assets/visuals/noOrders.webp';
import { EmptyState } from '@/core/ui/EmptyState';

type Props = { heading?: string; subtitle?: string };

export function NoOrders({
  heading = 'No orders yet',
  subtitle = 'Your orders will appear here when you make them',
}: Props) {
  return <EmptyState picture={noOrders} pictureStyle={styles.picture} title={heading} text={subtitle} />;
}

const styles = StyleSheet.create({ picture: { width: 124, height: 124 } });
