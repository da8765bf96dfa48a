import { StyleSheet, View } from 'react-native';
import update from '@/assets/visuals/update.png';
import { platformVariant } from '@/core/config/platformVariant';
import { STORE_PAGE } from '@/core/config/settings';
import { borderRadius, colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { openLink } from '@/core/platform/links';
import { useAppSelector } from '@/core/store/store';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { print } from '@/core/utils/print';
import { Gate } from './Gate';

/** Shown when the app is too old for the backend. */
export function Update() {
  const whatsNew = useAppSelector(({ auth }) => auth.whatsNew);
  const points = releaseNotes(whatsNew);

  const handleUpdate = () =>
    openLink(STORE_PAGE[platformVariant]).catch((error) => print('Failed to open store URL', error));

  return (
    <Gate
      picture={update}
      title="NEW VERSION AVAILABLE"
      text="Please update to the latest version to continue using the app with all features."
    >
      {points.length > 0 && (
        <View style={styles.news}>
          <CustomText role="heading" style={styles.heading}>
            WHAT'S NEW
          </CustomText>
          {points.map((point) => (
            <View key={point} style={styles.point}>
              <Icon name="check-circle" size={18} color={colors.primary} />
              <CustomText style={styles.text}>{point}</CustomText>
            </View>
          ))}
        </View>
      )}
      <Button label="UPDATE" onPress={handleUpdate} buttonStyle={styles.button} />
    </Gate>
  );
}

/** The backend sends the notes as one text, separated by commas. */
function releaseNotes(whatsNew: string): string[] {
  return whatsNew
    .split(',')
    .map((point) => point.trim())
    .filter(Boolean);
}

const styles = StyleSheet.create({
  news: {
    alignSelf: 'stretch',
    marginTop: spacing.md,
    padding: spacing.sm,
    gap: spacing.xs,
    backgroundColor: colors.surfaceLight,
    borderRadius: borderRadius.xl,
  },
  heading: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  point: { flexDirection: 'row', gap: spacing.xs },
  text: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
  button: { marginTop: spacing.lg },
});
