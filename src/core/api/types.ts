/** Every reply of the main backend. Success is `status` exactly "OK". */
export type ApiResponse<Data = unknown> = { status: string; message?: string; data: Data };

export type PagedRecords<Item> = { records: Item[]; page: number; limit: number; total: number };

/** A failed request whose reply has no body to stand in for it. */
export type RequestFailure = {
  message: string;
  code?: string;
  config?: unknown;
  request?: unknown;
  response?: { status: number; data?: unknown };
};
