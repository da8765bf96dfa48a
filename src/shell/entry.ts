import '@/core/config/phoneWindow';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { onBackgroundPush } from '@/core/platform/push';
import { loadSharedCode } from '@/core/platform/sharedCode';
import { holdSplash, withUpdates } from '@/core/platform/start';
import { print } from '@/core/utils/print';
import { App } from './App';

holdSplash();
loadSharedCode();
// Must be here: for a message to the closed app, Android runs this file but draws nothing.
onBackgroundPush((message) => print('Background message received', JSON.stringify(message)));

const Root = withUpdates(App);
AppRegistry.registerComponent('zavito', () => Root);
// The development tools use another name for the app.
registerRootComponent(Root);
