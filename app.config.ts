import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Zavito',
  slug: 'zavito',
  version: '1.0.0',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single' },
  platforms: ['ios', 'android', 'web'],
};
export default config;
