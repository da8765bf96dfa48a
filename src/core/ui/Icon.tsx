import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type IconName = ComponentProps<typeof MaterialCommunityIcons>['name'];
export type IonIconName = ComponentProps<typeof Ionicons>['name'];

type Props = { size: number; color: string; style?: StyleProp<TextStyle> } & (
  | { set?: 'material'; name: IconName }
  | { set: 'ion'; name: IonIconName }
);

/** A glyph beside a text or in a labelled button. Screen readers skip it. */
export function Icon({ set, name, ...look }: Props) {
  return set === 'ion' ? (
    <Ionicons aria-hidden name={name} {...look} />
  ) : (
    <MaterialCommunityIcons aria-hidden name={name} {...look} />
  );
}
