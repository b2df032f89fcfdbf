import { screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import { colors } from '@/theme/theme';
import { PageStatusBar } from './PageStatusBar';

const Dark = () => <PageStatusBar on={colors.black} />;

test('on iOS, the page in front sets the colour of the status bar', async () => {
  await renderScreen(ROUTES.APP.PROFILE.RULES, Dark);
  // iOS only reads the option of a screen.
  expect(JSON.stringify(screen.toJSON())).toContain('"statusBarStyle":"light"');
});
