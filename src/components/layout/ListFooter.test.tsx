import { screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderWithStore } from '@/testing/renderWithStore';
import { ListFooter } from './ListFooter';

type Pages = ComponentProps<typeof ListFooter>['pages'];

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
  await renderWithStore(<ListFooter pages={pages} empty={{ text: empty }} />);
  const known = [empty, offline, 'Oops, something went wrong'];
  expect(known.filter((words) => screen.queryByText(words))).toEqual(text ? [text] : []);
  if (!state.fault) return;
  await userEvent.setup().press(screen.getByRole('button', { name: 'Try again' }));
  expect(more).toHaveBeenCalledTimes(1);
});
