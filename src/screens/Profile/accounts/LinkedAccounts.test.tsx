/*
 * Presses its way through a list of three accounts and checks the order of the callbacks, which
 * are noted as plain strings.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { RawGateway } from '@/records/profile';
import { renderWithStore } from '@/testing/renderWithStore';
import { LinkedAccounts } from './LinkedAccounts';

/**
 * The id doubles as the member id, which decides who is signed out below: Ada, with 1, is signed
 * in, Bea and Cleo aren't.
 */
const gateway = (id: number, firstname: string) => ({ id, idmember: id, firstname, store: 'Shop' });
const gateways = [gateway(1, 'Ada'), gateway(2, 'Bea'), gateway(3, 'Cleo')] as RawGateway[];

it('opens an account, signs in to a signed-out one, and removes it after two presses', async () => {
  const done: string[] = [];
  const note = (what: string) => (account: RawGateway) => done.push(`${what} ${account.firstname}`);
  await renderWithStore(
    <LinkedAccounts
      gateways={gateways}
      isSignedOut={({ idmember }) => idmember !== 1}
      isRemoving={false}
      backgroundColor="#000000"
      onAdd={() => done.push('add')}
      onOpen={note('open')}
      onSignIn={note('sign in')}
      onRemove={note('remove')}
    />,
  );
  const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
  await press('Add an account');
  await press(/^Ada/);
  await press(/^Bea/);
  await press('Delete Bea');
  // Arming Cleo disarms Bea, so Bea's button has its first name back and the next press on it arms
  // again without removing.
  await press('Delete Cleo');
  await press('Delete Bea');
  // Pressing the account itself cancels the removal.
  await press(/^Bea/);
  expect(done).toEqual(['add', 'open Ada', 'sign in Bea', 'sign in Bea']);
  await press('Delete Cleo');
  // The armed button is now named by its question, not by the account.
  await press('Delete Yes ?');
  expect(done.at(-1)).toBe('remove Cleo');
});
