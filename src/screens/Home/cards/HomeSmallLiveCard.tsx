import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Divider } from '@/components/common/Divider';
import { IconText } from '@/components/common/IconText';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

/** Placeholder for an event to watch: its words are made up. */
export function HomeSmallLiveCard() {
  return (
    <Card backgroundColor={colors.white} height={130} style={styles.card}>
      <Text style={styles.host}>Norvanta France</Text>
      <Divider color={colors.live} />
      <View style={styles.facts}>
        <IconText label="Lundi 18 mai" name="calendar" size={15} color={colors.grey} iconStart />
        <IconText label="10h00" name="clock" size={15} color={colors.grey} iconStart />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, justifyContent: 'center', padding: 20 },
  host: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 18 },
  facts: { flexDirection: 'row', gap: 10, justifyContent: 'space-between' },
});
