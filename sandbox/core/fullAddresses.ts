/** Records name pictures and files from the root, as in "/pictures/noodles.webp". The app needs whole addresses. */
export function withFullAddresses(json: string, origin: string): string {
  return json.replace(/"\/(pictures|uploads|pages|imagesData)\//g, `"${origin}/$1/`);
}
