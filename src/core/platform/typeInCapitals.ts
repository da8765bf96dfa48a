import type { TextInput } from 'react-native';

/** Nothing to do: the phone's keyboard has capital letters when `autoCapitalize` asks for them. */
export function typeInCapitals(_input: TextInput | null): void {}
