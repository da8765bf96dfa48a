import { useIsFocused, useNavigation } from '@react-navigation/native';
import { createContext, type ReactElement, useContext } from 'react';
import { CrashBoundary } from './CrashBoundary';

/** Whether the screen around is the one in sight. Its overlays wait while another one covers it. */
export const IsInFront = createContext(true);

/** For every navigator: a screen that crashes takes no other one along. */
export const screenLayout = ({ children }: { children: ReactElement }) => <Screen>{children}</Screen>;

function Screen({ children }: { children: ReactElement }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isInFront = useContext(IsInFront) && isFocused;
  return (
    <CrashBoundary onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
      <IsInFront value={isInFront}>{children}</IsInFront>
    </CrashBoundary>
  );
}
