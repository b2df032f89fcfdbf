import { useBattleLook } from '@/components/Battles/useBattleLook';
import { MemberHeader } from '@/components/Members/MemberHeader';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';

export function BattleHeader() {
  const { t } = useTexts();
  const { title } = useBattleLook();
  return (
    <MemberHeader
      title={t('battle_home_title')}
      color={title}
      onProfile={() => go(ROUTES.APP.PROFILE.HOME)}
    />
  );
}
