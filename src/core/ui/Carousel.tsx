import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { PageDots } from './PageDots';
import { Pager } from './Pager';

type Props = {
  /** As wide as the window, each with a key. */
  children: ReactElement[];
  /** How long each stays. */
  restMs: number;
};

/**
 * Banners that move on by themselves. After the last one comes a copy of the first, so that the row never has
 * to run back.
 */
export function Carousel({ children, restMs }: Props) {
  const pager = useRef<ScrollView>(null);
  const isFocused = useIsFocused();
  const [isHeld, setIsHeld] = useState(false);
  const [slide, setSlide] = useState(0);
  const count = children.length;
  const isMoving = count > 1 && isFocused && !isHeld;

  useEffect(() => {
    if (!isMoving) return;
    const timer = setInterval(() => pager.current?.scrollTo({ x: (slide + 1) * SCREEN_WIDTH }), restMs);
    return () => clearInterval(timer);
  }, [isMoving, slide, restMs]);

  return (
    <View>
      <Pager
        ref={pager}
        onPageChange={(page) => setSlide(page % count)}
        onScroll={({ nativeEvent }) => {
          // The copy is reached: jump to the first banner, which looks the same.
          const isAtCopy = nativeEvent.contentOffset.x >= count * SCREEN_WIDTH - 1;
          if (isAtCopy) pager.current?.scrollTo({ x: 0, animated: false });
        }}
        onTouchStart={() => setIsHeld(true)}
        onTouchEnd={() => setIsHeld(false)}
        onTouchCancel={() => setIsHeld(false)}
      >
        {children}
        {count > 1 && <View aria-hidden>{children[0]}</View>}
      </Pager>
      <PageDots count={count} current={slide} />
    </View>
  );
}
