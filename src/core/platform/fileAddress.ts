/**
 * An object URL that ends in the file's name, as addresses do on a phone: callers read name and type there.
 * `fetch` and pictures take it as it is.
 */
export function fileAddress(content: Blob, name: string): string {
  return `${URL.createObjectURL(content)}#/${name.replace(/[\s/?#%]/g, '_')}`;
}
