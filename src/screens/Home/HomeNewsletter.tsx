import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import { WebPage } from '@/components/Web/WebPage';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { destinationOf } from '@/navigation/deepLink';
import { goToDestination } from '@/navigation/goToDestination';
import { back } from '@/navigation/navigate';
import { toBrand } from '@/navigation/open/catalogue';
import { useOpen } from '@/navigation/open/useOpen';
import { useParams } from '@/navigation/useParams';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

const { HOME, LINKS } = ROUTES.APP;

/** A web page or an HTML text from the company. Links to pages of the app open in the app. */
export default function HomeNewsletter() {
  const { uri = '', html = '', displayHtml } = useParams(HOME.NEWSLETTER);
  const { t } = useTexts();
  const open = useOpen('newsletter_view');
  const settings = useAppSelector((state) => selectLaunch(state).settings);

  function takeLink(address: string): boolean {
    const place = destinationOf(address);
    if (!place) return false;
    if (place.name === LINKS.BRAND) void open(toBrand, Number(place.params?.id));
    else goToDestination(place, settings);
    return true;
  }

  return (
    <AppLayout isEdgeToEdge onClose={() => back()}>
      <View style={styles.page}>
        <WebPage
          label={t('home_news_tag')}
          content={displayHtml ? { html } : { address: uri }}
          takeLink={takeLink}
        />
      </View>
    </AppLayout>
  );
}

// The page begins below the close button.
const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 60 } });
