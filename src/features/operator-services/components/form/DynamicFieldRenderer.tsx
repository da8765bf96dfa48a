import type { LocalFile } from '@/core/platform/types';
import {
  draftIn,
  type FieldValue,
  type Place,
  setDynamicFieldValue,
} from '@/core/store/serviceCheckoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useWhileShown } from '@/core/utils/useWhileShown';
import type { Answers, DynamicFormField } from '../../types';
import { CheckboxField } from '../fields/CheckboxField';
import { DateField } from '../fields/DateField';
import { DocumentField } from '../fields/DocumentField';
import { ImageField } from '../fields/ImageField';
import { LocationField } from '../fields/LocationField';
import { SelectField } from '../fields/SelectField';
import { TextField } from '../fields/TextField';
import { validateField } from './validation';

type Props = {
  draft: number;
  field: DynamicFormField;
  /** The answers at the last press of the form's button. */
  checked?: Answers;
  isLocked: boolean;
};

/** A field of the form with the control of its type. It reads its own answer, so typing redraws nothing else. */
export function DynamicFieldRenderer({ draft, field, checked, isLocked }: Props) {
  const { name, type } = field;
  const dispatch = useAppDispatch();
  const answer = useAppSelector(({ serviceCheckout }) => draftIn(serviceCheckout, draft).dynamicFields[name]);
  // A message goes as soon as the answer changes.
  const error = checked && checked[name] === answer ? validateField(field, answer) : null;
  // Photos and positions may come late.
  const onChange = useWhileShown((value: FieldValue) => {
    if (!isLocked) dispatch(setDynamicFieldValue({ draft, fieldName: name, value }));
  });

  const props = { field, error, onChange };
  // Each control gets only answers that it has given itself.
  switch (type) {
    case 'date':
    case 'datetime':
      return <DateField {...props} answer={answer as string} mode={type} />;
    case 'location':
      return <LocationField {...props} answer={answer as Place} />;
    case 'image':
      return <ImageField {...props} answer={answer as LocalFile} />;
    case 'document':
    case 'file':
      return <DocumentField {...props} answer={answer as LocalFile} />;
    case 'select':
      return <SelectField {...props} answer={answer as string} />;
    case 'checkbox':
      return <CheckboxField {...props} answer={answer as string[]} />;
    default:
      return <TextField {...props} answer={answer as string} />;
  }
}
