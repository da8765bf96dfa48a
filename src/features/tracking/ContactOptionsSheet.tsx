import { View } from 'react-native';
import { colors } from '@/core/config/theme';
import { commonStyles } from '@/core/ui/commonStyles';
import { Icon } from '@/core/ui/Icon';
import { ProfileCategory } from '@/core/ui/ProfileCategory';
import { ProfileOption } from '@/core/ui/ProfileOption';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { openDialer, openWhatsApp } from '@/core/utils/phoneApps';

type Option = 'WhatsApp' | 'Phone';
type Props = { phoneNumber: string; onOption: (title: Option, phoneNumber: string) => void };

/** Choice between WhatsApp and a call. */
function ContactOptionsSheet({ phoneNumber, onOption }: Props) {
  return (
    <View style={commonStyles.ph16}>
      <ProfileCategory title="Actions">
        <ProfileOption
          icon={<Icon name="whatsapp" size={20} color={colors.success} />}
          title="WhatsApp"
          onPress={() => onOption('WhatsApp', phoneNumber)}
        />
        <ProfileOption
          icon={<Icon name="phone" size={20} color={colors.primary} />}
          title="Phone"
          isLast
          onPress={() => onOption('Phone', phoneNumber)}
        />
      </ProfileCategory>
    </View>
  );
}

/** Opens the choice in the bottom sheet, then the chosen app. No screen uses it yet. */
export function showContactOptions(phoneNumber: string): void {
  const open = (title: Option) => {
    BottomSheetUtils.hide();
    if (title === 'WhatsApp') openWhatsApp(phoneNumber);
    else openDialer(phoneNumber);
  };
  BottomSheetUtils.show({
    header: <SheetHeader title="Contact Options" />,
    content: <ContactOptionsSheet phoneNumber={phoneNumber} onOption={open} />,
    snapPoints: ['50%'],
  });
}
