import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppNavigation } from '@/core/utils/routes';
import { Container } from './Container';
import { CustomText } from './CustomText';
import { Header } from './Header';

/** Shown for routes whose screen is not built yet. */
export function ComingSoon() {
  const navigation = useAppNavigation();
  return (
    <Container>
      <Header showBackIcon={navigation.canGoBack()} onBackPress={navigation.goBack} />
      <View style={styles.body}>
        <CustomText style={styles.title}>Coming soon</CustomText>
        <CustomText style={styles.text}>We are still working on this page.</CustomText>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  title: { fontFamily: fonts.bold, fontSize: fontSizes['2xl'], color: colors.textMain },
  text: { fontSize: fontSizes.base, color: colors.textMuted, textAlign: 'center' },
});
