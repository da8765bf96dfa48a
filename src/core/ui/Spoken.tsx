import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { announce } from '@/core/platform/announce';
import { IsInFront } from '@/core/platform/IsInFront';
import { CustomText } from './CustomText';

type Props = {
  text: string;
  /** Of what the text tells, such as a message. The same text of another one is said again. */
  id?: number | string;
  /** What shows the text. Without it, the text can only be heard. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A text that screen readers say as soon as it changes, wherever on the page they are. */
export function Spoken({ text, id, children, style }: Props) {
  const isSeen = children !== undefined;
  const isInFront = useContext(IsInFront);
  const [latest, setLatest] = useState({ text, id, hasChanged: false });
  if (text !== latest.text || id !== latest.id) setLatest({ text, id, hasChanged: true });

  const say = useEffectEvent(() => {
    if (isInFront && text) announce(text);
  });
  useEffect(() => {
    if (latest.hasChanged) say();
  }, [latest]);

  const unseen = latest.hasChanged ? text : '';

  return (
    <View
      // Android would also say what is there from the start.
      aria-live={latest.hasChanged ? 'polite' : 'off'}
      // Android leaves out what can't be seen inside, but not the view's own label.
      aria-label={isSeen ? undefined : unseen}
      // Otherwise Android would have no such view.
      collapsable={false}
      style={isSeen ? style : styles.unseen}
    >
      {isSeen ? children : <CustomText key={id}>{unseen}</CustomText>}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    opacity: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
