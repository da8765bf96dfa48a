import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from './Button';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Icon, type IconName } from './Icon';
import { Picture } from './Picture';

type Props = {
  /** A picture, or the name of an icon, which gets a round ground. */
  picture: number | IconName;
  pictureStyle?: StyleProp<ImageStyle>;
  title: string;
  text?: string;
  button?: { label: string; onPress: () => void };
};

/** Shown instead of content that does not exist, with a hint what to do about it. */
export function EmptyState({ picture, pictureStyle, title, text, button }: Props) {
  return (
    <View style={styles.area}>
      {typeof picture === 'string' ? (
        <View style={styles.ground}>
          <Icon name={picture} size={48} color={colors.primary} />
        </View>
      ) : (
        <Picture source={picture} fit="contain" style={[styles.picture, pictureStyle]} />
      )}
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      {text && <CustomText style={styles.text}>{text}</CustomText>}
      {button && <Button {...button} buttonStyle={styles.button} textStyle={styles.label} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  ground: { ...disc(104, colors.surface), marginBottom: 8 },
  picture: { width: 160, height: 160, marginBottom: 8 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl, textAlign: 'center' },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
  button: {
    width: '70%',
    marginTop: 16,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.primary,
  },
  label: { color: colors.primary },
});
