import { useState } from 'react';
import { Button } from '@/components/common/Button';
import { shades } from '@/components/common/shades';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';
import { colors } from '@/theme/theme';

/** Discards the new challenge. The first press asks for confirmation. */
export function AbandonButton() {
  const { t } = useTexts();
  const [isAsking, setIsAsking] = useState(false);

  function press() {
    if (isAsking) {
      go(ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER.MANAGER);
      return;
    }
    fanalytics.logEvent('steps_delete_event', { screen: 'teamchallenge_steps_view' });
    setIsAsking(true);
  }

  return (
    <Button
      label={t(isAsking ? 'teamchallenge_step4_btdeleteconfirm' : 'teamchallenge_step4_btdelete')}
      icon="trash"
      onPress={press}
      padding={14}
      {...(isAsking
        ? { backgroundColor: shades.abandon, color: colors.white }
        : { backgroundColor: shades.abandonGround, color: shades.abandon })}
    />
  );
}
