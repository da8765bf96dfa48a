type Loader = (address: string) => Promise<void>;

/** The function with which the bundler loads a screen's code. */
const bundler = globalThis as { __loadBundleAsync?: Loader };

/** Loads the code shared by later screens with the first of them instead of with the page. */
export function loadSharedCode(): void {
  const shared = document.querySelector('link[rel=prefetch][as=script]')?.getAttribute('href');
  const load = bundler.__loadBundleAsync;
  if (!shared || !load) return;
  bundler.__loadBundleAsync = async (address) => {
    // One after the other: a screen that is opened twice runs as soon as its own code is there, and would fail for good.
    await load(shared);
    await load(address);
  };
}
