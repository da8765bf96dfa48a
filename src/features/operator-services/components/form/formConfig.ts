import { safeParse } from '@/core/utils/safeParse';
import {
  type DynamicFormConfig,
  type FieldType,
  fieldTypes,
  type ServiceField,
  type ZavitoService,
} from '../../types';

/** The application form of a service. */
export function transformToDynamicFormConfig(service: ZavitoService): DynamicFormConfig {
  const fields = safeParse<ServiceField>(service.fields).map((field) => ({
    ...field,
    type: mapApiFieldTypeToFieldType(field.type),
  }));
  return {
    serviceId: service.id,
    serviceName: service.name,
    fields: fields.sort((one, other) => placeOf(one) - placeOf(other)),
    termsConditionText: service.termsConditionText?.trim() ?? '',
  };
}

/** Types that this version of the app does not know are typed as text. */
function mapApiFieldTypeToFieldType(name: unknown): FieldType {
  return fieldTypes.find((type) => type === String(name).toLowerCase()) ?? 'text';
}

/** Fields without a place come last. */
const placeOf = ({ order }: ServiceField) => order ?? Number.MAX_VALUE;
