import { SimpleLink } from '@/components/common/SimpleLink';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { toCome } from '@/navigation/screens';
import { profileScreens } from '@/screens/Profile/routes';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';
import { colors } from '@/theme/theme';

/** The way out belongs to the profile page. Remove this once that page is there. */
export function LogOutForNow() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  if (profileScreens[ROUTES.APP.PROFILE.HOME]?.component !== toCome.component) return null;
  return (
    <SimpleLink
      label={t('profile_logout')}
      color={colors.grey}
      onPress={() => dispatch(actions.auth.logout())}
      linkStyle={{ alignSelf: 'center', marginBottom: 30 }}
    />
  );
}
