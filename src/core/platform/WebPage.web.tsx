import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { isWebLink } from './isWebLink';
import { hook } from './sandboxHook';
import type { WebPageProps } from './types';

type PageWindow = Window & { ReactNativeWebView?: { postMessage(text: string): void } };
type Frame = HTMLIFrameElement & { hookPage?(page: PageWindow): void };

/** Comes before the page's own scripts. Later pages are hooked when they have loaded. */
const HOOK_SCRIPT = '<script>frameElement.hookPage(window)</script>';

/** Only pages of the app's own origin can be watched; others report the start and the end of loading. */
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
      // As on a phone, addresses of other kinds are not the page's own.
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

    // A redirect shows only now: its address has not been asked for yet.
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
    // `src` reads as the page will name itself.
    start(node.src || 'about:blank');
  }, [url, html, scripts]);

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
      // No page may replace the app.
      sandbox={scripts ? 'allow-scripts allow-forms allow-same-origin allow-popups' : 'allow-same-origin'}
      style={{ flex: 1, border: 'none' }}
    />
  );
}

/** The app's own faces: a computer may lack those that a phone has for its pages, and emoji above all. */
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
