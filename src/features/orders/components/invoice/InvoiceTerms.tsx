import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

export function InvoiceTerms() {
  return (
    <View style={styles.band}>
      <CustomText role="heading" style={styles.title}>
        Notice
      </CustomText>
      {TERMS.map((text) => (
        <CustomText key={text} style={styles.text}>
          {text}
        </CustomText>
      ))}
    </View>
  );
}

const TERMS = [
  'By filling out the required fields and selecting "Submit Request," you agree to the following terms:',
  '1. You are formally requesting the issuance of an e-invoice in compliance with the Income Tax Act 1967 and the applicable regulations set by the Inland Revenue Board of Malaysia ("IRBM").',
  '2. You confirm that the fields indicated as mandatory above are completed truthfully and accurately;',
  '3. You authorize Zavito Sdn. Bhd. ("Zavito") to collect, manage, and disclose the submitted information to the IRBM, as legally mandated by the Income Tax Act 1967 and associated IRBM directives.',
  '4. You release Zavito from any liability for damages or losses incurred by you or any third party due to inaccuracies, omissions, processing delays, or other issues stemming from this request or the content of the generated e-invoice.',
];

const styles = StyleSheet.create({
  band: { padding: 16, gap: 12, backgroundColor: colors.card },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  text: { color: colors.muted, fontSize: fontSizes.sm, lineHeight: 18 },
});
