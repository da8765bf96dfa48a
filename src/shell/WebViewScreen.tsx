import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';
import { WebPage } from '@/core/platform/WebPage';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { useAppNavigation, useParams } from '@/core/utils/routes';

/** Shows an outside page. Going back leaves the screen, whatever was opened in the page. */
export function WebViewScreen() {
  const { url, title = 'Web View' } = useParams('WebViewScreen');
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const [loading, setLoading] = useState(true);

  return (
    <Container enableKeyboardAvoiding="android">
      <Header heading={title} showBackIcon onBackPress={navigation.goBack} />
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <WebPage
          url={url}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
          onError={() => setLoading(false)}
        />
        {loading && (
          <View style={styles.loader}>
            <ActivityLoaderAnimation useSimpleLoader />
          </View>
        )}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.background,
  },
});
