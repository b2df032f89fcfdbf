import { StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import type { Pos } from '@/records/pos';
import { colors, fonts } from '@/theme/theme';
import { SearchSelect } from '../SearchSelect';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

/** A member may work for further companies, or for none. */
export function otherSocietiesStep(wizard: Wizard) {
  const { t, form, change, shops, searchCompanies } = wizard;
  const { posOtherSociety } = form;
  const remove = ({ id }: Pos) =>
    change({ posOtherSociety: posOtherSociety.filter((pos) => pos.id !== id) });
  return (
    <StepFrame wizard={wizard} title={t('auth_societies_title')}>
      <SearchSelect
        multiple
        items={shops.items}
        known={posOtherSociety}
        value={posOtherSociety.map(({ value }) => value)}
        onSelectItem={(chosen) => change({ posOtherSociety: chosen })}
        placeholder={t('auth_society_placeholder')}
        onSearch={searchCompanies}
        found={shops}
        nothing={t('auth_society_notfound')}
      />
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
    </StepFrame>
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
