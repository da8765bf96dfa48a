import { pickPhotos } from '@/core/platform/pickFiles';

type Size = { width: number; height: number };

let mockChosen: (Size & { uri: string })[];
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: async () => ({ canceled: false, assets: mockChosen }),
}));

/** Changes sizes as both phones do. Addresses show them. */
jest.mock('expo-image-manipulator', () => ({
  ...jest.requireActual('expo-image-manipulator'),
  ImageManipulator: {
    manipulate(uri: string) {
      let { width, height } = mockChosen.find((photo) => photo.uri === uri) as Size;
      return {
        resize(to: Partial<Size>) {
          const ratio = width / height;
          width = to.width ?? (to.height ?? 0) * ratio;
          height = to.height ?? width / ratio;
        },
        renderAsync: async () => ({
          saveAsync: async ({ format }: { format: string }) => ({ uri: `${width}x${height}.${format}` }),
          release() {},
        }),
        release() {},
      };
    },
  },
}));

test('photos go out as JPEG files of at most 2000 pixels', async () => {
  mockChosen = [
    { uri: 'wide.heic', width: 4000, height: 3000 },
    { uri: 'high.heic', width: 3000, height: 4000 },
    { uri: 'small.png', width: 800, height: 600 },
  ];
  expect(await pickPhotos(3)).toEqual(['2000x1500.jpeg', '1500x2000.jpeg', '800x600.jpeg']);
});
