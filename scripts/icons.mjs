// npm run icons: keeps only the icons in use. The whole set has 7,448 and weighs 1.3 MB.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';

const SET = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons';
const codePoints = JSON.parse(readFileSync(`${SET}/glyphmaps/MaterialCommunityIcons.json`, 'utf8'));

/** Every text in the code that equals an icon's name counts as in use. One too many costs a few bytes. */
const texts = readdirSync('src', { recursive: true })
  .filter((name) => /\.tsx?$/.test(name))
  .flatMap((name) => readFileSync(join('src', name), 'utf8').match(/(?<=['"])[a-z\d-]+(?=['"])/g) ?? []);
const names = [...new Set(texts)].filter((text) => Object.hasOwn(codePoints, text)).sort();

const table = Object.fromEntries(names.map((name) => [name, codePoints[name]]));
const glyphs = String.fromCodePoint(...Object.values(table));
const font = await subsetFont(readFileSync(`${SET}/Fonts/MaterialCommunityIcons.ttf`), glyphs);

writeFileSync('src/assets/icons/icons.json', `${JSON.stringify(table, null, 2)}\n`);
writeFileSync('src/assets/icons/icons.ttf', font);
console.log(`${names.length} icons, ${font.length} bytes`);
