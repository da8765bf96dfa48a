/** Adds the origin to addresses such as "/pictures/noodles.webp", because the app needs complete ones. */
export function withFullAddresses(json: string, origin: string): string {
  return json.replace(/"\/(pictures|uploads|pages|imagesData)\//g, `"${origin}/$1/`);
}
