import { useTranslate } from '@/core/i18n/useTranslate';
import { resetHelpStore } from '@/core/store/helpStoreSlice';
import { useAppDispatch } from '@/core/store/store';
import { ExpressPage, RoundButton } from '@/core/ui/ExpressPage';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { useAppNavigation } from '@/core/utils/routes';
import { HelpStore } from './components/request/HelpStore';

/** The way in: whoever accepts the terms starts a new request. */
export function RuvoTandle() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  function accept() {
    dispatch(resetHelpStore());
    navigation.navigate('HelpStoreProcessing');
  }

  return (
    <ExpressPage
      title={t('ruvoTandle.title')}
      description={t('ruvoTandle.description')}
      aside={
        <RoundButton
          label="Orders"
          icon="format-list-bulleted"
          onPress={() => navigation.navigate('RuvoTandleOrders')}
        />
      }
    >
      <HelpStore />
      <ScreenFooter primaryLabel={t('ruvoTandle.acknowledge')} onPrimaryPress={accept} />
    </ExpressPage>
  );
}
