import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WebPageProps, WebPageSource } from './WebPage';

const SANDBOX = 'allow-scripts allow-forms allow-popups';

/** Pages talk to the app as they do on a phone, and find the rest of their site. */
const prepare = ({ html, baseUrl }: Extract<WebPageSource, { html: string }>, bottomInset: number) =>
  `<style>body { padding-bottom: ${bottomInset}px; }</style><base href="${encodeURI(baseUrl)}">
<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };</script>${html}`;

/** A page of the web within the app. */
export function WebPage({
  ref,
  source,
  bottomInset = 0,
  onMessage,
  playsAtOnce,
  style,
  testID,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);
  useImperativeHandle(ref, () => ({ goBack: () => history.back() }));

  useEffect(() => {
    const listen = ({ source: sender, origin, data }: MessageEvent<unknown>) => {
      if (!onMessage || sender !== frame.current?.contentWindow || typeof data !== 'string') return;
      // A page given as text has no origin of its own. Once the frame has moved on, nobody knows whose page it is.
      const isGivenPage = 'html' in source && loads.current <= 1;
      onMessage(data, isGivenPage ? source.baseUrl : origin);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage, source]);

  // A page given as text would count as the app's own, so it gets no origin at all.
  const content =
    'html' in source
      ? { srcDoc: prepare(source, bottomInset), sandbox: SANDBOX }
      : { src: source.uri, sandbox: `${SANDBOX} allow-same-origin` };
  return (
    <View style={[styles.page, style]} testID={testID}>
      <iframe
        {...content}
        allow={playsAtOnce ? 'fullscreen; autoplay' : 'fullscreen'}
        onLoad={() => loads.current++}
        ref={frame}
        style={{ flex: 1, border: 0 }}
        title="Web page"
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
