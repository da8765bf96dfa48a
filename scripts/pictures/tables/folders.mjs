import { app, signs } from './app.mjs';
import { dishes } from './dishes.mjs';
import { screens } from './screens.mjs';
import { welcome } from './welcome.mjs';

/** Pictures that the sandbox serves are all WebP; their tables name them without the ending. */
const served = (pictures) =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`${name}.webp`, picture]));

export const folders = {
  'src/assets/app': app,
  'src/assets/visuals': { ...signs, ...screens },
  'src/assets/welcome': welcome,
  'sandbox/pictures/dishes': served(dishes),
};
