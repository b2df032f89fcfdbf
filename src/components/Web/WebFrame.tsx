import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { FailureState } from '@/components/common/FailureState';
import { colors } from '@/theme/theme';
import { openAddress } from '@/utils/openAddress';
import { isWebPage, pageOf } from './page';

export type WebFrameProps = {
  /** What the page is, for screen readers. */
  label: string;
  /** A page to load, or the text of one in HTML. */
  content: { address: string } | { html: string };
  /**
   * Told of each link that is tapped: `true` takes it over, and the page stays. `isRedirect`: nobody
   * has tapped, the first page leads on by itself. Browsers tell nothing of another server's page.
   */
  takeLink?: ((address: string, isRedirect: boolean) => boolean) | undefined;
};

/** "https://a.b" loads as "https://a.b/", and "#c" is a place of the same page. */
const pageAt = (address: string) => new URL(address).href.split('#')[0];
const isSame = (one: string, other: string) => pageAt(one) === pageAt(other);

/** The page itself; `WebPage` is what screens use. Scripts run in pages of other servers alone. */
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
      // Android is then as lenient as browsers with what a page takes from addresses without "https".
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
