/**
 * For replies that money depends on. One without data counts as a failure: read as an empty list it would lead to a
 * second purchase, and read as 0 km to a wrong price.
 */
export function needData<Data>(data: Data | null): Data {
  if (data === null) throw new Error('Something went wrong. Please try again.');
  return data;
}
