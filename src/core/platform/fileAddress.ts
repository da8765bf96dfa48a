/**
 * An object URL that ends in the file's name, because callers read the name and type from the address, as on
 * a phone. `fetch` and pictures ignore that part.
 */
export function fileAddress(content: Blob, name: string): string {
  return `${URL.createObjectURL(content)}#/${name.replace(/[\s/?#%]/g, '_')}`;
}
