import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useIsAppFree } from '@/components/common/modal/overApp';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { RawDailyQuestion } from '@/records/question';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { useToday } from '@/utils/useToday';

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
  const isFocused = useIsFocused();
  const date = useToday();
  const [offer, setOffer] = useState<DailyQuestion | null>(null);
  const [isClosed, setIsClosed] = useState(false);
  const asking = useRequest(actions.dailyquestion.getDailyQuestion, {
    answered(answer) {
      const today = answer?.response;
      setOffer(isOpen(today) ? today : null);
    },
    refused: () => setOffer(null),
  });

  useOnFocus(() => {
    // It may have been answered: only the server knows whether it comes again.
    if (isClosed) setOffer(null);
    setIsClosed(false);
    void asking.send();
  }, date);

  const isWanted = offer !== null && isFocused && !isClosed;
  const isFree = useIsAppFree();
  const [isUp, setIsUp] = useState(false);
  if (isUp ? !isWanted : isWanted && isFree) setIsUp(!isUp);

  return {
    offer,
    /** It never lies over the page that the member has gone on to, nor over an open menu. */
    isVisible: isUp,
    /** Nothing else comes over Home while it is there or may still come. */
    isExpected: asking.isWaiting || (offer !== null && !isClosed),
    close() {
      setIsClosed(true);
      void asking.send();
    },
  };
}
