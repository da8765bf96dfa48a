/*
 * Builds the opening page of the services area from independent sections in one vertical scroll.
 * The page passes them no data and holds no state, so sections can be moved without touching the
 * others. The one section defined here is a fixed card that leads to a further screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { LocateButton } from '@/core/ui/header/LocateButton';
import { Icon } from '@/core/ui/Icon';
import { PanelPage } from '@/core/ui/PanelPage';
import { Press } from '@/core/ui/Press';
import { useServicesNavigation } from '@/core/utils/routes';
import { CategoryTiles } from './components/home/CategoryTiles';
import { PreferredServices } from './components/home/PreferredServices';
import { ServiceAds } from './components/home/ServiceAds';

/** The first tab of the services area. */
export function Services() {
  // The page's padding is only vertical, so each section sets its own distance from the sides and
  // can also run to the edges.
  return (
    <PanelPage header={<HomeHeader buttons={<LocateButton />} />}>
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.page}>
        <CategoryTiles />
        <OperatedServices />
        <ServiceAds />
        <PreferredServices />
      </ScrollView>
    </PanelPage>
  );
}

/**
 * Its texts are constants, so the card is there from the first render, whatever the other sections
 * are still loading. The whole card is the button, and the chevron is just a sign.
 */
function OperatedServices() {
  const navigation = useServicesNavigation();
  return (
    <Press
      android_ripple={{ color: colors.surfaceDark }}
      onPress={() => navigation.navigate('ZavitoServices')}
      style={styles.card}
    >
      <View style={styles.badge}>
        <Icon name="creation" size={22} color={colors.servicesPrimary} />
      </View>
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.title}>
          Operated by Zavito
        </CustomText>
        <CustomText style={styles.text}>Premium services delivered with excellence</CustomText>
      </View>
      <Icon name="chevron-right" size={24} color={colors.textMuted} />
    </Press>
  );
}

/**
 * The texts take the width between badge and chevron, which pushes the chevron to the right edge.
 * Without the hidden overflow, the ripple on Android would spill over the card's rounded corners.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    backgroundColor: colors.surfaceLight,
    borderWidth: 1,
    borderColor: colors.surfaceDark,
    borderRadius: borderRadius['2xl'],
    overflow: 'hidden',
  },
  badge: disc(44, colors.surfaceDark),
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
});
