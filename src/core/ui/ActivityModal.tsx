import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { ActivityLoaderAnimation } from './ActivityLoaderAnimation';
import { HoppingParcel } from './HoppingParcel';
import { LoaderArea } from './LoaderArea';
import { Overlay } from './Overlay';

type Props = { isVisible: boolean; isSimple?: boolean; isParcel?: boolean };

/** Covers the screen with a loader while a request runs that must not be interrupted or repeated. */
export function ActivityModal({ isVisible, isSimple = false, isParcel = false }: Props) {
  return (
    <Overlay visible={isVisible} label="Loading" isClear>
      <View style={styles.disc} />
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

const SIZE = 128;

const styles = StyleSheet.create({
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
