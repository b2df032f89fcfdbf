import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Card } from '@/components/common/Card';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { memberName } from '@/components/Members/memberName';
import type { Comment } from '@/records/comment';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { LearningCommentsReply } from './LearningCommentsReply';
import { ReviewLike, type ReviewLikeProps } from './ReviewLike';
import { Stars } from './Stars';

const NOT_GIVEN = '#E3E3E3';

type LearningCommentsCardProps = {
  comment: Comment;
  /** State of the like button; undefined on the member's own review. */
  like?: Omit<ReviewLikeProps, 'likes' | 'author'>;
};

/** Names of the review's labels, if the company offers labels. */
function useLabels({ labels }: Comment): string[] {
  const isOffered = useBrand()((s) => s.labelsIsAvailable, false);
  const offered = useAppSelector((state) => selectLaunch(state).labels);
  if (!isOffered) return [];
  return labels.flatMap((id) => list(offered).find((label) => label.id === id)?.name ?? []);
}

/** A member's review, and the company's reply. */
export function LearningCommentsCard({ comment, like }: LearningCommentsCardProps) {
  const { author, content, createdAt, evaluation, likes, reply } = comment;
  const labels = useLabels(comment);
  const company = useAppSelector((state) => selectLaunch(state).store?.store);
  return (
    <View style={styles.review}>
      <View>
        <Card backgroundColor={colors.white} style={styles.card}>
          <View style={styles.top}>
            <Avatar normalSize size={60} source={author.avatar} label={memberName(author)} />
            <View style={styles.words}>
              <Text style={styles.name}>{memberName(author)}</Text>
              <Text style={styles.date}>{createdAt}</Text>
              <Stars value={evaluation} restColor={NOT_GIVEN} />
              {content ? (
                <Text style={styles.content}>{content.replaceAll('&NewLine;', '')}</Text>
              ) : null}
            </View>
          </View>
          {labels.length > 0 && (
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.labels}
            >
              {labels.map((label) => (
                <Text key={label} style={styles.label}>
                  {label}
                </Text>
              ))}
            </ScrollView>
          )}
        </Card>
        <ReviewLike likes={likes} author={memberName(author)} {...like} />
      </View>
      {reply ? (
        <LearningCommentsReply reply={reply} author={memberName(author)} company={company ?? ''} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: 24 },
  card: { paddingBottom: 14 },
  top: { flexDirection: 'row', gap: 14, padding: 20 },
  words: { flex: 1, gap: 5, minWidth: 0 },
  // Room for the menu button of the member's own review.
  name: { fontFamily: fonts.gilroy.bold, fontSize: 18, paddingRight: 24 },
  date: { color: colors.grey, fontFamily: fonts.gilroy.light, fontSize: 14, minHeight: 19 },
  content: { color: colors.grey, fontFamily: fonts.gilroy.bold, lineHeight: 22, marginTop: 4 },
  labels: { gap: 8, paddingBottom: 16, paddingHorizontal: 20 },
  label: {
    backgroundColor: shades.chip,
    borderRadius: 10,
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    fontSize: 14,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
