/*
 * Lists promotions from the launch data, already held in the store, so the page sends no request
 * of its own. The promotions are first narrowed by the route's parameter, then flattened into rows
 * that PromoLine draws one by one. The same narrowed list gives the product count in the header
 * and the ids in the usage report.
 */
import { EmptyState } from '@/components/common/EmptyState';
import { ROW_BY_ROW } from '@/components/Learning/rows';
import { AppLayout } from '@/components/layout/AppLayout';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useOpen } from '@/navigation/open/useOpen';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { ToolHeader } from '../ToolHeader';
import { PromoLine } from './PromoLine';
import { promoRows } from './promoRows';

const { PROMO } = ROUTES.APP.TOOLBOX;

/** The company's promotions, or the one that Home advertises. */
export default function ToolboxPromo() {
  const { idpromo } = useParams(PROMO);
  const { t } = useTexts();
  const open = useOpen(PROMO);
  usePreloadScreens(() => import('@/screens/Promotion/LearningPromo'));
  // Falls back to an empty list while the launch data holds no promotions.
  const all = useAppSelector((state) => selectLaunch(state).promotions) ?? [];
  // With an id, just the promotion that bears it stays; without one, those whose id is null are
  // left out. An id that matches nothing gives an empty list, and the page then says that the
  // promotion is gone.
  const promotions = all.filter(({ id }) => (idpromo ? id === idpromo : id !== null));
  const groups = promotions.flatMap((promotion) => promotion.groups);
  // A product that stands in two groups counts twice. At zero the header shows no counter.
  const count = groups.flatMap(({ products }) => products).length;

  // Runs on focus rather than once on mounting. Promotions 3 and 8 are reported as "3,8".
  useOnFocus(() =>
    fanalytics.logEvent('product_promo', {
      screen: PROMO,
      id_promo: promotions.map(({ id }) => id).join(),
    }),
  );

  return (
    <AppLayout
      onClose={() => back()}
      list={{
        ...ROW_BY_ROW,
        data: promoRows(promotions),
        keyExtractor: ({ key }) => key,
        renderItem: ({ item }) => <PromoLine row={item} open={open} />,
        ListEmptyComponent: (
          <EmptyState
            picture={pictures.bonus}
            text={t(idpromo ? 'common_gone' : 'toolbox_promo_empty')}
          />
        ),
      }}
    >
      <ToolHeader
        tool="promo"
        title={t('learning_promotion_title')}
        text={count ? t('learning_cards_product_counter', { count }) : undefined}
      />
    </AppLayout>
  );
}
