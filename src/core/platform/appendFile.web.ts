import { record } from './sandboxHook';
import type { UploadFile } from './types';

export async function appendFile(form: FormData, field: string, file: UploadFile): Promise<void> {
  record('appendFile', field, file);
  const content = await (await fetch(file.uri)).blob();
  form.append(field, new File([content], file.name, { type: file.type }));
}
