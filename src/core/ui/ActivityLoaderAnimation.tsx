import { BouncingBalls } from './BouncingBalls';
import { LoaderArea } from './LoaderArea';
import { SimpleActivityLoaderAnimation } from './SimpleActivityLoaderAnimation';

/** Stands in a screen's layout while its content loads. */
export function ActivityLoaderAnimation({ useSimpleLoader = false }: { useSimpleLoader?: boolean }) {
  if (useSimpleLoader) return <SimpleActivityLoaderAnimation />;
  return (
    <LoaderArea>
      <BouncingBalls />
    </LoaderArea>
  );
}
