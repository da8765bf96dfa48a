import { plainDigits } from '@/core/utils/plainDigits';

/** What the boxes of a code hold after `text` was typed, pasted or filled in by the phone. */
export function fillBoxes(boxes: string[], index: number, text: string): string[] {
  const typed = plainDigits(text).replace(/\D/g, '');
  const old = boxes[index];
  // A digit typed next to the old one replaces it.
  const digits = old && typed.length === 2 ? typed.replace(old, '') : typed;
  if (digits.length < 2) return boxes.map((box, at) => (at === index ? digits : box));
  const start = digits.length < boxes.length ? index : 0;
  return boxes.map((box, at) => digits[at - start] ?? box);
}
