import { BouncingBalls } from './BouncingBalls';
import { LoaderArea } from './LoaderArea';
import { SimpleActivityLoaderAnimation } from './SimpleActivityLoaderAnimation';

/** The loader inside a screen while its content loads. `ActivityModal` covers the whole screen instead. */
export function ActivityLoaderAnimation({ useSimpleLoader = false }: { useSimpleLoader?: boolean }) {
  if (useSimpleLoader) return <SimpleActivityLoaderAnimation />;
  return (
    <LoaderArea>
      <BouncingBalls />
    </LoaderArea>
  );
}
