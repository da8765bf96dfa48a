import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { BottomInset } from '@/core/ui/BottomInset';
import { CardInput } from '@/core/ui/CardInput';
import { Container } from '@/core/ui/Container';
import { digitKeyboard } from '@/core/ui/digitKeyboard';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { formatCurrency } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useStateOf } from '@/core/utils/useStateOf';
import { ChoiceTiles } from './components/purchase/ChoiceTiles';
import { CustomerPhone } from './components/purchase/CustomerPhone';
import { accountQuery, fieldLabel, fieldsOf, readField } from './components/purchase/gameAccount';
import { NextButton } from './components/purchase/NextButton';
import { ProviderRow } from './components/purchase/ProviderRow';
import { ReviewOrderModal } from './components/purchase/ReviewOrderModal';
import { useBillPurchase } from './components/purchase/useBillPurchase';

/** Sells credit for a game account. */
export function GameTopup() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const product = useParams('GameTopup');
  const { info, convenienceFee, providerName } = product;
  const fields = fieldsOf(info);
  const options = info.denomination_options ?? [];
  const [account, setAccount] = useState<Record<string, string>>({});
  /** A place in the list, since several can say the same. */
  const [chosen, setChosen] = useStateOf<number | undefined>([JSON.stringify(options)], () => undefined);
  const option = chosen === undefined ? undefined : options[chosen];
  const { begin, isPaying, review } = useBillPurchase(
    'GameTopup',
    product,
    option
      ? {
          price: option.amount,
          receiver: fields.map(({ name }) => `${fieldLabel(name)} ${account[name] ?? ''}`).join(', '),
          phoneNumber: null,
          extra: { data: accountQuery(fields, account) },
        }
      : null,
  );

  function goOn() {
    if (fields.some(({ name }) => !account[name]?.trim())) {
      return showError('Please provide all required account details to proceed');
    }
    if (!option) return showError('Please select a topup amount to continue.');
    begin();
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading={t('gameTopup.title')} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.content}>
        <ProviderRow picture={info.img_src} name={providerName} text={t('gameTopup.description')} />
        {fields.map((field) => (
          <CardInput
            key={field.name}
            label={fieldLabel(field.name)}
            keyboardType={field.type === 'number' ? digitKeyboard : 'default'}
            value={account[field.name] ?? ''}
            onChangeText={(text) => setAccount({ ...account, [field.name]: readField(field, text) })}
          />
        ))}
        <ChoiceTiles
          hasSmallText
          tiles={options.map(({ amount, text }, index) => ({
            title: `RM${formatCurrency(amount)}`,
            text: text ?? '',
            isSelected: index === chosen,
          }))}
          onChoose={setChosen}
        />
      </ScreenScroll>
      <View style={styles.footer}>
        <CustomerPhone placeholder={t('gameTopup.customerPhoneOptional')} />
        <BottomInset />
      </View>
      <NextButton isBusy={isPaying} onPress={goOn} />
      <ReviewOrderModal
        {...review}
        rows={[
          ...fields.map(({ name }): [string, string] => [fieldLabel(name), account[name] ?? '']),
          ['Amount', `RM${formatCurrency(option?.amount)}`],
          ['Description', option?.text ?? ''],
          ['Fee Charges', `RM${formatCurrency(convenienceFee)}`],
        ]}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  /** Leaves room for the round button. */
  footer: { paddingHorizontal: 16, paddingRight: 104, paddingTop: 12, paddingBottom: 32 },
});
