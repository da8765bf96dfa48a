import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { announce } from '@/core/platform/announce';
import { useScreenReader } from '@/core/platform/useScreenReader';

export type SnackbarState = {
  visible: boolean;
  children: string;
  /** Milliseconds until `onDismiss`. */
  duration: number;
  onDismiss?: () => void;
  action?: { label: string; onPress: () => void };
  /** To move the snackbar. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** With one, it waits until no other snackbar is shown, and takes the place of the former about the same. */
  topic?: string;
};

type Snackbar = {
  snackbarProps: SnackbarState;
  /** Without a topic it replaces the current one. */
  showSnackbar: (snackbar: string | Partial<SnackbarState>) => void;
  /** Without a topic it hides all, also those that wait. */
  hideSnackbar: (topic?: string) => void;
};

/** Screen readers need time to get to the button. */
const READER_MS = 20_000;

/** Between two snackbars, so that the second one is noticed, and not pressed with a double tap. */
const PAUSE_MS = 500;

const hidden: SnackbarState = { visible: false, children: '', duration: 4000 };

type Queue = { current: SnackbarState; waiting: SnackbarState[] };

const ended = (snackbar: SnackbarState): SnackbarState => ({ ...snackbar, visible: false });

function without({ current, waiting }: Queue, topic?: string): Queue {
  const stays = (snackbar: SnackbarState) => topic !== undefined && snackbar.topic !== topic;
  return { current: stays(current) ? current : ended(current), waiting: waiting.filter(stays) };
}

function withAdded(queue: Queue, added: SnackbarState): Queue {
  if (!added.topic) {
    const { current, waiting } = queue;
    const isCutShort = current.visible && current.topic;
    return { current: added, waiting: isCutShort ? [current, ...waiting] : waiting };
  }
  const { current, waiting } = without(queue, added.topic);
  const mustWait = current.visible || waiting.length > 0;
  return mustWait ? { current, waiting: [...waiting, added] } : { current: added, waiting };
}

/** Something may have been shown or hidden since the next one's time was set. */
function withNext(queue: Queue): Queue {
  const [next, ...waiting] = queue.waiting;
  return next && !queue.current.visible ? { current: next, waiting } : queue;
}

function refuse(): never {
  throw new Error('useSnackbar must be used within SnackbarProvider');
}

const SnackbarContext = createContext<Snackbar>({
  snackbarProps: hidden,
  showSnackbar: refuse,
  hideSnackbar: refuse,
});

export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [{ current: snackbarProps, waiting }, setQueue] = useState<Queue>({ current: hidden, waiting: [] });
  const hasScreenReader = useScreenReader();
  const mustGoOn = !snackbarProps.visible && waiting.length > 0;

  const end = () => setQueue(({ current, waiting }) => ({ current: ended(current), waiting }));

  const hideSnackbar: Snackbar['hideSnackbar'] = (topic) => setQueue((queue) => without(queue, topic));

  const showSnackbar: Snackbar['showSnackbar'] = (snackbar) => {
    const changes = typeof snackbar === 'string' ? { children: snackbar } : snackbar;
    const added = { ...hidden, visible: true, onDismiss: end, ...changes };
    setQueue((queue) => withAdded(queue, added));
  };

  useEffect(() => {
    if (!mustGoOn) return;
    const timer = setTimeout(() => setQueue(withNext), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [mustGoOn]);

  useEffect(() => {
    if (snackbarProps.visible) announce(snackbarProps.children);
  }, [snackbarProps]);

  // `snackbarProps` is a new object each time, so every snackbar gets its full time.
  useEffect(() => {
    const { visible, duration, action, onDismiss } = snackbarProps;
    if (!visible) return;
    const timer = setTimeout(() => onDismiss?.(), action && hasScreenReader ? READER_MS : duration);
    return () => clearTimeout(timer);
  }, [snackbarProps, hasScreenReader]);

  return <SnackbarContext value={{ snackbarProps, showSnackbar, hideSnackbar }}>{children}</SnackbarContext>;
}

export const useSnackbar = () => useContext(SnackbarContext);
