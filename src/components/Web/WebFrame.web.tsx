import { useState } from 'react';
import { FailureState } from '@/components/common/FailureState';
import { colors } from '@/theme/theme';
import { addFace, manrope } from '@/theme/webFaces';
import { openAddress } from '@/utils/openAddress';
import { LETTERS, pageOf } from './page';
import type { WebFrame as Native, WebFrameProps } from './WebFrame';

const APP_SCHEME = /^quorvel:\/\/\/?/;

const look = { border: 0, flex: 1, width: '100%' } as const;

/** Follows an anchor in the text; the browser would open the app instead. */
function goWithin(document: Document, name: string) {
  const target = document.getElementById(name) ?? document.getElementsByName(name)[0];
  target?.scrollIntoView();
}

const LINKS = 'a[href], area[href]';

/** Safari reports no clicks in a frame without scripts: its links must open a tab themselves. */
function openByThemselves(links: Iterable<HTMLAnchorElement>) {
  for (const link of links) {
    if (link.getAttribute('href')?.startsWith('#')) continue;
    link.href = link.href.replace(APP_SCHEME, `${window.location.origin}/`);
    link.target = '_blank';
    link.rel = 'noopener noreferrer';
  }
}

/** Handles the links of HTML text from outside, as no scripts run in its frame. */
function watchLinks(document: Document, takeLink: WebFrameProps['takeLink']) {
  openByThemselves(document.querySelectorAll<HTMLAnchorElement>(LINKS));
  document.addEventListener('click', (event) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>(LINKS);
    if (!link) return;
    event.preventDefault();
    const address = link.getAttribute('href') ?? '';
    if (address.startsWith('#')) goWithin(document, address.slice(1));
    else if (!takeLink?.(link.href, false)) void openAddress(link.href);
  });
}

/** No `allow-same-origin` for our own pages: their scripts could read the app's saved data. */
function sandboxOf(address: string) {
  const isOurs = new URL(address).origin === window.location.origin;
  const rights = 'allow-forms allow-popups allow-popups-to-escape-sandbox allow-scripts';
  return isOurs ? rights : `${rights} allow-same-origin`;
}

/** Waits for a connection: offline, the frame would keep the browser's error page. */
function Site({ label, address }: { label: string; address: string }) {
  const [isReady, setIsReady] = useState(navigator.onLine);
  return isReady ? (
    <iframe
      title={label}
      src={address}
      sandbox={sandboxOf(address)}
      referrerPolicy="no-referrer"
      style={look}
    />
  ) : (
    <FailureState
      on={colors.white}
      fault={{ status: 'failed', failure: { message: '' } }}
      onRetry={() => setIsReady(navigator.onLine)}
    />
  );
}

export const WebFrame: typeof Native = ({ label, content, takeLink }) =>
  'html' in content ? (
    <iframe
      title={label}
      srcDoc={pageOf(content.html)}
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      onLoad={({ currentTarget: { contentDocument: page } }) => {
        if (!page) return;
        addFace(page, LETTERS, '300 800', manrope);
        watchLinks(page, takeLink);
      }}
      style={look}
    />
  ) : (
    <Site key={content.address} label={label} address={content.address} />
  );
