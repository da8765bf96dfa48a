import { useCallback, useEffect, useState } from 'react';

const PAUSE_MS = 500;

const isGiven = (text: string) => text !== '';

/**
 * The text of a search field (`text`), and what to search for (`searchText`): the same text once the user
 * stops typing. Texts that are not `searchable` are searched for only through `searchNow`.
 */
export function useSearchText(searchable = isGiven) {
  const [text, setText] = useState('');
  const [searchText, setSearchText] = useState('');

  useEffect(() => {
    if (!searchable(text)) return;
    const timer = setTimeout(() => setSearchText(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text, searchable]);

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
