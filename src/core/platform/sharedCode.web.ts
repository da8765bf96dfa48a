type Loader = (address: string) => Promise<void>;

/** Where the bundler finds the function that brings a screen's code. */
const bundler = globalThis as { __loadBundleAsync?: Loader };

/** From now on, the code that several later screens share comes with the first of them, not with the page. */
export function loadSharedCode(): void {
  const shared = document.querySelector('link[rel=prefetch][as=script]')?.getAttribute('href');
  const load = bundler.__loadBundleAsync;
  if (!shared || !load) return;
  bundler.__loadBundleAsync = async (address) => {
    await Promise.all([load(shared), load(address)]);
  };
}
