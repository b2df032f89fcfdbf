import { act, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { renderScreen } from '@/testing/renderScreen';
import Connection from './Connection';

const Screen = () => useAppSelector(({ auth }) => auth.data.returning) && <Connection />;

it('opens for a member whose registration number was saved as a number', async () => {
  const { store } = await renderScreen(ROUTES.AUTH.CONNECTION, Screen, {});
  const login = 10245 as unknown as string;
  await act(async () => {
    await store.dispatch(actions.auth.disableChangeAccount({ after: 'refusal', login }));
  });
  expect(screen.getByDisplayValue('10245')).toBeOnTheScreen();
});
