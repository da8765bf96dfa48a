import type { KeyboardTypeOptions } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';

/** React Native's types lack it. */
const PLAIN_DIGITS: string = 'ascii-capable-number-pad';

/**
 * For phone numbers, codes and whole amounts. On iOS, "number-pad" would show the digits of the phone's language, such
 * as Arabic ones. Android does not know the other keyboard, and would show letters.
 */
export const digitKeyboard = (platformVariant === 'ios' ? PLAIN_DIGITS : 'number-pad') as KeyboardTypeOptions;
