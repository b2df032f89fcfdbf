import { useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { HtmlText } from '@/components/common/HtmlText';
import { Bone, Pulse } from '@/components/common/Pulse';
import { Text } from '@/components/common/Text';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { LinkCard } from '@/components/molecules/LinkCard';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { promotedSelector, useLessonMarks } from '@/state/products/lessonMarks';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { LessonSocial } from './LessonSocial';
import { LearningDetailsSlider, type SliderHandle } from './media/LearningDetailsSlider';
import { LearningDetailsHeaderInfo } from './parts/LearningDetailsHeaderInfo';
import { LearningDetailsTechnicals } from './parts/LearningDetailsTechnicals';
import { LearningFixedButtons } from './parts/LearningFixedButtons';
import { SectionTitle } from './parts/SectionTitle';
import { SocialRow } from './parts/SocialRow';
import { useAwake } from './useAwake';
import { useLessonPage } from './useLessonPage';
import { useLessonReports } from './useLessonReports';

const { LEARNING } = ROUTES.APP;

/** The page of a product and its lesson: to watch, to read, to answer. */
export default function LearningDetails() {
  const params = useParams(LEARNING.DETAILS);
  const { idproduct } = params;
  const { t } = useTexts();
  const brand = useBrand();
  const window = useWindowDimensions();
  const { idlesson, lesson, product, isWhole, fault, retry } = useLessonPage(params);
  const reports = useLessonReports(lesson, idproduct);
  const { medalOf } = useLessonMarks();
  const promoted = useAppSelector(promotedSelector);
  const watched = useAppSelector((state) => state.products.data.videos);
  const [offset] = useState(() => new Animated.Value(0));
  const slider = useRef<SliderHandle>(null);
  useAwake();

  const name = product?.name ?? lesson?.name ?? '';
  const picture = product?.illustration ?? lesson?.illustration;
  const { quiz, video } = lesson ?? {};
  const isWatched = idlesson !== undefined && watched.includes(idlesson);
  const documents = product?.documents ?? [];
  const sheet = product?.informations ?? [];

  return (
    <AppLayout
      isBare
      backgroundColor={colors.black}
      onBack={() => back()}
      fixedFooter={
        lesson && (
          <LearningFixedButtons
            onVideo={video && !isWatched ? () => slider.current?.watch() : undefined}
            onQuiz={
              quiz
                ? () => {
                    reports.quiz();
                    go(LEARNING.QUIZ.RULES, { idlesson, idproduct, idquizz: quiz.id });
                  }
                : undefined
            }
          />
        )
      }
    >
      <Animated.ScrollView
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
        })}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <LearningDetailsSlider
          ref={slider}
          video={video?.url}
          picture={picture}
          images={product?.images ?? (picture ? [picture] : [])}
          views={brand((s) => s.learning.videoview.enabled, false) ? video?.view : undefined}
          score={
            lesson && brand((s) => s.learning.stat.enabled, false)
              ? lesson.stats.total.quizz.average.score
              : undefined
          }
          onStatistics={() => {
            reports.section('stat');
            if (idlesson) go(LEARNING.STATISTICS, { idlesson, idproduct });
          }}
          startsFull={params.fullScreen ?? false}
          offset={offset}
          {...reports.video}
        />
        <View style={styles.sheet}>
          <LearningDetailsHeaderInfo
            name={name}
            brand={product?.brand.name || lesson?.brand?.name}
            product={product}
            medal={medalOf(idlesson)}
            promotion={idproduct ? promoted.get(idproduct) : undefined}
            onPromotion={() => {
              reports.promotion();
              if (idproduct) go(LEARNING.PROMO, { idproduct });
            }}
            onStock={reports.stock}
          />
          {lesson && (
            <LessonSocial
              lesson={lesson}
              idproduct={idproduct}
              reviews={product?.reviews}
              reports={reports}
            />
          )}
          {!lesson && idlesson && !fault && (
            <SocialRow>
              {['like', 'pin', 'reviews'].map((button) => (
                <Bone key={button} width={130} height={50} />
              ))}
            </SocialRow>
          )}
          {fault && (
            <View role="alert" style={styles.fault}>
              <Text>{t(fault)}</Text>
              {fault !== 'common_gone' && <Button label={t('common_retry')} onPress={retry} />}
            </View>
          )}
          {product?.description && (
            <View style={styles.part}>
              <SectionTitle label={t('learning_details_resume')} />
              <HtmlText format="markdown" style={styles.description}>
                {product.description}
              </HtmlText>
              {product.prices.length > 0 &&
                brand((s) => s.learning.learning_price_astrisk, false) && (
                  <Text style={styles.note}>{t('learning_price_astrisk_info')}</Text>
                )}
            </View>
          )}
          {documents.length > 0 && idproduct && (
            <LinkCard
              label={t('learning_details_annexes_title')}
              link={t('learning_details_annexes_link')}
              onPress={() => {
                reports.section('review');
                go(LEARNING.ANNEXES, { idproduct });
              }}
            />
          )}
          {sheet.length > 0 && (
            <LearningDetailsTechnicals
              informations={sheet}
              width={Math.min(window.width, WIDEST)}
              onGroup={reports.sheet}
            />
          )}
          {!isWhole && !fault && (
            <Pulse style={styles.part}>
              <Bone height={90} />
              <Bone height={200} />
            </Pulse>
          )}
        </View>
      </Animated.ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flexGrow: 1 },
  sheet: {
    alignSelf: 'center',
    gap: 18,
    maxWidth: WIDEST,
    paddingBottom: 110,
    paddingHorizontal: GUTTER,
    width: '100%',
  },
  part: { gap: 10 },
  description: { color: colors.grey, lineHeight: 23 },
  note: { color: colors.grey, fontSize: 13 },
  fault: { gap: 12 },
});
