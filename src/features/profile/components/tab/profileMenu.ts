import type { IconName } from '@/core/ui/Icon';

/** `name` is also the key of the option's text and of its action in `useOptionActions`. */
const general = [
  { name: 'editProfile', icon: 'pencil-outline' },
  { name: 'myOrder', icon: 'package-variant' },
  { name: 'favourite', icon: 'heart-outline' },
  { name: 'address', icon: 'map-marker-outline' },
  { name: 'eInvoice', icon: 'file-document-outline' },
  { name: 'termsPolicies', icon: 'shield-check-outline' },
  { name: 'promotion', icon: 'tag-outline' },
  { name: 'inviteFriends', icon: 'share-variant-outline' },
] as const satisfies Option[];

const appSettings = [
  { name: 'helpSupport', icon: 'headphones' },
  { name: 'language', icon: 'translate' },
  { name: 'rateUs', icon: 'star-outline' },
  { name: 'faq', icon: 'format-list-bulleted' },
  { name: 'deleteAccount', icon: 'alert-outline' },
] as const satisfies Option[];

type Option = { name: string; icon: IconName };
type MenuOption = (typeof general | typeof appSettings)[number];
export type OptionName = MenuOption['name'];
type Category = { title: 'general' | 'appSettings'; options: MenuOption[] };

const guestOptions: OptionName[] = ['helpSupport', 'inviteFriends', 'language', 'termsPolicies'];
/** Food is not delivered in Brunei. */
const notInBrunei: OptionName[] = ['favourite', 'address'];

export function profileMenu({ isGuest, isBrunei }: { isGuest: boolean; isBrunei: boolean }): Category[] {
  if (isGuest) {
    const all = [...general, ...appSettings];
    const options = guestOptions.flatMap((wanted) => all.filter(({ name }) => name === wanted));
    return [{ title: 'general', options }];
  }
  return [
    { title: 'general', options: general.filter(({ name }) => !isBrunei || !notInBrunei.includes(name)) },
    { title: 'appSettings', options: [...appSettings] },
  ];
}
