/*
 * Lets a member add any number of further companies and take them off again. The list in the
 * wizard's form is the single source: it feeds the select's values and the rows below it, and both
 * ways of changing it write a whole new list. Search results come from the wizard's shop look-up.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { Select } from '@/components/common/Select';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { Pos } from '@/records/pos';
import { colors, fonts } from '@/theme/theme';
import { StepFrame } from '../StepFrame';
import { emptyText } from '../useLookUp';
import { useWizard } from '../wizard';

/** A member may work for further companies, or for none. */
export function OtherSocietiesStep() {
  const { t } = useTexts();
  // SocietyStep uses this same look-up, so the search state is shared by the two steps and not
  // private to either.
  const { form, change, shops, searchCompanies } = useWizard();
  // Holds full records and not just ids, since the rows below need the names even when a later
  // search no longer returns these companies.
  const { posOtherSociety } = form;
  // Filters by id into a new array and leaves the form's own untouched: taking 7 out of 4, 7, 9
  // gives 4, 9. An id that is not there changes nothing.
  const remove = ({ id }: Pos) =>
    change({ posOtherSociety: posOtherSociety.filter((pos) => pos.id !== id) });
  // No readiness is passed, as an empty list is a valid answer here.
  return (
    <StepFrame title={t('auth_societies_title')}>
      <Select
        multiple
        items={shops.items}
        known={posOtherSociety}
        value={posOtherSociety.map(({ value }) => value)}
        onSelectItem={(chosen) => change({ posOtherSociety: chosen })}
        placeholder={t('auth_society_placeholder')}
        searchable
        searchablePlaceholder={t('auth_society_placeholder')}
        onSearch={searchCompanies}
        loading={shops.status === 'loading'}
        emptySearchLabel={t(
          emptyText(shops.status, 'auth_society_placeholder', 'auth_society_notfound'),
        )}
      />
      <View style={styles.list}>
        {posOtherSociety.map((pos) => (
          <Pressable
            key={pos.id}
            label={`${t('common_delete')} ${pos.name}`}
            onPress={() => remove(pos)}
            style={styles.row}
          >
            <Text style={styles.name}>{pos.name}</Text>
            <Icon name="x-circle" size={20} />
          </Pressable>
        ))}
      </View>
    </StepFrame>
  );
}

/**
 * The height is a minimum, so a long name can wrap and make its row taller.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  row: {
    alignItems: 'center',
    backgroundColor: colors.tags,
    borderRadius: 15,
    flexDirection: 'row',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  name: { flex: 1, fontFamily: fonts.gilroy.bold, fontSize: 14 },
});
