import { useMutation } from '@tanstack/react-query';
import { platformVariant } from '@/core/config/platformVariant';
import { appendFile } from '@/core/platform/appendFile';
import { isWebLink } from '@/core/platform/isWebLink';
import type { LocalFile, UploadFile } from '@/core/platform/types';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { api } from './client';
import type { ApiResponse } from './types';

type StoredFile = { filePath: string };
type MultiFileUploadResult = ApiResponse<{ files?: StoredFile[] } | null>;

/** Uploads a photo and returns its address. Rejects when the backend has not kept it. */
export async function uploadPhoto(address: string, uri: string, name = 'image.jpg'): Promise<string> {
  const photo = { uri, name, type: 'image/jpeg' };
  const { data } = await sendForm<ApiResponse<StoredFile | null>>(address, 'image', [photo]);
  if (!data?.filePath) throw new Error('The photo has not been stored.');
  return data.filePath;
}

/** `data.files` of the reply has the same order as `files`. */
export function uploadFiles(
  address: string,
  field: string,
  files: LocalFile[],
): Promise<MultiFileUploadResult> {
  return sendForm(address, field, files);
}

/** On Android the time limit holds for the whole upload, on iOS only for a standstill. */
const limits = platformVariant === 'android' ? { timeout: 5 * 60_000 } : undefined;

async function sendForm<Body>(address: string, field: string, files: LocalFile[]): Promise<Body> {
  const form = new FormData();
  for (const file of files) await appendFile(form, field, describeFile(file));
  const { data } = await api.post<Body>(address, form, limits);
  return data;
}

/** Files for the booking or the form of a service. Assisted shopping uses service 0. */
const uploadServiceFiles = (serviceId: number, files: LocalFile[]) =>
  uploadFiles(path`/files/upload/multiple/file/service/zavito/${serviceId}`, 'files', files);

export function useUploadMultipleFiles() {
  return useMutation({
    mutationFn: ({ serviceId, files }: { serviceId: number; files: LocalFile[] }) =>
      uploadServiceFiles(serviceId, files),
    onSuccess: (_reply, { files }) => print(`${files.length} files uploaded`),
    onError: ({ message }) => print('Failed to upload files', message),
  });
}

type AnyFile = { filePath?: string; path?: string; url?: string };

/**
 * Uploads those files that are still on the device, and returns the addresses of all in their order. Rejects
 * with `notKept` unless the backend has kept every one.
 */
export async function storeFiles(
  serviceId: number,
  addresses: string[],
  notKept = 'Failed to resolve uploaded image path',
): Promise<string[]> {
  const local = addresses.filter((address) => !isWebLink(address));
  if (local.length === 0) return addresses;
  const photos = local.map((uri) => ({ uri }));
  const { data } = await uploadServiceFiles(serviceId, photos);
  const files = (Array.isArray(data) ? data : (data?.files ?? [])) as AnyFile[];
  const stored = files.map((file) => file.filePath ?? file.path ?? file.url);
  return addresses.map((address) => {
    const found = isWebLink(address) ? address : stored[local.indexOf(address)];
    if (!found) throw new Error(notKept);
    return found;
  });
}

export function describeFile({ uri, name, type }: LocalFile): UploadFile {
  const address = decodeURIComponent(uri);
  const lastSegment = address.slice(address.lastIndexOf('/') + 1);
  const ownName = name || (lastSegment.includes('.') ? lastSegment : undefined);
  const extension = ownName ? extensionOf(ownName) : /\.([a-z0-9]+)(?:\?|$)/i.exec(uri)?.[1].toLowerCase();
  const newName = extension ? `file-${Date.now()}.${extension}` : `file-${Date.now()}`;
  return { uri, name: ownName ?? newName, type: type || getMimeTypeFromExtension(extension) };
}

function extensionOf(name: string): string | undefined {
  return name.includes('.') ? name.slice(name.lastIndexOf('.') + 1).toLowerCase() : undefined;
}

export const MIME_TYPES: Record<string, string | undefined> = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  txt: 'text/plain',
  csv: 'text/csv',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
};

function getMimeTypeFromExtension(extension = ''): string {
  return MIME_TYPES[extension] ?? 'application/octet-stream';
}
