import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors } from '@/core/config/theme';
import { Container } from './Container';

type Props = {
  header: ReactNode;
  /** For forms. */
  enableKeyboardAvoiding?: boolean;
  children: ReactNode;
};

/** A page with a white panel below a coloured header, which is a `HomeHeader`. */
export function PanelPage({ header, enableKeyboardAvoiding = false, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Container includeTopSafeArea={false} enableKeyboardAvoiding={enableKeyboardAvoiding}>
      <View style={[styles.page, { paddingTop: top }]}>
        {header}
        <View style={styles.panel}>{children}</View>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primary },
  panel: {
    flex: 1,
    marginTop: 12,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['3xl'],
    borderTopRightRadius: borderRadius['3xl'],
    overflow: 'hidden',
  },
});
