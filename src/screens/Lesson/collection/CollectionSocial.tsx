import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RawCollection } from '@/records/catalogue';
import { fanalytics, toParam } from '@/services/analytics';
import { actions } from '@/state/domains';
import { SocialButtons } from '../parts/SocialButtons';

const { COMMENTS, QUIZ } = ROUTES.APP.LEARNING;

/** Buttons to like, pin, review and share a collection. */
export function CollectionSocial({ collection }: { collection: RawCollection }) {
  const { idcollection, title, picture, lesson } = collection;
  const ofLesson = {
    screen: 'collection_view',
    id_lesson: toParam(lesson?.idlesson),
  };

  return (
    <SocialButtons
      subject={{ idcollection }}
      likes={collection.collection_likes}
      like={{
        isSet: collection.is_collection_liked ?? false,
        add: actions.products.addLikeCollection,
        remove: actions.products.deleteLikeCollection,
      }}
      pin={{
        isSet: collection.is_collection_todo ?? false,
        add: actions.products.addCollectionTodos,
        remove: actions.products.deleteCollectionTodos,
      }}
      reviews={collection.collections_comments || null}
      onReviews={() => {
        fanalytics.logEvent('lesson_section_event', {
          ...ofLesson,
          id_section: 'comment',
          id_collection: String(idcollection),
        });
        go(COMMENTS, { idcollection, collectiontitle: title, collectionpicture: picture });
      }}
      onShare={() => {
        fanalytics.logEvent('learning_lesson_share_go_event', { ...ofLesson, idcollection });
        go(QUIZ.SHARE, { idcollection, idlesson: lesson?.idlesson ?? null });
      }}
    />
  );
}
