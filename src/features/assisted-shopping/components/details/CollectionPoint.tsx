import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import locationPin from '@/assets/visuals/locationPin.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { MapMarker, MapView } from '@/core/platform/MapView';
import { regionAround } from '@/core/platform/regionAround';
import type { Point } from '@/core/platform/types';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { OrderSection } from '@/core/ui/OrderSection';
import { Press } from '@/core/ui/Press';
import { handleNavigate } from '@/core/utils/phoneApps';
import type { RuvoTandleParcel } from '../../types';
import { pointOf } from '../warehousePoint';

/** Where the parcel waits, with the way there. */
export function CollectionPoint({ order }: { order: RuvoTandleParcel }) {
  const t = useTranslate();
  const point = pointOf({ lat: order.warehouseLat, lng: order.warehouseLng });
  const open = () => point && handleNavigate(point.latitude, point.longitude);
  return (
    <OrderSection sign="warehouse" title={t('ruvoTandle.details.warehouseLocation')}>
      {point && (
        <Press aria-label={t('ruvoTandle.details.openInMaps')} onPress={open} style={styles.map}>
          <StillMap key={`${point.latitude},${point.longitude}`} point={point} />
          <View style={styles.veil}>
            <Icon name="navigation-variant" size={18} color={colors.white} />
            <CustomText style={styles.veilText}>{t('ruvoTandle.details.openInMaps')}</CustomText>
          </View>
        </Press>
      )}
      <CustomText style={styles.address}>{order.warehouseAddress || '—'}</CustomText>
      {point && (
        <Press hitSlop={8} onPress={open} style={styles.link}>
          <CustomText style={styles.linkText}>{t('ruvoTandle.details.getDirections')}</CustomText>
          <Icon name="chevron-right" size={18} color={colors.primary} />
        </Press>
      )}
    </OrderSection>
  );
}

function StillMap({ point }: { point: Point }) {
  const [region] = useState(() => regionAround(point));
  return (
    <MapView region={region} locked>
      <MapMarker at={point} image={locationPin} size={[40, 40]} />
    </MapView>
  );
}

const styles = StyleSheet.create({
  map: { height: 140, overflow: 'hidden', borderRadius: borderRadius['2xl'] },
  veil: {
    position: 'absolute',
    inset: 0,
    // Below the pin.
    paddingTop: 84,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: `${colors.black}59`,
  },
  veilText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  address: { color: colors.textMain, fontSize: fontSizes.base, lineHeight: 20 },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
