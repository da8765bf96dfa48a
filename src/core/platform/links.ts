import { handleURLCallback } from '@stripe/stripe-react-native';
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking } from 'react-native';
import Share from 'react-native-share';
import { platformVariant } from '@/core/config/platformVariant';
import { isWebLink } from './isWebLink';
import { withSystemScreen } from './systemScreen';
import type { ReviewStore, ShareContent } from './types';

/**
 * Called with the link that started the app, then with every later one, except for those that lead back to the card
 * sheet.
 */
export function onLink(handler: (url: string) => void): () => void {
  Linking.getInitialURL().then((url) => url && handler(url));
  const subscription = Linking.addEventListener('url', async ({ url }) => {
    if (!(await handleURLCallback(url))) handler(url);
  });
  return () => subscription.remove();
}

/** False for all schemes that the app configuration does not list. */
export function canOpenLink(url: string): Promise<boolean> {
  return Linking.canOpenURL(url);
}

export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** For links from messages, orders and forms: opens web pages only. */
export async function openWebLink(url: string): Promise<void> {
  if (!isWebLink(url)) throw new Error('Not a web address');
  await Linking.openURL(url);
}

/** Rejects with 'User did not share' when the user closes the sheet. */
export async function shareOut({ title, message, subject, file }: ShareContent): Promise<void> {
  // On iOS some apps, such as WhatsApp, take only the text of the two.
  const isFileAlone = file !== undefined && platformVariant === 'ios';
  await withSystemScreen(() =>
    Share.open({
      title,
      message: isFileAlone ? undefined : message,
      subject,
      url: file?.uri,
      type: file?.type,
      filename: file?.name,
      failOnCancel: true,
    }),
  );
}

/** Shows the system's rating prompt or, where there is none, the app's page in the store. */
export async function askForReview({ appStoreId, androidPackage, fallbackPage }: ReviewStore): Promise<void> {
  if (await isAvailableAsync()) return requestReview();
  const storePage =
    platformVariant === 'ios'
      ? `itms-apps://apps.apple.com/app/id${appStoreId}?action=write-review`
      : `market://details?id=${androidPackage}`;
  await openLink(storePage).catch(() => openLink(fallbackPage));
}
