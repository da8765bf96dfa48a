import type { ViewStyle } from 'react-native';

/** Style of a round ground with something in its middle, such as an icon. */
export const disc = (size: number, backgroundColor?: string) =>
  ({
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor,
    borderRadius: size / 2,
  }) satisfies ViewStyle;
