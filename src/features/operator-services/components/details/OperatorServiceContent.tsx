import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { newKey } from '@/core/utils/newKey';
import { openWhatsApp } from '@/core/utils/phoneApps';
import { useServicesNavigation } from '@/core/utils/routes';
import { BookingFooter } from '@/features/services/BookingFooter';
import { QuestionsAndAnswers } from '@/features/services/QuestionsAndAnswers';
import { ServiceBanner } from '@/features/services/ServiceBanner';
import { ServiceDetailsSection } from '@/features/services/ServiceDetailsSection';
import { ServicePromises } from '@/features/services/ServicePromises';
import type { ZavitoService } from '../../types';
import { transformToDynamicFormConfig } from '../form/formConfig';
import { getBanners, getQuestions } from './serviceTexts';

export function OperatorServiceContent({ service }: { service: ZavitoService }) {
  const navigation = useServicesNavigation();
  const supportNumber = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);
  const questions = getQuestions(service);

  function apply() {
    navigation.navigate('DynamicPreCheckout', {
      draft: newKey(),
      serviceId: service.id,
      zavitoFormConfig: transformToDynamicFormConfig(service),
    });
  }

  return (
    <>
      <ScrollView bounces={false} overScrollMode="never">
        <ServiceBanner pictures={getBanners(service)} />
        <View style={styles.heading}>
          <CustomText role="heading" style={styles.name}>
            {service.name}
          </CustomText>
          <CustomText style={styles.company}>
            {`Service provided by ${service.companyName || 'Zavito'}`}
          </CustomText>
        </View>
        <ServicePromises />
        <ServiceDetailsSection description={service.description} />
        <QuestionsAndAnswers faqs={questions} />
      </ScrollView>
      <BookingFooter
        contact={{ label: 'Help', onPress: () => supportNumber && openWhatsApp(supportNumber) }}
        onBook={apply}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { padding: 16, gap: 8 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  company: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
