import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { platformVariant } from '@/core/config/platformVariant';
import { addPageField } from './closeKeyboard';
import { isWebLink } from './isWebLink';
import { openLink } from './links';
import type { WebPageProps } from './types';

const LEAVE_FIELD = 'document.activeElement?.blur(); true;';

/** All other addresses belong to other apps, such as "mailto:". */
const PAGE_ADDRESS = /^(https?|about|data|blob|javascript):/i;

/**
 * Pages answer through `window.ReactNativeWebView.postMessage(text)`. Android does not ask `shouldLoad` about
 * a form's POST, so watch `onLoadStart` too.
 */
export function WebPage(props: WebPageProps): ReactNode {
  const {
    ref,
    url = '',
    html,
    scripts = true,
    fixedText = false,
    loadsOnce = false,
    shouldLoad,
    onLoadStart,
    onLoadEnd,
    onError,
    onMessage,
  } = props;
  const view = useRef<WebView>(null);
  const shownAddress = useRef('');
  const [losses, setLosses] = useState(0);
  const refused = html === undefined && !isWebLink(url);

  const reportRefused = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (refused) reportRefused();
  }, [refused]);

  useImperativeHandle(ref, () => ({ run: (script) => view.current?.injectJavaScript(script) }));

  useEffect(() => addPageField(() => view.current?.injectJavaScript(LEAVE_FIELD)), []);

  /** The system ends pages to save memory, mostly while another app is in front. Only a new view can load again. */
  function replaceView() {
    if (loadsOnce) onError?.();
    else setLosses(losses + 1);
  }

  /** The page stays, also when a load has already begun, as for a web link that leads to an app. */
  function openOutside(address: string) {
    onLoadEnd?.(shownAddress.current);
    openLink(toAppLink(address)).catch(() => {});
  }

  if (refused) return null;
  return (
    <WebView
      key={losses}
      ref={view}
      source={html === undefined ? { uri: url } : { html }}
      javaScriptEnabled={scripts}
      domStorageEnabled
      mixedContentMode="always"
      textZoom={fixedText ? 100 : undefined}
      // The usual rate of iOS, where pages would otherwise stop as soon as the finger leaves them.
      decelerationRate={0.998}
      // Android would not ask the user whether the page may know where they are.
      geolocationEnabled={false}
      // On Android, pages that open in a new window would leave the app.
      setSupportMultipleWindows={false}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
        if (!PAGE_ADDRESS.test(address)) {
          openOutside(address);
          return false;
        }
        // As in the browser build, frames within the page and blank pages are never blocked. Android does not tell
        // frames from pages.
        return isTopFrame === false || !isWebLink(address) || (shouldLoad?.(address) ?? true);
      }}
      onLoadStart={({ nativeEvent: { url: address, loading } }) => {
        shownAddress.current = address;
        onLoadStart?.(address);
        // Android reports no end when a page changes its address by script.
        if (platformVariant === 'android' && !loading) onLoadEnd?.(address);
      }}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
      // Only iOS asks what to do with a file.
      onFileDownload={({ nativeEvent }) => openOutside(nativeEvent.downloadUrl)}
      onError={() => onError?.()}
      onContentProcessDidTerminate={replaceView}
      onRenderProcessGone={replaceView}
      onMessage={({ nativeEvent: { data, url: sender } }) => {
        // Android tells only the beginning of the page's address.
        const isShown = shownAddress.current.startsWith(`${sender}/`);
        onMessage?.(data, isShown ? shownAddress.current : sender);
      }}
    />
  );
}

/** Android's "intent:" links name the scheme of the app that they are for at their end. */
function toAppLink(address: string): string {
  const [, rest, scheme] = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);/i.exec(address) ?? [];
  return scheme ? `${scheme}:${rest}` : address;
}
