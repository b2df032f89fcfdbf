import { screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { Outcome } from './Outcome';
import { PageDots } from './PageDots';
import { Progress } from './Progress';
import { QrCode } from './QrCode';

test('iOS reads out drawings', async () => {
  await renderWithStore(
    <>
      <PageDots count={3} index={1} background="#FFFFFF" />
      <Progress progress={40} height={5} backgroundColor="#FFFFFF" progressColor="#000000" />
      <QrCode value="https://example.com" label="To the offer" size={100} />
    </>,
  );
  screen.getByRole('img', { name: '2 / 3' });
  screen.getByRole('progressbar', { name: '40 %' });
  screen.getByRole('img', { name: 'To the offer' });
});

test('iOS reads out the result of an action', async () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { rerender } = await renderWithStore(<Outcome text={undefined} isGood />);
  expect(said).not.toHaveBeenCalled();
  await rerender(<Outcome text="Sent!" isGood />);
  expect(said).toHaveBeenCalledWith('Sent!', { queue: true });
});
