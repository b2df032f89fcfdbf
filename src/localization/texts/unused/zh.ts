// Texts that no screen of this app asks for. They belong to the vocabulary that companies may use
// in the dictionaries they send. Nothing imports this file, so no member downloads it.

export const unusedZh = {
  // Home: cards that no screen shows.
  home_welcome_back: '欢迎回来',
  home_news_tag: '最新',
  home_news_link: '去学习',
  home_do_lesson: '去学习',
  home_replay_quiz: '再来一次',
  home_battle_launch: '发送',
  home_selection_link: '了解更多',
  home_challenge_popup_podium_first: '',
  home_challenge_popup_podium_second_third: '',
};
