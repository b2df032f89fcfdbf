import { act, screen } from '@testing-library/react-native';
import { watchConnection } from '@/platform/connection';
import { renderWithStore } from '@/testing/renderWithStore';
import { Outcome } from './Outcome';

jest.mock('@/platform/connection', () => ({ watchConnection: jest.fn(() => jest.fn()) }));

const connect = (isConnected: boolean) =>
  act(async () => {
    for (const [report] of jest.mocked(watchConnection).mock.calls) report(isConnected);
  });

test('"no connection" hides once the device is online, and shows again if it recurs', async () => {
  const offline = 'Please check your internet connection';
  const { rerender } = await renderWithStore(<Outcome text={offline} isGood={false} />);
  await connect(false);
  screen.getByText(offline);
  await connect(true);
  expect(screen.queryByText(offline)).toBeNull();
  await rerender(<Outcome text={undefined} isGood={false} />);
  await rerender(<Outcome text={offline} isGood={false} />);
  screen.getByText(offline);

  await rerender(<Outcome text="This code is not known" isGood={false} />);
  await connect(false);
  await connect(true);
  screen.getByText('This code is not known');
});
