import type { FieldValue } from '@/core/store/serviceCheckoutSlice';
import type { DynamicFormField } from '../../types';

/** What the control of any field gets. It holds no answer itself. */
export type FieldProps<Answer extends FieldValue> = {
  field: DynamicFormField;
  answer: Answer | null | undefined;
  error: string | null;
  onChange: (answer: Answer | null) => void;
};
