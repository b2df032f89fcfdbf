import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { AppLayout } from '@/components/layout/AppLayout';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { PageTitle } from './PageTitle';
import { BattleModes } from './tab/BattleModes';

/** A page with all battle modes. */
export default function BattleChoices() {
  const { t } = useTexts();
  const { page } = useBattleLook();
  return (
    <AppLayout {...page} onClose={() => back()}>
      <View style={styles.page}>
        <PageTitle largest={35} label={t('battle_choices_title')} />
        <BattleModes isAll picker={ROUTES.APP.BATTLES.PLAYERS} />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ page: { gap: 24, paddingVertical: 20 } });
