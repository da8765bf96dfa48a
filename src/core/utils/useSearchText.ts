import { useCallback, useEffect, useState } from 'react';

const PAUSE_MS = 500;

/**
 * The text of a search field (`text`), and what to search for (`searchText`): the same text once the user
 * stops typing. Texts shorter than `shortest` are searched for only through `searchNow`.
 */
export function useSearchText(shortest = 1) {
  const [text, setText] = useState('');
  const [searchText, setSearchText] = useState('');

  useEffect(() => {
    if (text.length < shortest) return;
    const timer = setTimeout(() => setSearchText(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text, shortest]);

  const searchNow = useCallback((wanted: string) => {
    setText(wanted);
    setSearchText(wanted);
  }, []);

  return {
    text,
    searchText,
    searchNow,
    changeText(next: string) {
      if (next === '') searchNow('');
      else setText(next);
    },
  };
}
