import { Keyboard } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { store } from '@/core/store/store';
import { ExpressPage } from '@/core/ui/ExpressPage';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { useAppNavigation } from '@/core/utils/routes';
import { HelpStoreForm } from './components/request/HelpStoreForm';
import { getFirstValidationError } from './components/request/requestRules';

/** Describes a parcel that was bought elsewhere. */
export function HelpStoreProcessing() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { showSnackbar } = useSnackbar();

  function goOn() {
    Keyboard.dismiss();
    const fault = getFirstValidationError(store.getState().helpStore, t);
    if (fault) showSnackbar({ children: fault, duration: 3000 });
    else navigation.navigate('RuvoTandleHelpStoreCheckout');
  }

  return (
    <ExpressPage
      title={t('ruvoTandle.helpStoreProcessing.title')}
      description={t('ruvoTandle.helpStoreProcessing.description')}
    >
      <ScreenScroll>
        <HelpStoreForm />
        <ScreenFooter primaryLabel={t('ruvoTandle.next')} onPrimaryPress={goOn} />
      </ScreenScroll>
    </ExpressPage>
  );
}
