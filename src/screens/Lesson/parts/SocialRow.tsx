import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LiveRegion } from '@/components/common/LiveRegion';
import { useReveal } from '@/components/common/reveal';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

type SocialRowProps = { children: ReactNode; fault?: TextKey | undefined };

/** A row of social buttons, with room for an error message below. */
export function SocialRow({ children, fault }: SocialRowProps) {
  const { t } = useTexts();
  const news = useRef<ComponentRef<typeof View>>(null);
  const reveal = useReveal();
  const show = useEffectEvent(() => reveal(news.current));
  useEffect(() => {
    if (fault) show();
  }, [fault]);
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.buttons}
        style={styles.row}
      >
        {children}
      </ScrollView>
      <LiveRegion ref={news} text={fault && t(fault)} style={styles.news}>
        {fault && (
          <Text numberOfLines={2} style={styles.fault}>
            {t(fault)}
          </Text>
        )}
      </LiveRegion>
    </View>
  );
}

const RING = 6;

const styles = StyleSheet.create({
  // Room for the focus ring.
  row: { flexGrow: 0, marginHorizontal: -GUTTER, marginVertical: -RING },
  buttons: { gap: 10, paddingHorizontal: GUTTER, paddingVertical: RING },
  news: { height: 34, justifyContent: 'center', marginBottom: -12 },
  fault: { color: colors.profil, fontSize: 14, lineHeight: 17 },
});
