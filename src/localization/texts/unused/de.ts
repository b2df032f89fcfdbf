// Texts that no screen of this app asks for. They belong to the vocabulary that companies may use
// in the dictionaries they send. Nothing imports this file, so no member downloads it.

export const unusedDe = {
  // Home: cards that no screen shows.
  home_welcome_back: 'Hallo',
  home_news_tag: 'Neu',
  home_news_link: 'Zur Lektion',
  home_do_lesson: 'loslegen',
  home_replay_quiz: 'Noch einmal',
  home_battle_launch: 'Senden',
  home_selection_link: 'Mehr erfahren',
  home_challenge_popup_podium_first: '.',
  home_challenge_popup_podium_second_third: '.',
};
