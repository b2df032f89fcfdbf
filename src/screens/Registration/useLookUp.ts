import { useEffect, useRef, useState } from 'react';
import type { Trigger } from '@/state/framework/createAction';
import { useAppDispatch } from '@/state/store';

/** Less finds too much. */
const SHORTEST = 3;
const PAUSE = 250;

export type Status = 'new' | 'loading' | 'found' | 'failed';

/** A list that the server looks up. What was asked last counts, whichever answer comes last. */
export function useLookUp<Args, Answer, Item>(
  trigger: Trigger<Args, Answer>,
  read: (answer: Answer) => Item[],
) {
  const dispatch = useAppDispatch();
  const [items, setItems] = useState<readonly Item[]>([]);
  const [status, setStatus] = useState<Status>('new');
  const latest = useRef<object>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function load(...args: Parameters<Trigger<Args, Answer>>) {
    const mine = {};
    latest.current = mine;
    setItems([]);
    setStatus('loading');
    const ending = await dispatch(trigger(...args));
    if (latest.current !== mine) return;
    setItems(ending.status === 'answered' ? read(ending.data) : []);
    setStatus(ending.status === 'failed' ? 'failed' : 'found');
  }

  /** Waits until the member pauses. */
  function search(text: string, argsOf: (text: string) => Parameters<Trigger<Args, Answer>>) {
    clearTimeout(timer.current);
    const wanted = text.trim();
    if (wanted.length >= SHORTEST) timer.current = setTimeout(() => load(...argsOf(wanted)), PAUSE);
  }

  return { items, status, load, search };
}
