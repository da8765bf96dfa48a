/*
 * Fetches the about data of one restaurant by its id and turns it into one of three screens: a
 * spinner, an error with a retry, or the content. In the content, the coordinates go to a small
 * map component and each record becomes one DayInfo row. The same Label component heads both
 * sections. The flags in the records are numbers and are turned into booleans here, so that
 * DayInfo does not have to know about them.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import newPin from '@/assets/visuals/newPin.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { MapMarker, MapView } from '@/core/platform/MapView';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { ErrorState } from '@/core/ui/ErrorState';
import { Icon, type IconName } from '@/core/ui/Icon';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useGetRestaurantAboutInfoQuery } from '../../restaurantApi';
import { DayInfo } from './DayInfo';

/** Address, map and opening hours of a restaurant. */
export function About({ id }: { id: number }) {
  const t = useTranslate();
  const { data: info, isFetching, refetch } = useGetRestaurantAboutInfoQuery({ restaurantId: id });

  // The check is on the data and not on the fetch state, so a refetch with data at hand keeps the
  // content on screen. After a failure, a retry sets isFetching again and the error gives way to
  // the spinner.
  if (!info) {
    return isFetching ? (
      <ActivityIndicator size="large" color={colors.primary} style={commonStyles.loadingContainer} />
    ) : (
      <ErrorState
        message={t('restaurantInfo.about.failedToLoad')}
        retryText={t('restaurantInfo.about.retry')}
        onRetry={refetch}
      />
    );
  }
  // A latitude or longitude that is missing or 0 counts as unknown and leaves out the map; the
  // address is still shown.
  const { address, lat, lng } = info.restInf;
  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      <Label icon="map-outline" text={t('restaurantInfo.about.address')} />
      <CustomText style={styles.address}>{address}</CustomText>
      {lat && lng ? <RestaurantMap latitude={lat} longitude={lng} /> : null}
      <Label icon="clock-outline" text={t('restaurantInfo.about.openingHours')} />
      {info.records.map((day) => (
        <DayInfo
          key={day.id}
          day={day.dayOfWeek}
          openingTime={day.openingTime}
          closingTime={day.closingTime}
          isClosed={day.isClosed === 1}
          isCurrentDay={day.isCurrentDay === 1}
        />
      ))}
    </ScreenScroll>
  );
}

function Label({ icon, text }: { icon: IconName; text: string }) {
  return (
    <View style={styles.label}>
      <Icon name={icon} size={22} color={colors.primary} />
      <CustomText role="heading" style={styles.labelText}>
        {text}
      </CustomText>
    </View>
  );
}

function RestaurantMap(place: { latitude: number; longitude: number }) {
  // State reads its initial value once, so each render hands the map the same region object. The
  // marker follows the props instead. A span of 0.005 degrees of latitude is about 550 metres.
  const [region] = useState({ ...place, latitudeDelta: 0.005, longitudeDelta: 0.005 });
  return (
    <View style={styles.map}>
      <MapView region={region}>
        <MapMarker at={place} image={newPin} size={[50, 50]} />
      </MapView>
    </View>
  );
}

/**
 * The hidden overflow clips the map to the rounded corners of its box.
 */
const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  labelText: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  address: { color: colors.textMuted, fontSize: fontSizes.base },
  map: { height: 240, marginBottom: 12, borderRadius: borderRadius['2xl'], overflow: 'hidden' },
});
