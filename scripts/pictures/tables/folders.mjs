import { app, visuals } from './app.mjs';

export const folders = {
  'src/assets/app': app,
  'src/assets/visuals': visuals,
};
