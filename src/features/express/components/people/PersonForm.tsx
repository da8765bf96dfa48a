import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { ParcelAddressDetails } from '@/core/store/onDemandParcelSlice';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { ExpressPage } from '@/core/ui/ExpressPage';
import { Icon } from '@/core/ui/Icon';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { shownAddress } from '../parcelPoints';
import { ContactNumberField } from './ContactNumberField';
import { isComplete, isWrongNumber } from './contactNumber';

type Props = {
  /** Where the form's texts are. */
  texts: 'senderDetails' | 'receiverDetails';
  description: string;
  details: ParcelAddressDetails;
  onChange: (details: Partial<ParcelAddressDetails>) => void;
  onNext: () => void;
  /** More fields, below the phone number. */
  children?: ReactNode;
};

const LONGEST_NAME = 15;

/** Name and phone number of the sender or the receiver. The address is changed on the first page. */
export function PersonForm({ texts, description, details, onChange, onNext, children }: Props) {
  const t = useTranslate();
  // A number that was filled in by the app is not marked as a mistake.
  const [isNumberTyped, setIsNumberTyped] = useState(false);

  return (
    <ExpressPage title={t(`express.${texts}.heading`)} description={description}>
      <ScreenScroll contentContainerStyle={styles.fields}>
        <CustomTextInput
          label={t(`express.${texts}.addressDetails`)}
          placeholder={t(`express.${texts}.addressPlaceholder`)}
          value={shownAddress(details)}
          editable={false}
          inputColor={colors.surface}
          leftIcon={<Icon name="map-marker-outline" size={20} color={colors.primary} />}
        />
        <CustomTextInput
          label={t(`express.${texts}.nameLabel`)}
          placeholder={t(`express.${texts}.namePlaceholder`)}
          value={details.name}
          onChangeText={(name) => onChange({ name })}
          maxLength={LONGEST_NAME}
          inputColor={colors.card}
          autoCapitalize="words"
          autoComplete="name"
        />
        <ContactNumberField
          label={t(`express.${texts}.contactLabel`)}
          placeholder={t(`express.${texts}.contactPlaceholder`)}
          error={isNumberTyped && isWrongNumber(details.contactNumber) && t(`express.${texts}.phoneError`)}
          value={details.contactNumber}
          onChange={(contactNumber) => {
            setIsNumberTyped(true);
            onChange({ contactNumber });
          }}
        />
        {children}
      </ScreenScroll>
      <ScreenFooter
        primaryLabel={t(`express.${texts}.next`)}
        disabled={!isComplete(details)}
        onPrimaryPress={onNext}
      />
    </ExpressPage>
  );
}

const styles = StyleSheet.create({ fields: { padding: 20, gap: 8 } });
