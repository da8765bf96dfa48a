import type { ReactElement, ReactNode } from 'react';
import { colors } from '@/core/config/theme';
import { Icon, type IconName } from './Icon';
import { screenLayout } from './screenLayout';

/** What the tab bars of all areas have in common. */
export const areaTabs = {
  screenLayout,
  screenOptions: { headerShown: false, tabBarHideOnKeyboard: true },
} as const;

/** Options of one tab. `decorate` can put a badge on its icon. */
export const areaTab = (
  title: string,
  icon: IconName,
  decorate: (icon: ReactElement) => ReactNode = (plain) => plain,
) => ({
  title,
  tabBarIcon: ({ focused }: { focused: boolean }) =>
    decorate(<Icon name={icon} size={22} color={focused ? colors.primary : colors.barIcon} />),
});
