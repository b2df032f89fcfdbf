import { useState } from 'react';
import { useAskToRetry } from '@/components/Quiz/useAskToRetry';
import { useQuestions } from '@/components/Quiz/useQuestions';
import { BATTLE_STATUS } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { failureText, faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { replace } from '@/navigation/navigate';
import { type Battle, battleGenerator, type OpenBattle } from '@/records/battle';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppStore } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { useBrand } from '@/theme/useBrand';
import { reportEnd } from './reports';

type Questions = OpenBattle['questions'];

/** Whether some answers have only a picture, which a list can't show. */
const isWordless = ({ answers }: Questions[number]) =>
  answers.some(({ content, picture }) => !content && picture);

/** Battles draw BINARY and FILL as they are, all other types as a list or as picture cards. */
const playable = (questions: Questions): Questions =>
  questions.map((question) =>
    question.type === 'BINARY' || question.type === 'FILL'
      ? question
      : { ...question, type: isWordless(question) ? 'CAROUSEL' : 'MULTIPLE_CHOICE' },
  );

/**
 * The questions of a battle. All answers are sent at the end, and stay on the device until they
 * have arrived.
 */
export function useBattleRun({ battle, questions }: OpenBattle) {
  const idbattle = battle.id;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const askToRetry = useAskToRetry();
  const usual = useBrand()((s) => s.battle.nbQuestions, undefined);
  const [all] = useState(() => playable(questions));
  const [unsent] = useState(() => {
    const kept = store.getState().battle.data.unsent.find((one) => one.idbattle === idbattle);
    // If the questions have changed since, the member starts again.
    return all.every(({ id }) => kept?.answers[id]) ? kept : undefined;
  });
  /** True from the first try on, even if the answers haven't arrived. */
  const [isSent, setIsSent] = useState(unsent !== undefined);
  const run = useQuestions(
    all,
    unsent && { step: all.length - 1, isFinal: true, answers: unsent.answers },
  );
  const { answers } = run;

  function show(result: Battle) {
    reportEnd(result, usual);
    replace(ROUTES.APP.BATTLES.SELECTED, { battle: result });
  }

  async function tell(reason: TextKey) {
    if (await askToRetry(reason)) submit();
  }

  /** After a refusal: an earlier submission may have arrived although its answer was lost. */
  const check = useRequest(actions.battle.getBattle, {
    answered({ response }) {
      if (response.battle.status === BATTLE_STATUS.TODO) void tell('common_error');
      else show(battleGenerator(response.battle));
    },
    ...faultHandlers(tell),
  });
  const submission = useRequest(actions.battle.submitBattle, {
    answered: ({ response }) => show(battleGenerator(response.battle, response.member)),
    refused: () => void check.send({ idbattle }),
    failed: (failure) => void tell(failureText(failure)),
  });

  function submit() {
    setIsSent(true);
    void dispatch(actions.battle.keepAnswers({ idbattle, answers }));
    void submission.send({ idbattle, answers });
  }

  return {
    ...run,
    /** A FILL question can be sent with empty blanks. */
    isComplete: run.isComplete || run.asked.question.type === 'FILL',
    isSent,
    isSending: submission.isWaiting || check.isWaiting,
    submit,
  };
}
