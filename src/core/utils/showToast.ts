import Toast from 'react-native-toast-message';

export type ToastType = 'success' | 'error' | 'info';

export function showToast(type: ToastType, text1: string, text2?: string, visibilityTime = 2000): void {
  Toast.show({ type, text1, text2, visibilityTime, position: 'top' });
}
