import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

type Props = {
  label: string;
  /** Called when the row was swiped open, and by a press on the button behind it. */
  onDelete: (closeRow: () => void) => void;
  children: ReactNode;
};

export function SwipeToDelete({ label, onDelete, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  const askToDelete = () => onDelete(() => row.current?.close());
  return (
    <Swipeable
      ref={row}
      overshootRight={false}
      onSwipeableOpen={askToDelete}
      renderRightActions={() => (
        <Press onPress={askToDelete} style={styles.action}>
          <Icon name="trash-can-outline" size={24} color={colors.white} />
          <CustomText style={styles.label}>{label}</CustomText>
        </Press>
      )}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  action: {
    width: 88,
    marginRight: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.danger,
    borderRadius: borderRadius.xl,
  },
  label: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
