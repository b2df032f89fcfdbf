import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { BackgroundContext } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { AppLayout } from '@/components/layout/AppLayout';
import { MAX_WIDTH } from '@/components/layout/measures';
import { colors } from '@/theme/theme';

type ListPageProps<Row> = ComponentProps<typeof AppLayout<Row>> & {
  /** Content above the panel. */
  top: ReactNode;
  /** Content of the panel, above the rows. */
  children: ReactNode;
};

/** A list on a white panel, which scrolls together with the content above it. */
export function ListPage<Row>({ top, children, list, ...frame }: ListPageProps<Row>) {
  const { page } = useBattleLook();
  const { backgroundColor, backgroundImage } = page;
  // On a wide screen the rows are centred, but their background fills the whole width.
  const side = Math.max(0, (useWindowDimensions().width - MAX_WIDTH) / 2);
  const whole = { marginHorizontal: -side, paddingHorizontal: side };
  return (
    <AppLayout
      {...frame}
      backgroundColor={backgroundColor}
      list={list && { ...list, contentContainerStyle: [styles.page, { paddingHorizontal: side }] }}
    >
      <View style={[styles.top, whole, { backgroundColor }]}>
        <Image source={backgroundImage} contentFit="cover" style={StyleSheet.absoluteFill} />
        {top}
      </View>
      <View style={[styles.panel, whole]}>
        <BackgroundContext value={colors.white}>{children}</BackgroundContext>
      </View>
    </AppLayout>
  );
}

const RADIUS = 25;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  top: { gap: 16, overflow: 'hidden', paddingBottom: RADIUS + 18 },
  panel: {
    backgroundColor: colors.white,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    marginTop: -RADIUS,
    paddingTop: 12,
  },
});
