import noServices from '@/assets/visuals/noServices.webp';
import { Refusal } from '@/core/api/Refusal';
import { EmptyState } from '@/core/ui/EmptyState';
import { LoadError } from '@/core/ui/LoadError';

type Props = { failure: unknown; onRetry: () => void };

/** Shown instead of a service that does not exist or could not be loaded. */
export function MissingService({ failure, onRetry }: Props) {
  if (!failure || failure instanceof Refusal) {
    return <EmptyState picture={noServices} title="Service not found" />;
  }
  return (
    <LoadError
      message="This service could not be loaded. Please check your connection and try again."
      onRetry={onRetry}
    />
  );
}
