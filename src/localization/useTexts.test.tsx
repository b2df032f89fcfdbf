import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actions } from '@/state/domains';
import { renderWithStore } from '@/testing/renderWithStore';
import { twoCompanies } from '@/testing/twoCompanies';
import { useTexts } from './useTexts';

const dictionary = {
  home_welcome: 'Salut',
  taxe_label: 'Taxe',
  home_level: null,
  learning_cards_lesson_counter: '{{count}} atelier',
  learning_cards_lesson_counter_plural: '{{count}} ateliers',
};

function Page() {
  const { t } = useTexts();
  const counted = t('learning_cards_lesson_counter', { count: 0 });
  const texts = [t('home_welcome'), t('taxe_label'), t('chatbot_placeholder'), t('common_retry')];
  return <Text testID="page">{[...texts, t('home_level'), counted].join(' | ')}</Text>;
}

const read = () => screen.getByTestId('page').props.children;

it("shows the company's texts, and ours in the same language where it has none", async () => {
  const { store } = await renderWithStore(<Page />, {
    ...twoCompanies,
    '/Home/launchV2': (body: Parameters<(typeof twoCompanies)['/Home/launchV2']>[0]) => {
      const { response, ...answer } = twoCompanies['/Home/launchV2'](body);
      const profile = { ...response.member.profile, language: 'fr_FR' };
      const member = { ...response.member, profile };
      return { ...answer, response: { ...response, member, language_settings: dictionary } };
    },
  });
  const built = 'Welcome | VAT | Type a message... | Try again | Lev | 0 lessons';
  await act(async () => {
    await store.dispatch(actions.auth.login({ email: '1', password: 'secret', idstore: 7 }));
  });
  expect(read()).toBe(built);

  await act(async () => void (await store.dispatch(actions.auth.launch())));
  expect(read()).toBe('Salut | Taxe | Tapez un message... | Réessayer | niv | 0 atelier');

  // Sign-in uses the device's language.
  await act(async () => void (await store.dispatch(actions.auth.logout())));
  expect(read()).toBe(built);
});

it('shows our texts in the language that the member picks, if the company has none', async () => {
  let language = 'en';
  const { store } = await renderWithStore(<Page />, {
    ...twoCompanies,
    '/Home/launchV2': (body: Parameters<(typeof twoCompanies)['/Home/launchV2']>[0]) => {
      const launch = twoCompanies['/Home/launchV2'](body);
      Object.assign(launch.response.member.profile, { language });
      return launch;
    },
    '/Member/updateV2': (body: { locale: string }) => {
      language = body.locale;
      return { response: { member: {} } };
    },
  });
  const choose = (wanted: string) =>
    act(async () => {
      await store.dispatch(actions.auth.patchMember({ language: wanted }));
      await store.dispatch(actions.auth.launch({ clean_lastUpdate: true }));
    });
  await act(async () => {
    await store.dispatch(actions.auth.login({ email: '1', password: 'secret', idstore: 7 }));
    await store.dispatch(actions.auth.launch());
  });
  await choose('de');
  expect(read()).toContain('Willkommen');
  await choose('en');
  expect(read()).toContain('Welcome');
});
