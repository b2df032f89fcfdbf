import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { formGenerator } from '@/records/form';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { orCached, usePages } from '@/state/usePages';
import { pictures } from '@/theme/pictures';
import { ToolHeader } from '../ToolHeader';
import { FormCard } from './FormCard';

const { FORMSCREATE, FORMSDETAILS } = ROUTES.APP.TOOLBOX;

/** Web forms that members hand on to each other. */
export default function ToolboxForms() {
  const { t } = useTexts();
  const found = usePages(actions.form.getAll, ({ response }) => list(response.forms), {
    keyOf: ({ idform }) => idform,
    totalOf: ({ response }) => response.total,
  });
  usePreloadScreens(
    () => import('./ToolboxFormsCreate'),
    () => import('./ToolboxFormsDetails'),
  );
  const { forms: seen, created } = useAppSelector((state) => state.form.data);
  const pages = orCached(found, seen);
  const load = () => pages.refresh();
  // Refresh when a form has been created, even if its editor was closed before.
  useLoadOnVisit(load, created);

  return (
    <AppLayout
      onClose={() => back()}
      paginate={pages.more}
      semiButtonConfig={{ label: t('toolbox_forms_button'), action: () => go(FORMSCREATE) }}
      list={{
        data: pages.items,
        keyExtractor: ({ idform }) => String(idform),
        renderItem: ({ item }) => {
          const form = formGenerator(item);
          return <FormCard form={form} onPress={() => go(FORMSDETAILS, { form })} />;
        },
        ListFooterComponent: (
          <ListFooter
            pages={pages}
            empty={{ picture: pictures.toolbox.generate, text: t('toolbox_forms_empty') }}
          />
        ),
      }}
    >
      <ToolHeader tool="forms" title={t('toolbox_forms_title')} />
    </AppLayout>
  );
}
