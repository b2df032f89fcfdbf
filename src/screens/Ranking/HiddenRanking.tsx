import { StyleSheet, View } from 'react-native';
import { IconLink } from '@/components/common/IconLink';
import { Image } from '@/components/common/Image';
import { Pressable } from '@/components/common/Pressable';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { MemberHeader } from '@/components/Members/MemberHeader';
import { openOwnProfile } from '@/components/Members/openOwnProfile';
import { useTexts } from '@/localization/useTexts';
import { toAddress } from '@/navigation/open/others';
import { useOpen } from '@/navigation/open/useOpen';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** For companies that have their ranking elsewhere: a picture that links to it. */
export function HiddenRanking() {
  const { t } = useTexts();
  const brand = useBrand();
  const open = useOpen('ranking_view');
  const show = () =>
    open(
      toAddress,
      brand((s) => s.ranking.ranking_banner_url, null),
    );
  return (
    <AppLayout
      header={
        <MemberHeader title={t('ranking_title')} color={colors.black} onProfile={openOwnProfile} />
      }
    >
      <View style={styles.page}>
        <Pressable waits label={t('ranking_banner_link')} onPress={show} style={styles.banner}>
          <Image
            source={brand((s) => s.ranking.ranking_banner_image, null)}
            contentFit="contain"
            style={styles.picture}
          />
        </Pressable>
        {brand((s) => s.ranking.is_ranking_link_extern, false) && (
          <IconLink
            label={t('ranking_banner_link')}
            iconName="external-link"
            color={colors.partner}
            onPress={show}
            textStyle={styles.link}
          />
        )}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: {
    ...column,
    alignItems: 'center',
    flexGrow: 1,
    gap: 24,
    justifyContent: 'center',
    padding: GUTTER,
  },
  banner: { width: '100%' },
  picture: { aspectRatio: 5 / 4, maxHeight: 350, width: '100%' },
  link: { fontSize: 18 },
});
