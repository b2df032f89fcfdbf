import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { currentMemberSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';

/** Placeholder: greets the member until the home feed comes. */
export default function HomeNewDashboard() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const member = useAppSelector(currentMemberSelector);
  return (
    <View style={styles.page}>
      <Title label={member?.firstname ?? ''} />
      <Button label={t('profile_logout')} onPress={() => dispatch(actions.auth.logout())} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    backgroundColor: colors.white,
    flex: 1,
    gap: 20,
    justifyContent: 'center',
  },
});
