import type { Place } from '@/core/store/serviceCheckoutSlice';
import { FormField } from '@/core/ui/FormField';
import { PlaceField } from '@/core/ui/PlaceField';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import type { FieldProps } from './types';

export function LocationField({ field, answer, error, onChange }: FieldProps<Place>) {
  const navigation = useServicesNavigation();
  const { draft } = useParams('DynamicPreCheckout');
  const { name, label, placeholder } = field;
  return (
    <FormField label={label} error={error}>
      <PlaceField
        place={answer}
        hint={placeholder || 'Select location'}
        onLocate={onChange}
        onChooseFromMap={() => navigation.navigate('ServicePickAddress', { draft, fieldName: name })}
      />
    </FormField>
  );
}
