// Texts that no screen of this app asks for. They belong to the vocabulary that companies may use
// in the dictionaries they send. Nothing imports this file, so no member downloads it.

export const unusedJa = {
  // Home: cards that no screen shows.
  home_welcome_back: 'おかえりなさい',
  home_news_tag: '新着',
  home_news_link: 'レッスンを受ける',
  home_do_lesson: '受ける',
  home_replay_quiz: 'もう一度',
  home_battle_launch: '送信',
  home_selection_link: '詳しく見る',
  home_challenge_popup_podium_first: '位',
  home_challenge_popup_podium_second_third: '位',
};
