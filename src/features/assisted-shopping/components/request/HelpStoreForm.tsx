import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { useAppNavigation } from '@/core/utils/routes';
import {
  useGetCitiesQuery,
  useGetCourierProvidersQuery,
  useGetShoppingPlatformsQuery,
} from '../../requestApi';
import type { Option } from '../../types';
import { Question } from '../Question';
import { ChoiceField } from './ChoiceField';
import { Inspection } from './Inspection';
import { OptionField } from './OptionField';

/** Everything goes into the store at once, so that it outlives the screen. */
export function HelpStoreForm() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showSnackbar } = useSnackbar();
  const request = useAppSelector(({ helpStore }) => helpStore);
  const [trackingNumber, setTrackingNumber] = useState(request.trackingNumber);
  const cities = useGetCitiesQuery();
  const platforms = useGetShoppingPlatformsQuery();
  const couriers = useGetCourierProvidersQuery();

  function chooseCity({ id, name }: Option) {
    const selectedCityId = Number(id);
    // Each collection point belongs to one city.
    const none = {
      selectedCollectionPoint: null,
      selectedWarehouseId: null,
      latitude: null,
      longitude: null,
    };
    const isOther = selectedCityId !== request.selectedCityId;
    dispatch(setHelpStoreDetails({ selectedCity: name, selectedCityId, ...(isOther && none) }));
  }

  function openCollectionPoints() {
    if (request.selectedCity?.trim()) return navigation.navigate('RuvoTandlePickWarehouse');
    showSnackbar({ children: t('ruvoTandle.validation.selectCityFirst'), duration: 3000 });
  }

  return (
    <View style={styles.form}>
      <Question
        title={t('ruvoTandle.form.selectShippingCity')}
        hint={t('ruvoTandle.form.selectShippingCityHelper')}
      >
        <OptionField
          title={t('ruvoTandle.dialogs.selectShippingCity')}
          placeholder={t('ruvoTandle.form.placeholderCity')}
          value={request.selectedCity}
          options={cities}
          onChoose={chooseCity}
        />
      </Question>
      <Question
        title={t('ruvoTandle.form.selectCollectionPoint')}
        hint={t('ruvoTandle.form.selectCollectionPointHelper')}
      >
        <ChoiceField
          label={t('ruvoTandle.form.selectCollectionPoint')}
          placeholder={t('ruvoTandle.form.placeholderCollectionPoint')}
          value={request.selectedCollectionPoint}
          icon="map-marker"
          onPress={openCollectionPoints}
        />
      </Question>
      <Question title={t('ruvoTandle.form.selectPlatform')} hint={t('ruvoTandle.form.selectPlatformHelper')}>
        <OptionField
          title={t('ruvoTandle.dialogs.selectPlatform')}
          placeholder={t('ruvoTandle.form.placeholderPlatform')}
          value={request.selectedPlatform}
          options={platforms}
          onChoose={({ id, name }) =>
            dispatch(setHelpStoreDetails({ selectedPlatform: name, selectedShoppingPlatformId: Number(id) }))
          }
        />
      </Question>
      <Question title={t('ruvoTandle.form.selectCourier')} hint={t('ruvoTandle.form.selectCourierHelper')}>
        <OptionField
          title={t('ruvoTandle.dialogs.selectCourier')}
          placeholder={t('ruvoTandle.form.placeholderCourier')}
          value={request.selectedCourier}
          options={couriers}
          onChoose={({ id, name }) =>
            dispatch(setHelpStoreDetails({ selectedCourier: name, selectedCourierProviderId: Number(id) }))
          }
        />
      </Question>
      <Question title={t('ruvoTandle.form.trackingNumber')} hint={t('ruvoTandle.form.trackingNumberHelper')}>
        <CustomTextInput
          aria-label={t('ruvoTandle.form.trackingNumber')}
          placeholder={t('ruvoTandle.form.placeholderTracking')}
          inputColor={colors.card}
          autoCapitalize="characters"
          value={trackingNumber}
          onChangeText={(text) => {
            setTrackingNumber(text);
            dispatch(setHelpStoreDetails({ trackingNumber: text.toUpperCase() }));
          }}
        />
      </Question>
      <Inspection request={request} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { padding: 20, gap: 8 } });
