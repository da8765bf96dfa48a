import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { pickImageFromGallery } from '../../pickImageFromGallery';
import { PictureBox } from '../PictureBox';
import type { PaymentChoices } from './paymentChoices';

type Props = { choices: PaymentChoices; onChange: (changed: Partial<PaymentChoices>) => void };

/** By which the staff finds the customer's car. */
export function CarDetails({ choices: { carNo, carBrand }, onChange }: Props) {
  return (
    <Section
      title="Car Details"
      hint="Provide your car plate and brand so our team can locate and drop off your parcel easily."
    >
      <CustomTextInput
        placeholder="Car Plate (e.g. WXY 1234)"
        inputColor={colors.card}
        autoCapitalize="characters"
        maxLength={12}
        value={carNo}
        onChangeText={(text) => onChange({ carNo: text.toUpperCase() })}
      />
      <CustomTextInput
        placeholder="Car Brand & Model (e.g. Toyota Vios, Silver)"
        inputColor={colors.card}
        value={carBrand}
        onChangeText={(text) => onChange({ carBrand: text })}
      />
    </Section>
  );
}

/** Without the platform's code, the courier takes nothing back. */
export function ReturnCode({ choices: { returnCode }, onChange }: Props) {
  async function choose() {
    const picture = await pickImageFromGallery();
    if (picture) onChange({ returnCode: picture });
  }

  return (
    <Section
      title="Return QR Code"
      hint="Upload the return QR code from the platform (e.g. Shopee / Lazada) so we can process the return on your behalf."
    >
      <PictureBox uri={returnCode} label="Upload QR Code Image" icon="qrcode-scan" onPress={choose} />
    </Section>
  );
}

function Section({ title, hint, children }: { title: string; hint: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <CustomText style={styles.title}>{title}</CustomText>
      <CustomText style={styles.hint}>{hint}</CustomText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  hint: { color: colors.textMuted, fontSize: fontSizes.sm, lineHeight: 17 },
});
