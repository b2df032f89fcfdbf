import { screen } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import { PageDots } from './PageDots';
import { Progress } from './Progress';
import { QrCode } from './QrCode';

test('an iPhone reads out what is only drawn', async () => {
  await draw(
    <>
      <PageDots count={3} index={1} ground="#FFFFFF" />
      <Progress progress={40} height={5} backgroundColor="#FFFFFF" progressColor="#000000" />
      <QrCode value="https://example.com" label="To the offer" size={100} />
    </>,
  );
  screen.getByRole('img', { name: '2 / 3' });
  screen.getByRole('progressbar', { name: '40 %' });
  screen.getByRole('img', { name: 'To the offer' });
});
