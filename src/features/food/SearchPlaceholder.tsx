import { StyleSheet } from 'react-native';
import searchIdle from '@/assets/visuals/searchIdle.webp';
import { EmptyState } from '@/core/ui/EmptyState';

type Props = { title?: string; subtitle?: string; defaultImage?: number };

/** Shown on a search page before anything was searched for. */
export function SearchPlaceholder({
  title = 'Search for Food',
  subtitle = 'Find restaurants, dishes, and menu items. Start typing to see results.',
  defaultImage = searchIdle,
}: Props) {
  return <EmptyState picture={defaultImage} pictureStyle={styles.picture} title={title} text={subtitle} />;
}

const styles = StyleSheet.create({ picture: { width: 180, height: 180 } });
