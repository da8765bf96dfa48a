import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

const script = 'phones/native/mendPhotoPicker.mjs';
const picker = 'node_modules/expo-image-picker/ios/MediaHandler.swift';
const original =
  'if itemProvider.canLoadObject(ofClass: PHLivePhoto.self) && options.mediaTypes.contains(.livePhotos) {';
const mended = 'if options.mediaTypes.contains(.livePhotos) {';
const unknown = 'if isLivePhoto(itemProvider) {';

test('the installed photo picker is mended', () => {
  expect(readFileSync(picker, 'utf8').includes(mended)).toBe(true);
});

test.each([
  ['the original', original, { status: 0, code: mended }],
  ['a mended one', mended, { status: 0, code: mended }],
  ['an unknown version', unknown, { status: 1, code: unknown }],
  ['none', null, { status: 0, code: null }],
])('with %s', (_what, code, expected) => {
  const folder = mkdtempSync(join(tmpdir(), 'photo-picker-'));
  cpSync(script, join(folder, script));
  const file = join(folder, picker);
  if (code) {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, code);
  }
  const { status } = spawnSync(process.execPath, [join(folder, script)]);
  expect({ status, code: existsSync(file) ? readFileSync(file, 'utf8') : null }).toEqual(expected);
  rmSync(folder, { recursive: true });
});
