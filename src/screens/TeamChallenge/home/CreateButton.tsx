import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';
import { colors, fonts, theme } from '@/theme/theme';
import type { ChallengeList } from './useChallengeLists';

function create() {
  fanalytics.logEvent('createchallenge_event', { screen: 'teamchallenge_view' });
  go(ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER.STEP);
}

/** Opens the steps of a new challenge. While one is running, a note asks the manager to wait. */
export function CreateButton({ running }: { running: ChallengeList }) {
  const { t } = useTexts();
  if (running.items.length > 0) {
    return (
      <View style={[styles.edge, styles.wait]}>
        <Icon name="clock" size={20} />
        <Text style={styles.words}>{t('teamchallenge_home_waitingbutton')}</Text>
      </View>
    );
  }
  return (
    <Button
      label={t('teamchallenge_home_createbutton')}
      onPress={create}
      // A refusal may mean that there is no challenge. The server checks each new one anyway.
      disabled={running.fault?.status === 'failed'}
      loading={running.isAsking}
      padding={14}
      textStyle={styles.label}
      style={[styles.edge, styles.button]}
    />
  );
}

const styles = StyleSheet.create({
  edge: { marginBottom: 20, marginTop: -46 },
  button: { minWidth: '50%' },
  label: { fontSize: 16 },
  wait: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colors.white,
    borderRadius: 15,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    width: '80%',
  },
  words: { flex: 1, fontFamily: fonts.gilroy.bold, fontSize: 14, lineHeight: 18 },
});
