import { useBattleLook } from '@/components/Battles/useBattleLook';
import { MemberHead } from '@/components/Members/MemberHead';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';

export function BattleHead() {
  const { t } = useTexts();
  const { title } = useBattleLook();
  return (
    <MemberHead
      title={t('battle_home_title')}
      color={title}
      onProfile={() => go(ROUTES.APP.PROFILE.HOME)}
    />
  );
}
