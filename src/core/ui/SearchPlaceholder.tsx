import { StyleSheet } from 'react-native';
import { EmptyState } from './EmptyState';

type Props = { title: string; subtitle: string; defaultImage: number };

/** Shown on a search page before anything was searched for. */
export function SearchPlaceholder({ title, subtitle, defaultImage }: Props) {
  return <EmptyState picture={defaultImage} pictureStyle={styles.picture} title={title} text={subtitle} />;
}

const styles = StyleSheet.create({ picture: { width: 180, height: 180 } });
