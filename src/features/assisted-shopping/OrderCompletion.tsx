import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { type Translate, useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { useAppNavigation, useParams } from '@/core/utils/routes';

/** Says that an order was placed or paid, and leads to it. */
export function OrderCompletion() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { orderId, orderType = 'ruvotandle', title, message } = useParams('OrderCompletion');
  const texts = textsOf(orderType, t);

  function finish() {
    const list = { ruvotandle: 'RuvoTandleOrders', express: 'ExpressOrders' } as const;
    if (orderType === 'ruvotandle' || orderType === 'express') {
      navigation.reset({ index: 1, routes: [{ name: 'Main' }, { name: list[orderType] }] });
    } else {
      navigation.reset({ index: 0, routes: [{ name: 'Main', params: { screen: 'Orders' } }] });
    }
  }

  return (
    <Container>
      <Header heading={t('orderCompletion.heading')} showBackIcon onBackPress={navigation.goBack} />
      <View style={styles.content}>
        <View style={styles.ground}>
          <Icon name="check-circle" size={80} color={colors.primary} />
        </View>
        <CustomText role="heading" style={styles.title}>
          {title || texts.title}
        </CustomText>
        <CustomText style={styles.message}>{message || texts.message}</CustomText>
        {orderType === 'ruvotandle' && !!orderId && (
          <Button
            label={t('orderCompletion.viewOrderDetails')}
            leftIcon={<Icon name="file-document-outline" size={18} color={colors.primary} />}
            onPress={() => navigation.navigate('RuvoTandleOrderDetails', { id: orderId })}
            buttonStyle={styles.button}
            textStyle={styles.buttonText}
          />
        )}
      </View>
      <ScreenFooter primaryLabel={t('orderCompletion.done')} onPrimaryPress={finish} />
    </Container>
  );
}

function textsOf(orderType: string, t: Translate) {
  switch (orderType) {
    case 'ruvotandle':
      return { title: t('orderCompletion.titleRuvotandle'), message: t('orderCompletion.messageRuvotandle') };
    case 'express':
      return { title: t('orderCompletion.titleExpress'), message: t('orderCompletion.messageExpress') };
    case 'food':
      return { title: t('orderCompletion.titleFood'), message: t('orderCompletion.messageFood') };
    default:
      return { title: t('orderCompletion.titleDefault'), message: t('orderCompletion.messageDefault') };
  }
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12 },
  ground: { ...disc(120, colors.primaryLight), marginBottom: 8 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'], textAlign: 'center' },
  message: { color: colors.textMuted, fontSize: fontSizes.base, lineHeight: 21, textAlign: 'center' },
  button: {
    width: 'auto',
    marginTop: 16,
    paddingHorizontal: 24,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  buttonText: { color: colors.primary },
});
