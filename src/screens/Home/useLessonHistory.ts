import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { remember } from '@/state/products/remember';
import type { LessonHistory } from './blocks/HomeResumeLessonsCard';

const KEYS = ['hidedlessons', 'seenlessons', 'seenvideos', 'donequizzes'] as const;

type Lists = Partial<Record<(typeof KEYS)[number], readonly number[]>>;

/** The lists as last read. Home starts with these, or removed lessons appear for a moment. */
let latest: Lists = {};

async function read(): Promise<Lists> {
  const lists = KEYS.map(async (key) => [key, (await storage.get(key)) ?? []] as const);
  latest = Object.fromEntries(await Promise.all(lists));
  return latest;
}

/** Await this before drawing the first Home. */
export const lessonHistoryRead = read().catch(recordError);

/** Lessons seen, done or hidden on this device, read again whenever Home is focused. */
export function useLessonHistory(): LessonHistory {
  const isFocused = useIsFocused();
  const [lists, setLists] = useState(latest);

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
      latest = { ...lists, hidedlessons: [...(lists.hidedlessons ?? []), idlesson] };
      setLists(latest);
      void remember('hidedlessons', idlesson);
    },
  };
}
