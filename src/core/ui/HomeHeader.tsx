import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppNavigation } from '@/core/utils/routes';
import { CustomText } from './CustomText';
import { HeaderButton } from './header/HeaderButton';
import { LocationLine } from './header/LocationLine';
import { StepIndicator } from './header/StepIndicator';

type Props = {
  /** Without a title, the delivery address is shown. */
  title?: string;
  /** Buttons on the right, such as `CartButton`. */
  buttons?: ReactNode;
  /** Of a checkout with two steps, which are shown in place of the title. */
  currentStep?: 1 | 2;
  showBackIcon?: boolean;
};

/** White header for the coloured band at the top of a screen. */
export function HomeHeader({ title, buttons, currentStep, showBackIcon = true }: Props) {
  const navigation = useAppNavigation();

  return (
    <View style={styles.row}>
      {showBackIcon && <HeaderButton label="Back" icon="chevron-left" onPress={navigation.goBack} />}
      <View style={styles.middle}>
        {currentStep ? <StepIndicator currentStep={currentStep} /> : <Heading title={title} />}
      </View>
      {currentStep ? <View style={styles.spacer} /> : buttons}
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
