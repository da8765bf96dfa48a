import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { ActivityLoaderAnimation } from './ActivityLoaderAnimation';
import { CustomText } from './CustomText';
import { HoppingParcel } from './HoppingParcel';
import { LoaderArea } from './LoaderArea';
import { Overlay } from './Overlay';
import { Press } from './Press';
import { ignoreTapsForAMoment } from './WindowTop';

type LoaderProps = { isSimple?: boolean; isParcel?: boolean };

type Props = LoaderProps & {
  isVisible: boolean;
  /** For requests that may be interrupted, such as for a price: the screen goes on working, and so does Back. */
  canLeave?: boolean;
  /** Leaves the screen while the request goes on. Offered once it takes long, such as an upload. */
  onLeave?: () => void;
};

const LONG_MS = 5000;

/** Covers the screen with a loader while a request runs that must not be interrupted or repeated. */
export function ActivityModal({ isVisible, canLeave = false, onLeave, ...props }: Props) {
  const takesLong = useTakesLong(isVisible && onLeave !== undefined);
  if (canLeave) {
    return (
      isVisible && (
        <View style={styles.passable}>
          <Loader {...props} />
        </View>
      )
    );
  }
  const leave = takesLong ? onLeave : undefined;
  return (
    <Overlay visible={isVisible} label="Loading" isClear onRequestClose={leave}>
      <Loader {...props} />
      {leave && (
        <Press onPress={leave} style={styles.back}>
          <CustomText style={styles.backText}>Go Back</CustomText>
        </Press>
      )}
    </Overlay>
  );
}

function useTakesLong(isRunning: boolean): boolean {
  const [takesLong, setTakesLong] = useState(false);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => {
      ignoreTapsForAMoment();
      setTakesLong(true);
    }, LONG_MS);
    return () => {
      clearTimeout(timer);
      setTakesLong(false);
    };
  }, [isRunning]);
  return takesLong;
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
  back: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    // Above the loader's area.
    zIndex: 2,
    marginTop: SIZE / 2 + 16,
    paddingHorizontal: 24,
    paddingVertical: 12,
    backgroundColor: colors.white,
    borderRadius: borderRadius.full,
    boxShadow: `0 2px 12px ${colors.black}1A`,
  },
  backText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
