import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import type { User } from '@/core/store/records';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { getInitials } from '@/core/utils/words';
import { Avatar } from '../Avatar';
import { ImageOptions } from './ImageOptions';

type Props = {
  user: User;
  /** A new picture on the device that is not uploaded yet. */
  picked: string | null;
  onPick: (uri: string) => void;
};

export function ProfilePicture({ user, picked, onPick }: Props) {
  function pick(uri: string) {
    onPick(uri);
    BottomSheetUtils.hide();
  }

  function chooseSource() {
    BottomSheetUtils.show({
      header: <SheetHeader title="Profile Image" />,
      content: <ImageOptions onImageSelected={pick} />,
      snapPoints: ['50%', '75%'],
    });
  }

  return (
    <Press aria-label="Profile Image" onPress={chooseSource} style={styles.button}>
      <Avatar picture={picked ?? user.profileUrl} initials={getInitials(user.name)} size={96} />
      <View style={styles.badge}>
        <Icon name="pencil" size={14} color={colors.white} />
      </View>
    </Press>
  );
}

const BADGE = 28;

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginBottom: 16 },
  badge: {
    ...disc(BADGE, colors.primary),
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: 2,
    borderColor: colors.white,
  },
});
