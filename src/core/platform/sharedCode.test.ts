import { loadSharedCode } from './sharedCode';

test("a screen's code never comes before the code that it shares with others", async () => {
  document.head.innerHTML = '<link rel="prefetch" as="script" href="/shared.js" />';
  const loaded: string[] = [];
  const bundler = globalThis as { __loadBundleAsync?: (address: string) => Promise<void> };
  bundler.__loadBundleAsync = async (address) => {
    if (address === '/shared.js') await new Promise((resolve) => setTimeout(resolve));
    loaded.push(address);
  };
  loadSharedCode();
  await bundler.__loadBundleAsync('/screen.js');
  expect(loaded).toEqual(['/shared.js', '/screen.js']);
});
