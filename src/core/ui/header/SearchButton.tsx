import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '../CustomText';
import { Icon } from '../Icon';
import { Press } from '../Press';

/** Looks like a search field and opens a search. For the coloured band below a `HomeHeader`. */
export function SearchButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.search}>
      <Icon name="magnify" size={20} color={colors.white} />
      <CustomText numberOfLines={1} style={styles.label}>
        {label}
      </CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    marginTop: 8,
    marginHorizontal: 16,
    paddingHorizontal: 14,
    backgroundColor: `${colors.white}33`,
    borderRadius: borderRadius.xl,
  },
  label: { flex: 1, color: colors.white, fontSize: fontSizes.base },
});
