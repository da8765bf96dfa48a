import { Fragment, type ReactNode, useContext, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { announce } from '@/core/platform/announce';
import { IsInFront } from '@/core/platform/IsInFront';
import { onlyNewTextsAreSaid } from '@/core/platform/onlyNewTextsAreSaid';
import { CustomText } from './CustomText';

type Props = {
  text: string;
  /** Of what the text tells, such as a message. The same text of another one is said again. */
  id?: number | string;
  /** How long the text must stay the same before it is said. */
  pauseMs?: number;
  /** What shows the text. Without it, the text can only be heard. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Phones bring a page's views back a little later than it counts as in front, and say nothing before. */
const PAUSE_MS = 500;
/** By then, screen readers have taken the text over. */
const TAKEN_MS = 3000;

/**
 * A text that screen readers say when it has changed, wherever on the page they are. What changes while the page is
 * covered is said when the customer comes back.
 */
export function Spoken({ text, id, pauseMs = PAUSE_MS, children, style }: Props) {
  const isSeen = children !== undefined;
  const isInFront = useContext(IsInFront);
  const [said, setSaid] = useState({ text, id, count: 0, isTaken: true });
  const isNew = text !== said.text || id !== said.id;

  useEffect(() => {
    if (!isNew || !isInFront) return;
    const timer = setTimeout(() => {
      setSaid(({ count }) => ({ text, id, count: count + 1, isTaken: false }));
      if (text) announce(text);
    }, pauseMs);
    return () => clearTimeout(timer);
  }, [isNew, isInFront, text, id, pauseMs]);

  useEffect(() => {
    if (said.isTaken) return;
    const timer = setTimeout(() => setSaid({ ...said, isTaken: true }), TAKEN_MS);
    return () => clearTimeout(timer);
  }, [said]);

  // Who reads on through the page would meet it once more, or out of date.
  const unseen = said.isTaken ? '' : said.text;

  return (
    <View
      // Android says what the view shows when this changes, and would also say what is there from the start.
      aria-live={isNew || said.isTaken ? 'off' : 'polite'}
      // Android leaves out what can't be seen inside, but not the view's own label.
      aria-label={isSeen ? undefined : unseen}
      // Otherwise Android would have no such view.
      collapsable={false}
      style={isSeen ? style : styles.unseen}
    >
      {isSeen ? (
        // On phones, readers would lose their place.
        <Fragment key={onlyNewTextsAreSaid ? said.count : 0}>{children}</Fragment>
      ) : (
        <CustomText key={said.count}>{unseen}</CustomText>
      )}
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
