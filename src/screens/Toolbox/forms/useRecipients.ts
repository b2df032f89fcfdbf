import { useEffect, useState } from 'react';
import { memberChoice } from '@/components/Members/memberChoice';
import { useOnFocus } from '@/navigation/useOnFocus';
import { userGenerator } from '@/records/member';
import { list } from '@/records/values';
import { currentPosSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { usePages } from '@/state/usePages';
import { useIsStable } from '@/utils/useIsStable';

const PAGE = 100;

/** Page size during a search, which may have to load all pages. */
const SEARCHED_PAGE = 1000;

/** Results that fill the screen: the search then loads more only on scrolling. */
const ENOUGH = 8;

type Choice = Omit<Parameters<typeof memberChoice>[0], 'members' | 'search'>;

/** Recipients to choose from: the colleagues in the member's shop, or everybody. */
export function useRecipients(choice: Choice) {
  const own = useAppSelector((state) => state.auth.data.currentMember?.idmember);
  const team = useAppSelector(currentPosSelector)?.members ?? [];
  const colleagues = team.filter(({ id }) => id !== own);
  const [tab, setTab] = useState<'pos' | 'all'>(colleagues.length > 0 ? 'pos' : 'all');
  const [search, setSearch] = useState('');
  const pages = usePages(
    actions.members.getAll,
    ({ response }) => list(response.members).map(userGenerator),
    { totalOf: ({ response }) => response.total },
  );
  useOnFocus(() => {
    if (!pages.answer) void pages.load({ limit: PAGE });
  });

  const members = tab === 'pos' ? colleagues : pages.items;
  const rows = memberChoice({ ...choice, members, search });
  const found = list(rows.data as typeof members);
  const { status, fault, isWhole, more } = pages;
  const seeksOn = tab === 'all' && search.trim() !== '' && found.length < ENOUGH && !isWhole;
  const hasTyped = useIsStable(search);

  // biome-ignore lint/correctness/useExhaustiveDependencies: loads one page after the other
  useEffect(() => {
    if (seeksOn && hasTyped && status === 'done' && !fault) more(SEARCHED_PAGE);
  }, [seeksOn, hasTyped, status, pages.items]);

  const { picked, onPick } = choice;
  const isTeamPicked = colleagues.length > 0 && colleagues.every(({ id }) => picked.includes(id));

  return {
    tab,
    setTab,
    search,
    setSearch,
    rows,
    hasTeam: colleagues.length > 0,
    isTeamPicked,
    /** Selects or deselects the member's whole shop. */
    pickTeam() {
      const ids = team.map(({ id }) => id);
      const others = picked.filter((id) => !ids.includes(id));
      onPick(isTeamPicked ? others : [...new Set([...picked, ...ids])]);
    },
    paginate: tab === 'all' ? more : undefined,
    pages:
      tab === 'pos'
        ? { items: found, status: 'done' as const, fault: null, isWhole: true, more }
        : { ...pages, items: found, status: seeksOn && !fault ? 'more' : status },
  };
}
