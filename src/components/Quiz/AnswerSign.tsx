import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { Icon } from '@/components/common/Icon';
import { useTexts } from '@/localization/useTexts';
import type { AnswerMark } from '@/utils/quizColorGenerator';

type AnswerSignProps = {
  mark: AnswerMark;
  color: string;
  size?: number;
  /** Colour of a disc around the sign, for signs on a picture. */
  disc?: string;
  style?: StyleProp<ViewStyle>;
};

/** Frames the missed answer where a browser forces its own colours; see `webLook`. */
const THICKER_FRAME: object = { dataSet: { frame: 'thick' } };

/** A tick or a cross on a chosen answer. A missed one is framed, and only gets a label. */
export function AnswerSign({ mark, color, size = 20, disc, style }: AnswerSignProps) {
  const { t } = useTexts();
  if (mark === 'open' || mark === 'chosen') return null;
  const label = t(mark === 'wrong' ? 'common_answer_wrong' : 'common_answer_right');
  return (
    <View
      {...accessibleOnIos}
      {...(mark === 'missed' && THICKER_FRAME)}
      role="img"
      aria-label={label}
      style={[
        { height: size, width: size },
        disc !== undefined && mark !== 'missed' && [styles.disc, { backgroundColor: disc }],
        style,
      ]}
    >
      {mark !== 'missed' && (
        <Icon name={mark === 'right' ? 'check' : 'x'} size={size} color={color} stroke={3} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 20, boxSizing: 'content-box', padding: 6 },
});
