import type { KeyboardTypeOptions } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';

/** React Native's types lack it. */
const PLAIN_DIGITS: string = 'ascii-capable-number-pad';

/**
 * For phone numbers, codes and whole amounts. On iOS, "number-pad" has the digits of the customer's language. Android
 * would open letters for the other one.
 */
export const digitKeyboard = (platformVariant === 'ios' ? PLAIN_DIGITS : 'number-pad') as KeyboardTypeOptions;
