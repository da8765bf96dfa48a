import { api } from './client';
import { describeFile, uploadFiles } from './uploadFiles';

jest.mock('./client', () => ({ api: { post: jest.fn() } }));

beforeEach(() => jest.useFakeTimers({ now: 1700000000000 }));
afterEach(() => jest.useRealTimers());

test.each([
  [{ uri: 'file:///a', name: 'Scan.PDF' }, 'Scan.PDF', 'application/pdf'],
  [{ uri: 'file:///a/Water%20Bill.pdf' }, 'Water Bill.pdf', 'application/pdf'],
  [{ uri: 'file:///a/IMG.HEIC' }, 'IMG.HEIC', 'application/octet-stream'],
  [{ uri: 'file:///a/photo.jpg', name: '', type: 'image/webp' }, 'photo.jpg', 'image/webp'],
  [{ uri: 'content://media/12' }, 'file-1700000000000', 'application/octet-stream'],
  [{ uri: 'content://scan.Pdf?of=media/12' }, 'file-1700000000000.pdf', 'application/pdf'],
  [{ uri: 'file:///a.png', name: 'receipt' }, 'receipt', 'application/octet-stream'],
])('%j is sent as %s, %s', (file, name, type) => {
  expect(describeFile(file)).toEqual({ uri: file.uri, name, type });
});

test('files go out as parts of one field, in their order', async () => {
  global.fetch = jest.fn(async (uri) => ({ blob: async () => new Blob([String(uri)]) })) as never;
  const reply = { status: 'OK', data: { files: [] } };
  jest.mocked(api.post).mockResolvedValue({ data: reply });

  const files = ['c', 'a', 'b'].map((name) => ({ uri: `blob:x#/${name}.png` }));
  expect(await uploadFiles('/files/upload', 'files', files)).toBe(reply);
  const [[address, form]] = jest.mocked(api.post).mock.calls as [[string, FormData]];
  expect(address).toBe('/files/upload');
  expect(form.getAll('files').map((file) => (file as File).name)).toEqual(['c.png', 'a.png', 'b.png']);
});
