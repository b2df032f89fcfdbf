/*
 * Renders the sponsorship page against canned server answers and checks what a member sees with
 * and without a referral code. Each test passes a profile and a ranking to setUp, which renders
 * the page and then launches the session that brings the profile.
 */
import { act, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxSponsorship from './ToolboxSponsorship';

/**
 * The rank is also the id and part of the name, so row(9, 0) is Member 9. Fields in more replace
 * the defaults.
 */
const row = (rank: number, count: number, more?: object) => ({
  idmember: rank,
  rank,
  count,
  username: `Member ${rank}`,
  type: 'public',
  xp: 0,
  ...more,
});

async function setUp(profile: object, ranking: object) {
  const { store } = await renderScreen(ROUTES.APP.TOOLBOX.SPONSORSHIP, ToolboxSponsorship, {
    '/Rankings/getV2': { response: { rankings: [], ...ranking } },
    '/Home/launchV2': { member_key_points: {}, response: { timestamp: 1, member: { profile } } },
  });
  // Until this launch is answered, the page has no profile to take a code from.
  await act(async () => void (await store.dispatch(actions.auth.launch())));
}

it('ranks members by referrals, and only opens public profiles', async () => {
  // Row 3 and the member's own row both count 0, so a single '0 referral' proves that row 3 is not
  // listed.
  const rankings = [row(1, 2), row(2, 1, { type: 'private' }), row(3, 0, { xp: null })];
  await setUp({ sponsor_code: 'ADA1' }, { rankings, ranking: 0, current: row(9, 0) });
  expect(screen.getByRole('button', { name: 'Share: ADA1' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /Member 1.*2 referrals/ })).toBeOnTheScreen();
  expect(screen.getByText('1 referral')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Member 2/ })).toBeNull();
  // Only in the member's own row.
  expect(screen.getAllByText('0 referral')).toHaveLength(1);
});

it('has no share button without a code, and says if the ranking is empty', async () => {
  await setUp({}, {});
  expect(await screen.findByText('No ranking available')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Share/ })).toBeNull();
});
