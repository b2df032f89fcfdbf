import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { remember } from '@/state/products/remember';
import type { LessonHistory } from './blocks/HomeResumeLessonsCard';

const KEYS = ['hidedlessons', 'seenlessons', 'seenvideos', 'donequizzes'] as const;

type Lists = Partial<Record<(typeof KEYS)[number], readonly number[]>>;

async function read(): Promise<Lists> {
  const lists = KEYS.map(async (key) => [key, (await storage.get(key)) ?? []] as const);
  return Object.fromEntries(await Promise.all(lists));
}

/** The lists for the first Home after a start. The next one may be another member's. */
let first: Lists = {};

/** Await this before drawing Home, or removed lessons appear for a moment. */
export const lessonHistoryRead = read().then((lists) => {
  first = lists;
}, recordError);

/** Lessons seen, done or hidden on this device, read again whenever Home is focused. */
export function useLessonHistory(): LessonHistory {
  const isFocused = useIsFocused();
  const [lists, setLists] = useState(first);

  useEffect(() => {
    first = {};
  }, []);

  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    read().then((now) => isCurrent && setLists(now), recordError);
    return () => {
      isCurrent = false;
    };
  }, [isFocused]);

  const has = (key: keyof Lists) => (idlesson: number) =>
    (lists[key] ?? []).some((id) => String(id) === String(idlesson));

  return {
    isHidden: has('hidedlessons'),
    isLessonViewed: has('seenlessons'),
    isVideoViewed: has('seenvideos'),
    isQuizDone: has('donequizzes'),
    hide(idlesson) {
      setLists({ ...lists, hidedlessons: [...(lists.hidedlessons ?? []), idlesson] });
      void remember('hidedlessons', idlesson);
    },
  };
}
