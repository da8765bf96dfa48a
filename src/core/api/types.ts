/** Every reply of the main backend. Success is `status` exactly "OK". */
export type ApiResponse<Data = unknown> = { status: string; message?: string; data: Data };

/** The page's own number comes along too, as `page` or `pageNo`: whoever asks for a page knows it. */
export type PagedRecords<Item> = { records: Item[]; limit: number; total: number };

/** A failed request whose reply has no body to stand in for it. */
export type RequestFailure = {
  message: string;
  code?: string;
  config?: unknown;
  request?: unknown;
  response?: { status: number; data?: unknown };
};
