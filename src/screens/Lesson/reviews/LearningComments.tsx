import { useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Outcome } from '@/components/common/Outcome';
import { AppLayout } from '@/components/layout/AppLayout';
import { FadingFooter } from '@/components/layout/FadingFooter';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, GUTTER } from '@/components/layout/measures';
import { PROFILE_MODE } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useParams } from '@/navigation/useParams';
import type { Comment } from '@/records/comment';
import { currentMemberSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { idsOf } from '../params';
import { ColleagueReview } from './ColleagueReview';
import { OwnReview } from './OwnReview';
import { ReviewsHeader } from './ReviewsHeader';
import { useReviewed } from './useReviewed';
import { useReviewReports } from './useReviewReports';
import { useReviews } from './useReviews';

const { LEARNING, HOME } = ROUTES.APP;

/** Name of the previous page in the stack. */
function usePageBeneath() {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => {
    const at = routes.findIndex((route) => route.key === key);
    return routes[at - 1]?.name;
  });
}

/** The reviews of a product or a collection. The key resets the page for another one. */
export default function LearningComments() {
  const params = useParams(LEARNING.COMMENTS);
  return <Reviews key={JSON.stringify(idsOf(params))} params={params} />;
}

/** The member's own review first, then the colleagues'. */
function Reviews({ params }: { params: ParamsOf<'comunity_view'> }) {
  const { written: _, ...subject } = params;
  const { t } = useTexts();
  const brand = useBrand();
  const { found, own, others, score, news, ...reviews } = useReviews(params);
  const about = useReviewed(subject, found.answer?.response.comments?.total);
  const { product, collection } = about;
  const reports = useReviewReports(subject, product?.lesson);
  const isAnonymous = useAppSelector(currentMemberSelector)?.type === PROFILE_MODE.ANONYMOUS;
  const beneath = usePageBeneath();

  function edit(comment?: Comment) {
    go(LEARNING.EVALUATION, { ...subject, comment });
  }

  return (
    <AppLayout
      backgroundColor={brand((s) => s.learning.backgroundColor.general, colors.challenge)}
      bottomColor={colors.white}
      onBack={beneath === LEARNING.DETAILS ? () => back() : undefined}
      onClose={() => {
        if (beneath === LEARNING.DETAILSCOLLECTION) back();
        else if (collection) go(LEARNING.DETAILSCOLLECTION, { dataCollection: collection });
        else go(HOME.HOME);
      }}
      paginate={found.more}
      refreshingState={found.status === 'loading' && found.items.length > 0}
      onRefreshMethod={reviews.refresh}
      listKey={String(reviews.newest)}
      list={{
        data: others,
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item }) => (
          <View style={styles.row}>
            <ColleagueReview comment={item} reports={reports} onLike={reviews.liked} />
          </View>
        ),
        ListFooterComponent: (
          <ListFooter
            pages={found}
            on={colors.white}
            empty={{ text: t('learning_comments_empty'), picture: pictures.coffee }}
          />
        ),
        contentContainerStyle: styles.page,
      }}
      fixedFooter={
        own === null && !isAnonymous ? (
          <FadingFooter>
            <Button
              label={t('learning_comments_button')}
              padding={16}
              onPress={() => {
                reports.write();
                edit();
              }}
              style={styles.write}
            />
          </FadingFooter>
        ) : undefined
      }
    >
      <ReviewsHeader about={about} score={score ?? product?.stars ?? {}} />
      <View style={styles.sheet}>
        <Outcome
          keepsRoom
          text={news && t(news.text)}
          isGood={news?.isGood ?? true}
          style={styles.news}
        />
        <OwnReview
          comment={own}
          isDeleting={reviews.isDeleting}
          onDelete={(comment) => {
            reports.remove();
            reviews.remove(comment);
          }}
          onEdit={(comment) => {
            reports.edit();
            edit(comment);
          }}
          style={styles.row}
        />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  sheet: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 50,
    borderTopRightRadius: 50,
    paddingTop: 12,
  },
  news: { marginBottom: 8 },
  row: {
    ...column,
    paddingBottom: 30,
    paddingHorizontal: GUTTER,
  },
  write: { flexGrow: 1, flexShrink: 1 },
});
