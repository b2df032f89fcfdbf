import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { TwoColorsTitle } from './TwoColorsTitle';

test.each([
  ['See', ' all', 'See all'],
  ['仲間を', ' 紹介しよう', '仲間を紹介しよう'],
  ['Voltane', ' ニュース', 'Voltane ニュース'],
])('"%s" and "%s" read "%s"', async (first, second, heading) => {
  await renderWithStore(
    <TwoColorsTitle firstConfig={{ text: first }} secondConfig={{ text: second }} />,
  );
  expect(screen.getByRole('heading')).toHaveTextContent(heading);
});
