/*
 * Shows the application form for a service, using the form description from the route parameters
 * if there is one and otherwise the one fetched by service id. `Loaded` gets the query with its
 * data replaced accordingly and passes the result to `ApplicationForm`, along with the draft.
 */
import { HomeHeader } from '@/core/ui/HomeHeader';
import { Loaded } from '@/core/ui/Loaded';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { ApplicationForm } from './components/form/ApplicationForm';
import { MissingService } from './components/MissingService';
import { useGetZavitoServiceDetailsQuery } from './operatorServicesApi';

/** Applies for a service that the operator runs itself. */
export function DynamicPreCheckout() {
  const { draft, serviceId, zavitoFormConfig } = useParams('DynamicPreCheckout');
  // A hook has to run on every render, so it is called even when the form came with the
  // parameters; the id is then 0, and the form from the parameters takes precedence over the
  // query's data below.
  const query = useGetZavitoServiceDetailsQuery(zavitoFormConfig ? 0 : serviceId);
  return (
    <PanelPage header={<HomeHeader currentStep={1} />} enableKeyboardAvoiding>
      <Loaded
        query={{ ...query, data: zavitoFormConfig ?? query.data }}
        failed={<MissingService failure={query.error} onRetry={query.refetch} />}
      >
        {(form) => <ApplicationForm draft={draft} form={form} />}
      </Loaded>
    </PanelPage>
  );
}
