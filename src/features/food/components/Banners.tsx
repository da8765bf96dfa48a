import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { colors, SCREEN_WIDTH } from '@/core/config/theme';
import { Pager } from '@/core/ui/Pager';
import type { Banner } from '../types';
import { BannerCard, BannerCardSkeleton } from './BannerCard';

const REST_MS = 3000;

/**
 * Banners that move on by themselves. After the last one comes a copy of the first, so that the row never has
 * to run back.
 */
export function Banners({ banners }: { banners: Banner[] }) {
  const pager = useRef<ScrollView>(null);
  const isFocused = useIsFocused();
  const [isHeld, setIsHeld] = useState(false);
  const [slide, setSlide] = useState(0);
  const count = banners.length;
  const isMoving = count > 1 && isFocused && !isHeld;

  useEffect(() => {
    if (!isMoving) return;
    const timer = setInterval(() => pager.current?.scrollTo({ x: (slide + 1) * SCREEN_WIDTH }), REST_MS);
    return () => clearInterval(timer);
  }, [isMoving, slide]);

  if (count === 0) return null;
  return (
    <View style={styles.carousel}>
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
        {banners.map((banner, index) => (
          <BannerCard key={banner.id ?? `at ${index}`} banner={banner} />
        ))}
        {count > 1 && (
          <View aria-hidden>
            <BannerCard banner={banners[0]} />
          </View>
        )}
      </Pager>
      {count > 1 && (
        <View style={styles.dots}>
          {banners.map((banner, index) => (
            <View
              key={banner.id ?? `at ${index}`}
              style={[styles.dot, index === slide && styles.currentDot]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** As high as the banners, so that nothing below moves when they appear. */
export function BannersSkeleton() {
  return (
    <View style={styles.carousel}>
      <BannerCardSkeleton />
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { marginTop: 16, marginBottom: 8 },
  dots: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: { width: 8, height: 8, backgroundColor: colors.white, borderRadius: 4, opacity: 0.3 },
  currentDot: { opacity: 1 },
});
