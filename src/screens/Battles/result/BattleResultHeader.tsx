import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { MedalScene } from '@/components/Celebration/MedalScene';
import { PopIn } from '@/components/Celebration/PopIn';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { BATTLE_STATUS } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import type { Battle } from '@/records/battle';
import { pictures } from '@/theme/pictures';
import { fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { battleSelectedConfig } from './battleSelectedConfig';
import { rivalOf } from './players';

/** The result of a battle with the opponent's name, or a note that it is still open. */
export function BattleResultHeader({ battle, isStill }: { battle: Battle; isStill: boolean }) {
  const { t } = useTexts();
  const brand = useBrand();
  const look = useBattleLook();
  const { image, picture, title, description } = battleSelectedConfig[battle.status];
  const source = brand((s) => s.battle.images[image], pictures.battles[picture]);
  // On small phones the scores need the room.
  const size = Math.min(150, useWindowDimensions().height * 0.16);
  const isWon = battle.status === BATTLE_STATUS.WIN;
  const isOver = isWon || battle.status === BATTLE_STATUS.LOST;
  const { name, others } = rivalOf(battle);
  return (
    <View style={styles.head}>
      {isWon ? (
        <MedalScene picture={source} size={size} isNew isStill={isStill} />
      ) : (
        <Image source={source} contentFit="contain" style={{ height: size, width: size }} />
      )}
      <PopIn isFlying={isWon && !isStill} style={styles.words}>
        <Title level={1} fontSize={30} color={look.title} label={t(title)} />
        <Text style={[styles.text, { color: look.text }]}>{t(description)}</Text>
        {isOver && name !== '' && (
          <Text style={[styles.text, styles.rival, { color: look.text }]}>
            {others > 0 ? `${name}\n${t('battle_players', { count: others }).trim()}` : name}
          </Text>
        )}
      </PopIn>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, paddingTop: 20, pointerEvents: 'none' },
  words: { alignItems: 'center', gap: 4, paddingHorizontal: 24 },
  text: { fontSize: 17, lineHeight: 23, maxWidth: 340, textAlign: 'center' },
  rival: { fontFamily: fonts.gilroy.bold },
});
