import { act, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxForms from './ToolboxForms';

it('lists a form that was still being sent when its editor closed', async () => {
  const forms: object[] = [{ idform: 1, name: 'Lunch' }];
  const { store } = await renderScreen(ROUTES.APP.TOOLBOX.FORMS, ToolboxForms, {
    '/Forms/getList': () => ({ response: { total: forms.length, forms: [...forms] } }),
    '/Forms/create': () => forms.unshift({ idform: 2, name: 'Cake' }),
  });
  expect(await screen.findByText('Lunch')).toBeOnTheScreen();
  const form = { name: 'Cake', url: 'cake.example', idmember: [] };
  await act(async () => void (await store.dispatch(actions.form.create(form))));
  expect(await screen.findByText('Cake')).toBeOnTheScreen();
});
