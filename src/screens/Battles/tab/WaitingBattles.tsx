import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BattleCard } from '@/components/Battles/BattleCard';
import { IconLink } from '@/components/common/IconLink';
import { Shrink } from '@/components/common/Shrink';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { Battle } from '@/records/battle';
import { colors } from '@/theme/theme';

/** Battles shown before the member opens the whole list. */
const FIRST = 3;

/** The battles that the member hasn't played yet. */
export function WaitingBattles({ battles }: { battles: readonly Battle[] }) {
  const { t } = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  const rows = useRowsWithExit(isOpen ? battles : battles.slice(0, FIRST), ({ id }) => id);
  return (
    <>
      {rows.map(({ key, item, isLeaving }) => (
        <Shrink key={key} isLeaving={isLeaving}>
          <BattleCard
            battle={item}
            onPress={() => go(ROUTES.APP.BATTLES.REQUEST, { battle: item })}
          />
        </Shrink>
      ))}
      {!isOpen && battles.length > FIRST && (
        // `Shrink` moves the focus on when the link disappears.
        <Shrink isLeaving={false}>
          <IconLink
            label={t('battle_home_listpending_bt')}
            iconName="arrow-down"
            color={colors.grey}
            onPress={() => setIsOpen(true)}
            linkStyle={styles.toggle}
            textStyle={styles.words}
          />
        </Shrink>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: { alignSelf: 'center', marginVertical: 8 },
  words: { fontSize: 14, textDecorationLine: 'underline' },
});
