import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import fire from '@/assets/visuals/fire.png';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Pulse } from '@/core/ui/Pulse';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';
import { useGetServiceCategoriesQuery } from '../../servicesApi';

/** Stands for the popular services of all categories. */
const popular = { id: 0, name: 'POPULAR', iconURL: fire };

type Props = { selectedId: number | undefined; onSelect: (categoryId: number) => void };

export function CategoryRail({ selectedId, onSelect }: Props) {
  const { data: categories = [], isLoading } = useGetServiceCategoriesQuery();
  if (isLoading) {
    return (
      <Repeat times={5}>
        <Pulse style={styles.entry}>
          <Skeleton style={styles.bar} />
        </Pulse>
      </Repeat>
    );
  }
  return (
    <FlashList
      data={[popular, ...categories]}
      extraData={selectedId}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      renderItem={({ item: { id, name, iconURL } }) => (
        <Press
          aria-selected={id === selectedId}
          onPress={() => onSelect(id)}
          style={[styles.entry, id === selectedId && styles.selected]}
        >
          <Picture source={iconURL} fallback={serviceImage} style={styles.icon} />
          <CustomText numberOfLines={2} style={[styles.name, id === popular.id && styles.popular]}>
            {name.toUpperCase()}
          </CustomText>
        </Press>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 12, paddingLeft: 8 },
  entry: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderTopLeftRadius: borderRadius['2xl'],
    borderBottomLeftRadius: borderRadius['2xl'],
  },
  selected: { backgroundColor: colors.card },
  icon: { width: 18, height: 18 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.xs },
  popular: { color: colors.servicesPrimary },
  bar: { flex: 1, height: 18 },
});
