import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { List } from '@/components/common/List';
import { renderWithStore } from '@/testing/renderWithStore';
import { memberChoice } from './memberChoice';

const members = ['Zoé Martin', 'Ana (Shop 2) Silva', 'Tom Young'].map((fullname, at) => ({
  id: at + 1,
  firstname: fullname,
  fullname,
  username: '',
  avatar: null,
}));

function Choice({ search, isSingle }: { search?: string; isSingle?: boolean }) {
  const [picked, setPicked] = useState<number[]>([]);
  return <List {...memberChoice({ members, search, isSingle, picked, onPick: setPicked })} />;
}

it.each([
  ['', 3],
  ['ZOE m', 1],
  ['(', 1],
  ['.', 0],
])('a search for "%s" lists the names that contain it', async (search, count) => {
  await renderWithStore(<Choice search={search} />);
  expect(screen.queryAllByRole('checkbox')).toHaveLength(count);
});

it.each([
  ['several', false, ['Tom Young', 'Zoé Martin']],
  ['one at most', true, ['Tom Young']],
])('selects %s, and deselects', async (_what, isSingle, expected) => {
  await renderWithStore(<Choice isSingle={isSingle} />);
  const press = (name: string) => userEvent.press(screen.getByRole('checkbox', { name }));
  for (const name of ['Zoé Martin', 'Ana (Shop 2) Silva', 'Ana (Shop 2) Silva']) await press(name);
  await press('Tom Young');
  const ticked = screen.getAllByRole('checkbox', { checked: true });
  expect(ticked).toHaveLength(expected.length);
  for (const name of expected) expect(ticked).toContain(screen.getByRole('checkbox', { name }));
});
