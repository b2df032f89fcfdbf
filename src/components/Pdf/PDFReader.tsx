import { type ReactNode, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/common/Button';
import { FeatherButton } from '@/components/common/FeatherButton';
import { LiveRegion } from '@/components/common/LiveRegion';
import { PageStatusBar } from '@/components/common/PageStatusBar';
import { Spinner } from '@/components/common/Spinner';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useConnection } from '@/components/common/useConnection';
import { useIsInFront } from '@/components/common/useIsInFront';
import { useTexts } from '@/localization/useTexts';
import { useBackPress } from '@/platform/useBackPress';
import { usePageFocus } from '@/platform/usePageFocus';
import { colors } from '@/theme/theme';
import { openAddress } from '@/utils/openAddress';
import { withTimeLimit } from '@/utils/timeLimit';
import { allowedZoom, PdfBar } from './PdfBar';
import { readFile } from './readFile';

/** The document, and the code that draws it. */
async function load(source: string) {
  const code = withTimeLimit(120, import('./PdfPages'));
  const [content, { default: PdfPages }] = await Promise.all([readFile(source), code]);
  return { content, PdfPages };
}

type PDFReaderProps = {
  /** The address of the document. */
  source: string;
  /** Name of the document for screen readers. */
  label: string;
  onClose: () => void;
  /** Shows a button that shares the document. */
  onShare?: (() => void) | undefined;
  /** Elements beside the Back button. */
  children?: ReactNode;
};

/** Shows a PDF document, and fills its parent. */
export function PDFReader({ source, label, onClose, onShare, children }: PDFReaderProps) {
  const { t } = useTexts();
  const { top } = useSafeAreaInsets();
  const [attempt, setAttempt] = useState(0);
  const isInFront = useIsInFront();
  useBackPress(isInFront ? onClose : undefined);
  const frame = usePageFocus(isInFront);
  const button = { size: 44, iconSize: 30, color: colors.black };
  return (
    <View
      ref={frame}
      role="main"
      // With a label, phones would read out the whole page as one element.
      aria-label={Platform.OS === 'web' ? label : undefined}
      style={[styles.reader, { paddingTop: top }]}
    >
      {isInFront && <PageStatusBar on={colors.white} />}
      <View style={styles.head}>
        <FeatherButton
          {...button}
          label={t('common_back')}
          iconName="chevron-left"
          onPress={onClose}
        />
        {children}
        {onShare && (
          <FeatherButton
            {...button}
            label={t('common_share')}
            iconName="share"
            waits
            onPress={onShare}
          />
        )}
      </View>
      <Pages
        key={`${source} ${attempt}`}
        source={source}
        label={label}
        onRetry={() => setAttempt(attempt + 1)}
      />
    </View>
  );
}

type Attempt = { source: string; onRetry: () => void };

function Pages({ source, label, onRetry }: Attempt & { label: string }) {
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof load>>>();
  const [hasFailed, setHasFailed] = useState(false);
  const [pages, setPages] = useState(0);
  const [page, setPage] = useState(1);
  const [target, setTarget] = useState({ page: 1, turn: 0 });
  const [zoom, setZoom] = useState(1);

  useEffect(() => {
    let isWanted = true;
    load(source).then(
      (found) => isWanted && setLoaded(found),
      () => isWanted && setHasFailed(true),
    );
    return () => {
      isWanted = false;
    };
  }, [source]);

  if (hasFailed) return <Unreadable source={source} onRetry={onRetry} />;
  return (
    <>
      <View style={styles.pages}>
        {loaded && (
          <loaded.PdfPages
            content={loaded.content}
            label={label}
            zoom={zoom}
            target={target}
            onRead={async (count) => setPages(count)}
            onPage={async (number) => setPage(number)}
            onZoom={async (wanted) => setZoom(allowedZoom(wanted))}
            onFail={async () => setHasFailed(true)}
            dom={{ style: styles.pages }}
          />
        )}
        {pages === 0 && <Spinner size="large" style={styles.spinner} />}
      </View>
      {pages > 0 && (
        <PdfBar
          page={page}
          pages={pages}
          onTurn={(number) => setTarget({ page: number, turn: target.turn + 1 })}
          zoom={zoom}
          onZoom={setZoom}
        />
      )}
    </>
  );
}

function Unreadable({ source, onRetry }: Attempt) {
  const { t } = useTexts();
  const { isOffline } = useConnection();
  useBackOnline(onRetry);
  return (
    <View style={styles.news}>
      <LiveRegion text={t(isOffline ? 'popup_internet' : 'common_error')} textStyle={styles.text} />
      <Button label={t('common_retry')} onPress={onRetry} />
      <Button
        kind="secondary"
        icon="download"
        label={t('learning_promotion_download')}
        onPress={() => void openAddress(source)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  reader: { backgroundColor: colors.white, flex: 1 },
  head: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
  pages: { backgroundColor: colors.inactive, flex: 1 },
  spinner: { ...StyleSheet.absoluteFill },
  news: { alignItems: 'center', flex: 1, gap: 20, justifyContent: 'center', padding: 30 },
  text: { textAlign: 'center' },
});
