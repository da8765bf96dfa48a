import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon, type IconName } from './Icon';
import { Press } from './Press';

type Props = {
  /** Lists recycle rows; one that is given another item must not start swiped open. */
  itemId: number;
  action: { label: string; icon: IconName; onPress: () => void };
  enabled?: boolean;
  children: ReactNode;
};

const WIDTH = 80;

/** A list row that shows an action when it is swiped to the left. */
export function SwipeRow({ itemId, action, enabled = true, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  const drawnId = useRef(itemId);
  /** The item whose action is uncovered. */
  const [openId, setOpenId] = useState<number | null>(null);
  useLayoutEffect(() => {
    if (drawnId.current !== itemId) row.current?.reset();
    drawnId.current = itemId;
  }, [itemId]);

  return (
    <ReanimatedSwipeable
      ref={row}
      enabled={enabled}
      overshootRight={false}
      onSwipeableWillOpen={() => setOpenId(itemId)}
      onSwipeableWillClose={() => setOpenId(null)}
      renderRightActions={() => (
        <View aria-hidden={openId !== itemId} style={styles.area}>
          <Press onPress={action.onPress} style={styles.action}>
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
  area: { width: WIDTH },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: colors.danger,
  },
  label: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
