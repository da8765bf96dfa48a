import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { ApplicationForm } from './components/form/ApplicationForm';
import { MissingService } from './components/MissingService';
import { useGetZavitoServiceDetailsQuery } from './operatorServicesApi';

/** Applies for a service that the operator runs itself. */
export function DynamicPreCheckout() {
  const { serviceId, zavitoFormConfig } = useParams('DynamicPreCheckout');
  const { data, isFetching, error, refetch } = useGetZavitoServiceDetailsQuery(
    zavitoFormConfig ? 0 : serviceId,
  );
  const form = zavitoFormConfig ?? data;
  return (
    <PanelPage header={<HomeHeader screen="preCheckout" />} enableKeyboardAvoiding>
      {form && <ApplicationForm form={form} />}
      {!form && isFetching && <ActivityLoaderAnimation />}
      {!form && !isFetching && <MissingService failure={error} onRetry={refetch} />}
    </PanelPage>
  );
}
