import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics, toParam } from '@/services/analytics';
import { idsOf, type Reviewed } from '../params';

/** Reports what the member does with the reviews. */
export function useReviewReports(about: Reviewed, idlesson: readonly number[] | undefined) {
  const { idproduct, idcollection } = idsOf(about);
  const ids = { id_product: toParam(idproduct), id_collection: toParam(idcollection) };
  const log = fanalytics.logEvent;
  const tell = (event: string) => () => log(event, { screen: 'community_view', ...ids });

  const isKnown = idproduct === null || idlesson !== undefined;
  useOnFocus(() => {
    if (!isKnown) return;
    log('comunity_view', { screen: 'comunity_view', id_product: ids.id_product });
    log('lesson_section_event', { screen: 'lesson_view', id_section: 'comment' });
    log('lesson_section_event', { screen: 'lesson_view', id_section: 'review' });
    const { id_collection } = ids;
    log('lesson_review_view', {
      screen: 'lesson_review',
      id_lesson: toParam(idlesson),
      id_collection,
    });
  }, isKnown);

  return {
    write: tell('community_view'),
    // Likes are reported as edits, too: existing statistics expect that.
    edit: tell('learning_comment_edit_event'),
    remove: tell('learning_comment_delete_event'),
  };
}
