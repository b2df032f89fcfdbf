import { useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { LiveRegion } from '@/components/common/LiveRegion';
import { legible } from '@/components/common/legible';
import { useReveal } from '@/components/common/reveal';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { Question } from '@/records/question';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { formatNewLine } from '@/utils/text';
import { useAnswerColors } from './useAnswerColors';
import { useFocusOnMount } from './useFocusOnMount';

type LearningQuizQuestionHeaderProps = {
  question: Question;
  /** Whether the answer is right; undefined until the member may know. */
  isRight: boolean | undefined;
};

/**
 * The question, and a hint that the verdict later replaces. BINARY and FILL draw their question
 * themselves.
 */
export function LearningQuizQuestionHeader(props: LearningQuizQuestionHeaderProps) {
  const { question, isRight } = props;
  const { type, correction } = question;
  const { t } = useTexts();
  const start = useFocusOnMount();
  const line = useRef<HostInstance>(null);
  const reveal = useReveal();
  const show = useEffectEvent(() => reveal(line.current));
  useEffect(() => {
    // Otherwise the page scrolls to the missed answer.
    if (isRight) show();
  }, [isRight]);
  const verdict =
    isRight === undefined ? undefined : t(isRight ? 'common_answer_right' : 'common_answer_wrong');
  const text = formatNewLine(question.question);
  const info = useBrand()((s) => s.quiz.quiz_info_text, colors.grey);
  const judged = useAnswerColors()(isRight ? 'right' : 'wrong');

  const hints = {
    BINARY: t('quiz_explain_truefalse'),
    FILL: t('quiz_explain_dragwords'),
  } as const;
  const hint =
    type === 'BINARY' || type === 'FILL'
      ? hints[type]
      : t('learning_quiz_questions_possibilites', { count: correction.answers.length });

  return (
    <View style={styles.header}>
      <View
        ref={start}
        accessible
        tabIndex={-1}
        role="heading"
        aria-level={2}
        aria-label={text?.replace(/#\d+/g, '…')}
        style={styles.start}
      >
        {type !== 'BINARY' && type !== 'FILL' && <Text style={styles.question}>{text}</Text>}
      </View>
      <LiveRegion ref={line} text={verdict} style={styles.line}>
        {/* The hidden hint keeps its space, so that the answers don't move. */}
        <Text
          aria-hidden={isRight !== undefined}
          style={[
            styles.hint,
            { color: legible(info, colors.white) },
            isRight !== undefined && styles.past,
          ]}
        >
          {hint}
        </Text>
        {isRight !== undefined && (
          <View style={styles.over}>
            <View style={[styles.verdict, { backgroundColor: judged.backgroundColor }]}>
              <Icon name={isRight ? 'check' : 'x'} size={16} stroke={3} color={judged.color} />
              <Text style={[styles.hint, { color: judged.color }]}>{verdict}</Text>
            </View>
          </View>
        )}
      </LiveRegion>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8 },
  // A screen reader finds nothing that has no size.
  start: { minHeight: 1 },
  question: {
    color: colors.black,
    fontFamily: fonts.gilroy.black,
    fontSize: 19,
    lineHeight: 25,
    textAlign: 'center',
  },
  line: { alignItems: 'center', justifyContent: 'center', minHeight: 28 },
  past: { opacity: 0 },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hint: { fontFamily: fonts.gilroy.bold, fontSize: 14, textAlign: 'center' },
  verdict: {
    alignItems: 'center',
    borderRadius: 14,
    flexDirection: 'row',
    gap: 6,
    height: 28,
    paddingHorizontal: 14,
  },
});
