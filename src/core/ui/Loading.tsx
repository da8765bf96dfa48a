import { View, type ViewProps } from 'react-native';

/** Goes around a loader or skeletons, so that screen readers find something there. */
export function Loading(props: ViewProps) {
  return <View accessible role="progressbar" aria-label="Loading" {...props} />;
}
