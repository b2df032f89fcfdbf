import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Failure } from '@/services/failure';
import type { Trigger } from './framework/createAction';
import type { Ending, Failed } from './framework/operation';
import { useAppDispatch } from './store';

interface Reactions<Answer> {
  answered?(data: Answer): void;
  /** The server said no, and why; a domain may give the key of a text. */
  refused?(message?: string): void;
  /** No usable answer came. */
  failed?(failure: Failure): void;
  /** Any ending, also that of a change whose screen is closed by now and can tell nobody. */
  ended?(ending: Ending<Answer>, isClosed: boolean): void;
}

type Waited<Answer> = { ending?: Ending<Answer> };

/**
 * Sends a request and reacts to its own ending alone: not to that of another screen, not twice, and
 * not after the member has left the screen. While it waits, a second press sends nothing.
 *
 *     const login = useRequest(actions.auth.login, { refused: () => setIsValid(false) });
 *     <Button loading={login.isWaiting} onPress={() => login.send({ email, password })} />
 *
 * How a change on the server ended also reaches a screen that was covered meanwhile, once it is back
 * in front; a mere question is forgotten then.
 */
export function useRequest<Args, Answer>(
  trigger: Trigger<Args, Answer>,
  reactions: Reactions<Answer> = {},
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [isWaiting, setIsWaiting] = useState(false);
  const [fault, setFault] = useState<Failed | null>(null);
  /** The request whose ending still matters, and that ending once it is in. */
  const waited = useRef<Waited<Answer> | null>(null);
  const isClosed = useRef(false);
  const latest = useRef({ reactions, isFocused });

  useEffect(() => {
    latest.current = { reactions, isFocused };
  });

  function forget() {
    waited.current = null;
    setIsWaiting(false);
  }

  function react() {
    const ending = waited.current?.ending;
    if (!ending || !(isClosed.current || latest.current.isFocused)) return;
    forget();
    setFault(ending.status === 'refused' || ending.status === 'failed' ? ending : null);
    const { answered, refused, failed, ended } = latest.current.reactions;
    ended?.(ending, isClosed.current);
    if (isClosed.current) return;
    if (ending.status === 'answered') answered?.(ending.data);
    if (ending.status === 'refused') refused?.(ending.message);
    if (ending.status === 'failed') failed?.(ending.failure);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the screen comes or goes
  useEffect(() => {
    if (!isFocused) return;
    react();
    return () => {
      if (!trigger.changes) forget();
    };
  }, [isFocused]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the screen goes for good
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      react();
    };
  }, []);

  async function send(...args: Parameters<Trigger<Args, Answer>>) {
    if (waited.current) return;
    const mine: Waited<Answer> = {};
    waited.current = mine;
    setIsWaiting(true);
    mine.ending = await dispatch(trigger(...args));
    if (waited.current === mine) react();
  }

  return {
    send,
    isWaiting,
    /** The answer that is on its way is not wanted any more: the next one can be asked for. */
    drop: forget,
    /** Why the last one has brought no answer. */
    fault,
  };
}
