// npm run fonts: keeps only the letters of European languages in Nunito. For others the system's font is used
// anyway.
import { readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const FAMILY = 'node_modules/@expo-google-fonts/nunito';
const faces = ['400Regular', '500Medium', '600SemiBold', '700Bold', '800ExtraBold'];
const signs = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x2010, 0x2030],
];
const letters = signs.flatMap(([first, last]) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCodePoint(first + index)),
);

for (const face of faces) {
  const whole = readFileSync(`${FAMILY}/${face}/Nunito_${face}.ttf`);
  const font = await subsetFont(whole, `${letters.join('')}€™`);
  writeFileSync(`src/assets/fonts/Nunito-${face.slice(3)}.ttf`, font);
  console.log(`${face}: ${font.length} bytes`);
}
