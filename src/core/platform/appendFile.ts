import type { UploadFile } from './types';

/** The phone's form reads the file itself. Leave `Content-Type` to the client: it adds the form's boundary. */
export async function appendFile(form: FormData, field: string, file: UploadFile): Promise<void> {
  form.append(field, file as unknown as Blob);
}
