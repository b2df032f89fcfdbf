import { screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import { NewsletterCard } from './NewsletterCard';

it.each([
  ['on', ['off']],
  ['off', ['on']],
  // The member hasn't followed the link in the e-mail yet.
  ['waiting', []],
] as const)('a press on a subscription that is %s asks for %j', async (newsletters, wanted) => {
  const onChange = jest.fn();
  await renderScreen(ROUTES.APP.PROFILE.SETTINGS, () => (
    <NewsletterCard newsletters={newsletters} onChange={onChange} />
  ));
  await userEvent.press(screen.getByRole('checkbox'));
  expect(onChange.mock.calls.flat()).toEqual(wanted);
});
