import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Card } from '@/components/common/Card';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import type { Level } from '@/records/level';
import type { User } from '@/records/member';
import { colors, fonts } from '@/theme/theme';

type ProfileHeaderProps = { member: User; level: Level | undefined };

const SIZE = 100;

/** Who the member is: picture, name, shop and level. */
export function ProfileHeader({ member, level }: ProfileHeaderProps) {
  const { t } = useTexts();
  const { avatar, fullname, username, store } = member;
  const place = [store.name, store.city].filter(Boolean).join(' · ');
  return (
    <View style={styles.area}>
      <Avatar normalSize size={SIZE} source={avatar} style={styles.avatar} />
      <Card backgroundColor={colors.white} style={styles.card}>
        <Title level={1} label={fullname || username} fontSize={20} style={styles.name} />
        {place !== '' && <Text style={styles.place}>{place}</Text>}
        {level && (
          <Text style={styles.level}>{`${level.name} · ${t('home_level')} ${level.code}`}</Text>
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 20 },
  avatar: { marginBottom: -SIZE / 2, zIndex: 1 },
  card: {
    alignItems: 'center',
    gap: 6,
    maxWidth: 400,
    paddingBottom: 20,
    paddingHorizontal: 20,
    paddingTop: SIZE / 2 + 12,
  },
  // No wider than the card, so that long words break.
  name: { maxWidth: '100%' },
  place: { color: colors.grey, textAlign: 'center' },
  level: { fontFamily: fonts.gilroy.bold, textAlign: 'center' },
});
