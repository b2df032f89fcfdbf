import { render, screen } from '@testing-library/react-native';
import { fonts } from '@/theme/theme';
import { Title } from './Title';

test.each([
  ['Καλώς ήρθες στο Quorvel!', fonts.gilroy.black],
  ['Добро пожаловать в Quorvel!', fonts.montserrat],
])('the heading "%s" has one font throughout', async (label, fontFamily) => {
  await render(<Title label={label} />);
  expect(screen.getByRole('heading')).toHaveStyle({ fontFamily });
});
