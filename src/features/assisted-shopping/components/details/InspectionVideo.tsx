import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { openWebLink } from '@/core/platform/links';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useSaveVideo } from './useSaveVideo';

/** The film of the inspection, to play or to keep. */
export function InspectionVideo({ url }: { url: string }) {
  const t = useTranslate();
  const { isSaving, save } = useSaveVideo(url);
  const play = () => openWebLink(url).catch(() => {});
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Press aria-label={t('ruvoTandle.details.videoPlay')} onPress={play} style={styles.tile}>
          <Icon name="play-circle-outline" size={32} color={colors.white} />
        </Press>
        <View style={styles.texts}>
          <CustomText style={styles.title}>{t('ruvoTandle.details.receivedItemVideo')}</CustomText>
          <CustomText style={styles.subtitle}>{t('ruvoTandle.details.videoSubtitle')}</CustomText>
        </View>
      </View>
      <View style={styles.actions}>
        <Action
          icon="play"
          label={t('ruvoTandle.details.videoPlay')}
          hint={t('ruvoTandle.details.videoPlayHint')}
          onPress={play}
        />
        <View style={styles.line} />
        <Action
          icon="download"
          isBusy={isSaving}
          label={t(isSaving ? 'ruvoTandle.details.videoSaving' : 'ruvoTandle.details.videoSave')}
          hint={t(isSaving ? 'ruvoTandle.details.videoSavingHint' : 'ruvoTandle.details.videoSaveHint')}
          onPress={save}
        />
      </View>
    </View>
  );
}

type ActionProps = { icon: IconName; label: string; hint: string; isBusy?: boolean; onPress: () => void };

function Action({ icon, label, hint, isBusy = false, onPress }: ActionProps) {
  return (
    <Press aria-busy={isBusy} disabled={isBusy} onPress={onPress} style={styles.action}>
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.primary} />
      ) : (
        <Icon name={icon} size={20} color={colors.primary} />
      )}
      <View style={styles.texts}>
        <CustomText style={styles.label}>{label}</CustomText>
        <CustomText style={styles.hint}>{hint}</CustomText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors.card, borderRadius: borderRadius.xl },
  head: { padding: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: {
    width: 72,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.textMain,
    borderRadius: borderRadius.lg,
  },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.sm },
  actions: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.mutedBorder },
  line: { width: 1, backgroundColor: colors.mutedBorder },
  action: { flex: 1, padding: 12, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  hint: { color: colors.textMuted, fontSize: fontSizes.xs },
});
