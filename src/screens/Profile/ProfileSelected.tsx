import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { memberName } from '@/components/Members/memberName';
import { back } from '@/navigation/navigate';
import { STILL_TO_COME } from '@/navigation/Placeholder';
import { memberSelector } from '@/state/members/selectors';
import { useAppSelector } from '@/state/store';

/** Placeholder: names the colleague who was loaded, until the page about them comes. */
export default function ProfileSelected() {
  const member = useAppSelector(memberSelector);
  return (
    <AppLayout onBack={() => back()} isFlex>
      <Title level={1} label={member ? memberName(member) : ''} style={styles.name} />
      <Text style={styles.note}>{STILL_TO_COME}</Text>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  name: { marginHorizontal: 60, marginTop: 80 },
  note: { marginTop: 20, textAlign: 'center' },
});
