import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { formatNumber, ringgit } from '@/core/utils/money';
import type { MenuTag } from '../../types';
import { TagChip } from './TagChip';

type Props = {
  name: string;
  description: string;
  menuTags: MenuTag[];
  /** The lowest price of the dish. */
  price: number;
  soldCount: number | undefined;
};

export function MenuItemNeccessaryDetails({ name, description, menuTags, price, soldCount }: Props) {
  const t = useTranslate();
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <CustomText role="heading" style={styles.name}>
          {name}
        </CustomText>
        {description ? <CustomText style={styles.quiet}>{description}</CustomText> : null}
        {menuTags.length > 0 && (
          <View style={styles.tags}>
            {menuTags.map((tag) => (
              <TagChip key={tag.name} tag={tag} />
            ))}
          </View>
        )}
      </View>
      <View style={styles.right}>
        <CustomText style={styles.price}>{ringgit(price)}</CustomText>
        <CustomText style={styles.quiet}>{t('menuItemNeccessaryDetails.minPrice')}</CustomText>
        <CustomText style={styles.quiet}>
          {formatNumber(soldCount || 0)} {t('menuItemNeccessaryDetails.sold')}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  left: { flex: 1, gap: 6 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  quiet: { color: colors.textMuted, fontSize: fontSizes.sm },
  tags: { marginTop: 2, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  right: { alignItems: 'flex-end', gap: 2 },
  price: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.xl },
});
