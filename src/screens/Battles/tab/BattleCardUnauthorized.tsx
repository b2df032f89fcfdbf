import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Button } from '@/components/common/Button';
import { Card } from '@/components/common/Card';
import { RoundedIcon } from '@/components/common/RoundedIcon';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Shown to anonymous members instead of the battles. */
export function BattleCardUnauthorized({ onProfile }: { onProfile: () => void }) {
  const { t } = useTexts();
  const brand = useBrand();
  const { page } = useBattleLook();
  const hasColor = brand((s) => s.battle.backgroundColor.general, null) !== null;
  return (
    <View style={styles.area}>
      <Card backgroundColor={colors.white} style={styles.card}>
        <RoundedIcon
          size={BADGE}
          isSmallIcon
          withFilter={!hasColor}
          source={brand((s) => s.battle.images.logo, pictures.battle)}
          backgroundColor={page.backgroundColor}
          style={styles.badge}
        />
        <Title level={1} label={t('battle_unauthorized_title')} fontSize={20} />
        <Text style={styles.text}>{t('battle_unauthorized_description')}</Text>
        <Text style={styles.text}>{t('battle_unauthorized_advice')}</Text>
        <Button label={t('battle_unauthorized_button')} onPress={onProfile} style={styles.button} />
      </Card>
    </View>
  );
}

const BADGE = 100;

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center', padding: 20 },
  card: { alignItems: 'center', alignSelf: 'center', gap: 14, maxWidth: 420, padding: 20 },
  badge: { marginTop: -20 - BADGE / 2 },
  text: { lineHeight: 23, textAlign: 'center' },
  button: { marginTop: 8 },
});
