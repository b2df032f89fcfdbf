import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithStore } from '@/testing/renderWithStore';
import { Select } from './Select';

const paris = { label: 'Paris', value: 1 };
const evreux = { label: 'Évreux', value: 2 };
const lyon = { label: 'Lyon', value: 3 };

const chosen = jest.fn();

function Town() {
  const [town, setTown] = useState<typeof paris>();
  return (
    <Select
      searchable
      placeholder="Town"
      items={[paris, evreux]}
      value={town?.value}
      emptySearchLabel="No such town"
      onSelectItem={(item) => {
        chosen(item);
        setTown(item);
      }}
    />
  );
}

function Towns() {
  const [found, setFound] = useState([paris, evreux]);
  const [values, setValues] = useState<number[]>([]);
  return (
    <Select
      multiple
      searchable
      placeholder="Towns"
      items={found}
      onSearch={() => setFound([lyon])}
      value={values}
      onSelectItem={(items) => {
        chosen(items);
        setValues(items.map(({ value }) => value));
      }}
    />
  );
}

test('a single choice is found without its accent, reported and shown', async () => {
  await renderWithStore(<Town />);
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Town' }));
  await user.type(screen.getByLabelText('Search'), 'evrx');
  screen.getByText('No such town');
  await user.clear(screen.getByLabelText('Search'));
  await user.type(screen.getByLabelText('Search'), 'evr');
  expect(screen.queryByRole('radio', { name: 'Paris' })).toBeNull();
  await user.press(screen.getByRole('radio', { name: 'Évreux' }));
  expect(chosen).toHaveBeenCalledWith(evreux);
  screen.getByRole('button', { name: 'Town: Évreux' });
});

test('several choices survive a search that excludes them', async () => {
  await renderWithStore(<Towns />);
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Towns' }));
  await user.press(screen.getByRole('checkbox', { name: 'Paris' }));
  await user.type(screen.getByLabelText('Search'), 'l');
  await user.press(screen.getByRole('checkbox', { name: 'Lyon' }));
  expect(chosen).toHaveBeenLastCalledWith([paris, lyon]);
  await user.press(screen.getByRole('checkbox', { name: 'Lyon' }));
  expect(chosen).toHaveBeenLastCalledWith([paris]);
});

test('a saved choice that loads late is kept when another one is added', async () => {
  const field = (known: (typeof lyon)[]) => (
    <Select
      multiple
      placeholder="Towns"
      items={[paris]}
      known={known}
      value={known.map(({ value }) => value)}
      onSelectItem={chosen}
    />
  );
  const { rerender } = await renderWithStore(field([]));
  await rerender(field([lyon]));
  await userEvent.press(screen.getByRole('button', { name: 'Towns' }));
  await userEvent.press(await screen.findByRole('checkbox', { name: 'Paris' }));
  expect(chosen).toHaveBeenLastCalledWith([lyon, paris]);
});
