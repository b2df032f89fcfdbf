import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

type LearningCommentsReplyProps = {
  reply: string;
  /** Author of the review. */
  author: string;
  company: string;
};

/** The company's answer to a review. */
export function LearningCommentsReply({ reply, author, company }: LearningCommentsReplyProps) {
  const { t } = useTexts();
  return (
    <View style={styles.box}>
      <Text style={styles.heading}>{t('learning_comments_reply', { company, name: author })}</Text>
      <Text style={styles.text}>"{reply}"</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.challenge, borderRadius: 15, gap: 6, padding: 16 },
  heading: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 18 },
  text: { color: colors.defi, fontFamily: fonts.gilroy.bold, fontSize: 14, lineHeight: 20 },
});
