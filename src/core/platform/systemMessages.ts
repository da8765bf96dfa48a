// biome-ignore lint/correctness/useReactNativePlatformComponents: its one use is for Android alone
import { Alert, ToastAndroid } from 'react-native';
import type { AlertButton } from './types';

/** A tap outside does not close it. */
export function showSystemAlert(title: string, message: string, buttons: AlertButton[]): void {
  Alert.alert(title, message, buttons);
}

/** For Android only: iOS has no such message, there the caller raises the app's own toast. */
export function showShortMessage(text: string): void {
  ToastAndroid.show(text, ToastAndroid.LONG);
}
