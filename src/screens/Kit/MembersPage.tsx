import { StyleSheet, View } from 'react-native';
import { BattleCard } from '@/components/Battles/BattleCard';
import { BattleOpponentCard } from '@/components/Battles/BattleOpponentCard';
import { BattleUserCard } from '@/components/Battles/BattleUserCard';
import { MemberCard } from '@/components/Members/MemberCard';
import { RankingCard } from '@/components/Members/RankingCard';
import { ShopCard } from '@/components/Members/ShopCard';
import { StatCard, UserCard } from '@/components/Members/UserCard';
import { battleGenerator } from '@/records/battle';
import { opponentGenerator, type RawRankedMember } from '@/records/opponent';
import { possGenerator, type RawPos } from '@/records/pos';
import { profileGenerator } from '@/records/profile';
import { rankingBoard } from '@/records/ranking';
import { settingsGenerator } from '@/records/settings/storeSettings';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import { companies, type Samples } from './samples';

const counts = {
  battle_won: 12,
  battle_lost: 3,
  battle_total: 15,
  battle_opponent_won: 1,
  battle_opponent_lost: 4,
  battle_opponent_total: 5,
};

function people({ name, title }: Samples) {
  const [firstname = name, ...rest] = name.split(' ');
  const member = {
    ...counts,
    idmember: 1,
    firstname,
    lastname: rest.join(' '),
    username: name,
    picture: pictures.profile.anonymous as unknown as string,
    idstore_pos: 1,
    pos: title,
    city: 'Lyon',
    xp: 1234567,
    rank_store: 4,
    type: 'public',
  } as RawRankedMember;
  const shop = {
    ...counts,
    idstore_pos: 1,
    pos: title,
    city: 'Lyon',
    total_members: 14,
    xp: 98765,
  };
  const battle = { create: '2026-12-24 10:00:00', status: 'won', type: 'member', idmember: 1 };
  const against = (count: number, changes: object = {}) =>
    battleGenerator({
      ...battle,
      members: Array.from({ length: count }, (_, at) => ({ ...member, idmember: at + 1 })),
      podium_members: [],
      ...changes,
    } as never);
  return {
    member: opponentGenerator(member),
    entries: rankingBoard({
      response: {
        rankings: [
          { ...member, rank: 1 },
          { ...member, rank: 128 },
          { ...shop, total_pos_year: 2, rank: 4812 },
          { ...member, rank: 12345 },
        ],
      },
    } as never).items,
    shop: possGenerator({ ...shop, total_pos_year: 2 } as RawPos),
    profile: profileGenerator({ response: { member, stats: { total: { xp: 1234567 } } } } as never),
    battles: [
      against(1),
      against(3, { status: 'finish' }),
      against(4, { status: 'lost', type: 'pos', poss: [shop] }),
    ],
  };
}

const nothing = () => {};
const settings = settingsGenerator(companies.calm);

export function MembersPage(samples: Samples) {
  const { member, entries, shop, profile, battles } = people(samples);
  const level = { id: 1, name: samples.label, code: '12', require: 0 };
  return (
    <>
      <Specimen name="RankingCard: first, own among others, shop, own kept apart">
        <View style={styles.ranking}>
          {entries.map((entry, at) => (
            <RankingCard
              key={entry.ranking}
              entry={entry}
              isOwn={at === 1}
              isCurrent={at === 3}
              onPress={nothing}
            />
          ))}
        </View>
      </Specimen>
      <Specimen name="MemberCard: a choice, picked, not available">
        <View style={styles.list}>
          <MemberCard
            member={member}
            showsBattles
            isSelected={false}
            onPress={nothing}
            opensProfile
          />
          <MemberCard member={member} showsBattles isSelected onPress={nothing} />
          <MemberCard member={member} isAvailable={false} />
        </View>
      </Specimen>
      <Specimen name="ShopCard">
        <View style={styles.list}>
          <ShopCard shop={shop} />
          <ShopCard shop={shop} showsBattles onPress={nothing} />
        </View>
      </Specimen>
      <Specimen name="BattleCard: won, waiting with several, lost against a shop">
        <View style={styles.list}>
          {battles.map((battle) => (
            <BattleCard key={battle.status} battle={battle} onPress={nothing} />
          ))}
        </View>
      </Specimen>
      <Specimen name="UserCard">
        <UserCard
          member={profile}
          level={level}
          points={{
            xp: 1234567,
            level: { xp_minimum: 1000000 },
            next_level: { xp_minimum: 1300000 },
          }}
          like={pictures.bonus as unknown as string}
          onLevelDetails={nothing}
        />
        <UserCard member={{ ...profile, avatar: null }} level={null} />
      </Specimen>
      <Specimen name="StatCard: another company's colours, nobody">
        <StatCard member={profile} level={level} settings={settings} />
        <StatCard level={null} settings={settings} />
      </Specimen>
      <Specimen name="BattleUserCard: a member, a shop">
        <View style={styles.list}>
          {battles.slice(0, 1).map((battle) => (
            <View key={battle.status}>
              <BattleUserCard battle={battle} member={member} level={level} withStatus />
              <BattleUserCard
                battle={battle}
                shopOpponent={{ name: samples.title, city: 'Lyon' }}
                onPress={nothing}
              />
            </View>
          ))}
        </View>
      </Specimen>
      <Specimen name="BattleOpponentCard">
        <View style={styles.battle}>
          <BattleOpponentCard item={member} />
          <BattleOpponentCard item={shop} />
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  battle: { backgroundColor: colors.battle, gap: 20, marginHorizontal: -20, padding: 20 },
  ranking: { gap: 4 },
  list: { backgroundColor: colors.inactive, marginHorizontal: -20 },
});
