import { useEffect, useEffectEvent, useState } from 'react';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { ParamsOf } from '@/navigation/params';
import { type Comment, type CommentListAnswer, commentGenerator } from '@/records/comment';
import { list } from '@/records/values';
import { currentMemberSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { usePages } from '@/state/usePages';
import { useRequest } from '@/state/useRequest';
import { useTimeout } from '@/utils/useTimeout';
import { idsOf } from '../params';

const reviewsIn = ({ response }: CommentListAnswer) =>
  list(response.comments?.list).map(commentGenerator);

/** Result of the last change to the member's own review. */
interface News {
  text: TextKey;
  isGood: boolean;
}

const GOOD_NEWS_MS = 4000;

/** The member's own review after a change, shown until the list has been refreshed. */
interface Latest {
  comment: Comment | null;
  before: CommentListAnswer | null;
}

/** The reviews of a product or a collection, with the member's own one apart. */
export function useReviews({ written, ...about }: ParamsOf<'comunity_view'>) {
  const idmember = useAppSelector(currentMemberSelector)?.id;
  const [latest, setLatest] = useState<Latest>();
  const [news, setNews] = useState<News>();
  const found = usePages(actions.products.getComments, reviewsIn, {
    totalOf: ({ response }) => response.comments?.total,
  });
  const { answer, items } = found;
  const ids = idsOf(about);

  function changeOwn(comment: Comment | null, text: TextKey) {
    setLatest({ comment, before: answer });
    setNews({ text, isGood: true });
  }

  const [known, setKnown] = useState(written);
  const [newest, setNewest] = useState(0);
  if (written && written !== known) {
    setKnown(written);
    if (!written.id) setNewest(newest + 1);
    changeOwn(written, written.id ? 'common_saved' : 'common_sent');
  }

  // Refresh the list after every change to a review, even if its editor was closed before.
  const published = useAppSelector(({ products }) => products.data.published);
  const arrive = useEffectEvent(() => void found.load(ids));
  // biome-ignore lint/correctness/useExhaustiveDependencies: at first, and for each review written
  useEffect(() => arrive(), [written, published]);

  useTimeout(GOOD_NEWS_MS, news?.isGood && news, () => setNews(undefined));

  const deletion = useRequest(actions.products.deleteComment, {
    answered: () => changeOwn(null, 'common_deleted'),
    ...faultHandlers((text) => setNews({ text, isGood: false })),
  });

  function ownReview(): Comment | null | undefined {
    if (latest && latest.before === answer) return latest.comment;
    if (!answer) return undefined;
    const { comment } = answer.response;
    return comment ? commentGenerator(comment) : null;
  }

  return {
    found,
    refresh: () => void found.load(ids),
    /** Undefined until the list has loaded; null if there is none. */
    own: ownReview(),
    others: items.filter(({ author }) => author.id !== idmember),
    score: answer?.response.score,
    /** Changes with each new review, so that the list returns to the top to show it. */
    newest,
    news,

    isDeleting: deletion.isWaiting,
    remove({ id }: Comment) {
      setNews(undefined);
      void deletion.send({ ...ids, idcomment: id });
    },

    /** Adds or removes the member's like of a review, unless the list already contains that. */
    liked(idcomment: number, isLiked: boolean) {
      found.change((held) =>
        held.map((comment) => {
          if (comment.id !== idcomment || comment.likeable !== isLiked) return comment;
          return { ...comment, likeable: !isLiked, likes: comment.likes + (isLiked ? 1 : -1) };
        }),
      );
    },
  };
}
