import '@/core/config/phoneWindow';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { holdSplash, withUpdates } from '@/core/platform/start';
import { App } from './App';

holdSplash();

const Root = withUpdates(App);
AppRegistry.registerComponent('zavito', () => Root);
// The development tools start the app by a name of their own.
registerRootComponent(Root);
