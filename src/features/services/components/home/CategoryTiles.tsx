/*
 * Draws the grid of service categories on the home page. The categories come from a cached query,
 * and placeholders of the same tile size stand in during the first load, so the grid doesn't jump.
 * Pressing a tile opens that category with its id and name.
 */
import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';
import { useServicesNavigation } from '@/core/utils/routes';
import { useGetServiceCategoriesQuery } from '../../servicesApi';

/**
 * Seven categories and the "See All" tile fill two rows of four. With 7 categories there is no
 * such tile; with 8 the first seven are shown and the eighth is reached through it.
 */
const SHOWN = 7;

/** The first categories, four in a row. When there are more, the last tile leads to all of them. */
export function CategoryTiles() {
  const navigation = useServicesNavigation();
  // The default covers both loading and a failed request, in which case the grid stays empty.
  const { data: categories = [], isLoading } = useGetServiceCategoriesQuery();

  return (
    <View style={styles.grid}>
      {isLoading && (
        <Repeat times={8}>
          <Pulse style={styles.tile}>
            <Skeleton style={styles.icon} />
            <Skeleton style={styles.nameBar} />
          </Pulse>
        </Repeat>
      )}
      {categories.slice(0, SHOWN).map(({ id, name, iconURL }) => (
        <Press
          key={id}
          onPress={() => navigation.navigate('CategoryDetails', { id, name })}
          style={styles.tile}
        >
          <Picture source={iconURL} fallback={serviceImage} style={styles.icon} />
          <CustomText numberOfLines={2} style={styles.name}>
            {name}
          </CustomText>
        </Press>
      ))}
      {categories.length > SHOWN && (
        <Press onPress={() => navigation.navigate('AllCategories')} style={styles.tile}>
          <View style={[styles.icon, styles.more]}>
            <Icon name="view-grid" size={28} color={colors.servicesPrimary} />
          </View>
          <CustomText style={styles.name}>See All</CustomText>
        </Press>
      )}
    </View>
  );
}

/**
 * A tile is a quarter of the width, which makes the rows of four. The space between tiles is
 * therefore padding inside them: a column gap would push the fourth one to the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 8 },
  tile: { width: '25%', alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  icon: { width: 60, height: 60, borderRadius: borderRadius['2xl'] },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.surfaceDark },
  name: { color: colors.textMain, fontSize: fontSizes.sm, textAlign: 'center' },
  nameBar: { width: 56, height: 14 },
});
