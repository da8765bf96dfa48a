import { getMimeTypesFromAccept } from './documentTypes';

test.each([
  ['.pdf, TXT', ['application/pdf', 'text/plain']],
  ['exe,pdf', ['application/pdf']],
  ['exe', ['*/*']],
  ['', ['*/*']],
  [undefined, ['*/*']],
])('for %j the picker offers %j', (accept, types) => expect(getMimeTypesFromAccept(accept)).toEqual(types));
