import { ScrollView, StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Pulse } from '@/core/ui/Pulse';
import { Repeat } from '@/core/ui/Repeat';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { Skeleton } from '@/core/ui/Skeleton';
import type { useGetSubcategories } from '../../servicesApi';

/** What a category has to offer. The icons can't be pressed. */
export function Subcategories({ query }: { query: ReturnType<typeof useGetSubcategories> }) {
  const { data: subcategories = [], isLoading } = query;
  return (
    <>
      <SectionTitle title="Subcategories" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {isLoading && (
          <Repeat times={5}>
            <Pulse style={styles.item}>
              <Skeleton style={styles.icon} />
              <Skeleton style={styles.nameBar} />
            </Pulse>
          </Repeat>
        )}
        {subcategories.map(({ id, name, iconURL }) => (
          <View key={id} style={styles.item}>
            <Picture source={iconURL} fallback={serviceImage} style={styles.icon} />
            <CustomText numberOfLines={2} style={styles.name}>
              {name}
            </CustomText>
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const ICON = 60;

const styles = StyleSheet.create({
  /** Reaches the edges of the screen. */
  strip: { marginHorizontal: -16, marginBottom: 16 },
  row: { gap: 12, paddingHorizontal: 16 },
  item: { width: 76, alignItems: 'center', gap: 6 },
  icon: { width: ICON, height: ICON, borderRadius: ICON / 2 },
  name: { color: colors.textMain, fontSize: fontSizes.xs, textAlign: 'center' },
  nameBar: { width: 56, height: 12 },
});
