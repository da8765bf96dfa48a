/** The form of every reply of the main backend. Only the `status` "OK" means success. */
export type ApiResponse<Data = unknown> = { status: string; message?: string; data: Data };

/**
 * Lists also name their page, as `page` or `pageNo`. Nobody needs it: callers know which page they asked for.
 */
export type PagedRecords<Item> = { records: Item[]; limit: number; total: number };

/** What a failed request rejects with when there is no reply, or an empty one. */
export type RequestFailure = {
  message: string;
  code?: string;
  config?: unknown;
  request?: unknown;
  response?: { status: number; data?: unknown };
};
