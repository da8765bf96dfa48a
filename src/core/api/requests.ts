import { api } from './client';
import type { ApiResponse } from './types';

/** The main backend's reply, whole. Its `data` is null when it brings nothing. */
export async function get<Data>(url: string): Promise<ApiResponse<Data | null>> {
  return withData((await api.get<ApiResponse<Data>>(url)).data);
}

export async function post<Data>(url: string, body?: object): Promise<ApiResponse<Data | null>> {
  return withData((await api.post<ApiResponse<Data>>(url, body)).data);
}

function withData<Data>(reply: ApiResponse<Data>): ApiResponse<Data | null> {
  return { ...reply, data: reply.data ?? null };
}
