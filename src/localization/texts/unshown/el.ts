/*
 * Holds Greek interface texts as one flat object from key to string, grouped by the screen or
 * feature they belong to. Nothing is computed here: the module builds the object once when it
 * loads and hands it out as its default export. The type comes from the English side, so the
 * compiler checks the Greek entries against it, and the type-only import leaves no runtime
 * dependency on that module. Values in double braces, such as {{name}}, are still plain text at
 * this point, and whoever reads a string has to replace them.
 */
import type { UnshownTexts } from './en';

/**
 * Keep placeholder names letter for letter when rewording; only the words around them are Greek. A
 * count picks between paired keys: 1 fits home_battle_counter, '1 αίτημα', and 3 fits
 * home_battle_counter_plural, '3 αιτήματα'. The teamchallenge keys mark the same split with Sng
 * and Plr, or sng and plr. The meaning of {{count}} varies:
 * battle_challenge_remind_description_multi needs the XP total, so 3 opponents at 10 XP each means
 * 30, while battle_multiSelected_launch_again needs the number of opponents, 3. Names mostly
 * follow a colon, as in 'Σε προκαλεί: {{name}}!', so the sentence needs no article or case ending
 * to match them.
 */
const el: UnshownTexts = {
  // Sign-in, onboarding and connection.
  auth_input_optional: 'Προαιρετικό',

  // Home: live sessions.
  home_alllives_popup_title_dark: 'τα live',
  home_alllives_popup_title_light: 'Όλα',
  home_alllives_popup_week: 'Αυτή την εβδομάδα',
  home_join_live: 'Μπες στο live',
  home_live_answers: 'Απαντάει στις ερωτήσεις σου: {{name}}',
  home_live_in_progress: 'Τώρα live',
  home_live_session_link: 'Δες τα live',
  home_live_session_title: 'Live',
  home_livedone_popup_content_description: 'Δες το ξανά όποτε θέλεις.',
  home_livedone_popup_content_start: 'Ξεκίνησε στις',
  home_livedone_popup_content_title_dark: 'το live',
  home_livedone_popup_content_title_light: 'Δες',
  home_livedone_popup_description: 'Έχασες ένα live; Δες το εδώ.',
  home_livedone_popup_title: 'Προηγούμενα live',

  // Home: battle requests.
  home_battle_counter: '{{count}} αίτημα',
  home_battle_counter_plural: '{{count}} αιτήματα',
  home_battle_description_shop: 'Σε προκαλεί ένα κατάστημα',
  home_battle_description_user: 'Σε προκαλεί ένας παίκτης',
  home_battle_notification_button: 'Δέξου την πρόκληση',
  home_battle_notification_challenger: 'Σε προκαλεί: {{name}}!',
  home_battle_notification_timer: 'Χρόνος που απομένει',

  // Home: bonus and challenges.
  home_bonus_all_lessons: 'σε όλα τα μαθήματα',
  home_bonus_double_points: 'Διπλοί πόντοι',
  home_bonus_of_day_did_corps:
    'Έχεις {{countH}} ώ {{countM}} λ {{countS}} δ για να ολοκληρώσεις την πρόκλησή σου.',
  home_bonus_of_day_did_titre: 'Πρόκληση σε εξέλιξη',
  home_challenge_description: 'του μήνα',
  home_challenge_month: 'Πρόκληση του μήνα',
  home_challenge_popup_objectif: 'Στόχος',
  home_challenge_popup_ranking: 'Κατάταξη',
  home_challenge_popup_reward: 'Έπαθλο',
  home_challenge_popup_success: 'Πέτυχες την πρόκληση!',
  home_challenge_popup_title: 'Πρόκληση του μήνα',
  home_challenge_team: 'Ομαδική πρόκληση',

  // Home: lessons, replays and selections.
  home_lesson_description: 'Νέο μάθημα',
  home_lesson_description_2: 'για να ανακαλύψεις',
  home_lesson_description_3: 'τώρα',
  home_lesson_link: 'Δες το μάθημα',
  home_newsletter_description: 'Διάβασε το newsletter',
  home_replay_quiz_content: 'Θα πάρεις το χρυσό στο μάθημα {{lesson}};',
  home_replayquizz_medal_bronze: 'χάλκινο μετάλλιο',
  home_replayquizz_medal_gold: 'χρυσό μετάλλιο',
  home_replayquizz_medal_none: 'κανένα μετάλλιο',
  home_replayquizz_medal_silver: 'ασημένιο μετάλλιο',
  home_section_resume: 'Συνέχεια',
  home_selection_description: 'Πιο δημοφιλή το {{year}}: {{number}} {{name}}',
  home_selection_title: 'Επιλογή',

  // Home: trophies.
  home_trophy_notification_description: 'Κέρδισες ένα νέο τρόπαιο',
  home_trophy_notification_objectif: 'Στόχος',
  home_trophy_notification_status: 'Κερδισμένο',
  home_trophy_notification_title: 'Κέρδισες τρόπαιο!',

  // Lessons and products.
  learning_details_download: 'Λήψη όλης της καρτέλας προϊόντος',
  learning_evaluations_1: 'B-',
  learning_evaluations_2: 'B',
  learning_evaluations_3: 'A-',
  learning_evaluations_4: 'A',
  learning_evaluations_5: 'A+',
  learning_search_button: 'Σάρωση',

  // Quizzes, shares, promotions and statistics.
  learning_quiz_button_end: 'Τέλος κουίζ',
  learning_quiz_button_play: 'Παίξε',
  learning_quiz_button_redo: 'Ξανά',
  learning_quiz_button_start: 'Έναρξη',
  learning_promotion_odrLabel: 'Πάρε μέρος στην προσφορά επιστροφής χρημάτων',
  learning_promotion_pdfLabel: 'Δες τους όρους',
  learning_statistics_average_txt: 'Μέσος όρος',
  learning_statistics_card_no_completed: "Κάν' το πριν από όλους!",
  learning_statistics_quiztxt_bt: 'Πήγαινε στο κουίζ',
  learning_statistics_teammedal_did: 'Μετάλλια της ομάδας',
  learning_statistics_teammedal_do: 'Απομένουν',
  learning_statistics_published: 'Δημοσιεύτηκε στις',
  scorm_quiz_exit: 'Έξοδος από το κουίζ',
  scorm_quiz_explain_dragwords: 'Μετακίνησε τις απαντήσεις στα κενά της πρότασης',
  scorm_score: 'Σκορ',

  // Battles.
  battle_home_title_plural: 'ΜΑΧΕΣ',
  battle_challenge_impossible_lvl: 'Τα επίπεδά σας διαφέρουν πολύ',
  battle_challenge_remind: 'Υπενθύμιση:',
  battle_challenge_remind_description: 'Μια νέα μάχη θα σου κοστίσει 10 XP',
  battle_challenge_remind_description_multi:
    'Αυτή η μάχη θα σου κοστίσει {{count}} XP (10 XP για κάθε παίκτη που προκαλείς)',
  battle_challenge_time_before_battle: 'Χρόνος μέχρι την επόμενη μάχη',
  battle_challenge_title_impossible: 'Δεν μπορείς να προκαλέσεις τώρα: {{name}}',
  battle_challenge_title_in_progress: 'Έχεις ήδη μια μάχη σε εξέλιξη. Αντίπαλος: {{name}}',
  battle_home_button: 'Ξεκίνα μια μάχη',
  battle_home_empty_request: 'Κανένα αίτημα μάχης',
  battle_players_multiple_remind: 'Υπενθύμιση:',
  battle_players_multiple_remind_description:
    'Έχεις μόνο μία μάχη με πολλούς αντιπάλους την ημέρα, διάλεξέ τους καλά! (έως 10 αντίπαλοι)',
  battle_players_search_placeholder: 'Γράψε ένα όνομα',
  battle_multiSelected_description_standby: 'Θα δεις το αποτέλεσμα μόλις παίξουν οι αντίπαλοί σου',
  battle_multiSelected_launch_again: 'Νέα μάχη με αυτούς τους {{count}} αντιπάλους',
  battle_selected_error_inprogress: 'Έχεις ήδη μια μάχη σε εξέλιξη. Αντίπαλος: {{name}}',

  // Ranking.
  ranking_members: '{{count}} μέλος',
  ranking_members_plural: '{{count}} μέλη',
  ranking_breakfast_title: 'Κέρδισε ένα',
  ranking_breakfast_title_2: 'πρωινό',
  ranking_breakfast_description:
    'Κάθε μήνα, το κατάστημα με το καλύτερο σκορ κερδίζει ένα VIP πρωινό',
  ranking_breakfast_link: 'Μάθε περισσότερα',
  ranking_filter_button: 'Φίλτρα',
  ranking_filter_clean: 'Καθαρισμός φίλτρων',
  ranking_filter_inscription: 'Από την εγγραφή',
  ranking_filters_all_m: 'όλοι οι {{item}}',

  // Team challenges.
  teamchallenge_banner_info: 'Έχεις {{value}} λεπτά για να την ολοκληρώσεις!',
  teamchallenge_messageProbleme: 'Ωχ, κάτι πήγε στραβά',
  teamchallenge_quiz_qSelectedSng: 'Διάλεξες {{value}} μάθημα',
  teamchallenge_quiz_qSelectedPlr: 'Διάλεξες {{value}} μαθήματα',
  teamchallenge_quizBravo: 'Συγχαρητήρια!',
  teamchallenge_quizNotEnoughQuestion: 'Δεν υπάρχουν αρκετές ερωτήσεις',
  teamchallenge_quizScore: 'Το σκορ σου',
  teamchallenge_step2_productInfo_sng: '{{cat_brand}} {{nb_product}} προϊόν',
  teamchallenge_step2_productInfo_plr: '{{cat_brand}} {{nb_product}} προϊόντα',
  teamchallenge_step2_quiz_sectionquestions: 'Οι ερωτήσεις σου',
  teamchallenge_step2_trainings_title: 'Διάλεξε τα μαθήματα',
  teamchallenge_step5_empty: 'Δεν υπάρχει κανείς στην ομάδα σου',
  DBManager_bockLesson_nbLessonDone: '## {{value}} \nολοκληρωμένα μαθήματα',

  // Earlier way to create a challenge.
  toolbox_challenge_title: 'Προκλήσεις',
  toolbox_generator_date_completed: 'Οι ημερομηνίες ορίστηκαν',
  toolbox_generator_author: 'από',
  toolbox_generator_description: 'Περιγραφή',

  // Profile.
  profile_label_selected_lessons: 'Μαθήματα',
  profile_camera_modal_button: 'Βγάλε φωτογραφία',
  profile_job: 'Θέση',
  profile_pos: 'Κατάστημα',
  profile_town: 'Πόλη',
  profile_settings_button: 'Αποθήκευση',
  profile_label_trophies_plural_pos: 'Τα τρόπαιά μας ({{count}})',
  profile_label_selected_trophies_plural_pos: 'Τα τρόπαιά τους ({{count}})',
  profil_account_add: 'Προσθήκη λογαριασμού',
  profil_account_all: 'Όλα τα προφίλ μου',
  profil_account_delete: 'Διαγραφή',
  profil_account_delete_confirm: 'Ναι;',
  profil_account_disconnected: 'Εκτός σύνδεσης',
  profil_accountDisconnected: 'Εκτός σύνδεσης',
  profil_statutlocked_text: 'Η κατάστασή σου είναι κλειδωμένη σε {{statut}} και δεν αλλάζει.',
  setting_member_anonymous_name: 'Ανώνυμο',

  // Toolbox.
  toolbox_live_session_link: 'Δες τα live',
  toolbox_balance: 'Σύγκριση προϊόντων',
  toolbox_survey: 'Φόρμα',
  toolbox_promo_title: 'Προσφορές',
  toolbox_promo_counter: '{{count}} προϊόν σε προσφορά',
  toolbox_promo_counter_plural: '{{count}} προϊόντα σε προσφορά',
  toolbox_comparator_btrestart: 'Νέα σύγκριση',
  toolbox_categories_done_plural: 'Παλιές ({{count}})',
  toolbox_forms_categories_done: 'Παλιά ({{count}})',
  toolbox_forms_categories_done_plural: 'Παλιές ({{count}})',
  toolbox_forms_categories_inprogress: 'Τρέχουσες ({{count}})',
  toolbox_forms_details_button: 'Άνοιξε τη φόρμα',
  toolbox_doyouknowit_title: 'Το ήξερες;',
  toolbox_doyouknowit_search_placeholder: 'Αναζήτηση',
  toolbox_doyouknowit_search_empty: 'Δεν βρέθηκε τίποτα',
  toolbox_doyouknowit_next_bt: 'Επόμενο',
  toolbox_doyouknowit_prev_bt: 'Προηγούμενο',
  sponsor_rank_superbt: 'Είσαι Super Πρεσβευτής;',
};

/**
 * Some entries are fragments that only read correctly together, so reword them as a set. The light
 * part comes before the dark one, although dark is listed first: 'Όλα' and 'τα live' give 'Όλα τα
 * live'. Likewise home_lesson_description, _2 and _3 form 'Νέο μάθημα για να ανακαλύψεις τώρα'. A
 * closing ';' inside a text, as in 'Ναι;', is the Greek question mark and must stay. Some texts
 * repeat under two keys, such as profil_account_disconnected and profil_accountDisconnected, so a
 * change to one does not reach the other. Importers share this one mutable object, and a write
 * through one import shows up in the rest.
 */
export default el;
