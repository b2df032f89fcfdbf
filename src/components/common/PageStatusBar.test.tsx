import { screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import { colors } from '@/theme/theme';
import { PageStatusBar } from './PageStatusBar';

const Dark = () => <PageStatusBar on={colors.black} />;

test('an iPhone learns from the page in front how to write its clock', async () => {
  await renderScreen(ROUTES.APP.PROFILE.RULES, Dark);
  // Beside its screens the phone heeds nothing.
  expect(JSON.stringify(screen.toJSON())).toContain('"statusBarStyle":"light"');
});
