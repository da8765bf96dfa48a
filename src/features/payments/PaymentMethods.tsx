import { StyleSheet, View } from 'react-native';
import google from '@/assets/visuals/google.png';
import radio from '@/assets/visuals/radio.png';
import radioFilled from '@/assets/visuals/radioFilled.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { Picture } from '@/core/ui/Picture';
import { useAppNavigation } from '@/core/utils/routes';

const METHODS = ['Cash', 'Debit Card / Credit Card', 'FPX Online Banking', 'VuzezuZed'];

/** A fixed list of the payment methods. Nothing can be chosen here: see `choosePaymentMethod`. */
export function PaymentMethods() {
  const navigation = useAppNavigation();
  return (
    <Container>
      <Header heading="Payment Methods" showBackIcon onBackPress={navigation.goBack} />
      <View style={styles.list}>
        {METHODS.map((name, index) => (
          <View key={name} style={styles.row}>
            <Picture source={google} fit="contain" style={styles.picture} />
            <CustomText style={styles.name}>{name}</CustomText>
            <Picture source={index === 0 ? radioFilled : radio} fit="contain" style={styles.radio} />
          </View>
        ))}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: 28, height: 28 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  radio: { width: 22, height: 22 },
});
