// Runs after each installation of packages, and again when a build for iPhones takes them in.
//
// On iOS 27.1, the app would end when a customer has chosen a photo: `expo-image-picker` first asks whether it is a live
// photo, which fails there. It need not ask, because we never want one. Its version 58 asks in another way.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = join(import.meta.dirname, '../../node_modules/expo-image-picker');
const question = 'itemProvider.canLoadObject(ofClass: PHLivePhoto.self) && ';
const withoutQuestion = 'if options.mediaTypes.contains(.livePhotos) {';

if (existsSync(folder)) {
  const file = join(folder, 'ios/MediaHandler.swift');
  const code = readFileSync(file, 'utf8');
  const mended = code.replace(question, '');
  if (!mended.includes(withoutQuestion)) throw new Error(`${import.meta.filename} does not fit ${file}`);
  if (mended !== code) writeFileSync(file, mended);
}
