import type { User } from '@/core/store/records';
import type { EinvoiceRequest } from '../../einvoiceApi';
import type { OrdersRoutes } from '../../routes';

export const entityTypes = [
  { id: 1, name: 'Individual' },
  { id: 2, name: 'Company' },
  { id: 3, name: 'Foreign Individual' },
  { id: 4, name: 'Foreign Company' },
];

export const registrationTypes = [
  { id: 1, name: 'MyKad' },
  { id: 2, name: 'Business Registration No' },
  { id: 3, name: 'Passport' },
  { id: 4, name: 'Army' },
];

/** Required fields, in the order of the form. */
const requiredFields = {
  entityType: 'Entity Type',
  legalName: 'Legal Name',
  registrationType: 'Registration Type',
  registrationNo: 'Registration No',
  tin: 'TIN (Tax Identification Number)',
  fullName: 'Full Name',
  mobileNumber: 'Mobile Number',
  address: 'Address',
  postalCode: 'Postal Code',
  city: 'City',
  state: 'State',
};

type RequiredField = keyof typeof requiredFields;
export type InvoiceField = RequiredField | 'sstRegistrationNo' | 'email';
/** `entityType` and `registrationType` hold the names of their options. */
export type EinvoiceForm = Record<InvoiceField, string>;

export function labelOf(name: InvoiceField): string {
  if (name === 'sstRegistrationNo') return 'SST Registration No';
  return name === 'email' ? 'Email (Optional)' : `${requiredFields[name]} *`;
}

const emptyForm: EinvoiceForm = {
  entityType: '',
  legalName: '',
  registrationType: '',
  registrationNo: '',
  sstRegistrationNo: '',
  tin: '',
  fullName: '',
  mobileNumber: '',
  address: '',
  postalCode: '',
  city: '',
  state: '',
  email: '',
};

/** Filled with what the account knows. */
export function newForm(user: User | null): EinvoiceForm {
  return {
    ...emptyForm,
    fullName: user?.name ?? '',
    mobileNumber: user?.phoneNumber ?? '',
    email: user?.email ?? '',
    address: user?.address ?? '',
    city: user?.cityName ?? '',
  };
}

/** The first missing field as a message, or null. */
export function validateForm(form: EinvoiceForm): string | null {
  const names = Object.keys(requiredFields) as RequiredField[];
  const missing = names.find((name) => !form[name].trim());
  if (!missing) return null;
  const isChosen = missing === 'entityType' || missing === 'registrationType';
  return `Please ${isChosen ? 'select' : 'enter'} ${requiredFields[missing]}`;
}

type Order = Pick<EinvoiceRequest, 'orderType' | 'orderId' | 'userId'>;

export function toRequest(form: EinvoiceForm, order: Order): EinvoiceRequest {
  const { entityType, registrationType, registrationNo, sstRegistrationNo, email, ...fields } = trimmed(form);
  return {
    ...order,
    ...fields,
    entityType: toCode(entityType),
    registrationType: toCode(registrationType),
    registrationNumber: registrationNo,
    ...(sstRegistrationNo && { sstRegistrationNo }),
    ...(email && { email }),
  };
}

const trimmed = (form: EinvoiceForm) =>
  Object.fromEntries(Object.entries(form).map(([name, text]) => [name, text.trim()])) as EinvoiceForm;

/** The backend expects "foreign_company" for "Foreign Company". */
const toCode = (name: string) => name.toLowerCase().replace(/\s+/g, '_');

/** Most screens pass the kind of order; otherwise it is read from the order itself. */
export function getOrderType({ orderType, order }: OrdersRoutes['Einvoice']): string {
  return orderType ?? (order?.parcel ? 'parcel' : (order?.orderType ?? 'food'));
}
