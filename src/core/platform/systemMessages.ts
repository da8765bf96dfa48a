// biome-ignore lint/correctness/useReactNativePlatformComponents: its one use is for Android alone
import { Alert, ToastAndroid } from 'react-native';
import type { AlertButton } from './types';

/** It cannot be closed by a tap outside. */
export function showSystemAlert(title: string, message: string, buttons: AlertButton[]): void {
  Alert.alert(title, message, buttons);
}

/** Android only: iOS has no such message, callers show a toast there. */
export function showShortMessage(text: string): void {
  ToastAndroid.show(text, ToastAndroid.LONG);
}
