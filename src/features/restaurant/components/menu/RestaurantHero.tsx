/*
 * Draws the banner at the top of a restaurant: its picture or a food icon, a gradient over the
 * lower part, and a closure text on top when there is one. The layers are painted in the order
 * they are written, so the gradient and the closure must come after the picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';

type Props = {
  /**
   * Null, undefined and an empty string all lead to the icon.
   */
  picture: string | number | null | undefined;
  /** Text over the picture while the restaurant is closed. */
  closure?: string;
};

export function RestaurantHero({ picture, closure }: Props) {
  // The placeholder image is the fallback of a picture that was given; without a picture, Picture
  // is not mounted at all.
  return (
    <View style={styles.hero}>
      {picture ? (
        <Picture
          source={picture}
          fallback={restPlaceholder}
          priority="high"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Icon name="food" size={52} color={colors.white} />
      )}
      <LinearGradient colors={['transparent', `${colors.black}73`]} style={styles.shade} />
      {closure && (
        <View style={styles.closure}>
          <CustomText style={styles.closureText}>{closure}</CustomText>
        </View>
      )}
    </View>
  );
}

/**
 * The two digits after colors.black are a hex alpha, so that colour must stay a six-digit hex
 * string: 80 is 128 / 255, about 50%.
 */
const styles = StyleSheet.create({
  hero: {
    height: 220,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.placeholder,
    overflow: 'hidden',
  },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '60%' },
  closure: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    paddingHorizontal: 24,
    paddingBottom: 20,
    backgroundColor: `${colors.black}80`,
  },
  closureText: {
    color: colors.white,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.lg,
    textAlign: 'center',
  },
});
