import { starGlyphs } from './starGlyphs';

const letters: Record<string, string> = { star: '●', 'star-half-full': '◐', 'star-outline': '○' };

test.each([
  [3.5, '●●●◐○'],
  [3.49, '●●●○○'],
  [4.99, '●●●●◐'],
  [0, '○○○○○'],
  [5, '●●●●●'],
  [7, '●●●●●'],
  [-1, '○○○○○'],
])('%d stars are %s', (rating, stars) => {
  expect(
    starGlyphs(rating)
      .map((glyph) => letters[glyph])
      .join(''),
  ).toBe(stars);
});
