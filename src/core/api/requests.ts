import type { AxiosRequestConfig } from 'axios';
import { api } from './client';
import type { ApiResponse } from './types';

export type RequestOptions = Pick<AxiosRequestConfig, 'anyStatus' | 'token' | 'params' | 'timeout'>;

/** Returns the whole reply of the main backend, with `data` null when it is missing. Refusals reject. */
export async function get<Data>(url: string, options?: RequestOptions): Promise<ApiResponse<Data | null>> {
  return withData((await api.get<ApiResponse<Data>>(url, options)).data);
}

export async function post<Data>(
  url: string,
  body?: object,
  options?: RequestOptions,
): Promise<ApiResponse<Data | null>> {
  return withData((await api.post<ApiResponse<Data>>(url, body, options)).data);
}

export async function del<Data>(url: string, options?: RequestOptions): Promise<ApiResponse<Data | null>> {
  return withData((await api.delete<ApiResponse<Data>>(url, options)).data);
}

function withData<Data>(reply: ApiResponse<Data>): ApiResponse<Data | null> {
  return { ...withoutEmptyRows(reply), data: withoutEmptyRows(reply.data ?? null) };
}

/** Screens trust the rows of a list. One that came as null would take the whole list down. */
function withoutEmptyRows<Data>(data: Data): Data {
  const clean = (value: unknown) => (Array.isArray(value) ? value.filter((row) => row !== null) : value);
  if (typeof data !== 'object' || data === null || Array.isArray(data)) return clean(data) as Data;
  return Object.fromEntries(Object.entries(data).map(([name, value]) => [name, clean(value)])) as Data;
}
