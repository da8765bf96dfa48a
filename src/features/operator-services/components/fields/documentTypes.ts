import { MIME_TYPES } from '@/core/api/uploadFiles';

/** What the document picker offers for extensions such as ".pdf,docx": all files when it knows none of them. */
export function getMimeTypesFromAccept(accept?: string | null): string[] {
  const extensions = (accept ?? '').toLowerCase().split(',');
  const types = extensions.flatMap((extension) => MIME_TYPES[extension.trim().replace(/^\./, '')] ?? []);
  return types.length > 0 ? types : ['*/*'];
}
