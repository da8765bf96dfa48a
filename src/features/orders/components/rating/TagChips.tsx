import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import type { RatingTag } from '../../ratingApi';

type Props = {
  tags: RatingTag[];
  chosen?: number[];
  onToggle: (id: number) => void;
  hasIcons?: boolean;
};

export function TagChips({ tags, chosen = [], onToggle, hasIcons = false }: Props) {
  return (
    <View style={styles.chips}>
      {tags.map(({ id, name, icon }) => {
        const isChosen = chosen.includes(id);
        return (
          <Press
            key={id}
            role="checkbox"
            aria-checked={isChosen}
            hitSlop={4}
            onPress={() => onToggle(id)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            {hasIcons && <Picture source={icon} fit="contain" style={styles.icon} />}
            <CustomText style={[styles.name, isChosen && styles.chosenName]}>{name}</CustomText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 36,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.full,
  },
  chosen: { backgroundColor: colors.surface, borderColor: colors.primary },
  icon: { width: 18, height: 18 },
  name: { color: colors.muted, fontSize: fontSizes.sm },
  chosenName: { color: colors.primary, fontFamily: fonts.medium },
});
