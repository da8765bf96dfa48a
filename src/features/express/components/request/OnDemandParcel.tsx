import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import expressLocation from '@/assets/visuals/expressLocation.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setVehicle } from '@/core/store/onDemandParcelSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation } from '@/core/utils/routes';
import type { ParcelVehicle } from '../../types';
import { useGetParcelVehiclesQuery } from '../../vehiclesApi';
import { AddressField } from './AddressField';
import { useDistanceCheck } from './useDistanceCheck';
import { VehicleRow } from './VehicleRow';
import { vehicleText } from './vehicleText';

/** The two points on the map and the vehicle. */
export function OnDemandParcel() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { senderAddressDetails, receiverAddressDetails, vehicle } = useAppSelector(
    ({ onDemandParcel }) => onDemandParcel,
  );
  const { data: vehicles, refetch } = useGetParcelVehiclesQuery();
  const { isChecking, goOn } = useDistanceCheck(() => navigation.navigate('SenderDetails'));

  const choose = (chosen: ParcelVehicle) =>
    dispatch(setVehicle({ id: chosen.id, text: vehicleText(chosen) }));

  const chooseFirst = useEffectEvent(() => {
    const first = vehicles?.find(({ isEnabled }) => isEnabled);
    if (first) choose(first);
  });
  const isChosen = vehicle !== null;
  useEffect(() => {
    if (vehicles && !isChosen) chooseFirst();
  }, [vehicles, isChosen]);

  // Read again with each return: a vehicle may have become unavailable, or the list may have failed.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));

  return (
    <>
      <ScreenScroll bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.guide}>
          <CustomText role="heading" style={styles.title}>
            {t('express.onDemandHelpTitle')}
          </CustomText>
          <CustomText style={styles.hint}>{t('express.onDemandHelpSubtitle')}</CustomText>
        </View>
        <View style={styles.box}>
          <Picture source={expressLocation} fit="contain" style={styles.way} />
          <View style={styles.fields}>
            <AddressField
              label={t('express.pickupPoint')}
              placeholder={t('express.senderAddress')}
              details={senderAddressDetails}
              isReceiver={false}
            />
            <AddressField
              label={t('express.dropPoint')}
              placeholder={t('express.receiverAddress')}
              details={receiverAddressDetails}
              isReceiver
            />
          </View>
        </View>
        <CustomText style={styles.hint}>{t('express.sizeOfPackageHelp')}</CustomText>
        <View role="radiogroup" style={styles.vehicles}>
          {vehicles?.map((one) => (
            <VehicleRow
              key={one.id}
              vehicle={one}
              isChosen={one.id === vehicle}
              onPress={() => choose(one)}
            />
          ))}
        </View>
      </ScreenScroll>
      <ScreenFooter primaryLabel={t('express.next')} loading={isChecking} onPrimaryPress={goOn} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, gap: 20 },
  guide: { gap: 4 },
  title: {
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes.lg,
    textAlign: 'center',
  },
  hint: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    backgroundColor: colors.surfaceLight,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius['2xl'],
  },
  way: { width: 45, height: 141 },
  fields: { flex: 1, gap: 14 },
  vehicles: { gap: 12 },
});
