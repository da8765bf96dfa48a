/**
 * For replies that tell whether something was bought. One without data counts as a failure: read as an empty list, it
 * would lead to a second purchase.
 */
export function needData<Data>(data: Data | null): Data {
  if (data === null) throw new Error('Something went wrong. Please try again.');
  return data;
}
