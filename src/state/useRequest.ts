import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Failure } from '@/services/failure';
import type { Trigger } from './framework/createAction';
import type { Ending, Failed } from './framework/operation';
import { useAppDispatch } from './store';

interface Reactions<Answer> {
  answered?(data: Answer): void;
  /** The server refused. `message`: its reason, or the key of the domain's text. */
  refused?(message?: string): void;
  /** No usable answer came. */
  failed?(failure: Failure): void;
  /** Called for every ending, even that of a change whose screen is already closed. */
  ended?(ending: Ending<Answer>, isClosed: boolean): void;
}

type Waited<Answer> = { ending?: Ending<Answer> };

/**
 * Sends a request and reacts to its ending, once. Ignores further presses while it is pending.
 *
 *     const login = useRequest(actions.auth.login, { refused: () => setIsValid(false) });
 *     <Button loading={login.isWaiting} onPress={() => login.send({ email, password })} />
 *
 * If another screen covers this one meanwhile, the ending of a change on the server waits until
 * this one is visible again. The answer to a mere read is ignored.
 */
export function useRequest<Args, Answer>(
  trigger: Trigger<Args, Answer>,
  reactions: Reactions<Answer> = {},
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [isWaiting, setIsWaiting] = useState(false);
  const [fault, setFault] = useState<Failed | null>(null);
  /** The pending request, or its ending until the screen has reacted to it. */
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
    /** Ignores the pending answer, so that another request can be sent. */
    drop: forget,
    /** Why the last request was refused or failed. */
    fault,
  };
}
