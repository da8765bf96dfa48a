import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { InnerPages } from '@/core/ui/InnerPages';
import { MyTabBar } from '@/core/ui/MyTabBar';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { About } from './components/info/About';
import { Review } from './components/info/Review';

/** Address, opening hours and reviews of a restaurant. */
export function RestaurantInfo() {
  const { id, defaultIndex = 0 } = useParams('RestaurantInfo');
  const t = useTranslate();
  const navigation = useAppNavigation();
  const [index, setIndex] = useState(defaultIndex);
  const routes = [
    { key: 'about', title: t('restaurantInfo.aboutTab') },
    { key: 'review', title: t('restaurantInfo.reviewTab') },
  ];

  return (
    <Container>
      <Header heading={t('restaurantInfo.title')} showBackIcon onBackPress={navigation.goBack} />
      <InnerPages
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => (route.key === 'about' ? <About id={id} /> : <Review id={id} />)}
        renderTabBar={({ navigationState, jumpTo }) => (
          <MyTabBar navigationState={navigationState} jumpTo={jumpTo} styles={tabBarStyles} />
        )}
      />
    </Container>
  );
}

const tabBarStyles = StyleSheet.create({
  tabBar: { backgroundColor: 'transparent' },
  indicator: { width: '90%', height: 2, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
