import { StyleSheet, View } from 'react-native';
import { CheckRow } from '@/components/common/CheckRow';
import { Form } from '@/components/common/Form';
import { Input } from '@/components/common/Input';
import { SegmentedTabs } from '@/components/common/SegmentedTabs';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { actions } from '@/state/domains';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { ToolHeader, useToolColor } from '../ToolHeader';
import { useDraftForm } from '../useDraftForm';
import { useRecipients } from './useRecipients';

const words = {
  about: 'toolbox_forms_create_title',
  sent: 'toolbox_forms_create_available_success',
  refused: 'toolbox_forms_create_available_error',
} as const;

/** Hands a web form on to colleagues. */
export default function ToolboxFormsCreate() {
  const { t } = useTexts();
  const labelColor = useToolColor();
  const color = useBrand()((s) => s.toolbox.backgroundColor.forms, colors.challenge);
  const { draft, write, isSent, isRefused, outcome, isWaiting, send } = useDraftForm(
    'form',
    actions.form.create,
    words,
  );
  const people = useRecipients({
    picked: draft.idmember,
    onPick: (idmember) => write({ idmember }),
    color,
  });
  const { search } = people;
  const field = {
    labelColor,
    color: colors.profil,
    backgroundColor: colors.tags,
    autoCapitalize: 'none',
  } as const;
  const isValid = isSent || (isRefused ? false : null);

  return (
    <AppLayout
      onClose={() => back()}
      list={{
        ...people.rows,
        ListFooterComponent: (
          <ListFooter
            pages={people.pages}
            empty={{
              text: t(search ? 'common_no_result' : 'toolbox_forms_create_members_empty'),
            }}
          />
        ),
      }}
      paginate={people.paginate}
      semiButtonConfig={{
        label: t(isSent ? 'toolbox_forms_create_button_goback' : 'toolbox_forms_create_button'),
        action: isSent ? () => back() : send,
        isSending: isWaiting,
        outcome: outcome ? { text: t(outcome), isGood: isSent } : undefined,
      }}
    >
      <ToolHeader tool="forms" title={t('toolbox_forms_create_title')} />
      <View style={styles.form}>
        <Form onSubmit={() => {}}>
          <Input
            {...field}
            isValid={isValid}
            label={t('toolbox_forms_create_name_label')}
            placeholder={t('toolbox_forms_create_name_placeholder')}
            placeholderTextColor={colors.grey}
            value={draft.name}
            onChangeText={(name) => write({ name })}
            onReset={() => write({ name: '' })}
          />
          <Input
            {...field}
            isValid={isValid}
            inputMode="url"
            label={t('toolbox_forms_create_link_label')}
            value={draft.url}
            onChangeText={(url) => write({ url })}
            onReset={() => write({ url: '' })}
          />
          <Input
            {...field}
            kind="search"
            icon="search"
            label={t('toolbox_forms_create_user_label')}
            placeholder={t('toolbox_forms_create_user_placeholder')}
            placeholderTextColor={colors.grey}
            value={search}
            onChangeText={people.setSearch}
          />
        </Form>
        <SegmentedTabs
          active={people.tab}
          onChange={people.setTab}
          tabs={[
            { key: 'pos', label: t('toolbox_forms_create_categories_pos') },
            { key: 'all', label: t('toolbox_forms_create_categories_all') },
          ]}
        />
        {people.hasTeam && (
          <CheckRow
            label={t('toolbox_forms_create_all_members')}
            isChecked={people.isTeamPicked}
            onPress={people.pickTeam}
          />
        )}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  form: { ...column, gap: 16, padding: GUTTER },
});
