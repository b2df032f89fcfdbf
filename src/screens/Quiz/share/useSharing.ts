import { useRef, useState } from 'react';
import type { TextKey } from '@/localization/texts/types';
import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { type ShareMember, type ShareSearchAnswer, shareMemberGenerator } from '@/records/share';
import { list } from '@/records/values';
import { currentMemberSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { usePages } from '@/state/usePages';
import { useRequest } from '@/state/useRequest';
import { toggled } from '@/utils/toggled';
import { useTimeout } from '@/utils/useTimeout';

export type Shared = ParamsOf<'learning_quiz_share'>;

/** "pos": the member's own shop, "store": the whole company. */
export type Circle = 'pos' | 'store';

type Outcome = { isGood: boolean; text: TextKey; isRefusal?: boolean };

/** How long a success message is shown. */
const NOTE_MS = 3000;

const toMembers = ({ response }: ShareSearchAnswer) =>
  list(response.members).map(shareMemberGenerator);

const totalOf = ({ response }: ShareSearchAnswer) => response.total;

/** Members to share with, which of them are picked, and the result of the last sharing. */
export function useSharing(shared: Shared) {
  const type = 'idcollection' in shared ? 'collection' : 'lesson';
  const { idproduct: _, ...subject } = shared;
  const what = { ...subject, type } as const;
  const me = useAppSelector(currentMemberSelector);
  const found = {
    pos: usePages(actions.shares.searchShare, toMembers, { totalOf }),
    store: usePages(actions.shares.searchShare, toMembers, { totalOf }),
  };
  const [search, setSearch] = useState('');
  const [circle, setCircle] = useState<Circle>('pos');
  const [picked, setPicked] = useState<readonly number[]>([]);
  /** Recipients of the last request, even if it failed. */
  const sentTo = useRef<readonly number[]>([]);
  /** Members who received the last sharing. */
  const [recipients, setRecipients] = useState<readonly number[]>([]);
  const [outcome, setOutcome] = useState<Outcome | null>(null);

  function load() {
    void found.pos.load({ ...what, search_string: search, idstore_pos: me?.store.id });
    void found.store.load({ ...what, search_string: search });
  }
  useOnFocus(() => {
    setPicked([]);
    load();
  }, search);
  useOnFocus(() => () => {
    setOutcome(null);
    setRecipients([]);
  });

  useTimeout(NOTE_MS, outcome?.isGood && outcome, () => setOutcome(null));

  /** Reloads the members. Those picked while the request was pending stay picked. */
  function loadAgain() {
    setPicked((held) => held.filter((id) => !sentTo.current.includes(id)));
    load();
  }

  const sharing = useRequest(actions.shares.createShare, {
    answered({ response }) {
      setRecipients(list(response?.idmembers));
      setOutcome({ isGood: true, text: 'common_sent' });
      loadAgain();
    },
    refused(message = 'error') {
      const text = `learning_quiz_share_${message}` as TextKey;
      setOutcome({ isGood: false, text, isRefusal: true });
      loadAgain();
    },
    failed: () => setOutcome({ isGood: false, text: 'learning_quiz_share_error' }),
  });

  /** Changes the selection and hides the last message. A refusal stays until `reset`. */
  function choose(ids: readonly number[]) {
    setPicked(ids);
    setOutcome((held) => (held?.isRefusal ? held : null));
  }

  const pages = found[circle];
  const others = (members: readonly ShareMember[]) => members.filter(({ id }) => id !== me?.id);
  const isFree = ({ id, shareable }: ShareMember) => shareable && !recipients.includes(id);
  const free = others(found.pos.items).filter(isFree);
  const hasAll = free.length > 0 && free.every(({ id }) => picked.includes(id));

  return {
    search,
    setSearch(text: string) {
      setSearch(text);
      choose([]);
    },
    circle,
    setCircle,
    pages: { ...pages, items: others(pages.items) },
    picked,
    recipients,
    isFree,
    outcome,
    isSending: sharing.isWaiting,
    toggle: (id: number) => choose(toggled(picked, id)),
    hasAll,
    /** Picks all loaded members of the own shop, or none of them. */
    toggleAll() {
      const ids = free.map(({ id }) => id);
      const rest = picked.filter((id) => !ids.includes(id));
      choose(hasAll ? rest : [...rest, ...ids]);
    },
    share() {
      setOutcome(null);
      sentTo.current = picked;
      void sharing.send({ ...what, idmembers: picked });
    },
    /** Clears the choice, the search and the message after a refusal. */
    reset() {
      setOutcome(null);
      setPicked([]);
      setSearch('');
    },
  };
}
