import { List } from '@/components/common/List';
import { RankingCard } from '@/components/Members/RankingCard';
import { rankingBoard } from '@/records/ranking';
import { pictures } from '@/theme/pictures';
import type { Samples } from './samples';

const ranks = Array.from({ length: 5000 }, (_, at) => at + 1);

/** As many rows as a large company has members. */
export function RowsPage({ name, title }: Samples) {
  const rankings = ranks.map((rank) => ({
    idmember: rank,
    username: `${rank}. ${name}`,
    picture: pictures.profile.anonymous,
    pos: title,
    xp: 1_000_000 - rank,
    rank,
  }));
  const { items } = rankingBoard({ response: { rankings } } as never);
  return (
    <List
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <RankingCard entry={item} />}
      style={{ flex: 1 }}
    />
  );
}
