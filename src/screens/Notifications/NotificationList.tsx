import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shrink } from '@/components/common/Shrink';
import { SwipeRow } from '@/components/common/SwipeRow';
import { TrashButton } from '@/components/common/TrashButton';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { useTextColor } from '@/components/common/useTextColor';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { NotificationCard } from '@/components/Notices/NotificationCard';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { toNotification } from '@/navigation/open/notification';
import { useOpen } from '@/navigation/open/useOpen';
import type { Notification } from '@/records/notification';
import { fanalytics } from '@/services/analytics';
import { flashes } from '@/theme/firstPictures';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getFirstWord } from '@/utils/text';
import { SearchField } from './SearchField';
import { useNotifications } from './useNotifications';

const screen = 'notification_view';

function useLook() {
  const brand = useBrand();
  const background = brand((s) => s.general.notification.home_notif_view_bg_color, colors.white);
  const textColor = useTextColor();
  return {
    background,
    close: brand((s) => s.general.notification.home_notif_view_close_color, colors.white),
    picture: brand((s) => s.battle.backgroundColor.general, null) ? flashes.light : flashes.dark,
    first: textColor(
      (s) => s.general.notification.home_notif_view_part1_txt_color,
      colors.challenge,
      background,
    ),
    second: textColor(
      (s) => s.general.notification.home_notif_view_part2_txt_color,
      colors.challenge,
      background,
    ),
  };
}

/** The member's notifications, the newest first. */
export default function NotificationList() {
  const { t } = useTexts();
  const { background, picture, close, first, second } = useLook();
  const isFocused = useIsFocused();
  const open = useOpen(screen);
  /**
   * Id of the row that is swiped open. Null: none. Undefined: none, and the first row hints at
   * swiping.
   */
  const [opened, setOpened] = useState<number | null>();
  const [words, setWords] = useState('');
  const { found, search, find, ...list } = useNotifications();
  // Rows of a previous search disappear without an animation.
  const rows = useRowsWithExit(found.items, ({ idnotification }) => idnotification).filter(
    ({ item, isLeaving }) => !isLeaving || list.isDeleting(item),
  );
  const { firstWord, end } = getFirstWord(t('notif_view_title'));

  function searchFor(wanted: string) {
    fanalytics.logEvent('notification_search_event', { screen });
    setWords(wanted);
    find(wanted);
  }

  function openTarget(notification: Notification) {
    // Keep the swipe hint until the first swipe.
    if (opened !== undefined) setOpened(null);
    list.read(notification);
    return open(toNotification, notification);
  }

  function remove(notification: Notification) {
    fanalytics.logEvent('notification_message_delete_event', {
      screen,
      id_notification: String(notification.idnotification),
    });
    void list.remove(notification);
  }

  return (
    <AppLayout
      backgroundColor={background}
      backgroundImage={picture}
      onClose={() => back()}
      closeColor={close}
      paginate={found.more}
      refreshingState={list.isRefreshing}
      onRefreshMethod={list.refresh}
      list={{
        data: rows,
        keyExtractor: ({ key }) => key,
        renderItem: ({ item: { item, isLeaving }, index }) => (
          <Shrink isLeaving={isLeaving}>
            <View style={styles.row}>
              <SwipeRow
                label={item.title}
                isOpen={opened === item.idnotification}
                onChange={(isOpen) => setOpened(isOpen ? item.idnotification : null)}
                hints={isFocused && index === 0 && opened === undefined}
                behind={
                  <TrashButton loading={list.isDeleting(item)} onDelete={() => remove(item)} />
                }
              >
                <NotificationCard
                  notification={item}
                  picture={item.image_link}
                  isUnread={!item.read_date}
                  onPress={() => openTarget(item)}
                />
              </SwipeRow>
            </View>
          </Shrink>
        ),
        ListFooterComponent: (
          <ListFooter
            pages={found}
            empty={
              search
                ? {
                    text: t('common_no_result'),
                    action: { label: t('common_clear'), onPress: () => searchFor('') },
                  }
                : { picture: pictures.home.notification, text: t('notif_empty_message') }
            }
          />
        ),
      }}
    >
      <View style={styles.top}>
        <TwoColorsTitle
          firstConfig={{ text: firstWord, style: { color: first } }}
          secondConfig={{ text: end, style: { color: second } }}
          style={styles.title}
        />
        <SearchField
          words={words}
          onType={setWords}
          shownSearch={search}
          onSearch={() => searchFor(words)}
        />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  top: {
    ...column,
    gap: 16,
    paddingBottom: 16,
    paddingHorizontal: GUTTER,
  },
  title: {
    marginHorizontal: TITLE_MARGIN - GUTTER,
    marginTop: 20,
    minHeight: 45,
    textAlign: 'center',
  },
  row: {
    ...column,
    paddingBottom: 14,
    paddingHorizontal: GUTTER,
  },
});
