import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AppState, Linking, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/common/Button';
import { LiveRegion } from '@/components/common/LiveRegion';
import { shades } from '@/components/common/shades';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { BarcodeCamera, type CameraProblem } from './BarcodeCamera';

type BarcodeReaderProps = {
  /** Called once for a code, however long it is held up, and again if it comes back later. */
  onRead: (code: string) => void;
  /** Reads whatever code there is, not only the numbers of products (EAN-13 and EAN-8). */
  anyKind?: boolean;
  /** Shows the picture, but reports no codes. Afterwards each one counts as new. */
  isPaused?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A code missed for less than this is still the same code. */
const GONE_MS = 2000;
/** iPhones report all codes of a picture at once: only the first counts. */
const PICTURE_MS = 100;

/** Shows the camera and reads barcodes. The camera is off while another screen covers this one. */
export function BarcodeReader({ onRead, anyKind = false, isPaused, style }: BarcodeReaderProps) {
  const { t } = useTexts();
  const isFocused = useIsFocused();
  const [problem, setProblem] = useState<CameraProblem | null>(null);
  const lastSeen = useRef(new Map<string, number>());
  const lastRead = useRef(0);

  function tell(code: string) {
    if (isPaused) {
      lastSeen.current.clear();
      return;
    }
    const now = Date.now();
    const isNew = now - (lastSeen.current.get(code) ?? 0) > GONE_MS;
    if (isNew && now - lastRead.current < PICTURE_MS) return;
    lastSeen.current.set(code, now);
    if (!isNew) return;
    lastRead.current = now;
    onRead(code);
  }

  return (
    <View style={[styles.reader, style]}>
      {problem ? (
        <NoPicture problem={problem} onRetry={() => setProblem(null)} />
      ) : (
        <View role="img" aria-label={t('scan_title')} style={styles.picture}>
          {isFocused && <BarcodeCamera anyKind={anyKind} onRead={tell} onProblem={setProblem} />}
          <View style={styles.frame} />
        </View>
      )}
    </View>
  );
}

/** Message and button label for each problem. */
const WORDS = {
  refused: ['scan_permission', 'scan_authorize'],
  blocked: ['scan_permission', 'scan_authorize'],
  'blocked by the browser': ['common_camera_blocked', 'common_retry'],
  failed: ['common_error', 'common_retry'],
} as const;

function NoPicture({ problem, onRetry }: { problem: CameraProblem; onRetry: () => void }) {
  const { t } = useTexts();
  const [text, action] = WORDS[problem];
  const isBlocked = problem === 'blocked';

  useEffect(() => {
    if (!isBlocked) return;
    // Back from the phone's settings, perhaps with the permission.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') onRetry();
    });
    return () => subscription.remove();
  }, [isBlocked, onRetry]);

  return (
    <View style={styles.news}>
      <LiveRegion text={t(text)} textStyle={styles.text} />
      <Button label={t(action)} onPress={isBlocked ? () => void Linking.openSettings() : onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  reader: { backgroundColor: colors.tags, overflow: 'hidden' },
  picture: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  frame: {
    aspectRatio: 1.6,
    borderColor: colors.white,
    borderRadius: 20,
    borderWidth: 3,
    boxShadow: `0 0 8px ${shades.veil}`,
    maxHeight: '80%',
    maxWidth: 480,
    pointerEvents: 'none',
    width: '80%',
  },
  news: { alignSelf: 'center', flex: 1, gap: 20, justifyContent: 'center', width: '67%' },
  text: { fontFamily: fonts.gilroy.light, textAlign: 'center' },
});
