import { useState } from 'react';
import { useIsTouring } from '@/components/Tour/useIsTouring';
import { lazyPart } from '@/navigation/lazyPart';
import type { Open } from '@/navigation/open/useOpen';
import { useAppSelector } from '@/state/store';
import { DailyQuestion } from './dailyQuestion/DailyQuestion';
import { useDailyQuestion } from './dailyQuestion/useDailyQuestion';

/** The cards' code, which is only loaded if there is news. */
const Notices = lazyPart(async () => (await import('@/components/Notices/Notices')).Notices);

/** Whatever opens automatically over Home, one at a time: the tour, today's question, news. */
export function OverHome({ open }: { open: Open }) {
  const question = useDailyQuestion();
  const isTouring = useIsTouring();
  const isNews = useAppSelector(({ auth }) => Boolean(auth.data.notifications?.length));
  const [wasNews, setWasNews] = useState(isNews);
  if (isNews && !wasNews) setWasNews(true);
  if (isTouring) return null;
  return (
    <>
      <DailyQuestion {...question} open={open} />
      {wasNews && <Notices isFree={!question.isExpected} />}
    </>
  );
}
