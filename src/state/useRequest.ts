import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Failure } from '@/services/failure';
import type { Trigger } from './framework/createAction';
import { useAppDispatch } from './store';

interface Reactions<Answer> {
  answered?(data: Answer): void;
  /** The server said no; `message_app` holds its words. */
  refused?(message_app?: string): void;
  /** No usable answer came. */
  failed?(failure: Failure): void;
}

/**
 * Sends a request and reacts to its own ending alone: not to that of another screen, not twice, and
 * not after the member has left the screen. While it waits, a second press sends nothing.
 *
 *     const login = useRequest(actions.auth.login, { refused: () => setIsValid(false) });
 *     <Button isLoading={login.isWaiting} onPress={() => login.send({ email, password })} />
 */
export function useRequest<Args, Answer>(
  trigger: Trigger<Args, Answer>,
  reactions: Reactions<Answer> = {},
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [isWaiting, setIsWaiting] = useState(false);
  /** The request whose ending still matters. */
  const waited = useRef<object | null>(null);
  const latest = useRef(reactions);

  useEffect(() => {
    latest.current = reactions;
  });

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      waited.current = null;
      setIsWaiting(false);
    };
  }, [isFocused]);

  async function send(...args: Parameters<Trigger<Args, Answer>>) {
    if (waited.current) return;
    const mine = {};
    waited.current = mine;
    setIsWaiting(true);
    const ending = await dispatch(trigger(...args));
    if (waited.current !== mine) return;
    waited.current = null;
    setIsWaiting(false);
    const { answered, refused, failed } = latest.current;
    if (ending.status === 'answered') answered?.(ending.data);
    if (ending.status === 'refused') refused?.(ending.message_app);
    if (ending.status === 'failed') failed?.(ending.failure);
  }

  return { send, isWaiting };
}
