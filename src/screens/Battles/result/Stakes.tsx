import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { Battle } from '@/records/battle';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { fonts } from '@/theme/theme';

/** The XP to win or lose in a battle with several opponents. */
export function Stakes({ type }: Pick<Battle, 'type'>) {
  const { t } = useTexts();
  const rewards = useAppSelector((state) => selectLaunch(state).settings_globals);
  const words =
    type === 'pos'
      ? t('battle_shop_remind_waiting', {
          battle_shop_lost: rewards?.BATTLE_POS_DEFEAT?.xp ?? 0,
          battle_shop_win: rewards?.BATTLE_POS_VICTORY?.xp ?? 0,
        })
      : t('battle_selected_multi_remind_waiting', {
          battle_multi_lost: rewards?.BATTLE_MEMBERS_DEFEAT?.xp ?? 0,
          battle_multi_win: rewards?.BATTLE_MEMBERS_VICTORY?.xp ?? 0,
        });
  return (
    <Text style={styles.text}>
      <Text style={styles.bold}>{t('battle_selected_reminder')}</Text> {words}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    fontSize: 15,
    lineHeight: 21,
    maxWidth: 400,
    paddingHorizontal: GUTTER,
    textAlign: 'center',
  },
  bold: { fontFamily: fonts.gilroy.bold },
});
