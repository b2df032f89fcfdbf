import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeatherButton } from '@/components/common/FeatherButton';
import { LiveRegion } from '@/components/common/LiveRegion';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

const ZOOMS = [1, 1.5, 2, 3, 4];

/** Limits the zoom of a pinch. At 1, the document is as wide as the screen. */
export const allowedZoom = (zoom: number) => Math.min(Math.max(zoom, 1), 4);

type PdfBarProps = {
  page: number;
  pages: number;
  onTurn: (page: number) => void;
  zoom: number;
  onZoom: (zoom: number) => void;
};

/** Turns the pages of a document, and enlarges them. */
export function PdfBar({ page, pages, onTurn, zoom, onZoom }: PdfBarProps) {
  const { t } = useTexts();
  const { bottom } = useSafeAreaInsets();
  const look = { size: 44, iconSize: 26, color: colors.white };

  function zoomButton(iconName: 'minus' | 'plus', next: number | undefined) {
    return (
      <FeatherButton
        {...look}
        // A figure is understood in every language.
        label={`${Math.round((next ?? zoom) * 100)} %`}
        iconName={iconName}
        disabled={next === undefined}
        onPress={() => next && onZoom(next)}
        style={next === undefined && styles.off}
      />
    );
  }

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {zoomButton(
        'minus',
        ZOOMS.findLast((step) => step < zoom),
      )}
      {pages > 1 && (
        <View style={styles.pages}>
          <FeatherButton
            {...look}
            label={t('common_previous')}
            iconName="chevron-left"
            disabled={page <= 1}
            onPress={() => onTurn(page - 1)}
            style={page <= 1 && styles.off}
          />
          <LiveRegion text={`${page} / ${pages}`} textStyle={styles.count} />
          <FeatherButton
            {...look}
            label={t('common_next')}
            iconName="chevron-right"
            disabled={page >= pages}
            onPress={() => onTurn(page + 1)}
            style={page >= pages && styles.off}
          />
        </View>
      )}
      {zoomButton(
        'plus',
        ZOOMS.find((step) => step > zoom),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.challenge,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  pages: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  count: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 15 },
  off: { opacity: 0.4 },
});
