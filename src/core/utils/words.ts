type Text = string | null | undefined;

/** Chinese ones take the room of two others. */
export const WIDE_LETTERS = /[\u3000-\uffff]/g;

/** Whether a text is long enough for a search. One Chinese letter can be a whole word. */
export const isSearchable = (text: string) => text.length >= 3 || text.search(WIDE_LETTERS) >= 0;

/** Chinese sentences have their space within their last mark. */
export const joinSentences = (...sentences: (Text | false)[]): string =>
  sentences
    .filter(Boolean)
    .join(' ')
    .replace(/([。！？]) /g, '$1');

/** "hELLO wORLD" becomes "Hello World". */
export function capitalizeWords(text: Text): string {
  return (text ?? '')
    .split(' ')
    .map((word) => capitalize(word.toLowerCase()))
    .join(' ');
}

/** "rider_picked" becomes "Rider Picked". */
export function normalizeWords(text: Text): string {
  return capitalizeWords(text?.replaceAll('_', ' '));
}

export function capitalizeSentences(text: Text): Text {
  return text ? text.split('. ').map(capitalize).join('. ') : text;
}

/** First letters of the first and the last word. */
export function getInitials(name: Text): string {
  if (!name) return 'NA';
  const words = name.split(' ');
  const ends = words.length > 1 ? [words[0], words[words.length - 1]] : words;
  return ends.map((word) => firstLetter(word).toUpperCase()).join('');
}

export function capitalize(text: string): string {
  const first = firstLetter(text);
  return first.toUpperCase() + text.slice(first.length);
}

/** Also returns an emoji whole, which is two characters long. */
function firstLetter(text: string): string {
  const [first = ''] = text;
  return first;
}
