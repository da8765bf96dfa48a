import { print } from '@/core/utils/print';

/** Writes to the console when a request fails. */
export function printingFailure<Reply>(action: string, request: Promise<Reply>): Promise<Reply> {
  return request.catch((error) => {
    print(`An error occured while ${action}.`, error.message);
    throw error;
  });
}
