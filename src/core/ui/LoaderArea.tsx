import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers its parent, with the loader in the middle. */
export function LoaderArea({ children }: { children: ReactNode }) {
  return (
    <View role="progressbar" aria-label="Loading" style={styles.area}>
      {children}
    </View>
  );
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
