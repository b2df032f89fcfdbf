import { screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { draw } from '@/testing/draw';
import { ListFoot } from './ListFoot';

type Pages = ComponentProps<typeof ListFoot>['pages'];

const empty = 'You have no battle';
const offline = 'Please check your internet connection';
const failed = { status: 'failed', failure: { message: '' } } as const;

test.each<[string, Partial<Pages>, string | null]>([
  ['has nothing', { isWhole: true }, empty],
  ['has just lost its last row', { isWhole: true, status: 'loading' }, empty],
  ['was refused', { isWhole: true, fault: { status: 'refused' } }, 'Oops, something went wrong'],
  ['could not be loaded', { fault: failed }, offline],
  ['lacks its next page', { items: [{}], fault: failed }, offline],
  ['is whole', { items: [{}], isWhole: true }, null],
  ['was not asked for yet', { status: 'new' }, null],
])('a list that %s', async (_case, state, text) => {
  const more = jest.fn();
  const pages: Pages = { items: [], status: 'done', fault: null, isWhole: false, more, ...state };
  await draw(<ListFoot pages={pages} empty={{ text: empty }} />);
  const known = [empty, offline, 'Oops, something went wrong'];
  expect(known.filter((words) => screen.queryByText(words))).toEqual(text ? [text] : []);
  if (!state.fault) return;
  await userEvent.setup().press(screen.getByRole('button', { name: 'Try again' }));
  expect(more).toHaveBeenCalledTimes(1);
});
