import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useConnection } from '@/components/common/useConnection';
import { useNotice } from '@/components/common/useNotice';
import { back } from '@/navigation/navigate';
import type { Terms } from '@/records/documents';
import { fanalytics } from '@/services/analytics';
import { useIsStable } from '@/utils/useIsStable';
import type { Step } from './stepsOf';

/** The names under which analytics know the steps. */
const views: Record<Step, string> = {
  language: 'step_language_job',
  society: 'step_society',
  other_society: 'step_other_society',
  city: 'step_city',
  workplace: 'step_shop',
  identity: 'step_identity',
  credentials: 'step_password',
  avatar: 'step_avatar',
  pseudo: 'step_pseudo',
  sponsor: 'step_sponsor',
};

/** Moves through the steps. Back on a phone or in a browser also returns to the previous one. */
export function useSteps(steps: readonly Step[], onLeave: () => void) {
  const [at, setAt] = useState(0);
  const [document, showDocument] = useState<Terms | null>(null);
  const step = steps[at] as Step;
  function move(by: 1 | -1) {
    onLeave();
    setAt(at + by);
  }
  const notice = useNotice();
  const { isOffline } = useConnection();
  // Back from here opens the company's sign-in page, which needs a connection.
  const isCutOff = isOffline && step === 'language';
  const interceptsBack = at > 0 || isCutOff;
  function previous() {
    if (isCutOff) notice('popup_internet');
    else if (document) showDocument(null);
    else move(-1);
  }
  usePreventRemove(interceptsBack, previous);

  useEffect(() => {
    fanalytics.logScreenView(views[step]);
  }, [step]);

  return {
    step,
    nextStep: steps[at + 1],
    progress: (at + 1) / steps.length,
    next: () => move(1),
    goBack: () => (interceptsBack ? previous() : back()),
    /** False for a moment after each change of step, to ignore double taps. */
    isSettled: useIsStable(step),
    /** Terms that are shown instead of the step. */
    document,
    showDocument,
    /** Tells analytics that the step's button was pressed. */
    report(details: Record<string, string> = {}) {
      // Both steps about companies share one event.
      const view = step === 'other_society' ? views.society : views[step];
      fanalytics.logEvent(`${view}_event`, { screen: views[step], ...details });
    },
  };
}
