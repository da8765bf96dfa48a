/** The boxes of a code after a text has come into one of them: a digit, or a code that was pasted or offered. */
export function fillBoxes(boxes: string[], index: number, text: string): string[] {
  const typed = text.replace(/\D/g, '');
  const old = boxes[index];
  // A digit typed beside the old one takes its place.
  const digits = old && typed.length === 2 ? typed.replace(old, '') : typed;
  if (digits.length < 2) return boxes.map((box, at) => (at === index ? digits : box));
  const start = digits.length < boxes.length ? index : 0;
  return boxes.map((box, at) => digits[at - start] ?? box);
}
