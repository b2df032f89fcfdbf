import { act } from '@testing-library/react-native';
import { actions } from '@/state/domains';
import { renderWithStore } from '@/testing/renderWithStore';
import { Text } from './Text';
import { useTextColor } from './useTextColor';

function Word() {
  const textColor = useTextColor();
  return <Text>{textColor((s) => s.ranking.title, '#383838', '#00874F')}</Text>;
}

test.each([
  ['is kept even if it is pale', 'FFC700', '#FFC700'],
  ['is replaced if it is invisible', '00874F', '#FFFFFF'],
  ['falls back to a readable default', '', '#FFFFFF'],
])("a company's colour %s", async (_, classement_title_txt_color, drawn) => {
  const response = { timestamp: 1, member: {}, settings: { classement_title_txt_color } };
  const { store, getByText } = await renderWithStore(<Word />, {
    '/Home/launchV2': { member_key_points: {}, response },
  });
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  expect(getByText(drawn)).toBeOnTheScreen();
});
