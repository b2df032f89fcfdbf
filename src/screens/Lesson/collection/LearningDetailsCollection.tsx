import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { LinkCard } from '@/components/molecules/LinkCard';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import type { RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';
import { fanalytics, toParam } from '@/services/analytics';
import { useMarkWatched } from '@/state/products/useMarkWatched';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { MediaPage } from '../media/MediaPage';
import { LearningDetailsDescription } from '../parts/LearningDetailsDescription';
import { LearningFixedButtons } from '../parts/LearningFixedButtons';
import { useListedCollection } from '../useListedCollection';
import { CollectionProducts } from './CollectionProducts';
import { CollectionSocial } from './CollectionSocial';

const { ANNEXESCOLLECTION, DETAILSCOLLECTION, QUIZ } = ROUTES.APP.LEARNING;

const SEEN_PERCENT = 10;

/** The page of a collection: products around one theme, with a lesson of its own. */
export default function LearningDetailsCollection() {
  const { dataCollection } = useParams(DETAILSCOLLECTION);
  return <Collection key={dataCollection.idcollection} opened={dataCollection} />;
}

function Collection({ opened }: { opened: RawCollection }) {
  const { t } = useTexts();
  const brand = useBrand();
  const collection = useListedCollection(opened.idcollection) ?? opened;
  const isSeen = useRef(false);
  const watched = useMarkWatched(collection.lesson?.idlesson);
  const { idcollection, title, description, lesson } = collection;
  const pictures = list(collection.pictures);
  const steps = list(lesson?.steps);
  const video = steps.find((step) => step.type === 'VIDEO');
  const quiz = steps.find((step) => step.type === 'QUIZZ');
  const ofLesson = { screen: 'collection_view', id_lesson: toParam(lesson?.idlesson) };

  function onProgress(percent: number) {
    if (isSeen.current || percent <= SEEN_PERCENT) return;
    isSeen.current = true;
    const params = { ...ofLesson, id_video: toParam(video?.idvideo) };
    fanalytics.logEvent('lesson_video_complete', { ...params, duration: '100' });
    fanalytics.logEvent('learning_video_play_event', params);
    fanalytics.logEvent('lesson_video_view', params);
  }

  function openQuiz() {
    fanalytics.logEvent('quiz_view', { ...ofLesson, id_quiz: toParam(quiz?.idquizz) });
    go(QUIZ.RULES, { idcollection, idlesson: lesson?.idlesson, idquizz: quiz?.idquizz });
  }

  function openDocuments() {
    fanalytics.logEvent('collection_section_event', {
      ...ofLesson,
      id_section: 'annexes',
      id_collection: toParam(idcollection),
    });
    go(ANNEXESCOLLECTION, { dataCollection: collection });
  }

  return (
    <MediaPage
      name={title}
      video={video?.video}
      hasSound
      picture={collection.picture}
      images={pictures.length || video ? pictures : [collection.picture]}
      onProgress={onProgress}
      onEnd={watched}
      footer={quiz && <LearningFixedButtons onQuiz={openQuiz} />}
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      {brand((s) => s.learning.learning_collection_social_switch, false) && (
        <CollectionSocial collection={collection} />
      )}
      {description ? <LearningDetailsDescription>{description}</LearningDetailsDescription> : null}
      {list(collection.others).length > 0 && (
        <LinkCard
          label={t('learning_details_annexes_title')}
          link={t('learning_details_annexes_link')}
          onPress={openDocuments}
        />
      )}
      <CollectionProducts products={list(collection.products)} />
    </MediaPage>
  );
}

const styles = StyleSheet.create({
  title: {
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    fontSize: 20,
    lineHeight: 25,
  },
});
