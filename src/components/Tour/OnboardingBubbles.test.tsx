import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import { OnboardingBubbles } from './OnboardingBubbles';
import { steps } from './steps';

const { HOME } = ROUTES.APP.HOME;
const step = steps[HOME];

const Card = () => step && <OnboardingBubbles route={HOME} step={step} onCover={() => {}} />;

it("the phone's Back button ends the tour instead of leaving the app", async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { store } = await renderScreen(HOME, Card);
  const isAnswered = () => listen.mock.calls.toReversed().some(([, press]) => press({} as never));
  expect(await act(async () => isAnswered())).toBe(true);
  expect(store.getState().auth.data.firstConnect).toBe(false);
});
