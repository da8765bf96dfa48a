import { getStatusLook } from './statusLook';

test.each([
  ['completed', 'ABCDE1', 'Completed', { text: 'ABCDE1', isCode: true }],
  // This build has no code for such customers.
  ['completed', null, 'Completed', { text: 'Voucher Code', isCode: false }],
  ['rejected', 'ABCDE1', 'Incompleted', { text: 'Not Available', isCode: false }],
  ['processing', 'ABCDE1', 'In Progress', { text: 'Voucher Code', isCode: false }],
  [undefined, undefined, 'In Progress', { text: 'Voucher Code', isCode: false }],
])('the status %s with the code %s reads "%s"', (status, code, label, voucher) => {
  expect(getStatusLook(status, code)).toMatchObject({ label, voucher });
});
