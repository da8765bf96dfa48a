import { StyleSheet, View } from 'react-native';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { ringgit } from '@/core/utils/money';
import type { OrderMenuLine } from '@/features/restaurant/types';

type Props = {
  lines: OrderMenuLine[] | undefined;
  /** The lines were removed from the order. */
  areRemoved?: boolean;
};

/** The dishes of a placed order. The checkout has its own list, where they can be changed. */
export function OrderLines({ lines, areRemoved = false }: Props) {
  const t = useTranslate();
  return lines?.map((line, index) => (
    <View key={line.id} style={[styles.line, index > 0 && styles.divided]}>
      <Picture source={line.menuImageURL} fallback={menuPlaceholder} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.name}>
          {line.menuName}
        </CustomText>
        {!!line.optionsName && <CustomText style={styles.detail}>{line.optionsName}</CustomText>}
        {!!line.instructionText && <CustomText style={styles.detail}>{line.instructionText}</CustomText>}
        {!areRemoved && !!line.addons?.length && (
          <View>
            <CustomText style={styles.addonsTitle}>{t('foodOrderDetails.addOns')}</CustomText>
            {line.addons.map(({ addonId, name }) => (
              <CustomText key={addonId} style={styles.detail}>{`+ ${name}`}</CustomText>
            ))}
          </View>
        )}
      </View>
      <View style={styles.amounts}>
        <CustomText style={styles.quantity}>{`${line.quantity}x`}</CustomText>
        <CustomText style={styles.price}>
          {ringgit(areRemoved ? line.price : line.commissionedPrice)}
        </CustomText>
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  divided: { paddingTop: 12, borderTopWidth: 1, borderColor: colors.mutedBorder },
  picture: { width: 56, height: 56, borderRadius: borderRadius.xl },
  texts: { flex: 1, gap: 2, paddingTop: 2 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  detail: { color: colors.textMuted, fontSize: fontSizes.sm },
  addonsTitle: { marginTop: 2, color: colors.muted, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  amounts: { alignItems: 'flex-end', gap: 2, paddingTop: 2 },
  quantity: { color: colors.textMuted, fontSize: fontSizes.sm },
  price: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
