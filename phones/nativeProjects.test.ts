import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import firebase from '../firebase.json';

const folder = mkdtempSync(join(tmpdir(), 'native-projects-'));
const serviceFiles = { GOOGLE_SERVICES_JSON: 'services.json', GOOGLE_SERVICES_PLIST: 'services.plist' };

beforeAll(() => Promise.all([generate('with push', serviceFiles), generate('without push')]));
afterAll(() => rmSync(folder, { recursive: true }));

/** Generates the native projects beside a copy of what they are made from. Needs no network. */
async function generate(name: string, settings: Record<string, string> = {}): Promise<void> {
  const project = join(folder, name);
  for (const source of ['app.config.ts', 'package.json', 'phones/native', 'src/assets/app']) {
    cpSync(source, join(project, source), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  for (const file of Object.values(settings)) writeFileSync(join(project, file), '<plist><dict/></plist>');
  // Without the developer's own settings.
  const env: NodeJS.ProcessEnv = {
    PATH: process.env.PATH,
    HOME: folder,
    NODE_ENV: 'production',
    EXPO_OFFLINE: '1',
    ...settings,
  };
  const program = resolve('node_modules/.bin/expo');
  await promisify(execFile)(program, ['prebuild', '--no-install'], { cwd: project, env });
}

const android = 'android/app/src/main';
const manifest = `${android}/AndroidManifest.xml`;
const styles = `${android}/res/values/styles.xml`;
const code = `${android}/java/com/zavito/app`;
const infoPlist = 'ios/Zavito/Info.plist';

describe.each(['with push', 'without push'])('%s', (name) => {
  const read = (file: string) => readFileSync(join(folder, name, file), 'utf8');

  test.each([
    ['the app is prepared at its start', `${code}/MainApplication.kt`, 'com.zavito.phone.prepareApp(this)'],
    ['Back keeps the activity', `${code}/MainActivity.kt`, ': com.zavito.phone.AppActivity()'],
    ['a larger font keeps it too', manifest, /configChanges="[^"]*\bfontScale\b/],
    ['the icon leaves the card sheet open', manifest, /phone\.StartActivity".*category\.LAUNCHER/s],
    ['notifications find the app', manifest, /\.MainActivity".*category\.INFO.*\.StartActivity"/s],
    ['foldables scale the app', manifest, /(resizeableActivity="false".*){2}RESTRICTED_RESIZABILITY/s],
    ['web pages can take photos', manifest, 'StripeFileProvider" tools:node="remove"'],
    ['texts keep their last word', styles, /useBoundsForWidth"[^>]*>false</],
    ['nothing goes into backups', manifest, 'android:allowBackup="false"'],
    ['replies are not stored on iOS', 'ios/Zavito/AppDelegate.swift', 'URLCache.shared = '],
    ['iOS 27 starts the app', infoPlist, 'EXExpoAppSceneDelegate'],
    ['iOS lets web pages record videos', infoPlist, /NSMicrophoneUsageDescription<\/key>\s*<string>\w/],
    ['Android never asks for the microphone', manifest, /RECORD_AUDIO" tools:node="remove"/],
    ['Apple finds a text for movements', infoPlist, /NSMotionUsageDescription<\/key>\s*<string>\w/],
    ['Apple does not ask about encryption', infoPlist, /ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/],
    ["Google's libraries come once", 'ios/Podfile', '$RNFirebaseDisableSPM = true'],
    ['iOS 27.1 lets customers choose photos', 'ios/Podfile', /mendPhotoPicker\.mjs.*use_expo_modules!/s],
    ['iPhones get one release of Razorpay', 'ios/Podfile', "pod 'razorpay-pod', '1.5.2'"],
  ])('%s', (_, file, text) => {
    expect(read(file)).toMatch(text);
  });

  test('the gallery stays closed to the app', () => {
    expect(read(manifest)).not.toMatch(/READ_MEDIA_(?!VISUAL_USER_SELECTED" tools:node="remove")/);
  });
});

test('notifications find their channel, icon and colour', () => {
  const read = (file: string) => readFileSync(join(folder, 'with push', android, file), 'utf8');
  const channel = firebase['react-native'].messaging_android_notification_channel_id;
  expect(read('java/com/zavito/phone/prepareApp.kt')).toContain(`Builder("${channel}"`);
  expect(read('AndroidManifest.xml')).toContain('"@drawable/notification_icon"');
  expect(read('res/drawable/notification_icon.xml')).toContain('<vector');
  expect(read('AndroidManifest.xml')).toContain('"@color/notification_icon_color"');
  expect(read('res/values/colors.xml')).toContain('name="notification_icon_color"');
});
