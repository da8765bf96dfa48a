import { app, visuals } from './app.mjs';
import { screens } from './screens.mjs';
import { welcome } from './welcome.mjs';

export const folders = {
  'src/assets/app': app,
  'src/assets/visuals': { ...visuals, ...screens },
  'src/assets/welcome': welcome,
};
