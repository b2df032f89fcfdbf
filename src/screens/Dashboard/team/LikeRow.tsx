import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { useTexts } from '@/localization/useTexts';
import { MANAGER_LIKES, type TeamMember } from '@/records/managerStats';
import { colors } from '@/theme/theme';
import { LikePicture } from './LikePicture';
import type { Thanks } from './useThanks';

type LikeRowProps = { member: TeamMember; onThank: Thanks['thank'] };

/** Three likes to thank a colleague with. The one already given is faded and disabled. */
export function LikeRow({ member, onThank }: LikeRowProps) {
  const { t } = useTexts();
  return (
    <View style={styles.row}>
      {MANAGER_LIKES.map((like, at) => {
        const isGiven = like === member.like;
        return (
          <Pressable
            key={like}
            waits
            label={t('common_thanks', { index: at + 1 })}
            disabled={isGiven}
            onPress={() => onThank(member, like)}
            style={styles.button}
            pressedStyle={styles.pressed}
          >
            <View style={isGiven && styles.given}>
              <LikePicture like={like} size={SIZE} />
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const SIZE = 32;
const DISC = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  button: {
    alignItems: 'center',
    backgroundColor: colors.inactive,
    borderRadius: DISC / 2,
    height: DISC,
    justifyContent: 'center',
    width: DISC,
  },
  pressed: { transform: [{ scale: 1.15 }] },
  given: { opacity: 0.1 },
});
