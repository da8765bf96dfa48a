import { useState } from 'react';
import { TabView } from 'react-native-tab-view';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { SegmentedTabBar } from '@/core/ui/SegmentedTabBar';
import { useAppNavigation } from '@/core/utils/routes';
import { ProviderList } from './components/choice/ProviderList';

const TABS = {
  phoneBill: { subType: 'phone', screen: 'PhoneBillOrder' },
  utilityBill: { subType: 'utility', screen: 'UtilityBillOrder' },
} as const;

/** Whose bill is to be paid. */
export function Bill() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const [index, setIndex] = useState(0);
  const routes: { key: keyof typeof TABS; title: string }[] = [
    { key: 'phoneBill', title: t('bill.phoneBill') },
    { key: 'utilityBill', title: t('bill.utilityBill') },
  ];
  return (
    <Container>
      <Header heading={t('bill.chooseProvider')} showBackIcon onBackPress={navigation.goBack} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: SCREEN_WIDTH }}
        renderTabBar={SegmentedTabBar}
        renderScene={({ route: { key } }) => (
          <ProviderList
            filter={{ type: 'bill', subType: TABS[key].subType }}
            isGameTopup={false}
            errorText="Failed to load providers"
            onOpen={(product) => navigation.navigate(TABS[key].screen, product)}
          />
        )}
      />
    </Container>
  );
}
