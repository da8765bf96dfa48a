import { useFonts } from 'expo-font';
import bold from '@/assets/fonts/Nunito-Bold.ttf';
import extraBold from '@/assets/fonts/Nunito-ExtraBold.ttf';
import medium from '@/assets/fonts/Nunito-Medium.ttf';
import regular from '@/assets/fonts/Nunito-Regular.ttf';
import semiBold from '@/assets/fonts/Nunito-SemiBold.ttf';
import icons from '@/assets/icons/icons.ttf';
import './emojiFont';

/** True once the fonts are loaded, or have failed to load: the system's font does too. */
export function useAppFonts(): boolean {
  const [loaded, error] = useFonts({
    'Nunito-Regular': regular,
    'Nunito-Medium': medium,
    'Nunito-SemiBold': semiBold,
    'Nunito-Bold': bold,
    'Nunito-ExtraBold': extraBold,
    Icons: icons,
  });
  return loaded || error !== null;
}
