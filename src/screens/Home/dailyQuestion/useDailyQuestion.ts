import { useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { RawDailyQuestion } from '@/records/question';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/** The question of the day with the points that it brings. */
export type DailyQuestion = RawDailyQuestion & {
  question: Exclude<RawDailyQuestion['question'], []>;
};

const isOpen = (offer: RawDailyQuestion | null | undefined): offer is DailyQuestion =>
  Boolean(offer?.question) && !Array.isArray(offer?.question);

/**
 * What the server asks the member today, each time that the screen comes to the front. Once closed
 * it stays away until the next time; a failed request changes nothing.
 */
export function useDailyQuestion() {
  const dispatch = useAppDispatch();
  const [offer, setOffer] = useState<DailyQuestion | null>(null);
  const [isClosed, setIsClosed] = useState(false);

  async function ask() {
    const ending = await dispatch(actions.dailyquestion.getDailyQuestion());
    if (ending.status === 'failed') return;
    const answer = ending.status === 'answered' ? ending.data?.response : null;
    setOffer(isOpen(answer) ? answer : null);
  }

  useOnFocus(() => {
    setIsClosed(false);
    void ask();
  });

  return {
    offer,
    isClosed,
    close() {
      setIsClosed(true);
      void ask();
    },
  };
}
