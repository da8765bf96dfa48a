import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon, type IconName } from './Icon';
import { Press } from './Press';

type Props = {
  /** Lists recycle rows; one that is given another item must not start swiped open. */
  itemId: number;
  action: { label: string; icon: IconName; onPress: (closeRow: () => void) => void };
  actionStyle?: StyleProp<ViewStyle>;
  /** Swiping the row open counts as a press on the action. */
  actsWhenOpen?: boolean;
  enabled?: boolean;
  children: ReactNode;
};

/** A list row that shows an action when it is swiped to the left. */
export function SwipeRow({
  itemId,
  action,
  actionStyle,
  actsWhenOpen = false,
  enabled = true,
  children,
}: Props) {
  const row = useRef<SwipeableMethods>(null);
  const drawnId = useRef(itemId);
  /** The item whose action is uncovered. */
  const [openId, setOpenId] = useState<number | null>(null);
  useLayoutEffect(() => {
    if (drawnId.current !== itemId) {
      row.current?.reset();
      // An open row takes the next tap to close itself, and a reset alone leaves that on.
      if (openId !== null) row.current?.close();
    }
    drawnId.current = itemId;
  }, [itemId, openId]);

  const act = () => action.onPress(() => row.current?.close());

  return (
    <ReanimatedSwipeable
      ref={row}
      enabled={enabled}
      overshootRight={false}
      onSwipeableWillOpen={() => setOpenId(itemId)}
      onSwipeableOpen={actsWhenOpen ? act : undefined}
      onSwipeableWillClose={() => setOpenId(null)}
      renderRightActions={() => (
        <View aria-hidden={openId !== itemId}>
          <Press onPress={act} style={[styles.action, actionStyle]}>
            <Icon name={action.icon} size={22} color={colors.white} />
            <CustomText style={styles.label}>{action.label}</CustomText>
          </Press>
        </View>
      )}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

const styles = StyleSheet.create({
  action: {
    flex: 1,
    width: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: colors.danger,
  },
  label: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
