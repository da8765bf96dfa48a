/*
 * Shows the certificates of a provider as a row of small cards that scrolls sideways. It loads
 * them itself from the provider's id, so the page around it only has to place it. A certificate
 * without a picture gets an icon on a plain square of the same size, which keeps the names in
 * line.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { useGetProviderCertificationsQuery } from '../../servicesApi';

export function Certifications({ providerId }: { providerId: number }) {
  const { data: certificates = [] } = useGetProviderCertificationsQuery(providerId);
  // This also holds while loading and after a failure: the section, title included, appears only
  // once there is a certificate to show.
  if (certificates.length === 0) return null;
  return (
    <View>
      <View style={styles.title}>
        <SectionTitle title="Certifications" />
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {certificates.map(({ id, name, imageURL }) => (
          <View key={id} style={styles.card}>
            {imageURL ? (
              <Picture source={imageURL} style={styles.picture} />
            ) : (
              <View style={[styles.picture, styles.noPicture]}>
                <Icon name="certificate" size={32} color={colors.textMuted} />
              </View>
            )}
            <CustomText numberOfLines={2} style={styles.name}>
              {name}
            </CustomText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The card and its picture share this width, so a long name wraps below the picture and is cut
 * after two lines.
 */
const SIZE = 96;

const styles = StyleSheet.create({
  title: { paddingHorizontal: 24 },
  row: { gap: 12, paddingHorizontal: 24 },
  card: { width: SIZE, gap: 6 },
  picture: { width: SIZE, height: SIZE, borderRadius: borderRadius.xl },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.card },
  name: { color: colors.textMain, fontSize: fontSizes.xs, textAlign: 'center' },
});
