/*
 * Supplies Dutch wording as one flat object that pairs each text key with a fixed string. Nothing
 * is computed here: double braces mark the places where a caller's values go, and the code that
 * looks up a key has to fill them under the same names. The type import ties the key set to the
 * one declared beside the English texts and is erased at compile time, so loading this module does
 * not load the English one. Some keys hold only a fragment of a sentence, so they have to be read
 * together with their neighbours.
 */
import type { UnshownTexts } from './en';

/**
 * Keys and placeholder names must stay exactly as spelled, since lookups go by them; only the
 * wording is free. The count placeholder changes meaning between texts: in
 * battle_challenge_remind_description_multi it is the total cost, so three opponents at 10 XP need
 * 30, while in battle_multiSelected_launch_again it is the number of opponents, 3. The rate of 10
 * XP and the maximum of 10 opponents are plain text and don't follow a changed setting. Split
 * titles read light part first: "Alle" plus "livesessies". In DBManager_bockLesson_nbLessonDone
 * the line break ends the heading, keeping the label out of it.
 */
const nl: UnshownTexts = {
  // Sign-in, onboarding and connection.
  auth_input_optional: 'Optioneel',
  connexion_internet_bt: 'Opnieuw proberen',
  connexion_internet_action: 'Controleer je verbinding en probeer het opnieuw.',
  connexion_internet_ok: 'OK',

  // Home: live sessions.
  home_alllives_popup_title_dark: 'livesessies',
  home_alllives_popup_title_light: 'Alle',
  home_alllives_popup_week: 'Deze week',
  home_join_live: 'Doe mee met de livesessie',
  home_live_answers: '{{name}} beantwoordt je vragen',
  home_live_in_progress: 'Nu live',
  home_live_session_link: 'Bekijk de livesessies',
  home_live_session_title: 'Livesessies',
  home_livedone_popup_content_description: 'Kijk terug wanneer je wilt.',
  home_livedone_popup_content_start: 'Begonnen op',
  home_livedone_popup_content_title_dark: 'de livesessie',
  home_livedone_popup_content_title_light: 'Bekijk',
  home_livedone_popup_description: 'Heb je een livesessie gemist? Bekijk hem hier.',
  home_livedone_popup_title: 'Eerdere livesessies',

  // Home: battle requests.
  home_battle_counter: '{{count}} verzoek',
  home_battle_counter_plural: '{{count}} verzoeken',
  home_battle_description_shop: 'Een winkel daagt je uit',
  home_battle_description_user: 'Een speler daagt je uit',
  home_battle_notification_button: 'Neem de uitdaging aan',
  home_battle_notification_challenger: '{{name}} daagt je uit!',
  home_battle_notification_timer: 'Resterende tijd',

  // Home: bonus and challenges.
  home_bonus_all_lessons: 'bij alle lessen',
  home_bonus_double_points: 'Dubbele punten',
  home_bonus_of_day_did_corps:
    'Je hebt nog {{countH}} u {{countM}} m {{countS}} s voor je uitdaging.',
  home_bonus_of_day_did_titre: 'Lopende uitdaging',
  home_challenge_description: 'van de maand',
  home_challenge_month: 'Uitdaging van de maand',
  home_challenge_popup_objectif: 'Doel',
  home_challenge_popup_ranking: 'Ranglijst',
  home_challenge_popup_reward: 'Beloning',
  home_challenge_popup_success: 'Uitdaging gelukt!',
  home_challenge_popup_title: 'Uitdaging van de maand',
  home_challenge_team: 'Teamuitdaging',

  // Home: lessons, replays and selections.
  home_lesson_description: 'Nieuwe les',
  home_lesson_description_2: 'te ontdekken',
  home_lesson_description_3: 'nu',
  home_lesson_link: 'Bekijk de les',
  home_newsletter_description: 'Lees de nieuwsbrief',
  home_replay_quiz_content: 'Haal jij goud bij de les {{lesson}}?',
  home_replayquizz_medal_bronze: 'bronzen medaille',
  home_replayquizz_medal_gold: 'gouden medaille',
  home_replayquizz_medal_none: 'geen medaille',
  home_replayquizz_medal_silver: 'zilveren medaille',
  home_section_resume: 'Verdergaan',
  home_selection_description: 'De {{number}} best verkochte {{name}} van {{year}}',
  home_selection_title: 'Selectie',

  // Home: trophies.
  home_trophy_notification_description: 'Je hebt een nieuwe trofee gewonnen',
  home_trophy_notification_objectif: 'Doel',
  home_trophy_notification_status: 'Gewonnen',
  home_trophy_notification_title: 'Trofee gewonnen!',

  // Lessons and products.
  learning_details_download: 'Download het volledige productblad',
  learning_evaluations_1: 'B-',
  learning_evaluations_2: 'B',
  learning_evaluations_3: 'A-',
  learning_evaluations_4: 'A',
  learning_evaluations_5: 'A+',
  learning_search_button: 'Scannen',

  // Quizzes, shares, promotions and statistics.
  learning_quiz_button_end: 'Rond de quiz af',
  learning_quiz_button_play: 'Spelen',
  learning_quiz_button_redo: 'Opnieuw',
  learning_quiz_button_start: 'Starten',
  learning_promotion_odrLabel: 'Doe mee met de cashbackactie',
  learning_promotion_pdfLabel: 'Bekijk de voorwaarden',
  learning_statistics_average_txt: 'Gemiddelde',
  learning_statistics_card_no_completed: 'Wees de eerste!',
  learning_statistics_quiztxt_bt: 'Ga naar de quiz',
  learning_statistics_teammedal_did: 'Medailles van het team',
  learning_statistics_teammedal_do: 'Te winnen',
  learning_statistics_published: 'Geplaatst op',
  scorm_quiz_exit: 'Verlaat de quiz',
  scorm_quiz_explain_dragwords: 'Verplaats je antwoorden naar de lege plekken in de zin',
  scorm_score: 'Score',

  // Battles.
  battle_home_title_plural: 'BATTLES',
  battle_challenge_impossible_lvl: 'Jullie niveaus liggen te ver uit elkaar',
  battle_challenge_remind: 'Let op:',
  battle_challenge_remind_description: 'Een battle starten kost je 10 XP',
  battle_challenge_remind_description_multi:
    'Deze battle starten kost je {{count}} XP (10 XP per uitgedaagde speler)',
  battle_challenge_time_before_battle: 'Tijd tot de volgende battle',
  battle_challenge_title_impossible: 'Je kunt {{name}} nu niet uitdagen',
  battle_challenge_title_in_progress: 'Je hebt al een lopende battle met {{name}}',
  battle_home_button: 'Start een battle',
  battle_home_empty_request: 'Geen battleverzoeken',
  battle_players_multiple_remind: 'Let op:',
  battle_players_multiple_remind_description:
    'Je mag maar één battle met meerdere spelers per dag starten, kies je tegenstanders goed! (maximaal 10 tegenstanders)',
  battle_players_search_placeholder: 'Vul een naam in',
  battle_multiSelected_description_standby:
    'Je krijgt de uitslag zodra je tegenstanders hebben gespeeld',
  battle_multiSelected_launch_again: 'Start opnieuw een battle tegen deze {{count}} tegenstanders',
  battle_selected_error_inprogress: 'Sorry, je hebt al een lopende battle tegen {{name}}',

  // Ranking.
  ranking_breakfast_link: 'Meer informatie',
  ranking_filter_button: 'Filteren',
  ranking_filter_clean: 'Wis de filters',
  ranking_filter_inscription: 'Sinds je inschrijving',
  ranking_filters_all_m: 'alle {{item}}',

  // Team challenges.
  teamchallenge_banner_info: 'Je hebt {{value}} minuten om hem af te ronden!',
  teamchallenge_messageProbleme: 'Oeps, er ging iets mis',
  teamchallenge_quiz_qSelectedSng: 'Je hebt {{value}} les gekozen',
  teamchallenge_quiz_qSelectedPlr: 'Je hebt {{value}} lessen gekozen',
  teamchallenge_quizBravo: 'Gefeliciteerd!',
  teamchallenge_quizNotEnoughQuestion: 'Er zijn niet genoeg vragen',
  teamchallenge_quizScore: 'Je score',
  teamchallenge_step2_productInfo_sng: '{{cat_brand}} {{nb_product}} product',
  teamchallenge_step2_productInfo_plr: '{{cat_brand}} {{nb_product}} producten',
  teamchallenge_step2_quiz_sectionquestions: 'Jouw vragen',
  teamchallenge_step2_trainings_title: 'Kies de lessen',
  teamchallenge_step5_empty: 'Er zit niemand in je team',
  DBManager_bockLesson_nbLessonDone: '## {{value}} \nlessen afgerond',

  // Earlier way to create a challenge.
  toolbox_challenge_title: 'Uitdagingen',
  toolbox_generator_date_completed: 'Data gekozen',
  toolbox_generator_author: 'door',
  toolbox_generator_description: 'Beschrijving',

  // Profile.
  profile_job: 'Functie',
  profile_pos: 'Winkel',
  profile_town: 'Stad',
  profile_phone_placeholder: '00 00 00 00 00',
  profile_settings_button: 'Opslaan',
  profile_label_trophies_plural_pos: 'Onze trofeeën ({{count}})',
  profile_label_selected_trophies_plural_pos: 'Hun trofeeën ({{count}})',
  profil_account_add: 'Account toevoegen',
  profil_account_all: 'Al mijn profielen',
  profil_account_delete: 'Verwijderen',
  profil_account_delete_confirm: 'Ja?',
  profil_account_disconnected: 'Uitgelogd',
  profil_accountDisconnected: 'Uitgelogd',
  profil_statutlocked_text: 'Je status staat vast op {{statut}}, je kunt hem niet wijzigen.',
  setting_member_anonymous_name: 'Anoniem',

  // Toolbox.
  toolbox_balance: 'Producten vergelijken',
  toolbox_survey: 'Formulier',
  toolbox_promo_title: 'Promoties',
  toolbox_promo_counter: '{{count}} artikel in de actie',
  toolbox_promo_counter_plural: '{{count}} artikelen in de actie',
  toolbox_comparator_btrestart: 'Nieuwe vergelijking',
  toolbox_categories_done_plural: 'Afgelopen ({{count}})',
  toolbox_forms_categories_done: 'Afgelopen ({{count}})',
  toolbox_forms_categories_done_plural: 'Afgelopen ({{count}})',
  toolbox_forms_categories_inprogress: 'Lopend ({{count}})',
  toolbox_forms_details_button: 'Open het formulier',
  toolbox_doyouknowit_title: 'Wist je dat?',
  toolbox_doyouknowit_search_placeholder: 'Zoeken',
  toolbox_doyouknowit_search_empty: 'Niets gevonden',
  toolbox_doyouknowit_next_bt: 'Volgende',
  toolbox_doyouknowit_prev_bt: 'Vorige',
  sponsor_rank_superbt: 'Ben jij een van de Superambassadeurs?',
};

/**
 * The constant itself is not exported, so this default export is the module's only way out and
 * importers choose their own local name for it. Every importer gets the same object, and it is not
 * frozen: writing to a key at run time would change the Dutch text for all of them. Code that
 * combines these texts with others should copy them into a new object.
 */
export default nl;
