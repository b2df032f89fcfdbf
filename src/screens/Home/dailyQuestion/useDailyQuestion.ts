import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useHasNoModal } from '@/components/common/modal/openModals';
import { useOnFocus } from '@/navigation/useOnFocus';
import { type DailyQuestion, hasQuestion } from '@/records/question';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { useToday } from '@/utils/useToday';

/**
 * Today's question, requested whenever the screen is focused. Closing it hides it until the next
 * focus. A failed request changes nothing.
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
    // The closed question may have been answered: wait for the server to send it again.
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
    /** Hidden while another page is open; waits for open menus to close. */
    isVisible: isUp,
    /** Whether the question is shown or may still come: nothing else must open over Home then. */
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
