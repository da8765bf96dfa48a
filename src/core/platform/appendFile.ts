import type { UploadFile } from './types';

/**
 * The phone reads the file itself. Do not set `Content-Type`: the client adds it with the form's boundary.
 */
export async function appendFile(form: FormData, field: string, file: UploadFile): Promise<void> {
  form.append(field, file as unknown as Blob);
}
