import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/components/common/Image';
import { PageStatusBar } from '@/components/common/PageStatusBar';
import { Spinner } from '@/components/common/Spinner';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { useTexts } from '@/localization/useTexts';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { ConnectionBanners } from './ConnectionBanners';

type LoadingPageProps = {
  /** Title to show before the company's texts are in use. */
  title?: string | null | undefined;
  /** False below another screen, which then shows the connection banners itself. */
  isInFront?: boolean;
  children?: ReactNode;
};

/** What every loader shows: a title and a spinner in the company's colours. */
export function LoadingPage({ title, isInFront = true, children }: LoadingPageProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const { top } = useSafeAreaInsets();
  const backgroundColor = brand((s) => s.auth.backgroundColor, colors.challenge);
  const color = useTextColor()((s) => s.general.loading.color, colors.defi, backgroundColor);
  return (
    <View style={[styles.page, { backgroundColor }]} role="status">
      <Image source={flashes.light} contentFit="cover" style={StyleSheet.absoluteFill} />
      {isInFront && <PageStatusBar on={backgroundColor} />}
      {isInFront && (
        <View style={[styles.banners, { top }]}>
          <ConnectionBanners />
        </View>
      )}
      <Title label={title || t('loading_app_title')} fontSize={35} color={color} level={1} />
      <Spinner size="large" on={backgroundColor} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  banners: { left: 0, position: 'absolute', right: 0 },
  page: { alignItems: 'center', flex: 1, gap: 20, justifyContent: 'center', padding: 20 },
});
