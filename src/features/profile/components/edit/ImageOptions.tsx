import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { Icon } from '@/core/ui/Icon';
import { captureImage, chooseImages } from '@/core/utils/photos';
import { ProfileCategory } from '../../ProfileCategory';
import { ProfileOption } from '../../ProfileOption';

type Props = { onImageSelected: (uri: string) => void };

/** Where a picture comes from, as content of the app's bottom sheet. */
export function ImageOptions({ onImageSelected }: Props) {
  const report = (uri: string | null | undefined) => {
    if (uri) onImageSelected(uri);
  };
  return (
    <View style={styles.sheet}>
      <ProfileCategory title="Actions">
        <ProfileOption
          icon={<Icon name="camera-outline" size={20} color={colors.muted} />}
          title="Capture Photo"
          onPress={() => captureImage().then(report)}
        />
        <ProfileOption
          icon={<Icon name="image-outline" size={20} color={colors.muted} />}
          title="Choose from Gallery"
          isLast
          onPress={() => chooseImages(1).then(([uri]) => report(uri))}
        />
      </ProfileCategory>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { padding: 16 } });
