import { List } from '@/components/common/List';
import { MemberCard } from '@/components/Members/MemberCard';
import { userGenerator } from '@/records/member';
import { pictures } from '@/theme/pictures';
import type { Samples } from './samples';

const ranks = Array.from({ length: 5000 }, (_, at) => at + 1);

/** As many rows as a large company has members. */
export function RowsPage({ name, title }: Samples) {
  const data = ranks.map((rank) =>
    userGenerator({
      idmember: rank,
      username: `${rank}. ${name}`,
      picture: pictures.profile.player as unknown as string,
      pos: title,
      xp: 1_000_000 - rank,
    } as never),
  );
  return (
    <List
      data={data}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <MemberCard member={item} rank={item.id} figures="xp" opensProfile />
      )}
      style={{ flex: 1 }}
    />
  );
}
