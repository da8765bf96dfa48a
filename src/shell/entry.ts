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
// Here, because Android runs the closed app for a message without drawing it.
onBackgroundPush((message) => print('Background message received', message));

const Root = withUpdates(App);
AppRegistry.registerComponent('zavito', () => Root);
// The development tools start the app by a name of their own.
registerRootComponent(Root);
