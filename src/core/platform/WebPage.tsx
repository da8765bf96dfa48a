import { type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { addPageField } from './closeKeyboard';
import { isWebLink } from './isWebLink';
import type { WebPageProps } from './types';

const LEAVE_FIELD = 'document.activeElement?.blur(); true;';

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
    shouldLoad,
    onLoadStart,
    onLoadEnd,
    onError,
    onMessage,
  } = props;
  const view = useRef<WebView>(null);
  const refused = html === undefined && !isWebLink(url);

  const reportRefused = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (refused) reportRefused();
  }, [refused]);

  useImperativeHandle(ref, () => ({ run: (script) => view.current?.injectJavaScript(script) }));

  useEffect(() => addPageField(() => view.current?.injectJavaScript(LEAVE_FIELD)), []);

  if (refused) return null;
  return (
    <WebView
      ref={view}
      source={html === undefined ? { uri: url } : { html }}
      javaScriptEnabled={scripts}
      domStorageEnabled
      mixedContentMode="always"
      // As in the browser build, frames within the page and blank pages are never blocked.
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) =>
        !isTopFrame || !isWebLink(address) || (shouldLoad?.(address) ?? true)
      }
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
      onError={() => onError?.()}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
    />
  );
}
