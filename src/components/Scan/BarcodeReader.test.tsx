import { View } from 'react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import type { BarcodeCamera } from './BarcodeCamera';
import { BarcodeReader } from './BarcodeReader';

let mockSee: (code: string) => void;

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('./BarcodeCamera', () => ({
  BarcodeCamera: ({ onRead }: Parameters<typeof BarcodeCamera>[0]) => {
    mockSee = onRead;
    return null;
  },
}));

afterEach(() => jest.restoreAllMocks());

const NOON = Date.UTC(2026, 5, 1, 12);

type Sight = { at: number; code: string; isPaused?: boolean };

test.each<[string, Sight[], string[]]>([
  [
    'held up is reported once',
    [0, 500, 1500, 3000, 4500].map((at) => ({ at, code: 'A' })),
    ['A 0'],
  ],
  [
    'that comes back later is reported again',
    [
      { at: 0, code: 'A' },
      { at: 1000, code: 'B' },
      { at: 2500, code: 'A' },
    ],
    ['A 0', 'B 1000', 'A 2500'],
  ],
  [
    'beside another one waits for the next picture',
    [0, 200].flatMap((at) => ['A', 'B'].map((code) => ({ at, code }))),
    ['A 0', 'B 200'],
  ],
  [
    'is new after a pause, even if it never left the picture',
    [
      { at: 0, code: 'A' },
      { at: 500, code: 'A', isPaused: true },
      { at: 1000, code: 'A' },
    ],
    ['A 0', 'A 1000'],
  ],
])('a code %s', async (_, sights, expected) => {
  const clock = jest.spyOn(Date, 'now');
  const reads: string[] = [];
  const { rerender } = await renderWithStore(<View />);
  for (const { at, code, isPaused = false } of sights) {
    const onRead = (read: string) => reads.push(`${read} ${at}`);
    await rerender(<BarcodeReader isPaused={isPaused} onRead={onRead} />);
    clock.mockReturnValue(NOON + at);
    mockSee(code);
  }
  expect(reads).toEqual(expected);
});
