import emoji from '@/assets/app/emoji.ttf';
import { fonts } from '@/core/config/theme';

/** The emoji in the app's own texts: unlike phones, computers may have no font for them. */
const unicodeRange =
  'U+26A1, U+2728, U+2764, U+2B50, U+FE0F, U+1F355, U+1F35C, U+1F37D, U+1F381, U+1F389, U+1F3EA, U+1F447, U+1F499, U+1F4B0, U+1F4CD, U+1F525, U+1F604, U+1F60A, U+1F61F, U+1F636, U+1F680, U+1F6F5, U+1F929';

const faces = [...new Set(Object.values(fonts))].map(
  (family) =>
    `@font-face { font-family: ${family}; src: url("${emoji}") tech(color-CBDT); unicode-range: ${unicodeRange}; }`,
);
const style = document.createElement('style');
style.textContent = faces.join('');
document.head.append(style);
