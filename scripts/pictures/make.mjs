/*
 * Paints the pictures that the tables list, encodes each by its extension or as a store icon, and
 * writes it below the root. Folders go one after another, the pictures within a folder at the same
 * time. The README of the sandbox comes last, from the whole `served` table even when a word chose
 * only some pictures.
 */
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { dirname, extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { paint } from './paint.mjs';
import { folders, served } from './tables/folders.mjs';

/** Makes every picture again, or those whose path holds the given word: `npm run make -- dishes`. */
const root = fileURLToPath(new URL('../..', import.meta.url));
/**
 * Every path includes the empty string, so without an argument nothing is filtered out.
 */
const wanted = process.argv[2] ?? '';

/**
 * These keys are the only extensions that an entry without `storeIcon` can have; with another, the
 * lookup gives undefined and the call throws.
 */
const encode = {
  '.png': async (picture) => (await paint(picture)).png({ palette: true, quality: 90, effort: 8 }).toBuffer(),
  '.jpg': async (picture) => (await paint(picture)).jpeg({ quality: 86, mozjpeg: true }).toBuffer(),
  '.webp': async (picture) =>
    (await paint(picture))
      .webp({ quality: 82, alphaQuality: 90, effort: 6, smartSubsample: true })
      .toBuffer(),
};

/** App stores take icons without transparency, and a palette would show steps at this size. */
const storeIcon = async (picture) => (await paint(picture)).removeAlpha().png({ effort: 10 }).toBuffer();

for (const [folder, pictures] of Object.entries(folders)) {
  const chosen = Object.entries(pictures).filter(([file]) => join(folder, file).includes(wanted));
  await Promise.all(
    chosen.map(async ([file, entry]) => {
      const path = join(root, folder, file);
      const picture = { name: file, ...entry };
      await mkdir(dirname(path), { recursive: true });
      await writeFile(path, await (entry.storeIcon ? storeIcon(picture) : encode[extname(file)](picture)));
    }),
  );
}

const kinds = Object.entries(served).map(
  ([kind, pictures]) => `- \`${kind}/\`: ${Object.keys(pictures).join(', ')}`,
);
/**
 * Listed from the disk rather than from a table, so the folder must exist by now or the README
 * isn't written.
 */
const banks = (await readdir(join(root, 'sandbox/pictures/banks'))).map((file) => file.replace('.svg', ''));
await writeFile(
  join(root, 'sandbox/pictures/README.md'),
  `# Pictures of the sandbox

\`scripts/pictures\` makes these files and this list. The sandbox serves them below \`/pictures/\`, as in \`/pictures/dishes/satay.webp\`.

${kinds.join('\n')}
- \`banks/\`, the only \`.svg\` files: ${banks.join(', ')}

The pictures beside this list have names that the app asks for.
`,
);
