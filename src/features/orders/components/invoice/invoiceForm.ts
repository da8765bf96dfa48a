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

/** What can't be left out, in the order in which it is asked for. */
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
/** The two types are held as the names of their options. */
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

/** With what the account knows already. */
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

/** The first thing that is missing, or null. */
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

/** "Foreign Company" is "foreign_company" to the backend. */
const toCode = (name: string) => name.toLowerCase().replace(/\s+/g, '_');

/** Screens say what kind of order they show; otherwise its record tells. */
export function getOrderType({ orderType, order }: OrdersRoutes['Einvoice']): string {
  return orderType ?? (order?.parcel ? 'parcel' : (order?.orderType ?? 'food'));
}
