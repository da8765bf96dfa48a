import type { LocalFile } from '@/core/platform/types';
import type { FieldValue } from '@/core/store/serviceCheckoutSlice';
import type { Answers, DynamicFormConfig, DynamicFormField, ZavitoServiceApplication } from '../../types';

type Upload = { fieldName: string; file: LocalFile };

/** The photos and documents among the answers, in the order of the form. */
export function collectFilesToUpload(fields: DynamicFormField[], answers: Answers): Upload[] {
  return fields.flatMap(({ name }) => {
    const answer = answers[name];
    return isObject(answer) && 'uri' in answer ? [{ fieldName: name, file: answer }] : [];
  });
}

/** The address of each file as the answer to its field. `stored` has the order of `uploads`. */
export function mapUploadedFilesToFields(uploads: Upload[], stored: { filePath: string }[] = []): Answers {
  if (stored.length < uploads.length) throw new Error('Failed to upload files');
  return Object.fromEntries(uploads.map(({ fieldName }, index) => [fieldName, stored[index].filePath]));
}

export function toApplication(form: DynamicFormConfig, answers: Answers): ZavitoServiceApplication {
  return {
    serviceId: form.serviceId,
    formData: form.fields.map(({ name, type, label, order }) => ({
      name,
      type,
      label,
      value: withAddress(answers[name]),
      order,
    })),
  };
}

/** The address of a place is looked up while the user goes on, and may still be missing. */
function withAddress(answer: FieldValue | undefined): FieldValue | undefined {
  const isNameless = isObject(answer) && 'address' in answer && !answer.address;
  return isNameless ? { ...answer, address: 'Unknown Location' } : answer;
}

function isObject(answer: FieldValue | undefined): answer is Exclude<FieldValue, string | string[] | null> {
  return typeof answer === 'object' && answer !== null && !Array.isArray(answer);
}
