import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { ProviderList } from './components/choice/ProviderList';

const SCREENS = { prepaid: 'MobileCredit', data: 'MobileData', game: 'GameTopup' } as const;

/** Who sells the top-up. */
export function ProviderSelection() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { option, type = 'topup', subType = 'game' } = useParams('ChooseProvider');
  return (
    <Container>
      <Header heading={t('chooseProvider')} showBackIcon onBackPress={navigation.goBack} />
      <ProviderList
        filter={{ type, subType }}
        isGameTopup={option !== 'rudTopup'}
        errorText={t('failedToLoadProviders')}
        onOpen={(product) => navigation.navigate(SCREENS[subType], product)}
      />
    </Container>
  );
}
