import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useHasNoModal } from '@/components/common/modal/openModals';
import { useOnFocus } from '@/navigation/useOnFocus';
import { type DailyQuestion, hasQuestion } from '@/records/question';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { useToday } from '@/utils/useToday';

/**
 * What the server asks the member today, each time that the screen comes to the front. Once closed
 * it stays away until the next time; a failed request changes nothing.
 */
export function useDailyQuestion() {
  const isFocused = useIsFocused();
  const date = useToday();
  const [offer, setOffer] = useState<DailyQuestion | null>(null);
  const [isClosed, setIsClosed] = useState(false);
  const [isAnswered, setIsAnswered] = useState(false);
  const asking = useRequest(actions.dailyquestion.getDailyQuestion, {
    answered(answer) {
      const today = answer?.response;
      setOffer(hasQuestion(today) ? today : null);
    },
    refused: () => setOffer(null),
  });

  useOnFocus(() => {
    // Don't replace today's solution with tomorrow's question.
    if (isAnswered && !isClosed) return;
    setIsAnswered(false);
    // It may have been answered: only the server knows whether it comes again.
    if (isClosed) setOffer(null);
    setIsClosed(false);
    void asking.send();
  }, date);

  const isWanted = offer !== null && isFocused && !isClosed;
  const isFree = useHasNoModal();
  const [isUp, setIsUp] = useState(false);
  if (isUp ? !isWanted : isWanted && isFree) setIsUp(!isUp);

  return {
    offer,
    /** It never lies over the page that the member has gone on to, nor over an open menu. */
    isVisible: isUp,
    /** Nothing else comes over Home while it is there or may still come. */
    isExpected: asking.isWaiting || (offer !== null && !isClosed),
    answer() {
      asking.drop();
      setIsAnswered(true);
    },
    close() {
      setIsClosed(true);
      void asking.send();
    },
  };
}
