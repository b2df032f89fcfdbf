import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { FailureState } from '@/components/common/FailureState';
import { colors } from '@/theme/theme';
import { openAddress } from '@/utils/openAddress';
import { isWebPage, pageOf } from './page';

export type WebFrameProps = {
  /** Name of the page for screen readers. */
  label: string;
  /** The address of a page to load, or the page itself in HTML. */
  content: { address: string } | { html: string };
  /**
   * Called when a link is tapped; return `true` to handle it and keep the page. `isRedirect`: the
   * first page redirects without a tap. Browsers don't report links in pages of other servers.
   */
  takeLink?: ((address: string, isRedirect: boolean) => boolean) | undefined;
};

/** Ignores anchors ("#c"), and treats "https://a.b" like "https://a.b/". */
const pageAt = (address: string) => new URL(address).href.split('#')[0];
const isSame = (one: string, other: string) => pageAt(one) === pageAt(other);

/** The bare page; screens use `WebPage`. Scripts run only in pages loaded from an address. */
export function WebFrame({ label, content, takeLink }: WebFrameProps) {
  const [attempt, setAttempt] = useState(0);
  const isShown = useRef(false);
  const isText = 'html' in content;
  const start = isText ? 'about:blank' : content.address;
  return (
    <WebView
      key={attempt}
      accessibilityLabel={label}
      source={isText ? { html: pageOf(content.html) } : { uri: start }}
      javaScriptEnabled={!isText}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      // Makes Android as lenient as browsers about HTTP content in HTTPS pages.
      mixedContentMode="compatibility"
      onLoadEnd={() => {
        isShown.current = true;
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => {
        if (!isTopFrame || isSame(url, start)) return true;
        if (takeLink?.(url, !isShown.current)) return false;
        if (!isText && isWebPage(url)) return true;
        void openAddress(url);
        return false;
      }}
      renderError={() => (
        <FailureState
          on={colors.white}
          fault={{ status: 'failed', failure: { message: '' } }}
          onRetry={() => setAttempt(attempt + 1)}
        />
      )}
      style={styles.frame}
    />
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
