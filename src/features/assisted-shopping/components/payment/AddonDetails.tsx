import { colors } from '@/core/config/theme';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { pickImageFromGallery } from '../../pickImageFromGallery';
import { PictureBox } from '../PictureBox';
import { Question } from '../Question';
import type { PaymentChoices } from './paymentChoices';

type Props = { choices: PaymentChoices; onChange: (changed: Partial<PaymentChoices>) => void };

/** By which the staff finds the customer's car. */
export function CarDetails({ choices: { carNo, carBrand }, onChange }: Props) {
  return (
    <Question
      title="Car Details"
      hint="Provide your car plate and brand so our team can locate and drop off your parcel easily."
    >
      <CustomTextInput
        placeholder="Car Plate (e.g. WXY 1234)"
        inputColor={colors.card}
        autoCapitalize="characters"
        maxLength={12}
        value={carNo}
        onChangeText={(text) => onChange({ carNo: text })}
      />
      <CustomTextInput
        placeholder="Car Brand & Model (e.g. Toyota Vios, Silver)"
        inputColor={colors.card}
        value={carBrand}
        onChangeText={(text) => onChange({ carBrand: text })}
      />
    </Question>
  );
}

/** Without the platform's code, the courier takes nothing back. */
export function ReturnCode({ choices: { returnCode }, onChange }: Props) {
  async function choose() {
    const picture = await pickImageFromGallery();
    if (picture) onChange({ returnCode: picture });
  }

  return (
    <Question
      title="Return QR Code"
      hint="Upload the return QR code from the platform (e.g. Shopee / Lazada) so we can process the return on your behalf."
    >
      <PictureBox uri={returnCode} label="Upload QR Code Image" icon="qrcode-scan" onPress={choose} />
    </Question>
  );
}
