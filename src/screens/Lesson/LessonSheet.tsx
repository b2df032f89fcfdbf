import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Bone, Pulse } from '@/components/common/Pulse';
import { Text } from '@/components/common/Text';
import { MAX_WIDTH } from '@/components/layout/measures';
import { LinkCard } from '@/components/molecules/LinkCard';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { offersSelector, useLessonMarks } from '@/state/products/lessonMarks';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { LessonSocial } from './LessonSocial';
import { LearningDetailsDescription } from './parts/LearningDetailsDescription';
import { LearningDetailsHeaderInfo } from './parts/LearningDetailsHeaderInfo';
import { LearningDetailsTechnicals } from './parts/LearningDetailsTechnicals';
import { SocialSkeleton } from './parts/SocialButtons';
import type { useLessonPage } from './useLessonPage';
import type { useLessonReports } from './useLessonReports';

const { ANNEXES, PROMO, PROMOTION } = ROUTES.APP.LEARNING;

type LessonSheetProps = {
  idproduct: number | undefined;
  page: ReturnType<typeof useLessonPage>;
  reports: ReturnType<typeof useLessonReports>;
  /** The earlier version of the page is plainer: its social buttons are in the header. */
  isEarlier: boolean;
};

/** The texts about a lesson and its product, with placeholders for those still loading. */
export function LessonSheet({ idproduct, page, reports, isEarlier }: LessonSheetProps) {
  const { lesson, product, idlesson, isWhole, fault } = page;
  const { t } = useTexts();
  const brand = useBrand();
  const { width } = useWindowDimensions();
  const { medalOf } = useLessonMarks();
  const promotion = useAppSelector((state) =>
    (idproduct ? offersSelector(state).get(idproduct) : undefined)?.at(-1),
  );
  const hasNote =
    !isEarlier && product?.prices.length && brand((s) => s.learning.learning_price_astrisk, false);
  const areDocumentsLast = isEarlier && brand((s) => s.learning.comment.enabled, false);

  function openPromotion() {
    if (!isEarlier) reports.promotion();
    if (!idproduct) return;
    if (isEarlier) go(PROMOTION, { idproduct });
    else go(PROMO, { idproduct, idPromo: promotion?.idPromo });
  }

  const documents =
    idproduct && product?.documents.length ? (
      <LinkCard
        label={t('learning_details_annexes_title')}
        link={t('learning_details_annexes_link')}
        onPress={() => {
          reports.section('review');
          go(ANNEXES, { idproduct });
        }}
      />
    ) : null;

  return (
    <>
      <LearningDetailsHeaderInfo
        name={product?.name ?? lesson?.name ?? ''}
        brand={product?.brand.name || lesson?.brand?.name}
        product={product}
        isNew={page.isNew}
        medal={medalOf(idlesson)}
        promotion={promotion}
        onPromotion={openPromotion}
        onStock={isEarlier ? undefined : reports.stock}
      />
      {lesson && !isEarlier && (
        <LessonSocial
          lesson={lesson}
          idproduct={idproduct}
          reviews={product?.reviews}
          reports={reports}
        />
      )}
      {page.isLessonDue && !isEarlier && <SocialSkeleton />}
      {fault && (
        <View style={styles.fault}>
          <LiveRegion text={t(fault)} textStyle={styles.news} />
          {fault !== 'common_gone' && (
            <Button
              label={t('common_retry')}
              onPress={page.retry}
              padding={12}
              style={styles.retry}
            />
          )}
        </View>
      )}
      {product?.description && (
        <LearningDetailsDescription>{product.description}</LearningDetailsDescription>
      )}
      {hasNote ? <Text style={styles.note}>{t('learning_price_astrisk_info')}</Text> : null}
      {!areDocumentsLast && documents}
      {product?.informations.length ? (
        <LearningDetailsTechnicals
          informations={product.informations}
          width={Math.min(width, MAX_WIDTH)}
          onGroup={reports.sheet}
        />
      ) : null}
      {areDocumentsLast && documents}
      {!isWhole && !fault && (
        <Pulse style={styles.coming}>
          <Bone height={90} />
          <Bone height={200} />
        </Pulse>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  note: { color: colors.grey, fontSize: 13 },
  fault: { gap: 10 },
  // The size of the messages below likes and pins.
  news: { fontSize: 14, lineHeight: 17 },
  retry: { alignSelf: 'flex-start' },
  coming: { gap: 18 },
});
