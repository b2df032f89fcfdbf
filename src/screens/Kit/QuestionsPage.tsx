import { type ComponentType, Fragment } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/common/Button';
import { markOf } from '@/components/Quiz/judge';
import type { KindProps } from '@/components/Quiz/kinds/kind';
import { LearningBinaryQuestion } from '@/components/Quiz/kinds/LearningBinaryQuestion';
import { LearningNewBinaryQuestion } from '@/components/Quiz/kinds/LearningNewBinaryQuestion';
import { QuestionView } from '@/components/Quiz/QuestionView';
import { useQuestions } from '@/components/Quiz/useQuestions';
import { useTexts } from '@/localization/useTexts';
import { type Question, questionGenerator, type RawQuestion } from '@/records/question';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

type Sample = Pick<RawQuestion, 'type' | 'correction'> & Partial<RawQuestion>;

function samplesOf({ label, title, name, sentence }: Samples): Question[] {
  const answers = [label, title, name, sentence].map((answer, index) => ({
    ...{ idanswer: index + 1, answer, picture: null },
  }));
  const samples: Sample[] = [
    { type: 'MULTIPLE_CHOICE', correction: { answers: [1, 4] } },
    { type: 'BINARY', correction: { answers: [1] }, answers: answers.slice(0, 2) },
    { type: 'CAROUSEL', correction: { answers: [2] } },
    {
      ...{ type: 'FILL', question: `${sentence} #1, ${name} (#2).` },
      correction: { answers: { 1: 2, 2: 3 } },
    },
    {
      type: 'CONNECT',
      correction: {
        answers: [
          [1, 2],
          [3, 4],
        ],
      },
    },
  ];
  return samples.map((sample, idquestion) =>
    questionGenerator({ idquestion, question: sentence, picture: null, answers, ...sample }),
  );
}

type SpecimenProps = { question: Question; name?: string; Kind?: ComponentType<KindProps> };

/** A question that can be answered, and then shows the correction. */
function Asked({ question, name, Kind }: SpecimenProps) {
  const { t } = useTexts();
  const { asked, isComplete, confirm } = useQuestions([question]);
  const { given, isFinal } = asked;
  return (
    <Specimen name={name ?? `QuestionView: ${question.type}`}>
      {Kind ? (
        <Kind {...asked} markOf={(id) => markOf(question, given, id, isFinal)} />
      ) : (
        <QuestionView {...asked} corrects />
      )}
      <View>
        <Button
          label={t('learning_quiz_button_validate')}
          disabled={!isComplete || isFinal}
          onPress={confirm}
        />
      </View>
    </Specimen>
  );
}

/** Questions of each kind, and the older looks of those with two answers. */
export function QuestionsPage(samples: Samples) {
  const questions = samplesOf(samples);
  const binary = questions.find(({ type }) => type === 'BINARY') as Question;
  const older = { LearningBinaryQuestion, LearningNewBinaryQuestion };
  return (
    <Fragment key={samples.name}>
      {questions.map((question) => (
        <Asked key={question.id} question={question} />
      ))}
      {Object.entries(older).map(([name, Kind]) => (
        <Asked key={name} question={binary} name={name} Kind={Kind} />
      ))}
    </Fragment>
  );
}
