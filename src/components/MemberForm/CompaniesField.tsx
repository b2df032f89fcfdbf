import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { Pos } from '@/records/pos';
import { colors, fonts } from '@/theme/theme';
import { SearchSelect } from './SearchSelect';
import type { useCompanySearch } from './useCompanySearch';

/** One of the further companies that a member works for. */
export type OtherCompany = Pick<Pos, 'id' | 'name' | 'label' | 'value'>;

type Look = 'backgroundColor' | 'textColor' | 'placeholderTextColor';

type CompaniesFieldProps = Pick<ComponentProps<typeof SearchSelect<OtherCompany>>, Look> & {
  chosen: readonly OtherCompany[];
  onChange: (chosen: OtherCompany[]) => void;
  placeholder: string;
  search: ReturnType<typeof useCompanySearch>;
};

/** A member may work for further companies, or for none. */
export function CompaniesField({ chosen, onChange, search, ...select }: CompaniesFieldProps) {
  const { t } = useTexts();
  return (
    <>
      <SearchSelect<OtherCompany>
        {...select}
        multiple
        items={search.shops.items}
        known={chosen}
        value={chosen.map(({ value }) => value)}
        onSelectItem={onChange}
        onSearch={search.searchCompanies}
        found={search.shops}
        nothing={t('auth_society_notfound')}
      />
      {chosen.map(({ id, name }) => (
        <Pressable
          key={id}
          label={`${t('common_delete')} ${name}`}
          onPress={() => onChange(chosen.filter((company) => company.id !== id))}
          style={styles.row}
        >
          <Text style={styles.name}>{name}</Text>
          <Icon name="x-circle" size={20} />
        </Pressable>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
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
