/*
 * Puts the toolbox tab together from the member's profile and the company's switches. Both go
 * through toolsFor, which yields the tiles in display order, and a press on a tile either
 * navigates inside the app or opens another app. The live card stands apart from that list and
 * depends on its own switch alone. Pulling the page down sends the launch request again, with
 * failures reported through the same notice that the tiles use.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { prepareHtml } from '@/components/common/HtmlText';
import { legible } from '@/components/common/legible';
import { useNotice } from '@/components/common/useNotice';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER, TILE_GAP } from '@/components/layout/measures';
import { MemberHeader } from '@/components/Members/MemberHeader';
import { openOwnProfile } from '@/components/Members/openOwnProfile';
import { prepareReader } from '@/components/Scan/prepareReader';
import { faultHandlers } from '@/localization/failureText';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { fanalytics } from '@/services/analytics';
import { profileSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { openApp } from '@/utils/openAddress';
import { ToolboxCard } from './ToolboxCard';
import { ToolboxReplayLiveCard } from './ToolboxReplayLiveCard';
import { type ShownTool, type Switches, toolsFor } from './tools';

/** The toolbox tab, with the tools that the member can use. */
export default function ToolboxHome() {
  const { t } = useTexts();
  const brand = useBrand();
  const notice = useNotice();
  const member = useAppSelector(profileSelector);
  // Its isWaiting drives the refresh indicator, and the handlers spread in here turn a failed
  // refresh into a notice.
  const launch = useRequest(actions.auth.launch, {
    ...faultHandlers(notice),
  });
  // With no switches from the company this is an empty object, which hides the live card and every
  // tool, so the page shows its empty state.
  const available: Switches = brand((s) => s.toolbox.available, {});
  // Loads ahead what the tools need. The barcode reader is prepared only where the scan switch is
  // on.
  usePreloadScreens(
    () => import('../scan/ScanProduct'),
    () => import('../comparator/ToolboxComparator'),
    async () => available.scan && prepareReader(),
    prepareHtml,
  );
  // An empty list alone does not bring up the empty state: the live card counts as content too.
  const tools = toolsFor(member, available);
  const title = brand((s) => s.toolbox.color.general, colors.challenge);

  // The event is logged before anything opens. A tool without a report name, such as the chatbot,
  // sends it without id_section.
  async function open(tool: ShownTool) {
    fanalytics.logEvent('tools_view', {
      screen: 'toolbox_view',
      ...('report' in tool && { id_section: tool.report }),
    });
    // The `in` test tells the tools apart, since an entry without a route lacks the property
    // altogether. Such a tool opens the app at the company's address, and a false result from
    // openApp becomes an error notice.
    if ('route' in tool) go(tool.route);
    else if (!(await openApp(brand((s) => s.toolbox.app.url, '')))) notice('common_error');
  }

  return (
    <AppLayout
      header={
        <MemberHeader
          title={t('toolbox_title')}
          color={legible(title, colors.white)}
          onProfile={openOwnProfile}
        />
      }
      refreshingState={launch.isWaiting}
      onRefreshMethod={() => void launch.send()}
    >
      <View style={styles.grid}>
        {available.live && <ToolboxReplayLiveCard />}
        {tools.map((tool) => (
          <ToolboxCard key={tool.key} tool={tool} onPress={() => open(tool)} />
        ))}
      </View>
      {!available.live && tools.length === 0 && <EmptyState text={t('common_no_result')} />}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  grid: {
    ...column,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: TILE_GAP,
    padding: GUTTER,
  },
});
