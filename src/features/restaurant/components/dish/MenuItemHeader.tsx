import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { platformVariant } from '@/core/config/platformVariant';
import { borderRadius, colors, normalizeHeight } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { shareMenuItem } from '@/core/utils/sharing';
import { showToast } from '@/core/utils/showToast';
import { submitMenuReport } from '../../menuItemApi';
import { ReportModal, type ReportReason } from './ReportModal';

/** While the dish loads, only its picture may be known. */
type Props = {
  headerImage?: string | null;
  menuId?: number;
  name?: string;
  price?: number;
  description?: string;
};

/** The picture of a dish, with buttons to go back, share and report. */
export function MenuItemHeader({ headerImage, menuId, name, price, description }: Props) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const [isReporting, setIsReporting] = useState(false);

  function share() {
    if (menuId && name && price !== undefined) shareMenuItem({ menuId, name, price, description });
  }

  async function report(reason: ReportReason) {
    if (!userId) return;
    try {
      await submitMenuReport({ userId, reason, menuId: menuId ?? null });
      showToast('success', 'Success', 'Report submitted successfully.');
    } catch {
      // A lost report does not concern the customer.
    }
  }

  return (
    <View style={styles.header}>
      <Picture
        source={headerImage}
        fallback={menuPlaceholder}
        priority="high"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil} />
      <View style={[styles.buttons, { marginTop: top + (platformVariant === 'android' ? 8 : 0) }]}>
        <Disc label="Back" icon="chevron-left" onPress={() => navigation.goBack()} />
        <View style={styles.right}>
          <Disc label="Share" icon="share-variant-outline" onPress={share} />
          <Disc label="Report" icon="exclamation" onPress={() => setIsReporting(true)} />
        </View>
      </View>
      <ReportModal isVisible={isReporting} onClose={() => setIsReporting(false)} onReport={report} />
    </View>
  );
}

function Disc({ label, icon, onPress }: { label: string; icon: IconName; onPress: () => void }) {
  return (
    <Press aria-label={label} hitSlop={HIT_SLOP} onPress={onPress} style={styles.disc}>
      <Icon name={icon} size={20} color={colors.textMain} />
    </Press>
  );
}

/** Sideways only half the gap to the next button. */
const HIT_SLOP = { top: 20, right: 4, bottom: 20, left: 4 };
const DISC = 34;

const styles = StyleSheet.create({
  header: {
    height: normalizeHeight(190),
    borderBottomLeftRadius: borderRadius['3xl'],
    borderBottomRightRadius: borderRadius['3xl'],
    overflow: 'hidden',
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black, opacity: 0.15 },
  buttons: {
    height: 40,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  right: { flexDirection: 'row', gap: 8 },
  disc: disc(DISC, colors.surface),
});
