import { useState } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { InnerPages } from '@/core/ui/InnerPages';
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
      <InnerPages
        navigationState={{ index: page, routes }}
        onIndexChange={setPage}
        renderScene={({ route }) => (route.key === 'received' ? <Received /> : <Spent />)}
        renderTabBar={(props) => <MyTabBar {...props} />}
      />
      <ConvertRewardsModal visible={isConverting} onClose={() => setIsConverting(false)} />
    </Container>
  );
}
