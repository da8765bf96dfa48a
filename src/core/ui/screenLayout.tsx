import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, useContext } from 'react';
import { IsInFront } from '@/core/platform/IsInFront';
import { CrashBoundary } from './CrashBoundary';

/** For `screenLayout` of every navigator: a screen that crashes does not take the others with it. */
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
