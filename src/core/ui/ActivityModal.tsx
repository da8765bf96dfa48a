import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { ActivityLoaderAnimation } from './ActivityLoaderAnimation';
import { HoppingParcel } from './HoppingParcel';
import { LoaderArea } from './LoaderArea';
import { Overlay } from './Overlay';

type LoaderProps = { isSimple?: boolean; isParcel?: boolean };

type Props = LoaderProps & {
  isVisible: boolean;
  /** For requests that may be interrupted, such as for a price: the screen goes on working, and so does Back. */
  canLeave?: boolean;
};

/** Covers the screen with a loader while a request runs that must not be interrupted or repeated. */
export function ActivityModal({ isVisible, canLeave = false, ...props }: Props) {
  if (canLeave) {
    return (
      isVisible && (
        <View style={styles.passable}>
          <Loader {...props} />
        </View>
      )
    );
  }
  return (
    <Overlay visible={isVisible} label="Loading" isClear>
      <Loader {...props} />
    </Overlay>
  );
}

function Loader({ isSimple = false, isParcel = false }: LoaderProps) {
  return (
    <>
      <View style={styles.disc} />
      {isParcel && !isSimple ? (
        <LoaderArea>
          <HoppingParcel />
        </LoaderArea>
      ) : (
        <ActivityLoaderAnimation useSimpleLoader={isSimple} />
      )}
    </>
  );
}

const SIZE = 128;

const styles = StyleSheet.create({
  passable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  /** Keeps the loader apart from the screen's texts and colours. */
  disc: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: SIZE,
    height: SIZE,
    marginTop: -SIZE / 2,
    marginLeft: -SIZE / 2,
    backgroundColor: colors.white,
    borderRadius: SIZE / 2,
    boxShadow: `0 2px 12px ${colors.black}1A`,
  },
});
