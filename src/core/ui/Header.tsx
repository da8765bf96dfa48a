import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { Press } from './Press';

type Props = {
  heading?: string;
  showBackIcon?: boolean;
  onBackPress?: () => void;
  RightComponent?: ReactNode;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

export function Header({
  heading,
  showBackIcon = false,
  onBackPress,
  RightComponent,
  iconColor = colors.muted,
  style,
  headingStyle,
  iconStyle,
}: Props) {
  return (
    <View style={[styles.row, style]}>
      {showBackIcon && (
        <Press aria-label="Back" hitSlop={8} onPress={onBackPress} style={[styles.back, iconStyle]}>
          <Icon name="chevron-left" size={24} color={iconColor} />
        </Press>
      )}
      <CustomText
        role={heading ? 'heading' : undefined}
        numberOfLines={1}
        style={[styles.heading, headingStyle]}
      >
        {heading}
      </CustomText>
      {RightComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 40,
    marginTop: platformVariant === 'android' ? 8 : 0,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
  },
  back: { marginLeft: -8, marginRight: 8 },
  heading: {
    flex: 1,
    marginRight: 8,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes['2xl'],
  },
});
