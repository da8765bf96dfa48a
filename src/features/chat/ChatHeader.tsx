import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import help from '@/assets/visuals/help.png';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { openWhatsApp } from '@/core/utils/phoneApps';
import { useAppNavigation } from '@/core/utils/routes';

type Props = {
  /** Missing until it is known. */
  partner?: { name?: string | null; photo?: string | null };
  /** More buttons, beside the one for help. */
  children?: ReactNode;
};

/** The top of a chat: who is on the other side, and a button to get help. */
export function ChatHeader({ partner, children }: Props) {
  const navigation = useAppNavigation();
  const contact = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);

  return (
    <View style={styles.bar}>
      <Press aria-label="Back" hitSlop={8} onPress={navigation.goBack}>
        <Icon name="chevron-left" size={24} color={colors.muted} />
      </Press>
      {partner ? (
        <Picture source={partner.photo} fallback={person} style={styles.photo} />
      ) : (
        <View style={styles.photo} />
      )}
      <CustomText role="heading" numberOfLines={1} style={styles.name}>
        {partner?.name}
      </CustomText>
      {children}
      <ChatButton label="Help" sign={help} onPress={() => contact && openWhatsApp(contact)} />
    </View>
  );
}

type ButtonProps = { label: string; sign: number; onPress: () => void };

export function ChatButton({ label, sign, onPress }: ButtonProps) {
  return (
    <Press aria-label={label} hitSlop={4} onPress={onPress} style={styles.button}>
      <Picture source={sign} fit="contain" style={styles.sign} />
    </Press>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingVertical: 8 },
  photo: { width: 40, height: 40, backgroundColor: colors.skeletonDark, borderRadius: 20 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  button: disc(40, colors.surfaceDark),
  sign: { width: 22, height: 22 },
});
