import type { User } from '@/core/store/records';
import type { OrdersRoutes } from '../../routes';
import { type EinvoiceForm, getOrderType, newForm, toRequest, validateForm } from './invoiceForm';

const user = { id: 7, name: 'Aina', email: 'aina@example.com', phoneNumber: '+60123' } as User;

const form: EinvoiceForm = {
  ...newForm(user),
  entityType: 'Foreign Company',
  legalName: ' Aina Trading ',
  registrationType: 'Business Registration No',
  registrationNo: '2027-1',
  tin: 'C1',
  address: '1 Jalan Raja',
  postalCode: '50050',
  city: 'Kuala Lumpur',
  state: 'Selangor',
};

test('the request says what the form says, without blanks and without what was left out', () => {
  const order = { orderType: 'food', orderId: 9, userId: 7 };
  expect(toRequest({ ...form, email: ' ' }, order)).toEqual({
    ...order,
    entityType: 'foreign_company',
    legalName: 'Aina Trading',
    registrationType: 'business_registration_no',
    registrationNumber: '2027-1',
    tin: 'C1',
    fullName: 'Aina',
    mobileNumber: '+60123',
    address: '1 Jalan Raja',
    city: 'Kuala Lumpur',
    postalCode: '50050',
    state: 'Selangor',
  });
  expect(toRequest({ ...form, sstRegistrationNo: 'S1' }, order)).toMatchObject({
    sstRegistrationNo: 'S1',
    email: 'aina@example.com',
  });
});

test.each<[Partial<EinvoiceForm>, string | null]>([
  [{}, null],
  [{ email: '', sstRegistrationNo: '' }, null],
  [{ state: ' ', tin: '  ' }, 'Please enter TIN (Tax Identification Number)'],
  [{ registrationType: '', registrationNo: '' }, 'Please select Registration Type'],
  [newForm(null), 'Please select Entity Type'],
])('with %j the user hears: %s', (fields, problem) => {
  expect(validateForm({ ...form, ...fields })).toBe(problem);
});

test.each<[Partial<OrdersRoutes['Einvoice']>, string]>([
  [{ orderType: 'provider', order: { parcel: { id: 1 } } }, 'provider'],
  [{ order: { parcel: { id: 1 } } }, 'parcel'],
  [{ order: { id: 1, orderType: 'billing' } }, 'billing'],
  [{}, 'food'],
])('%j is an order of the kind "%s"', (params, type) => {
  expect(getOrderType({ orderId: 1, ...params })).toBe(type);
});
