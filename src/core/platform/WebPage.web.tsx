import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { dropFrameSteps } from './back';
import { isWebLink } from './isWebLink';
import { hook } from './sandboxHook';
import type { WebPageProps } from './types';

type PageWindow = Window & { ReactNativeWebView?: { postMessage(text: string): void } };
type Frame = HTMLIFrameElement & { hookPage?(page: PageWindow): void };

/** Must come before the page's own scripts. Pages opened later are hooked once loaded. */
const HOOK_SCRIPT = '<script>frameElement.hookPage(window)</script>';

/** Only pages of the app's own origin can be watched; others just report when loading starts and ends. */
export function WebPage(props: WebPageProps): ReactNode {
  const {
    ref,
    url = '',
    html,
    scripts = true,
    shouldLoad,
    onLoadStart,
    onLoadEnd,
    onError,
    onMessage,
  } = props;
  const frame = useRef<Frame>(null);
  const askedAddress = useRef('');

  const start = useEffectEvent((address: string) => {
    askedAddress.current = address;
    onLoadStart?.(address);
  });

  const mayLoad = useEffectEvent((address: string) => shouldLoad?.(address) ?? true);

  const fail = useEffectEvent(() => onError?.());

  const hookPage = useEffectEvent((page: PageWindow) => {
    page.ReactNativeWebView = { postMessage: (text) => receive(String(text), addressOf(page)) };
    page.navigation.addEventListener('navigate', (event) => {
      const { sameDocument, url: address } = event.destination;
      // As on a phone, links such as "tel:" are not navigations of the page.
      if (sameDocument || !isWebLink(address)) return;
      if (mayLoad(address)) start(address);
      else event.preventDefault();
    });
  });

  const receive = useEffectEvent((text: string, address: string) => onMessage?.(text, address));

  const finish = useEffectEvent((node: Frame) => {
    const page = node.contentWindow as PageWindow;
    const address = isOwnPage(node) ? addressOf(page) : askedAddress.current;
    if (isOwnPage(node) && !page.ReactNativeWebView) hookPage(page);

    // A redirect is known only now, so `shouldLoad` has not been asked about it yet.
    const redirected = address !== askedAddress.current;
    if (redirected && mayLoad(address)) start(address);
    else if (redirected) empty(node);

    if (hook.pageFails) {
      hook.pageFails = false;
      empty(node);
      fail();
    }
    onLoadEnd?.(address);
  });

  useEffect(() => {
    const node = frame.current;
    if (!node) return;
    if (html === undefined && !isWebLink(url)) {
      fail();
      return;
    }
    node.hookPage = hookPage;
    node.onload = () => finish(node);
    if (html === undefined) node.src = url;
    else {
      const start = scripts ? HOOK_SCRIPT + letters() : letters();
      node.srcdoc = html.replace(/^\s*(<!doctype[^>]*>)?/i, (doctype) => doctype + start);
    }
    // `src` returns the complete address, as the page will report it.
    start(node.src || 'about:blank');
  }, [url, html, scripts]);

  useEffect(() => dropFrameSteps, []);

  useImperativeHandle(ref, () => ({
    run(script) {
      const page = frame.current?.contentDocument;
      if (!page) return;
      const node = page.createElement('script');
      node.textContent = script;
      page.head.append(node);
    },
  }));

  return (
    <iframe
      ref={frame}
      title="Web page"
      // Without "allow-top-navigation", pages cannot replace the app.
      sandbox={scripts ? 'allow-scripts allow-forms allow-same-origin allow-popups' : 'allow-same-origin'}
      style={{ flex: 1, border: 'none' }}
    />
  );
}

/** The app's fonts: unlike phones, computers may lack emoji and other letters. */
function letters(): string {
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]);
  const faces = rules.filter((rule) => rule instanceof CSSFontFaceRule);
  return `<style>${faces.map(({ cssText }) => cssText).join('')}</style>`;
}

function isOwnPage(frame: Frame): boolean {
  return frame.contentDocument !== null;
}

function addressOf(page: Window): string {
  const { href } = page.location;
  return href === 'about:srcdoc' ? 'about:blank' : href;
}

function empty(frame: Frame): void {
  frame.onload = null;
  frame.removeAttribute('srcdoc');
  frame.src = 'about:blank';
}
