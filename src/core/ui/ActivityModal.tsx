import { ActivityLoaderAnimation } from './ActivityLoaderAnimation';
import { HoppingParcel } from './HoppingParcel';
import { LoaderArea } from './LoaderArea';
import { Overlay } from './Overlay';

type Props = { isVisible: boolean; isSimple?: boolean; isParcel?: boolean };

/** Covers the screen while a request runs that must be neither interrupted nor repeated. */
export function ActivityModal({ isVisible, isSimple = false, isParcel = false }: Props) {
  return (
    <Overlay visible={isVisible} label="Loading" isClear>
      {isParcel && !isSimple ? (
        <LoaderArea>
          <HoppingParcel />
        </LoaderArea>
      ) : (
        <ActivityLoaderAnimation useSimpleLoader={isSimple} />
      )}
    </Overlay>
  );
}
