import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppNavigation } from '@/core/utils/routes';
import { CustomText } from './CustomText';
import { CartButton } from './header/CartButton';
import { HeaderButton } from './header/HeaderButton';
import { LocateButton } from './header/LocateButton';
import { LocationLine } from './header/LocationLine';
import { StepIndicator } from './header/StepIndicator';

type Props = {
  /** Without a title, the delivery address is shown. */
  title?: string;
  /** The screen that shows it. Decides the buttons on the right. */
  screen?: string;
  /** Step 1 or 2 of a checkout. */
  currentStep?: number;
  showBackIcon?: boolean;
};

/** Buttons on the right, by screen. Other screens have none. */
const controls: Record<string, ReactElement> = {
  exploreRestaurants: <CartButton />,
  foodCategory: (
    <>
      <SearchButton />
      <CartButton />
    </>
  ),
  services: <LocateButton />,
};

/** White header for the coloured band at the top of a screen. */
export function HomeHeader({
  title,
  screen = 'exploreRestaurants',
  currentStep = 1,
  showBackIcon = true,
}: Props) {
  const navigation = useAppNavigation();
  const isCheckout = screen === 'preCheckout' || screen === 'serviceCheckout';

  return (
    <View style={styles.row}>
      {showBackIcon && <HeaderButton label="Back" icon="chevron-left" onPress={navigation.goBack} />}
      <View style={styles.middle}>
        {isCheckout ? <StepIndicator currentStep={currentStep} /> : <Heading title={title} />}
      </View>
      {isCheckout ? <View style={styles.spacer} /> : controls[screen]}
    </View>
  );
}

function Heading({ title }: Pick<Props, 'title'>) {
  if (!title) return <LocationLine />;
  return (
    <CustomText role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </CustomText>
  );
}

function SearchButton() {
  const navigation = useAppNavigation();
  return <HeaderButton label="Search" icon="magnify" onPress={() => navigation.navigate('Search')} />;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 4,
    paddingHorizontal: 8,
  },
  middle: { flex: 1, paddingHorizontal: 8 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  /** As wide as the back button, to centre the steps. */
  spacer: { width: 40 },
});
