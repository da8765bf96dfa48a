import type { FieldType } from '../../types';
import { collectFilesToUpload, mapUploadedFilesToFields, toApplication } from './application';

const field = (type: FieldType) => ({ name: type, label: 'It', type });

describe('an application', () => {
  const form = {
    serviceId: 3,
    termsConditionText: '',
    serviceName: 'Fibre',
    fields: [field('document'), field('image'), field('location'), field('text')],
  };
  const document = { uri: 'content://7', name: 'a.pdf', type: 'application/pdf' };
  const answers = {
    image: { uri: 'file:///b.jpg' },
    document,
    location: { address: '', latitude: 3.1, longitude: 101.7 },
  };

  test('holds the address of each file under the field of that file', async () => {
    const uploads = collectFilesToUpload(form.fields, answers);
    expect(uploads.map(({ file }) => file)).toEqual([document, answers.image]);
    const stored = mapUploadedFilesToFields(uploads, [{ filePath: 'https://a' }, { filePath: 'https://b' }]);
    expect(await toApplication(form, { ...answers, ...stored })).toEqual({
      serviceId: 3,
      formData: [
        { name: 'document', type: 'document', label: 'It', value: 'https://a' },
        { name: 'image', type: 'image', label: 'It', value: 'https://b' },
        {
          name: 'location',
          type: 'location',
          label: 'It',
          value: { address: 'Unknown Location', latitude: 3.1, longitude: 101.7 },
        },
        { name: 'text', type: 'text', label: 'It' },
      ],
    });
  });

  test.each([undefined, [{ filePath: 'https://a' }]])('is not sent when only %j was stored', (stored) => {
    const uploads = collectFilesToUpload(form.fields, answers);
    expect(() => mapUploadedFilesToFields(uploads, stored)).toThrow('Failed to upload files');
  });
});
