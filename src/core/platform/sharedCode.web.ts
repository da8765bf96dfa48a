type Loader = (address: string) => Promise<void>;

/** The function with which the bundler loads a screen's code. */
const bundler = globalThis as { __loadBundleAsync?: Loader };

/** Loads the code shared by later screens with the first of them instead of with the page. */
export function loadSharedCode(): void {
  const shared = document.querySelector('link[rel=prefetch][as=script]')?.getAttribute('href');
  const load = bundler.__loadBundleAsync;
  if (!shared || !load) return;
  bundler.__loadBundleAsync = async (address) => {
    // First, because a screen that is opened twice meanwhile runs its code at once. Without this it would fail for good.
    await load(shared);
    await load(address);
  };
}
