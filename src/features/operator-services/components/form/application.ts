import type { LocalFile } from '@/core/platform/types';
import type { FieldValue } from '@/core/store/serviceCheckoutSlice';
import { completeAddress } from '@/core/utils/geocoding';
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

export async function toApplication(
  form: DynamicFormConfig,
  answers: Answers,
): Promise<ZavitoServiceApplication> {
  const formData = form.fields.map(async ({ name, type, label, order }) => {
    return { name, type, label, value: await withAddress(answers[name]), order };
  });
  return { serviceId: form.serviceId, formData: await Promise.all(formData) };
}

/** The address of a place is looked up while the user goes on, and may still be missing. */
async function withAddress(answer: FieldValue | undefined): Promise<FieldValue | undefined> {
  const isPlace = isObject(answer) && 'address' in answer;
  return isPlace ? { ...answer, address: await completeAddress(answer) } : answer;
}

function isObject(answer: FieldValue | undefined): answer is Exclude<FieldValue, string | string[] | null> {
  return typeof answer === 'object' && answer !== null && !Array.isArray(answer);
}
