import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewProps, TextInput } from 'react-native';
import { BottomInset } from './BottomInset';

/** Until the page has made room for the opened keyboard. */
const SHRINKING_MS = 100;
/** Between the focused field and the keyboard, or a button above it. */
const GAP = 16;

/**
 * The scrolling part of a screen or sheet. Its end stays clear of the system's navigation bar. Where the page
 * makes room for the keyboard, the focused field stays in view.
 */
export function ScreenScroll({ ref, children, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const scroll = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scroll.current as ScrollView);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      clearTimeout(timer);
      timer = setTimeout(() => scroll.current && showFocusedField(scroll.current), SHRINKING_MS);
    });
    return () => {
      listener.remove();
      clearTimeout(timer);
    };
  }, []);

  return (
    <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" {...props}>
      {children}
      <BottomInset />
    </ScrollView>
  );
}

/** Android scrolls to the field by itself, iOS does not. */
function showFocusedField(scroll: ScrollView): void {
  const frame = scroll.getNativeScrollRef();
  const field = TextInput.State.currentlyFocusedInput();
  if (!frame || !field || !frame.contains(field)) return;
  const hidden = field.getBoundingClientRect().bottom + GAP - frame.getBoundingClientRect().bottom;
  if (hidden > 0) scroll.scrollTo({ y: frame.scrollTop + hidden });
}
