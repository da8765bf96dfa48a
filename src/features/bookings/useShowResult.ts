import { useServicesNavigation, useWhenInFront } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';

/**
 * For forms whose answer may take long. `show` runs once the form is in front. Who is elsewhere learns the result from
 * a toast, which names the service.
 */
export function useShowResult() {
  const navigation = useServicesNavigation();
  const whenInFront = useWhenInFront();
  return (result: string, serviceName: string | null | undefined, show: () => void) => {
    if (!navigation.isFocused()) showToast('success', result, serviceName ?? undefined);
    whenInFront(show);
  };
}
