import { FlashList } from '@shopify/flash-list';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { BottomInset } from '@/core/ui/BottomInset';
import { Container } from '@/core/ui/Container';
import { ErrorState } from '@/core/ui/ErrorState';
import { Header } from '@/core/ui/Header';
import { Loaded } from '@/core/ui/Loaded';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useGetCountries } from './billsApi';
import { PictureRow } from './components/choice/PictureRow';
import { useOpenProduct } from './components/choice/useOpenProduct';
import type { BillingCountry } from './types';

/** Where an international top-up goes. */
export function CountrySelection() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { option, subType } = useParams('ChooseCountry');
  const query = useGetCountries();
  const { isOpening, open } = useOpenProduct({
    title: t('error'),
    failed: t('countryProviderFetchFailed'),
    unavailable: t('countryProviderUnavailable'),
  });

  const choose = ({ code, phoneCode }: BillingCountry) =>
    open({ isGameTopup: option !== 'rudTopup', providerCode: code }, ({ info, convenienceFee, source }) => {
      const product = { providerName: 'International Topup', info, phoneCode, convenienceFee, source };
      navigation.navigate(subType === 'prepaid' ? 'MobileCredit' : 'MobileData', product);
    });

  return (
    <Container>
      <Header heading={t('chooseCountry')} showBackIcon onBackPress={navigation.goBack} />
      <Loaded
        query={query}
        skeleton={<ActivityLoaderAnimation useSimpleLoader />}
        failed={
          <ErrorState message={t('countryLoadFailed')} retryText={t('tapToRetry')} onRetry={query.refetch} />
        }
      >
        {(countries) => (
          <FlashList
            data={countries}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item: country }) => (
              <PictureRow
                picture={country.imageURL}
                isRound
                name={country.name}
                detail={`(+${country.phoneCode})`}
                onPress={() => choose(country)}
              />
            )}
            ListFooterComponent={<BottomInset />}
          />
        )}
      </Loaded>
      <ActivityModal isVisible={isOpening} onLeave={navigation.goBack} isSimple />
    </Container>
  );
}
