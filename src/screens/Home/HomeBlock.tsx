import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shrink } from '@/components/common/Shrink';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { GUTTER, SECTION_GAP } from '@/components/layout/measures';
import { toCategory } from '@/navigation/open/catalogue';
import { toLesson, toLessonVideo, toQuiz, toReviews } from '@/navigation/open/lesson';
import type { Open } from '@/navigation/open/useOpen';
import type { RawBanner } from '@/records/banner';
import type { FeedBlock, FeedCode, RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import type { Block } from './blocks/blocks';
import { HomeBanner } from './blocks/HomeBanner';
import { HomeCategoriesCard } from './blocks/HomeCategoriesCard';
import { HomeChallengeDayCard } from './blocks/HomeChallengeDayCard';
import { HomeLikeSurveyCard } from './blocks/HomeLikeSurveyCard';
import { HomeNewLessonsCard } from './blocks/HomeNewLessonsCard';
import { HomePinedLessonsCard } from './blocks/HomePinedLessonsCard';
import { HomeResumeLessonsCard, type LessonHistory } from './blocks/HomeResumeLessonsCard';
import { HomeTop10Card } from './blocks/HomeTop10Card';
import { HomeTopCard } from './carousel/HomeTopCard';
import { HomeHeader } from './HomeHeader';
import { cardKey } from './shownBlocks';
import { lessonOf, toBanner } from './toBanner';
import { toAllNews, toPinned } from './toSelection';
import { toWheel } from './toWheel';

interface HomeBlockProps {
  block: FeedBlock;
  /** Whether the block comes first: a carousel then has the page's header on it. */
  isFirst: boolean;
  lessonHistory: LessonHistory;
  closed: readonly string[];
  onClose: (card: string) => void;
  onUnpin: (idlesson: number) => Promise<void>;
  open: Open;
}

type Props<Code extends FeedCode> = HomeBlockProps & { block: Block<Code> };

function Banners({ block, isFirst, open }: Props<'banners'>) {
  const onPressBanner = (banner: RawBanner) => open(toBanner, banner);
  if (block.banner.type === 'news') {
    return (
      <HomeBanner
        block={block}
        onPressBanner={onPressBanner}
        onPressAll={() => open(toAllNews, block)}
      />
    );
  }
  return (
    <>
      <HomeTopCard
        block={block}
        onPressBanner={onPressBanner}
        onPressLesson={(banner) => open(toLesson, lessonOf(banner))}
        onPressVideo={(banner) => open(toLessonVideo, lessonOf(banner))}
        onPressQuiz={({ idlesson }) => open(toQuiz, { idlesson })}
      />
      {isFirst && <HomeHeader isOnCarousel />}
    </>
  );
}

function Surveys({ block, closed, onClose, open }: Props<'like_survey'>) {
  const shown = list(block.data).filter(
    ({ idproduct }) => !closed.includes(cardKey(block, idproduct)),
  );
  const rows = useRowsWithExit(shown, ({ idproduct }) => idproduct);
  return (
    <View style={styles.cards}>
      {rows.map(({ key, item: survey, isLeaving }) => (
        <Shrink
          key={key}
          horizontal
          isLeaving={isLeaving}
          style={isLeaving ? undefined : styles.half}
        >
          <HomeLikeSurveyCard
            survey={survey}
            onPress={() => open(toReviews, { idproduct: survey.idproduct })}
            onClose={block.hiddable ? () => onClose(cardKey(block, survey.idproduct)) : undefined}
          />
        </Shrink>
      ))}
    </View>
  );
}

function Wheel({ block, onClose, open }: Props<'challenge_wheel'>) {
  return (
    <View style={styles.card}>
      <HomeChallengeDayCard
        block={block}
        onPress={() => open(toWheel)}
        onClose={block.hiddable ? () => onClose(cardKey(block)) : undefined}
      />
    </View>
  );
}

function drawing(props: HomeBlockProps): ReactElement | null {
  const { block, lessonHistory, onUnpin, open } = props;
  const openLesson = (lesson: RawFeedLesson) => open(toLesson, lesson);
  switch (block.code) {
    case 'banners':
      return <Banners {...props} block={block} />;
    case 'like_survey':
      return <Surveys {...props} block={block} />;
    case 'challenge_wheel':
      return <Wheel {...props} block={block} />;
    case 'top_lesson':
      return <HomeTop10Card block={block} onPress={openLesson} />;
    case 'new_lesson':
      return <HomeNewLessonsCard block={block} onPress={openLesson} onUnpin={onUnpin} />;
    case 'pined_lesson':
      return (
        <HomePinedLessonsCard
          block={block}
          onPress={openLesson}
          onPressAll={() => open(toPinned, block)}
          onUnpin={onUnpin}
        />
      );
    case 'resume_lesson':
      return (
        <HomeResumeLessonsCard
          block={block}
          lessonHistory={lessonHistory}
          onPress={openLesson}
          showVideo={(lesson) => open(toLessonVideo, lesson)}
          showQuiz={({ idlesson }) => open(toQuiz, { idlesson })}
        />
      );
    case 'catalog_category':
      return (
        <HomeCategoriesCard
          block={block}
          onPress={openLesson}
          onPressAll={(idcategory_store) => open(toCategory, idcategory_store)}
        />
      );
    default:
      return null;
  }
}

/** One block of the feed, drawn by the card of its kind. */
export function HomeBlock(props: HomeBlockProps) {
  return <View style={styles.block}>{drawing(props)}</View>;
}

const styles = StyleSheet.create({
  block: { marginBottom: SECTION_GAP },
  card: { paddingHorizontal: GUTTER },
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: GUTTER - 10, rowGap: 20 },
  // Two cards per row; an odd last one fills the row.
  half: { flexBasis: '40%', flexGrow: 1 },
});
