import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { remember } from '@/state/products/remember';
import type { LessonHistory } from './blocks/HomeResumeLessonsCard';

const KEYS = ['hidedlessons', 'seenlessons', 'seenvideos', 'donequizzes'] as const;

type Lists = Partial<Record<(typeof KEYS)[number], readonly number[]>>;

/** Lessons seen, done or hidden on this device, read again whenever Home is focused. */
export function useLessonHistory(): LessonHistory {
  const isFocused = useIsFocused();
  const [lists, setLists] = useState<Lists>({});

  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    Promise.all(KEYS.map(async (key) => [key, (await storage.get(key)) ?? []] as const)).then(
      (read) => isCurrent && setLists(Object.fromEntries(read)),
      recordError,
    );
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
