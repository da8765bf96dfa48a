import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Loading } from './Loading';

/** Covers its parent, with the loader in the middle. */
export function LoaderArea({ children }: { children: ReactNode }) {
  return <Loading style={styles.area}>{children}</Loading>;
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    width: '100%',
    height: '100%',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
