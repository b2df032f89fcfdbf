import { useRef, useState } from 'react';
import { useFormButton } from '@/components/layout/useFormButton';
import { ROUTES } from '@/constants/routes';
import { back, backTo, go } from '@/navigation/navigate';
import { useHeldBack } from '@/navigation/useHeldBack';
import type { User } from '@/records/member';
import { selectLaunch, storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { type Faults, faultsOf, findTaken } from './faults';
import { type Changes, changedSince, heldForm, updateOf } from './form';
import { saveWords } from './saveWords';
import { useAskToSave } from './useAskToSave';

/**
 * The form holds only what the member has changed, over what the server holds: fresh data come in
 * under it, and what was not touched is sent as it is.
 */
export function useSettings(member: User) {
  const askToSave = useAskToSave();
  const dispatch = useAppDispatch();
  const code_store = useAppSelector(storeSelector)?.code ?? '';
  const held = heldForm(
    member,
    useAppSelector((state) => selectLaunch(state).member.profile),
  );
  const [changes, setChanges] = useState<Changes>({});
  /** Another one with each change by the member, not with fresh data: what is told belongs to it. */
  const [edition, setEdition] = useState({});
  const [faults, setFaults] = useState<Faults>({});
  const sent = useRef<Changes>({});
  /** What the server has taken over, or may have. */
  const arrived = useRef<Changes>({});
  const [hasSaved, setHasSaved] = useState(false);

  function change(more: Changes) {
    const cleared = Object.fromEntries(Object.keys(more).map((name) => [name, undefined]));
    setChanges((current) => ({ ...current, ...more }));
    setFaults((current) => ({ ...current, ...cleared }));
    setEdition({});
  }

  function settle() {
    setHasSaved(true);
    arrived.current = { ...arrived.current, ...sent.current };
  }

  /** Reads all of it again, maybe in another language; what has arrived there is no change any more. */
  async function renew() {
    settle();
    const saved = sent.current;
    // The next loader would bring the catalogue, but the page may be closed: see `leave`.
    if (saved.language) void dispatch(actions.products.getCategories());
    const endings = await Promise.all([
      dispatch(actions.auth.launch({ clean_lastUpdate: true })),
      dispatch(actions.auth.getProfile({ idmember: member.id })),
    ]);
    if (endings.every(({ status }) => status === 'answered')) {
      setChanges((current) => changedSince(saved, current));
    }
  }

  function isSendable() {
    const found = faultsOf(changes);
    setFaults(found);
    return Object.keys(found).length === 0;
  }

  /** What was saved may look different everywhere: the loader brings it all anew. */
  function leave() {
    if (!hasSaved) return back();
    go(ROUTES.APP.LOADING_LANG, {
      callback() {
        void dispatch(actions.auth.getProfile({ idmember: member.id }));
        back(2);
      },
    });
  }

  const { button, submit, isOnWay } = useFormButton({
    trigger: actions.auth.patchMember,
    form: edition,
    argsOf() {
      sent.current = changes;
      return updateOf(member, held, changes);
    },
    words: saveWords,
    isSendable,
    leave,
    answered: () => void renew(),
    failed() {
      // A new password ends the session that the app knows of: the loader notices, and has them log in.
      if (sent.current.password) settle();
    },
    async refused(message) {
      if (message !== 'KO-FORMAT-PHONE') {
        // The member's own name and address count as taken, too.
        return setFaults(await findTaken(dispatch, changedSince(held, sent.current), code_store));
      }
      // All but the number may have been taken over, or nothing at all.
      setHasSaved(true);
      setFaults({ phone: 'common_phone_invalid' });
    },
  });

  /** Nothing that was changed gets lost by closing the page. What is on its way arrives without it. */
  function leaveBy(way: () => void) {
    const isSaved =
      Object.keys(changedSince({ ...held, ...arrived.current }, changes)).length === 0;
    // What is on its way may be what has just been taken back.
    if ((isSaved && !button.loading) || isOnWay()) return way();
    // What it is about has to be seen, also where a page above leads away.
    backTo(ROUTES.APP.PROFILE.SETTINGS);
    void askToSave(submit, way);
  }
  const close = () => leaveBy(leave);

  useHeldBack(close, hasSaved || Object.keys(changes).length > 0, leaveBy);

  return { held, form: { ...held, ...changes }, change, faults, button, submit, close };
}

export type Settings = ReturnType<typeof useSettings>;
