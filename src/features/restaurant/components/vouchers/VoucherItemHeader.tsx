import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors } from '@/core/config/theme';
import { Header } from '@/core/ui/Header';
import { Picture } from '@/core/ui/Picture';
import { useAppNavigation } from '@/core/utils/routes';
import { DiscountCard } from './DiscountCard';

type Props = { headerImage: string | null; discount: ComponentProps<typeof DiscountCard>['discount'] };

export function VoucherItemHeader({ headerImage, discount }: Props) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.header}>
      {headerImage && <Picture source={headerImage} style={StyleSheet.absoluteFill} />}
      <View style={{ marginTop: top }}>
        <Header showBackIcon onBackPress={navigation.goBack} iconStyle={styles.back} />
        <View style={styles.card}>
          <DiscountCard discount={discount} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    // Below the status bar of some iPhones, the card needs more.
    minHeight: 220,
    backgroundColor: colors.skeletonDark,
    borderBottomLeftRadius: borderRadius['3xl'],
    borderBottomRightRadius: borderRadius['3xl'],
    overflow: 'hidden',
  },
  back: {
    width: 34,
    height: 34,
    marginLeft: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderRadius: borderRadius.lg,
  },
  card: { margin: 16 },
});
