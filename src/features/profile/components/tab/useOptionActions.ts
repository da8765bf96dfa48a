import { FAQ_PAGE, TERMS_PAGE } from '@/core/config/settings';
import { useTranslate } from '@/core/i18n/useTranslate';
import { openWebLink } from '@/core/platform/links';
import { useAppSelector } from '@/core/store/store';
import { openWhatsApp } from '@/core/utils/phoneApps';
import { RatingService } from '@/core/utils/RatingService';
import { useAppNavigation } from '@/core/utils/routes';
import { shareReferralLinkSimple } from '@/core/utils/sharing';
import { showError } from '@/core/utils/showError';
import type { OptionName } from './profileMenu';

/** What the options of the menu do. `Profile` itself deletes the account. */
export function useOptionActions(): Record<Exclude<OptionName, 'deleteAccount'>, () => void> {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const supportNumber = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);

  return {
    editProfile: () => navigation.navigate('EditProfile'),
    myOrder: () => navigation.navigate('MyOrders'),
    favourite: () => navigation.navigate('Favourite'),
    address: () => navigation.navigate('Address'),
    eInvoice: () => navigation.navigate('RequestedInvoices'),
    promotion: () => navigation.navigate('Discounts'),
    language: () => navigation.navigate('ChangeLanguage'),
    faq: () => navigation.navigate('WebViewScreen', { url: FAQ_PAGE, title: 'FAQ & Feedback' }),
    termsPolicies: () => openWebLink(TERMS_PAGE).catch(() => showError(t('profile.termsError.message'))),
    inviteFriends: () => user && shareReferralLinkSimple(user),
    helpSupport: () => supportNumber && openWhatsApp(supportNumber),
    rateUs: () => RatingService.openStoreListing(),
  };
}
