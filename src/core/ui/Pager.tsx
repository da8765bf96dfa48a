import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { SCREEN_WIDTH } from '@/core/config/theme';

type Props = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** Called with the index of the page that is mostly visible. */
  onPageChange: (page: number) => void;
};

/** Pages as wide as the window, to be swiped sideways. */
export function Pager({ onPageChange, ...props }: Props) {
  return (
    <ScrollView
      {...props}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={(event) => {
        onPageChange(Math.round(event.nativeEvent.contentOffset.x / SCREEN_WIDTH));
        props.onScroll?.(event);
      }}
    />
  );
}
