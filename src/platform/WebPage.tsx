import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageSource = { uri: string } | { html: string; baseUrl: string };

export interface WebPageHandle {
  /** Shows the page before. */
  goBack: () => void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  source: WebPageSource;
  /** Joins the browser's own name, so that the web app knows the app. */
  applicationNameForUserAgent?: string;
  /** Begins without cookies and copies of pages. What the page stores stays until the member signs out. */
  incognito?: boolean;
  originWhitelist?: string[];
  allowsFullscreenVideo?: boolean;
  /** Lets its films start by themselves. */
  playsAtOnce?: boolean;
  testID?: string;
  /** What covers the page's end; it can be scrolled clear of that. */
  bottomInset?: number;
  /** What the page says to the app, and the address of the page that says it. */
  onMessage?: (message: string, pageUrl: string) => void;
  /** Whether the page itself may go there. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** Whether there is a page to go back to. A browser does not tell. */
  onCanGoBackChange?: (canGoBack: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Android's web view has no inset, so the page itself makes the room. */
const makeRoom = (height: number) =>
  Platform.OS === 'ios' ? undefined : `document.body.style.paddingBottom = '${height}px'; true;`;

/** A page of the web within the app. */
export function WebPage({
  ref,
  bottomInset = 0,
  onCanGoBackChange,
  onMessage,
  playsAtOnce = false,
  ...props
}: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }));
  return (
    <WebView
      {...props}
      allowsInlineMediaPlayback={props.allowsFullscreenVideo}
      automaticallyAdjustsScrollIndicatorInsets
      contentInset={{ bottom: bottomInset }}
      mediaPlaybackRequiresUserAction={!playsAtOnce}
      injectedJavaScript={makeRoom(bottomInset)}
      onMessage={onMessage && (({ nativeEvent: { data, url } }) => onMessage(data, url))}
      onNavigationStateChange={({ canGoBack }) => onCanGoBackChange?.(canGoBack)}
      ref={view}
      setSupportMultipleWindows={false}
    />
  );
}
