import { StyleSheet, View } from 'react-native';
import help from '@/assets/visuals/help.png';
import phone from '@/assets/visuals/phone.png';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { openDialer, openWhatsApp } from '@/core/utils/phoneApps';
import { useAppNavigation } from '@/core/utils/routes';
import type { OrderChatInfo } from '../types';

type Props = { info: OrderChatInfo | null | undefined };

/** The chat's header: the rider, and buttons to call and to get help. */
export function RiderHeader({ info }: Props) {
  const navigation = useAppNavigation();
  const contact = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);

  return (
    <View style={styles.bar}>
      <Press aria-label="Back" hitSlop={8} onPress={navigation.goBack}>
        <Icon name="chevron-left" size={24} color={colors.muted} />
      </Press>
      {info ? (
        <Picture source={info.riderProfileImage} fallback={person} style={styles.photo} />
      ) : (
        <View style={styles.photo} />
      )}
      <CustomText role="heading" numberOfLines={1} style={styles.name}>
        {info?.riderName.toUpperCase()}
      </CustomText>
      <Press
        aria-label="Call the rider"
        hitSlop={4}
        onPress={() => info?.riderPhone && openDialer(info.riderPhone)}
        style={styles.button}
      >
        <Picture source={phone} fit="contain" style={styles.sign} />
      </Press>
      <Press
        aria-label="Help"
        hitSlop={4}
        onPress={() => contact && openWhatsApp(contact)}
        style={styles.button}
      >
        <Picture source={help} fit="contain" style={styles.sign} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingVertical: 8 },
  photo: { width: 40, height: 40, backgroundColor: colors.skeletonDark, borderRadius: 20 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surfaceDark,
    borderRadius: 20,
  },
  sign: { width: 22, height: 22 },
});
