import { StyleSheet, View } from 'react-native';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { Card } from '@/components/common/Card';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { TOUCH_TARGET } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { Notification } from '@/records/notification';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type NotificationCardProps = {
  notification: Pick<Notification, 'title' | 'body' | 'create_date'>;
  picture: string | null | undefined;
  isUnread?: boolean;
  /** For a card over another page: shows the whole picture, but less text. */
  isBrief?: boolean;
  /** If the handler returns a promise, the card shows a spinner meanwhile. */
  onPress: () => unknown;
};

/** A notification. Its upper right corner stays free for the delete button. */
export function NotificationCard({ notification, picture, ...props }: NotificationCardProps) {
  const { title, body, create_date } = notification;
  const { isUnread = false, isBrief = false, onPress } = props;
  const { t } = useTexts();
  const dateText = useDates();
  const unread = useBrand()(
    (s) => s.general.notification.home_notif_view_card_clicked_color,
    shades.unread,
  );
  const background = isUnread ? unread : colors.white;
  const color = legible(colors.profil, background, 4.5);
  return (
    <Card
      namedByContent
      horizontal
      waits
      onPress={onPress}
      backgroundColor={background}
      minHeight={HEIGHT}
      style={styles.card}
    >
      {picture ? (
        <Image
          source={picture}
          contentFit={isBrief ? 'contain' : 'cover'}
          style={[styles.picture, isBrief && styles.whole]}
        />
      ) : null}
      <View style={styles.words}>
        <View style={styles.head}>
          {isUnread && (
            <View
              {...accessibleOnIos}
              role="img"
              aria-label={t('common_unread')}
              style={styles.dot}
            />
          )}
          <Text style={[styles.title, { color }]}>{title}</Text>
        </View>
        {body ? (
          <Text numberOfLines={isBrief ? 2 : undefined} style={[styles.body, { color }]}>
            {body}
          </Text>
        ) : null}
        <View style={styles.time}>
          <Icon name="clock" size={14} color={color} />
          <Text style={[styles.ago, { color }]}>{dateText(create_date, 'ago')}</Text>
        </View>
      </View>
    </Card>
  );
}

const HEIGHT = 100;

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  picture: { alignSelf: 'stretch', width: HEIGHT },
  whole: { margin: 12, width: 60 },
  words: { flex: 1, gap: 4, paddingLeft: 16, paddingRight: 14, paddingVertical: 12 },
  head: { paddingRight: TOUCH_TARGET - 20 },
  // Outside the text, so that its lines don't change when the dot disappears.
  dot: {
    backgroundColor: colors.live,
    borderRadius: 4,
    height: 8,
    left: -12,
    position: 'absolute',
    top: 6,
    width: 8,
  },
  title: { fontFamily: fonts.gilroy.bold, fontSize: 16, lineHeight: 20 },
  body: { fontFamily: fonts.gilroy.light, fontSize: 14, lineHeight: 19 },
  time: { alignItems: 'center', flexDirection: 'row', gap: 5, marginTop: 'auto', paddingTop: 3 },
  ago: { fontFamily: fonts.gilroy.light, fontSize: 13, lineHeight: 17 },
});
