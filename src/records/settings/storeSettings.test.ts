import { settingsGenerator } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';

test('reads each value by its kind', () => {
  const settings = settingsGenerator({
    bt_1: 'FFC700',
    bt_1_txt_color: 'fc0',
    bt_2: '',
    bao_scan_switch: 'yes',
    bao_live_switch: 'no',
    battles_pos_limit_daily: '3',
    enseigne_quorvel_logo: 'https://quorvel.test/logo.png',
  });
  const { buttons, logo } = settings.general;
  expect(buttons.primary).toEqual({ backgroundColor: '#FFC700', color: '#ffcc00' });
  expect(buttons.secondary.backgroundColor).toBeNull();
  expect(settings.toolbox.available).toMatchObject({ scan: true, live: false, promo: false });
  expect(settings.battle.limits).toEqual({ pos: 3, multiple: undefined, individual: undefined });
  expect(logo).toBe('https://quorvel.test/logo.png');
});

test('right and wrong answers look different, even if a company sets only one colour', () => {
  const { correct, wrong } = settingsGenerator({ qz_wrong: '112233' }).quiz;
  const { backgroundColor } = quizColors.correct;
  expect([correct.backgroundColor, wrong.backgroundColor]).toEqual([backgroundColor, '#112233']);
});
