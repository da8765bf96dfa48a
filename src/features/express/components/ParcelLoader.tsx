import { HoppingParcel } from '@/core/ui/HoppingParcel';
import { LoaderArea } from '@/core/ui/LoaderArea';

/** Shown while a parcel is loading. */
export function ParcelLoader() {
  return (
    <LoaderArea>
      <HoppingParcel />
    </LoaderArea>
  );
}
