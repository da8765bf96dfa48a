/*
 * Takes the height from the nearest safe area provider, which must be mounted above.
 */
import { useSafeAreaFrame } from 'react-native-safe-area-context';

export const useWindowHeight = (): number => useSafeAreaFrame().height;
