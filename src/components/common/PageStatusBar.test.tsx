import { screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import { colors } from '@/theme/theme';
import { PageStatusBar } from './PageStatusBar';

const Dark = () => <PageStatusBar on={colors.black} />;

test('an iPhone learns from the page in front how to write its clock', async () => {
  await renderScreen(ROUTES.APP.PROFILE.RULES, Dark);
  // iOS only reads the option of a screen.
  expect(JSON.stringify(screen.toJSON())).toContain('"statusBarStyle":"light"');
});
