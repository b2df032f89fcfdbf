import { act, screen, waitFor } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { visitIdentityProvider } from '@/platform/identityProvider';
import { storage } from '@/platform/storage';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { renderScreen } from '@/testing/renderScreen';
import LoadingSSO from './LoadingSSO';

jest.mock('@/platform/identityProvider');
jest.mock('expo-linking', () => ({
  getLinkingURL: () => 'quorvel://oauthredirect?code=c1&state=s1',
}));

const company = {
  store: { code_store: 'SHOP' },
  code_store: {
    code_store: 'SHOP',
    login: 'oauth',
    oauth_authorization_url: 'https://id.example/?client_id=app&redirect_uri=x&scope=openid',
  },
};

const Screen = () => useAppSelector(({ auth }) => auth.data.returning) && <LoadingSSO />;

it('uses the code of the link that has started the app', async () => {
  await storage.set('@authorization_state', 's1');
  const { store, requests } = await renderScreen(ROUTES.AUTH.LOADINGSSO, Screen, {
    '/Store/getV2': { response: company },
  });
  await act(async () => {
    await store.dispatch(actions.auth.getStore({ code_store: 'SHOP' }));
    await store.dispatch(actions.auth.disableChangeAccount({ after: 'refusal', login: '' }));
  });
  await waitFor(() => expect(requests.at(-1)?.body).toMatchObject({ authorization_code: 'c1' }));
  expect(screen.queryByText(/logged out/)).toBeNull();
  expect(visitIdentityProvider).not.toHaveBeenCalled();
});
