import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Divider } from '@/components/common/Divider';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { ChallengeDates } from '@/components/molecules/ChallengeDates';
import { TilePicture } from '@/components/molecules/TilePicture';
import { fullName } from '@/records/member';
import type { RawTeamChallenge } from '@/records/teamChallenge';
import { colors, fonts } from '@/theme/theme';
import { useChallengeLook } from '../frame/useChallengeLook';

type ChallengeCardProps = { challenge: RawTeamChallenge; onPress: () => void };

export function ChallengeCard({ challenge, onPress }: ChallengeCardProps) {
  const { title, picture, create_member: author } = challenge;
  const name = fullName({ ...author });
  const { section } = useChallengeLook();
  return (
    <Card namedByContent horizontal onPress={onPress} backgroundColor={colors.white}>
      <TilePicture source={picture} style={styles.picture} />
      <View style={styles.words}>
        <Text role="heading" aria-level={3} numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Divider color={section} />
        <ChallengeDates challenge={challenge} />
        {name !== '' && (
          <View style={styles.author}>
            <Icon name="user" size={15} />
            <Text style={styles.name}>{name}</Text>
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { borderBottomRightRadius: 0, borderTopRightRadius: 0, width: '30%' },
  words: { flex: 1, gap: 4, padding: 12 },
  title: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 22 },
  author: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  name: { flexShrink: 1, fontSize: 12, lineHeight: 15 },
});
