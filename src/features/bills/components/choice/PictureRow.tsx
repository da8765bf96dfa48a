import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';

type Props = { picture: string; name: string; detail?: string; isRound?: boolean; onPress: () => void };

/** A country or provider to choose. */
export function PictureRow({ picture, name, detail, isRound = false, onPress }: Props) {
  return (
    <Press onPress={onPress} style={styles.row}>
      <Picture
        source={picture}
        fit={isRound ? 'cover' : 'contain'}
        style={[styles.picture, isRound && styles.round]}
      />
      <CustomText style={styles.name}>
        {name.toUpperCase()}
        {detail && <CustomText style={styles.detail}>{` ${detail}`}</CustomText>}
      </CustomText>
      <Icon name="chevron-right" size={22} color={colors.placeholder} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  picture: { width: 44, height: 44 },
  round: { borderRadius: 22 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  detail: { fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
