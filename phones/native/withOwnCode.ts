import { cpSync, readdirSync } from 'node:fs';
import { extname, join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidColors,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withPodfile,
} from 'expo/config-plugins';

/** Where the files beside this one belong in the project for Android. */
const FOLDERS: Record<string, string> = { '.kt': 'java/com/zavito/phone', '.xml': 'res/drawable' };

const LAUNCHER = 'android.intent.category.LAUNCHER';

type Options = { notificationColor: string };

/** Adds to the projects that Expo generates what no plugin of a package offers. */
const withOwnCode: ConfigPlugin<Options> = (config, options) =>
  withPlugins(config, [
    withOwnFiles,
    withCallsOfOwnFiles,
    withOneActivity,
    withStartActivity,
    withOneSize,
    withPhotosInWebPages,
    [withNotificationColor, options],
    withWholeTexts,
    withMemoryForReleases,
    withoutStoredReplies,
    withGoogleFromOneSource,
    withMendedPhotoPicker,
    withKnownRazorpay,
  ]);
export default withOwnCode;

const withOwnFiles: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (config) => {
      const { projectRoot, platformProjectRoot } = config.modRequest;
      const source = join(projectRoot, 'phones/native');
      for (const name of readdirSync(source)) {
        const folder = FOLDERS[extname(name)];
        if (folder) cpSync(join(source, name), join(platformProjectRoot, 'app/src/main', folder, name));
      }
      return config;
    },
  ]);

const withCallsOfOwnFiles: ConfigPlugin = (config) => {
  const withCall = withMainApplication(config, (config) => {
    const start = 'loadReactNative(this)';
    replace(config.modResults, start, `${start}\n    com.zavito.phone.prepareApp(this)`);
    return config;
  });
  return withMainActivity(withCall, (config) => {
    replace(
      config.modResults,
      'class MainActivity : ReactActivity()',
      'class MainActivity : com.zavito.phone.AppActivity()',
    );
    return config;
  });
};

/** Android would start a second activity after each of these changes to the phone or its settings. */
const withOneActivity: ConfigPlugin = (config) =>
  withAndroidManifest(config, (config) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|'));
    for (const change of [
      'fontScale',
      'fontWeightAdjustment',
      'density',
      'locale',
      'layoutDirection',
      'navigation',
    ]) {
      changes.add(change);
    }
    activity['android:configChanges'] = [...changes].join('|');
    return config;
  });

/** Gives the app's icon to `StartActivity`. What else opens the app, such as a notification, looks for "INFO" first. */
const withStartActivity: ConfigPlugin = (config) =>
  withAndroidManifest(config, (config) => {
    const { activity: activities } = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults);
    const front = main['intent-filter']?.find(({ category }) => category?.[0].$['android:name'] === LAUNCHER);
    if (front) {
      activities?.push({
        $: { ...main.$, 'android:name': 'com.zavito.phone.StartActivity', 'android:launchMode': 'standard' },
        'intent-filter': [{ action: front.action, category: front.category }],
      });
      front.category = [{ $: { 'android:name': 'android.intent.category.INFO' } }];
    }
    return config;
  });

/**
 * The app measures the screen once. So Android scales the app when a customer folds or unfolds their phone. This works
 * until the app targets Android 17, and rules out the split screen.
 */
const withOneSize: ConfigPlugin = (config) =>
  withAndroidManifest(config, (config) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    for (const { $ } of application.activity ?? []) $['android:resizeableActivity'] = 'false';
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(application, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] });
    return config;
  });

/** Web pages could take no photos, because this provider has the same address as theirs. We don't use it. */
const withPhotosInWebPages: ConfigPlugin = (config) =>
  withAndroidManifest(config, (config) => {
    const name = 'com.reactnativestripesdk.StripeFileProvider';
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(config.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    Object.assign(application, { provider: [{ $: { 'android:name': name, 'tools:node': 'remove' } }] });
    return config;
  });

/** The plugin for push messages refers to this colour, but doesn't add it. */
const withNotificationColor: ConfigPlugin<Options> = (config, { notificationColor: value }) =>
  withAndroidColors(config, (config) => {
    const name = 'notification_icon_color';
    config.modResults = AndroidConfig.Colors.assignColorValue(config.modResults, { name, value });
    return config;
  });

/** From Android 15 on, a text could wrap earlier than React Native has measured, and lose its last word. */
const withWholeTexts: ConfigPlugin = (config) =>
  withAndroidStyles(config, (config) => {
    config.modResults = AndroidConfig.Styles.assignStylesValue(config.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return config;
  });

/** Finding the unused code of all packages can take more than the 2 GB that Expo sets. A release then stops. */
const withMemoryForReleases: ConfigPlugin = (config) =>
  withGradleProperties(config, (config) => {
    config.modResults = AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      config.modResults,
      'org.gradle.jvmargs',
      '-Xmx4g -XX:MaxMetaspaceSize=1g',
    );
    return config;
  });

/** iOS would keep the backend's replies on the phone, the customer's token too, and answer from there. */
const withoutStoredReplies: ConfigPlugin = (config) =>
  withAppDelegate(config, (config) => {
    const start = 'let delegate = ReactNativeDelegate()';
    const noCache = 'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)';
    replace(config.modResults, start, `${noCache}\n    ${start}`);
    return config;
  });

/** Google's sign-in takes its libraries from CocoaPods. Firebase would bring them a second time. */
const withGoogleFromOneSource: ConfigPlugin = (config) =>
  withPodfile(config, (config) => {
    const start = 'prepare_react_native_project!';
    replace(config.modResults, start, `${start}\n$RNFirebaseDisableSPM = true`);
    return config;
  });

/** The packages may have been installed without their scripts. */
const withMendedPhotoPicker: ConfigPlugin = (config) =>
  withPodfile(config, (config) => {
    const start = 'use_expo_modules!';
    const mend = `system('node', File.join(__dir__, '../phones/native/mendPhotoPicker.mjs'), exception: true)`;
    replace(config.modResults, start, `${mend}\n  ${start}`);
    return config;
  });

/** `react-native-razorpay` takes the newest release of this library, and some have ended apps at their start. */
const withKnownRazorpay: ConfigPlugin = (config) =>
  withPodfile(config, (config) => {
    const start = 'use_react_native!(';
    replace(config.modResults, start, `pod 'razorpay-pod', '1.5.2'\n  ${start}`);
    return config;
  });

/** Stops when a new version of Expo generates other code. */
function replace(file: { contents: string }, original: string, own: string): void {
  if (file.contents.includes(own)) return;
  if (!file.contents.includes(original)) throw new Error(`phones/native finds no "${original}" to replace`);
  file.contents = file.contents.replace(original, () => own);
}
