import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { Icon } from './Icon';
import { ProfileCategory } from './ProfileCategory';
import { ProfileOption } from './ProfileOption';

type Props = { onCapture: () => void; onChoose: () => void };

/** Lets the user choose between camera and gallery, as content of the bottom sheet. */
export function PhotoSources({ onCapture, onChoose }: Props) {
  return (
    <View style={styles.sheet}>
      <ProfileCategory title="Actions">
        <ProfileOption
          icon={<Icon name="camera-outline" size={20} color={colors.muted} />}
          title="Capture Photo"
          onPress={onCapture}
        />
        <ProfileOption
          icon={<Icon name="image-outline" size={20} color={colors.muted} />}
          title="Choose from Gallery"
          isLast
          onPress={onChoose}
        />
      </ProfileCategory>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { padding: 16 } });
