import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { bookingsTab } from '@/core/utils/bookingsTab';
import { useServicesNavigation } from '@/core/utils/routes';

export function ReportConfirmation() {
  const navigation = useServicesNavigation();

  function goToBookings() {
    // A booking that was opened from a notification has no tabs below it.
    const hasTabs = navigation.getState().routes[0].name === 'Services';
    if (hasTabs) navigation.popToTop();
    else navigation.reset({ index: 0, routes: [bookingsTab()] });
  }

  return (
    <Container style={styles.screen}>
      <View style={styles.page}>
        <View style={styles.disc}>
          <Icon name="check" size={48} color={colors.white} />
        </View>
        <CustomText role="heading" style={styles.title}>
          Dispute Submitted
        </CustomText>
        <CustomText style={styles.message}>
          Thanks for letting us know. We take disputes seriously and will review this case thoroughly. Our
          team may contact you if additional information is needed.
        </CustomText>
        <Button label="Back to Bookings" onPress={goToBookings} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: colors.white,
  },
  disc: disc(80, colors.success),
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  message: {
    marginBottom: 16,
    color: colors.muted,
    fontSize: fontSizes.base,
    lineHeight: 22,
    textAlign: 'center',
  },
});
