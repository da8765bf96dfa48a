import { useState } from 'react';
import { TabView } from 'react-native-tab-view';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { MyTabBar } from '@/core/ui/MyTabBar';
import { ConvertRewardsModal } from './components/rewards/ConvertRewardsModal';
import { PointsCard } from './components/rewards/PointsCard';
import { Received, Spent } from './components/rewards/RewardList';

/** A main tab: the customer's reward points and their history. */
export function Rewards() {
  const t = useTranslate();
  const [page, setPage] = useState(0);
  const [isConverting, setIsConverting] = useState(false);
  const routes = [
    { key: 'received', title: t('rewards.tabs.received') },
    { key: 'spent', title: t('rewards.tabs.spent') },
  ];

  return (
    <Container>
      <Header heading={t('rewards.header')} />
      <PointsCard onConvertPress={() => setIsConverting(true)} />
      <TabView
        navigationState={{ index: page, routes }}
        onIndexChange={setPage}
        renderScene={({ route }) => (route.key === 'received' ? <Received /> : <Spent />)}
        renderTabBar={(props) => <MyTabBar {...props} />}
        initialLayout={{ width: SCREEN_WIDTH }}
      />
      <ConvertRewardsModal visible={isConverting} onClose={() => setIsConverting(false)} />
    </Container>
  );
}
