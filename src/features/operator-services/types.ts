import type { FieldValue } from '@/core/store/serviceCheckoutSlice';

/** A service that the operator runs itself. Some lists come as JSON text. */
export type ZavitoService = {
  id: number;
  name: string;
  description?: string | null;
  companyName?: string | null;
  bannerUrl?: string | null;
  bannersUrl?: string | string[] | null;
  QAnswer?: string | { question?: string | number | null; answer?: string | number | null }[] | null;
  /** The fields of its application form. */
  fields?: string | ServiceField[] | null;
  termsConditionText?: string | null;
};

/** A field as the backend describes it, with the type in any letter case. */
export type ServiceField = Omit<DynamicFormField, 'type'> & { type?: string | null };

export type DynamicFormConfig = {
  serviceId: number;
  serviceName: string;
  /** In the order of the form. */
  fields: DynamicFormField[];
  termsConditionText: string;
};

export type DynamicFormField = {
  /** The answer is kept and sent under this name. */
  name: string;
  label: string;
  type: FieldType;
  placeholder?: string | null;
  validation?: FieldValidation | null;
  order?: number | null;
  /** File extensions that a document may have, separated by commas. */
  accept?: string | null;
  options?: { value: string; label: string }[] | null;
};

export const fieldTypes = [
  'text',
  'number',
  'email',
  'phone',
  'textarea',
  'date',
  'time',
  'datetime',
  'select',
  'multi_select',
  'checkbox',
  'radio',
  'image',
  'document',
  'file',
  'location',
  'signature',
] as const;

export type FieldType = (typeof fieldTypes)[number];

export type FieldValidation = {
  required?: boolean | null;
  min?: number | null;
  max?: number | null;
  minLength?: number | null;
  maxLength?: number | null;
  /** A regular expression. */
  pattern?: string | null;
  /** Shown instead of every other message. */
  customMessage?: string | null;
};

/** What the user has filled in, by the name of the field. */
export type Answers = Partial<Record<string, FieldValue>>;

export type ZavitoServiceApplication = {
  serviceId: number;
  formData: { name: string; type: FieldType; label: string; value?: FieldValue; order?: number | null }[];
};
