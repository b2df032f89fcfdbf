/*
 * Supplies the Greek wording of the app's interface as one flat object that maps text keys to
 * strings. It runs no logic: sentences carry named slots in double braces, such as {{count}} or
 * {{name}}, which stay literal text here until a value is put in their place. Where the wording
 * depends on a number, the variants sit under sibling keys, mostly a bare key with a "_plural"
 * twin, in places a "_sng" and "_plr" pair. Some keys hold only part of a sentence and read
 * correctly only next to their neighbours. The import is type-only, so it is erased at compile
 * time and the module loads nothing at run time.
 */
import type { Dictionary } from './types';

/**
 * Keep slot names, ** and ## marks and \n exactly as they are when rewording; only the Greek
 * around them is free. With 1 and 3, the lesson counter pair reads "1 μάθημα" and "3 μαθήματα".
 * Fragments must agree in grammar: "όλες οι {{item}}" needs a feminine plural such as "μάρκες",
 * the medal words are neuter to fit "ένα {{item}} μετάλλιο", and "όρους χρήσης" is accusative
 * because the text before it ends in "τους". Keys with hyphens or dots need their quotes, and
 * 'learning.cards.products_completed' is one flat key, not a nested path.
 */
const el: Dictionary = {
  // Company code.
  auth_code_title: 'Ο κωδικός της εταιρείας σου',
  auth_code_placeholder: 'Γράψε τον κωδικό της εταιρείας',
  auth_code_button: 'Συνέχεια',
  auth_code_feedback: 'Ο κωδικός της εταιρείας δεν είναι έγκυρος',
  auth_code_missing: 'Δεν έχεις κωδικό εταιρείας;',
  auth_code_ask: 'Ζήτησέ τον!',
  auth_code_subject: 'Quorvel: δεν έχω κωδικό εταιρείας',
  auth_code_body:
    'Γεια σου,\n\nΓια να λάβεις τον κωδικό της εταιρείας σου, στείλε μας:\n- το ονοματεπώνυμό σου:\n- το επαγγελματικό σου email:\n- το όνομα της εταιρείας σου:\n\nΘα σου στείλουμε τον κωδικό το συντομότερο.\n\nΗ ομάδα του Quorvel',
  popup_internet: 'Έλεγξε τη σύνδεσή σου στο διαδίκτυο',

  // Log-in.
  auth_connection_title: 'Σύνδεση',
  auth_connection_email_placeholder: 'Γράψε το email ή τον αριθμό μητρώου σου',
  auth_connection_password_placeholder: 'Γράψε τον κωδικό πρόσβασης',
  auth_connection_button: 'Σύνδεση',
  auth_connection_missing_password: 'Ξέχασες τον κωδικό σου;',
  auth_connection_no_account: 'Δεν έχεις λογαριασμό;',
  auth_connection_sign_up: 'Κάνε εγγραφή',
  auth_connection_feedback: 'Τα στοιχεία είναι λάθος ή δεν υπάρχουν σε αυτή την εταιρεία',

  // Lost password.
  auth_password_title: 'Ξέχασες τον κωδικό σου;',
  auth_password_description:
    'Γράψε το email σου και θα σου στείλουμε έναν σύνδεσμο για να διαλέξεις καινούργιο.',
  auth_password_placeholder: 'Γράψε το email σου',
  auth_password_button: 'Αποστολή',
  auth_password_button_return: 'Πίσω στη σύνδεση',
  auth_password_feedback_ok:
    'Λάβαμε το αίτημά σου. Σε λίγο θα λάβεις ένα email για να αλλάξεις τον κωδικό σου.',
  auth_password_feedback_ko: 'Ωχ, κάτι πήγε στραβά... Έλεγξε το email σου',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Επόμενο: {{step}}',
  auth_step_identity: 'το όνομά σου',
  auth_step_workplace: 'κατάστημα',
  auth_step_credentials: 'τα στοιχεία σύνδεσης',
  auth_step_pseudo: 'το όνομα χρήστη',
  auth_step_avatar: 'το avatar σου',
  auth_step_societies: 'Άλλες εταιρείες;',

  // Registration: company, city, store and job.
  auth_society_title: 'Διάλεξε την εταιρεία σου',
  auth_society_placeholder: 'Διάλεξε εταιρεία',
  auth_society_notfound: 'Η εταιρεία μου δεν είναι στη λίστα',
  auth_societies_title: 'Δουλεύεις για άλλες εταιρείες;',
  auth_city_title: 'Διάλεξε την πόλη σου',
  auth_city_placeholder: 'Διάλεξε πόλη',
  auth_city_search_placeholder: 'Αναζήτησε πόλη',
  auth_city_search_error: 'Δεν βρέθηκε καμία πόλη',
  auth_workplace_title: 'Διάλεξε {{company}} και θέση',
  auth_store_placeholder: 'Διάλεξε {{company}}',
  auth_job_placeholder: 'Διάλεξε θέση',
  auth_sso_langue_title: 'Διάλεξε θέση',

  // Registration: name, phone and language.
  auth_identity_title: 'Πώς σε λένε;',
  auth_identity_firstname_placeholder: 'Όνομα',
  auth_identity_lastname_placeholder: 'Επώνυμο',
  auth_identity_language: 'Διάλεξε γλώσσα:',
  auth_phone_placeholder: 'Το τηλέφωνό σου',

  // Registration: email address and password.
  auth_credentials_title: 'Γράψε το email σου και διάλεξε κωδικό',
  auth_credentials_title_pre_registration: 'Διάλεξε κωδικό πρόσβασης',
  auth_credentials_email_placeholder: 'Το email σου',
  auth_credentials_email_feedback: 'Αυτό το email δεν είναι έγκυρο ή χρησιμοποιείται ήδη',
  auth_credentials_password_placeholder: 'Ο κωδικός σου',
  auth_credentials_password_confirm_placeholder: 'Επιβεβαίωσε τον κωδικό',
  auth_credentials_password_feedback: 'Ο κωδικός πρέπει να έχει τουλάχιστον 6 χαρακτήρες',
  auth_credentials_password_differ: 'Οι δύο κωδικοί δεν είναι ίδιοι',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Διάλεξε το avatar σου',
  auth_pseudo_title: 'Διάλεξε όνομα χρήστη',
  auth_pseudo_placeholder: 'Το όνομα χρήστη σου',
  auth_pseudo_username_feedback: 'Αυτό το όνομα χρήστη υπάρχει ήδη',
  auth_pseudo_register_feedback: 'Ωχ, η εγγραφή δεν ολοκληρώθηκε. Δοκίμασε ξανά.',
  auth_pseudo_button: 'Επιβεβαίωση εγγραφής',
  auth_pseudo_button_validate_registration: 'Επιβεβαίωση εγγραφής',
  auth_pseudo_confirm_cgu: 'Πατώντας «{{action}}», αποδέχεσαι τους',
  auth_registration_cgu: 'όρους χρήσης',
  auth_pseudo_confirm_and: 'και',
  auth_pseudo_confirm_charte: 'την πολιτική απορρήτου της εφαρμογής',
  auth_pseudo_newsletter: 'Θέλω να λαμβάνω το newsletter',
  auth_pseudo_newsletter_explain: 'Λάβε τα νέα και τις συμβουλές του Quorvel με email.',
  auth_pseudo_emailconfirm_textbold: 'Λάβε ξανά το email',
  auth_pseudo_emailconfirm_textlight: 'και ολοκλήρωσε την εγγραφή',

  // Registration: sponsor.
  auth_sponsor_title: 'Σε σύστησε κάποιος;',
  auth_sponsor_subtitle: 'Με σύσταση κερδίζεις έξτρα XP! Ποιος σε σύστησε;',
  auth_sponsor_placeholder: 'Κωδικός σύστασης',
  auth_sponsor_record: 'Αποθήκευση',
  auth_sponsor_skip: 'Παράλειψη βήματος',
  auth_sponsor_code_feedback: 'Αυτός ο κωδικός σύστασης δεν είναι έγκυρος',

  // Request to add a company.
  auth_formSociety_title: 'Λείπει η εταιρεία σου; Πες μας τα πάντα!',
  auth_formSociety_nameSociety: 'Όνομα εταιρείας',
  auth_formSociety_zipSociety: 'Ταχυδρομικός κώδικας εταιρείας',
  auth_formSociety_user: 'Το ονοματεπώνυμό σου',
  auth_formSociety_btSend: 'Αποστολή',
  auth_formSociety_sent: 'Μόλις προστεθεί η εταιρεία, θα μπορείς να την επιλέξεις εδώ.',
  auth_input_required: 'Όλα τα πεδία είναι υποχρεωτικά',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Ποιο είναι το προφίλ σου;',
  auth_multi_connect_description: 'Διάλεξε το προφίλ σου για να μπεις στο Quorvel',
  auth_multi_connect_empty_list: 'Δεν υπάρχει άλλος λογαριασμός στη συσκευή',
  auth_multi_connect_link_description: 'Δεν βλέπεις το προφίλ σου;',
  auth_multi_connect_link: 'Σύνδεση με άλλον λογαριασμό',

  // First launch.
  onboarding_welcome_title: 'Καλώς ήρθες στο Quorvel!',
  onboarding_welcome_button: 'Ανακάλυψε την εφαρμογή',
  onboarding_step_1_title: 'Μάθε',
  onboarding_step_1_description: 'Γνώρισε τα προϊόντα σου με σύντομα μαθήματα, βίντεο και κουίζ.',
  onboarding_step_2_title: 'Παίξε',
  onboarding_step_2_description:
    'Κέρδισε μετάλλια και XP και προκάλεσε τους συναδέλφους σου σε μάχες.',
  onboarding_step_3_title: 'Ανέβα στην κατάταξη',
  onboarding_step_3_description:
    'Φέρε το κατάστημά σου στην κορυφή και γιόρτασε τις νίκες με την ομάδα σου!',
  onboarding_step_button: 'πάμε!',

  // Guided tour of the tabs.
  onboarding_button_understand: 'Κατάλαβα',
  onboarding_bubbles_home_title: 'Αρχική',
  onboarding_bubbles_home_description:
    'Εδώ θα βρεις τα νέα σου, τα μαθήματά σου και την πρόκληση της ημέρας.',
  onboarding_bubbles_learning_title: 'Μαθήματα',
  onboarding_bubbles_learning_description:
    'Ανακάλυψε όλα τα προϊόντα σου: διάβασε την καρτέλα, δες το βίντεο και κάνε το κουίζ.',
  onboarding_bubbles_learning_description_2:
    'Κάθε κουίζ μπορεί να σου χαρίσει ένα χάλκινο, ασημένιο ή χρυσό μετάλλιο.',
  onboarding_bubbles_battles_title: 'Μάχες',
  onboarding_bubbles_battles_description:
    'Προκάλεσε έναν παίκτη, πολλούς παίκτες ή ένα ολόκληρο κατάστημα και κέρδισε XP.',
  onboarding_bubbles_ranking_title: 'Κατάταξη',
  onboarding_bubbles_ranking_description: 'Δες σε ποια θέση είσαι ανάμεσα στους παίκτες.',
  onboarding_bubbles_ranking_description_2:
    'Τα XP σου μετράνε και για την κατάταξη του καταστήματός σου.',
  onboarding_bubbles_toolbox_title: 'Εργαλεία',
  onboarding_bubbles_toolbox_description:
    'Σάρωσε ή σύγκρινε προϊόντα και βρες προσφορές και χρήσιμους συνδέσμους.',
  onboarding_bubbles_profile_title: 'Προφίλ',
  onboarding_bubbles_profile_description: 'Παρακολούθησε τα XP, τα μετάλλια και τα τρόπαιά σου.',
  onboarding_bubbles_profile_description_2: 'Εδώ αλλάζεις και τη φωτογραφία και τις ρυθμίσεις σου.',

  // Picture picker.
  picture_modal_button_camera: 'Λήψη φωτογραφίας',
  picture_modal_button_library: 'Από τη συλλογή μου',
  picture_modal_authorize_description:
    'Για αυτή τη λειτουργία, δώσε πρόσβαση στις φωτογραφίες και την κάμερά σου',
  picture_modal_authorize_button: 'Να επιτρέπεται',

  // Internet connection.
  connexion_internet_info: 'Δεν υπάρχει σύνδεση στο διαδίκτυο.',
  connexion_internet_info_retour: 'Είσαι ξανά online.',

  // Loading and required update.
  loading_app_title: 'Φόρτωση…',
  update_app_title: 'Υπάρχει νέα έκδοση της εφαρμογής',
  update_app_button_title: 'Ενημέρωση',

  // Home: welcome header.
  home_welcome: 'Καλώς ήρθες',
  home_welcome_back: 'Γεια σου',
  home_level: 'Επ',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: 'Νέα',
  home_section_banner: 'Νέα της ημέρας',
  home_section_bt_seeall: 'Όλα',
  home_popup_lesson_resume_bt: 'Αφαίρεση από την ενότητα',
  home_banner_info: 'Πληροφορίες',
  home_banner_quiz: 'Κουίζ',
  home_banner_video: 'Βίντεο',
  home_news_tag: 'Νέο',
  home_news_link: 'Κάνε το μάθημα',
  home_do_lesson: "κάν' το",
  home_replay_quiz: 'Ξανά',
  home_battle_launch: 'Αποστολή',
  home_selection_link: 'Μάθε περισσότερα',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Αφαίρεση μαθήματος',
  home_resume_popup_body:
    'Αν επιβεβαιώσεις, το προϊόν **{{product_name}} δεν θα εμφανίζεται πια εδώ. Θα το βρεις στον κατάλογο μαθημάτων.**',
  home_resume_popup_cancel: 'Ακύρωση',
  home_resume_popup_remove: 'Αφαίρεση',

  // Home: profile mode.
  home_mode_profile_title: 'Το προφίλ σου είναι τώρα',
  home_mode_public: 'Δημόσιο',
  home_mode_private: 'Ιδιωτικό',
  home_mode_anonymous: 'Ανώνυμο',
  home_mode_description_public: 'Μπορείς να βλέπεις τα προφίλ των άλλων παικτών...',
  home_mode_description_private: 'Δεν μπορείς να βλέπεις τα προφίλ των άλλων παικτών',
  home_mode_description_anonymous: 'Δεν μπορείς να βλέπεις τα προφίλ των άλλων παικτών',
  home_mode_link: 'Αλλαγή προφίλ',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: 'η',
  home_challenge_popup_podium_second_third: 'η',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Πρόκληση',
  home_bonus_description: 'της ημέρας',
  home_bonus_of_day_description:
    'Γύρισε τον τροχό και κέρδισε ένα σωρό πόντους με την πρόκληση της ημέρας',
  home_bonus_of_day_link: 'Δες την πρόκλησή σου',
  home_bonus_of_day_wait_titre: 'Πέτυχες την πρόκλησή σου',
  home_bonus_of_day_wait_bt: 'Έλα ξανά αύριο να γυρίσεις τον τροχό!',
  home_wheel_bubble_message: 'γύρισε τον τροχό',

  // Wheel.
  home_wheel_title_light: 'Πρόκληση',
  home_wheel_title_dark: 'της ημέρας',
  home_wheel_description:
    'Μία φορά την ημέρα, γύρισε τον τροχό και δες την πρόκληση της ημέρας. Ολοκλήρωσέ την και κέρδισε έξτρα XP!',
  home_wheel_instruction_title: 'Δέχεσαι την πρόκληση;',
  home_wheel_instruction_description: 'Έχεις χρόνο μέχρι τα μεσάνυχτα',
  home_wheel_completed_title: 'Συγχαρητήρια!',
  home_wheel_completed_description: 'Πέτυχες την πρόκληση! Αύριο σε περιμένει άλλη μία.',
  home_wheel_completed_rewards: 'Κέρδισες',

  // Bonus of the day.
  home_bonus_modal_title: 'Μπόνους της ημέρας',
  home_bonus_modal_description: 'Διπλασίασε τα XP σου σε όλα τα μαθήματα Norvanta!',
  home_bonus_modal_lessons: 'Ολοκληρωμένα μαθήματα',
  home_bonus_modal_ranking: 'Προσωρινή κατάταξη',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'Δεν υπάρχουν προϊόντα σε αυτή την ενότητα',
  banner_view_title: 'Βρες όλα τα νέα σου',

  // Question of the day.
  popup_title_daily_question: 'Ερώτηση της ημέρας',
  popup_subtitle_daily_question: 'Βρες τη σωστή απάντηση και κέρδισε {{xp}} XP!',
  daily_question_won_message: 'Μπράβο, κερδίζεις {{xp}} XP!',
  daily_question_lost_message: 'Όχι αυτή τη φορά! Αύριο σε περιμένει νέα ερώτηση.',
  daily_question_get_xp: 'Πάρε τα XP σου',
  daily_question_try_again: 'Δοκίμασε ξανά αύριο',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Προϊόντα',
  learning_categories_lessons_skills: 'Δεξιότητες',
  learning_categories_lessons_brands: 'Μάρκες',
  learning_categories_lessons_news: 'Νέα προϊόντα',
  learning_categories_lessons_all: 'Όλα',
  learning_categories_lessons_todo: 'Απομένει ({{count}})',
  learning_categories_lessons_todo_plural: 'Απομένουν ({{count}})',
  learning_categories_lessons_done: 'Έγινε ({{count}})',
  learning_categories_lessons_done_plural: 'Έγιναν ({{count}})',
  learning_categories_empty: 'Αυτή η κατηγορία είναι άδεια',
  learning_lessons_empty: 'Δεν υπάρχουν μαθήματα σε αυτή την κατηγορία',
  learning_lessons_empty_filters: 'Δεν βρέθηκε κανένα μάθημα',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} μάθημα',
  learning_cards_lesson_counter_plural: '{{count}} μαθήματα',
  learning_cards_product_counter: '{{count}} προϊόν',
  learning_cards_product_counter_plural: '{{count}} προϊόντα',
  'learning.cards.products_completed': 'έγινε',
  learning_header_promotion: 'προσφορά',

  // Catalogue: search.
  learning_search_placeholder: 'Ψάξε ένα προϊόν, μια μάρκα...',
  learning_search_search: 'αναζήτηση',
  learning_search_title: 'στα προϊόντα',
  learning_search_description: 'Ψάξε ένα προϊόν για να ξεκινήσεις',
  learning_search_empty: 'Δεν βρέθηκε κανένα προϊόν',

  // Lesson: buttons.
  learning_buttons_video: 'Δες το βίντεο',
  learning_buttons_reply: 'Δες ξανά το βίντεο',
  learning_buttons_quizz: 'Πήγαινε στο κουίζ',
  learning_buttons_fiche: 'Δες την καρτέλα προϊόντος',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Σχετικά έγγραφα',
  learning_details_annexes_link: 'Κριτικές και χρήσιμοι σύνδεσμοι',
  learning_annexes_title: 'Σχετικά έγγραφα',
  learning_annexes_empty: 'Δεν υπάρχει υλικό για αυτό το προϊόν',
  learning_details_resume: 'Με λίγα λόγια',
  learning_details_informations: 'Τεχνικά χαρακτηριστικά',
  learning_details_search_search: 'Αναζήτηση',
  learning_details_search_title: 'στην καρτέλα προϊόντος',
  learning_details_search_placeholder: 'Ψάξε ένα χαρακτηριστικό...',
  taxe_label: 'ΦΠΑ',
  learning_price_astrisk_info: '* Προτεινόμενη τιμή, μπορεί να διαφέρει ανά κατάστημα.',

  // Lesson: stock in the stores.
  learning_stock_available: 'Διαθέσιμο',
  learning_stock_unavailable: 'Μη διαθέσιμο',
  learning_stock_restocking_yes: 'Έρχεται σύντομα',
  learning_stock_restocking_no: 'Δεν αναμένεται νέα παραλαβή',
  learning_stock_restocking_unknown: 'Άγνωστη ημερομηνία παραλαβής',

  // Lesson: medals and scores.
  learning_details_medals: 'Τα μετάλλιά μας',
  learning_details_average: 'Μέσο σκορ των παικτών:',
  learning_details_evarage_score: 'Μέση βαθμολογία',
  learning_details_statistics_link: 'Δες τα στατιστικά του μαθήματος',

  // Lesson: likes, pins and shares.
  learning_like: '{{nb}} μου αρέσει',
  learning_like_plural: '{{nb}} μου αρέσει',
  learning_pin: 'Καρφίτσωμα',
  learning_pined: 'Καρφιτσωμένο',
  learning_share_todo: 'Κοινοποίηση',

  // Reviews.
  learning_details_link_evaluation: 'Δες τις κριτικές',
  learning_details_comments_count: '{{count}} σχόλιο',
  learning_details_comments_count_plural: '{{count}} σχόλια',
  learning_details_score_count: '{{count}} βαθμολογία',
  learning_details_score_count_plural: '{{count}} βαθμολογίες',
  learning_comments_title: 'Κριτικές',
  learning_comments_button: 'Γράψε κριτική',
  learning_comments_empty: 'Αυτό το προϊόν δεν έχει ακόμα σχόλια',
  learning_comments_score_counter: '{{count}} βαθμολογία',
  learning_comments_score_counter_plural: '{{count}} βαθμολογίες',
  learning_comments_reply: 'Απάντηση: {{company}} προς {{name}}',
  learning_evaluations_title: 'Πώς σου φάνηκε αυτό το προϊόν;',
  learning_evaluations_button: 'Πρόσθεσε σχόλιο',
  learning_evaluations_title_confirm: 'Γράψε ένα σχόλιο για αυτό το προϊόν',
  learning_evaluations_comment_placeholder: 'Σχολίασε το προϊόν',
  learning_evaluations_button_confirm: 'Δημοσίευσε την κριτική σου',
  learning_comments_feedback_create: 'Παρουσιάστηκε σφάλμα στην αποστολή της κριτικής σου',
  survey_evaluation_1: 'Κακό',
  survey_evaluation_2: 'Μέτριο',
  survey_evaluation_3: 'Καλό',
  survey_evaluation_4: 'Πολύ καλό',
  survey_evaluation_5: 'Τέλειο',

  // Quiz: rules.
  learning_quiz_title: 'Κουίζ',
  learning_quiz_rules_title: 'Θυμήσου τους κανόνες',
  learning_quiz_rules_description: 'Για να περάσεις το κουίζ, χρειάζεσαι σκορ τουλάχιστον 8/10',
  learning_quiz_rules_first_try: 'Αυτή είναι η πρώτη σου προσπάθεια',
  learning_quiz_rules_try_count: 'Αυτή είναι η προσπάθεια αριθμός {{count}}',
  learning_quiz_rules_button: 'Πάμε!',
  learning_quiz_rules_button_save: 'Συνέχισε το κουίζ',
  learning_quiz_rules_score: 'Σκορ',

  // Quiz: questions.
  learning_quiz_button_validate: 'Επιβεβαίωσε την απάντηση',
  learning_quiz_button_next: 'Επόμενη ερώτηση',
  learning_quiz_button_submit: 'Υποβολή κουίζ',
  learning_quiz_questions_possibilites: '{{count}} σωστή απάντηση',
  learning_quiz_questions_possibilites_plural: '{{count}} σωστές απαντήσεις',
  quiz_explain_dragwords: 'Διάλεξε τις απαντήσεις που συμπληρώνουν την πρόταση',
  quiz_explain_truefalse: 'Διάλεξε τη σωστή απάντηση',

  // Quiz: result.
  learning_quiz_result_title: 'Το σκορ σου',
  learning_quiz_result_success_title: 'Συγχαρητήρια!',
  learning_quiz_result_success_description: 'Μόλις κέρδισες ένα {{item}} μετάλλιο!',
  learning_quiz_result_success_retry_description:
    'Αλλά έχεις ήδη κερδίσει μετάλλιο σε αυτό το κουίζ',
  learning_quiz_result_gold: 'χρυσό',
  learning_quiz_result_silver: 'ασημένιο',
  learning_quiz_result_bronze: 'χάλκινο',
  learning_quiz_result_defeat_title: 'Ωχ...',
  learning_quiz_result_defeat_description: 'Δεν είχες αρκετές σωστές απαντήσεις',
  learning_quiz_result_button_reply_quiz: 'Κάνε ξανά το κουίζ',
  learning_quiz_result_button_reply_video: 'Δες ξανά το βίντεο',
  learning_quiz_result_button_share: 'Μοιράσου αυτό το μάθημα',
  learning_quiz_result_share_description:
    'Σου άρεσε αυτό το μάθημα; Μοιράσου το με τους συναδέλφους σου!',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'Μοιράσου αυτό το μάθημα με τους συναδέλφους σου',
  learning_quiz_share_advise: 'Βρες έναν συνάδελφο για να του στείλεις το μάθημα',
  learning_quiz_share_empty: 'Δεν υπάρχει διαθέσιμο μέλος',
  learning_quiz_share_button: 'Μοιράσου το μάθημα με αυτόν τον συνάδελφο',
  learning_quiz_share_button_plural: 'Μοιράσου το μάθημα με αυτούς τους {{count}} συναδέλφους',
  learning_quiz_share_reset: 'δοκίμασε ξανά',
  'learning_quiz_share_ko-found-members': 'Ωχ, ένα από τα μέλη δεν είναι διαθέσιμο',
  'learning_quiz_share_ko-validation': 'Ωχ, παρουσιάστηκε σφάλμα στην κοινοποίηση',
  learning_quiz_share_error: 'Ωχ, η κοινοποίηση δεν λειτουργεί',

  // Statistics of a lesson.
  learning_statistics_title_first: 'Στατιστικά',
  learning_statistics_title_second: 'του μαθήματος',
  learning_statistics_card_score_average: 'Μέσο σκορ των παικτών',
  learning_statistics_card_completed: 'Παίκτης που ολοκλήρωσε το μάθημα',
  learning_statistics_card_completed_plural: 'Παίκτες που ολοκλήρωσαν το μάθημα',
  learning_statistics_card_duration: 'Η μέση διάρκειά σου / Μέση διάρκεια των παικτών',
  learning_statistics_card_score_month: 'Μέσο σκορ αυτόν τον μήνα',

  // Videos.
  learning_video_button: 'Πήγαινε στο κουίζ',
  learning_video_nbvue_plr: 'Προβολές: {{count}}',
  learning_video_nbvue_zero: 'πρεμιέρα!',

  // Promotions.
  learning_promotion_title: 'Προσφορές!',
  learning_promotion_period: 'από {{date_start}} έως {{date_end}}',
  learning_promotion_price_old: 'Παλιά τιμή',
  learning_promotion_price_new: 'Νέα τιμή',
  learning_promotion_bonus_back: 'Μπόνους απόσυρσης',
  learning_promotion_insurance: 'Ασφάλιση',
  learning_promotion_seeall: 'Δες το προϊόν',
  learning_promotion_download: 'Λήψη PDF',
  learning_promotion_share_pdf: 'Κοινοποίηση συνδέσμου PDF',
  learning_promotion_shareQrcode: 'Κοινοποίηση προσφοράς με κωδικό QR',
  learning_promotion_odr: 'Προσφορά επιστροφής χρημάτων',

  // Battles: home.
  battle_home_title: 'ΜΑΧΗ',
  battle_home_subtitle_sng: 'Σε περιμένει 1 μάχη!',
  battle_home_subtitle_plr: 'Σε περιμένουν {{count}} μάχες!',
  battle_home_listpending_bt: 'Όλες',
  battle_home_categories_all: 'Οι μάχες σου',
  battle_home_categories_won: 'Νίκες',
  battle_home_categories_lost: 'Ήττες',
  battle_home_categories_finish: 'Σε αναμονή',
  battle_home_empty_category_all: 'Δεν έχεις καμία μάχη',
  battle_home_empty_category_won: 'Δεν έχεις καμία νίκη',
  battle_home_empty_category_lost: 'Δεν έχεις καμία ήττα',
  battle_home_empty_category_finish: 'Δεν έχεις καμία μάχη σε αναμονή',

  // Battles: choice of the mode.
  battle_choices_title: 'Προκάλεσε έναν αντίπαλο!',
  battle_choices_simple_battle: 'Προκάλεσε έναν παίκτη',
  battle_choices_multiple_battle: 'Προκάλεσε πολλούς παίκτες',
  battle_choices_pos: 'Προκάλεσε ένα κατάστημα',

  // Battles: choice of opponents.
  battle_players_title: 'Ξεκίνα μια μάχη!',
  battle_players_choice_opponent: 'Διάλεξε αντίπαλο',
  battle_players_choice_opponent_multiple: 'Διάλεξε αντιπάλους',
  battle_players_categories_pos: 'Το κατάστημά μου',
  battle_players_categories_store: 'Όλα τα καταστήματα',
  battle_players_search_placeholder_pos: 'Γράψε όνομα ή πόλη',
  battle_players_random_button: 'Τυχαίος αντίπαλος',
  battle_players_error_random: 'Δεν υπάρχει διαθέσιμος αντίπαλος για τυχαία μάχη',
  battle_players_empty_opponents: 'Δεν υπάρχουν αντίπαλοι σε αυτή την κατηγορία',
  battle_players_multiple_btn_empty: 'Διάλεξε αντιπάλους',
  battle_players_multiple_btn: 'Διάλεξε {{count}} αντίπαλο',
  battle_players_multiple_btn_plural: 'Διάλεξε {{count}} αντιπάλους',

  // Battles: sending a battle.
  battle_challenge_title: 'Πρόκληση: {{name}}',
  battles_challenge_title_multi: 'Προκάλεσε {{count}} παίκτη',
  battles_challenge_title_multi_plural: 'Προκάλεσε {{count}} παίκτες',
  battle_challenge_button: 'Ξεκίνα τη μάχη!',

  // Battles: incoming request.
  battle_request_title: 'Σε προκαλεί: {{name}}!',
  battles_request_title_multi: 'Σε προκαλεί ένας αντίπαλος!',
  battles_request_title_multi_plural: 'Σε προκαλούν {{count}} αντίπαλοι!',
  battle_request_time_rest: 'Η μάχη τελειώνει σε',

  // Battles: result.
  battle_selected_title_success: 'Μπράβο!',
  battle_selected_title_standby: 'Λίγη υπομονή...',
  battle_selected_title_defeat: 'Κρίμα...',
  battle_selected_description_success: 'Κέρδισες αυτή τη μάχη. Αντίπαλος:',
  battle_selected_description_standby:
    'Θα δεις το αποτέλεσμα μόλις απαντήσει και ο αντίπαλός σου στις ερωτήσεις',
  battle_selected_description_defeat: 'Έχασες αυτή τη μάχη. Αντίπαλος:',
  battle_selected_go_back: 'Πίσω',
  battle_selected_launch_again: 'Νέα πρόκληση: {{name}}',
  battle_selected_multi_counter: '{{count}} μέλος συμμετείχε',
  battle_selected_multi_counter_plural: '{{count}} μέλη συμμετείχαν',
  battle_selected_reminder: 'Υπενθύμιση:',
  battle_shop_remind_waiting:
    'Αυτή η μάχη θα σου κοστίσει {{battle_shop_lost}} XP αν χάσεις και θα σου δώσει {{battle_shop_win}} XP αν νικήσεις.',
  battle_selected_multi_remind_waiting:
    'Σε αυτή τη μάχη ρισκάρεις {{battle_multi_lost}} XP αν χάσεις, αλλά κερδίζεις {{battle_multi_win}} XP αν νικήσεις!',
  battle_selected_time_before: 'Χρόνος που απομένει για αυτή τη μάχη:',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready': 'Μόλις εγκατέλειψες τη μάχη με αυτόν τον αντίπαλο.',
  'battle-ko-battle-opponents-waiting': 'Έχεις ήδη μια μάχη σε εξέλιξη με αυτόν τον αντίπαλο',
  'battle-ko-count': 'Ο αριθμός των αντιπάλων δεν είναι έγκυρος',
  'battle-ko-daily-limit-battle-multiple':
    'Έκανες πάνω από {{count}} μάχες με πολλούς αντιπάλους σήμερα, τι ενέργεια! Ξεκουράσου λίγο και έλα ξανά αύριο.',
  'battle-ko-daily-limit-battle-pos':
    'Έκανες πάνω από {{count}} ομαδικές μάχες σήμερα, τι ενέργεια! Ξεκουράσου λίγο και έλα ξανά αύριο.',
  'battle-ko-daily-limit-battle-versus':
    'Έκανες πάνω από {{count}} μονομαχίες σήμερα, τι ενέργεια! Ξεκουράσου λίγο και έλα ξανά αύριο.',
  'battle-ko-daily-limit-opponent': 'Έφτασες το όριο μαχών για σήμερα',
  'battle-ko-failed-create': 'Παρουσιάστηκε σφάλμα στη δημιουργία',
  'battle-ko-no-opponents': 'Δεν υπάρχει διαθέσιμος αντίπαλος αυτή τη στιγμή',
  'battle-ko-opponents': 'Αυτοί οι αντίπαλοι δεν μπορούν να πάρουν μέρος σε μάχη',

  // Battles: who cannot play yet.
  battle_unauthorized_title: 'Δεν έχεις ακόμα πρόσβαση στις μάχες',
  battle_unauthorized_description:
    'Το προφίλ σου είναι ανώνυμο: δεν παίρνεις μέρος στον διαγωνισμό.',
  battle_unauthorized_advice:
    'Για να παίρνεις μέρος σε μάχες και να μπεις στην κατάταξη, το προφίλ σου πρέπει να είναι δημόσιο',
  battle_unauthorized_button: 'Αλλαγή προφίλ',
  battle_unauthorized_lesson_title: 'Δεν μπορείς ακόμα να μπεις στις μάχες',
  battle_unauthorized_lesson_description:
    'Ολοκλήρωσε τουλάχιστον 3 μαθήματα για να πάρεις μέρος σε μάχη',
  battle_unauthorized_lesson_advice: 'Μια τελευταία προσπάθεια: σου μένει {{count}} μάθημα!',
  battle_unauthorized_lesson_advice_plural: 'Συνέχισε έτσι, σου μένουν μόνο {{count}} μαθήματα!',
  battle_unauthorized_lesson_button: 'Κάνε το μάθημα',
  battle_unauthorized_lesson_button_plural: 'Κάνε τα {{count}} μαθήματα',

  // Battles: cards of players and shops.
  battle_players: ' + {{count}} ακόμα',
  battle_players_level: 'Επίπεδο',
  battle_stats_counter: '{{count}} μάχη',
  battle_stats_counter_plural: '{{count}} μάχες',
  battle_shop_membre: '{{count}} μέλος',
  battle_shop_membre_plural: '{{count}} μέλη',
  battle_review: 'Μάχες: εσύ και {{name}}',
  battle_review_plural: 'Μάχες: εσύ και {{name}}',
  battle_player_winBattles: 'Κέρδισε {{count}} μάχη',
  battle_player_winBattles_plural: 'Κέρδισε {{count}} μάχες',
  battle_player_throwBattles: 'Ξεκίνησε {{count}} μάχη',
  battle_player_throwBattles_plural: 'Ξεκίνησε {{count}} μάχες',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Κατάταξη',
  ranking_label: 'Θέση',
  ranking_level: 'Επίπεδο {{lvl}}',
  ranking_empty: 'Δεν υπάρχει κατάταξη',
  ranking_list_void: 'Τα λέμε σύντομα…',
  ranking_banner_btseeall: 'Όλα',
  ranking_banner_link: 'Δες την κατάταξη',
  ranking_categories_member: 'Ατομική',
  ranking_categories_poss: 'Καταστήματα',
  ranking_categories_current: 'Το κατάστημά μου',
  ranking_first: '1η',
  ranking_second: '2η',
  ranking_third: '3η',
  ranking_archive_title: 'Όλες οι παλιές κατατάξεις',
  ranking_archive_current: 'Τωρινή',
  ranking_archive_archived: 'Παλιές',
  toolbox_generator_details_date_start: 'από',
  toolbox_generator_details_date_end: 'έως',

  // Ranking: filters.
  ranking_filters_title: 'φίλτρα',
  ranking_filters_title_2: 'κατάταξης',
  ranking_filters_button: 'Αποθήκευση',
  ranking_categories_product: 'Προϊόντα',
  ranking_categories_brand: 'Ανά μάρκα',
  ranking_categories_year: 'Ανά έτος',
  ranking_categories_month: 'Ανά μήνα',
  ranking_filters_all_f: 'όλες οι {{item}}',
  ranking_filters_product: 'κατηγορίες',
  ranking_filters_brand: 'μάρκες',
  ranking_filter_week: 'Αυτή την εβδομάδα',
  ranking_filter_month: 'Αυτόν τον μήνα',
  ranking_filter_year: 'Όλα τα έτη',
  ranking_filter_all_time: 'Όλες οι περίοδοι',
  ranking_filter_all_brand: 'Όλες οι μάρκες',
  ranking_filter_all_categories: 'Όλες οι κατηγορίες',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'Φτιάξε τις ομαδικές σου προκλήσεις',
  teamchallenge_home_titlePlayer: 'Βρες εδώ όλες τις ομαδικές σου προκλήσεις',
  teamchallenge_home_description:
    'Βάλε τρελές προκλήσεις στην ομάδα σου και επιβράβευσε την προσπάθειά της!',
  teamchallenge_home_createbutton: 'Φτιάξε μια πρόκληση',
  teamchallenge_home_waitingbutton:
    'Μόλις τελειώσει η τρέχουσα πρόκληση, μπορείς να φτιάξεις κι άλλη',
  teamchallenge_home_listinprogress_sng: 'Τρέχουσα πρόκληση',
  teamchallenge_home_listinprogress_plr: 'Τρέχουσες προκλήσεις',
  teamchallenge_home_listdone_sng: 'Παλιά πρόκληση',
  teamchallenge_home_listdone_plr: 'Παλιές προκλήσεις',
  teamchallenge_home_listvoid: 'Δεν υπάρχει ακόμα καμία πρόκληση. Φτιάξε την πρώτη!',
  teamchallenge_home_listvoidPlayer: 'Καμία πρόκληση στον ορίζοντα!',
  teamchallenge_banner_date:
    'Από **{{day_start}} {{month_start}}** έως **{{day_end}} {{month_end}}**',
  teamchallenge_banner_author: 'Από: **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Διάλεξε στόχο',
  teamchallenge_step1_description:
    'Φτιάξε ένα μέγα κουίζ ή μια πρόκληση με μεμονωμένα μαθήματα ή με όλα τα μαθήματα μιας μάρκας ή κατηγορίας.',
  teamchallenge_step1_button: 'Επόμενο: όρισε το θέμα της πρόκλησης',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Διάλεξε μία ή περισσότερες κατηγορίες',
  teamchallenge_step2_categories_description:
    'Η πρόκληση αφορά όλα τα προϊόντα των κατηγοριών που διάλεξες. Μετράνε και όσα έχουν ήδη γίνει, αλλά μόνο τα μετάλλια: χάλκινο, ασημένιο και χρυσό.',
  teamchallenge_step2_brands_description:
    'Η πρόκληση αφορά όλα τα προϊόντα των μαρκών που διάλεξες. Μετράνε και όσα έχουν ήδη γίνει, αλλά μόνο τα μετάλλια: χάλκινο, ασημένιο και χρυσό.',
  teamchallenge_step2_quiz_description:
    'Η πρόκληση είναι ένα κουίζ που φτιάχνεις εσύ με ερωτήσεις για τα προϊόντα του Quorvel.',
  teamchallenge_step2_trainings_description:
    'Η πρόκληση αφορά τα μαθήματα των προϊόντων που διαλέγεις. Μετράνε μόνο τα μετάλλια: χάλκινο, ασημένιο και χρυσό.',
  teamchallenge_step2_sectioncategories: 'Διάλεξε μία ή περισσότερες κατηγορίες',
  teamchallenge_step2_sectionbrands: 'ή/και διάλεξε μία ή περισσότερες μάρκες',
  teamchallenge_step2_trainings_sectionproducts: 'Διάλεξε ένα ή περισσότερα προϊόντα',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}** συνάδελφοι έχουν ήδη κάνει το κουίζ',
  teamchallenge_step2_quiz_sectionnumbers: 'Διάλεξε τον αριθμό των ερωτήσεων',
  teamchallenge_step2_quiz_btreloads: 'Διάλεξε ξανά ερωτήσεις',
  teamchallenge_step2_button: 'Επόμενο: ρύθμισε την πρόκλησή σου',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Ρύθμισε την πρόκλησή σου',
  teamchallenge_step3_sectiontitle: 'Τίτλος',
  teamchallenge_step3_sectiontitle_placeholder: 'Δώσε έναν τίτλο στην πρόκλησή σου',
  teamchallenge_step3_sectiondescritpion: 'Περιγραφή',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Πες λίγα παραπάνω για την πρόκλησή σου',
  teamchallenge_step3_sectionduration: 'Διάρκεια σε ημέρες',
  teamchallenge_step3_sectionpicture: 'Διάλεξε εικόνα',
  teamchallenge_step3_sectionpicture_btmore: 'Περισσότερες εικόνες',
  teamchallenge_step3_sectionpicture_btless: 'Λιγότερες εικόνες',
  teamchallenge_step3_button: 'Επόμενο: επιβεβαίωσε την πρόκλησή σου',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Επιβεβαίωσε την πρόκλησή σου',
  teamchallenge_step4_sectiongoal: 'ΣΤΟΧΟΣ',
  teamchallenge_step4_sectionparam: 'ΘΕΜΑ',
  teamchallenge_step4_sectionconf: 'ΡΥΘΜΙΣΕΙΣ',
  teamchallenge_step4_megaQuizInfo: 'Μέγα κουίζ - {{nb_question}} ερωτήσεις',
  teamchallenge_step4_btdelete: 'Διαγραφή πρόκλησης',
  teamchallenge_step4_btdeleteconfirm: 'Ναι;',
  teamchallenge_step4_button: 'Επόμενο: στείλε την πρόκλησή σου',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Στείλε την πρόκληση στην ομάδα σου',
  teamchallenge_step5_sectionmembers: 'Συμμετέχοντες ({{nb_members}})',
  teamchallenge_step5_checkallmembers: 'Συμμετέχουν όλοι οι συνάδελφοι',
  teamchallenge_step5_button: 'Αποστολή',
  teamchallenge_step6_title: 'Όλα έτοιμα!',
  teamchallenge_step6_description: 'Η πρόκλησή σου ξεκίνησε και η ομάδα σου το ξέρει ήδη!',
  teamchallenge_step6_rappeltitle: 'Υπενθύμιση:',
  teamchallenge_step6_rappeltext: 'Αυτή η πρόκληση δεν δίνει XP.\nΕσύ επιβραβεύεις την ομάδα σου!',
  teamchallenge_step6_button: 'Κατάλαβα!',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'Ομαδική πρόκληση',
  teamchallenge_rank_sectionranking: 'Προσωρινή κατάταξη',
  teamchallenge_rank_sectionrankingclosed: 'ΚΑΤΑΤΑΞΗ',
  teamchallenge_rank_empty: 'Η κατάταξη θα γεμίσει σύντομα!',
  teamchallenge_did: 'Μαθήματα που έγιναν: {{value}}',
  teamchallenge_did_plural: 'Μαθήματα που έγιναν: {{value}}',
  teamchallenge_rank_scoreMegaQuiz: 'Σκορ: {{value}}/10',
  teamchallenge_rank_score: 'Μαθήματα: {{count_completed}}/{{count_total}}',
  teamchallenge_quiz_rankButton: 'Δες την κατάταξη',

  // Earlier generator of team challenges.
  toolbox_challenge: 'δημιουργία προκλήσεων',
  toolbox_challenge_description:
    'Οι προκλήσεις δεν δίνουν XP. Μπορείς όμως να βάλεις δικό σου έπαθλο στην ομάδα. Οι παίκτες συμμετέχουν μόνο αν θέλουν.',
  toolbox_challenge_button: 'Φτιάξε μια ομαδική πρόκληση',
  toolbox_challenge_home_empty: 'Καμία πρόκληση',
  toolbox_challenge_categories_in_progress: 'Τρέχουσες',
  toolbox_challenge_categories_done: 'Παλιές ({{count}})',
  toolbox_challenge_create_button_step_1: 'Επόμενο: όρισε το θέμα της πρόκλησης',
  toolbox_challenge_create_button_step_2: 'Επόμενο: όρισε τη διάρκεια της πρόκλησης',
  toolbox_challenge_create_button_step_3: 'Επόμενο: δώσε έναν τίτλο στην πρόκλησή σου',
  toolbox_challenge_create_button_step_4: 'Επόμενο: στείλε την στην ομάδα σου',
  toolbox_challenge_create_button_step_5: 'Επόμενο: συμπλήρωσε την πρόκλησή σου',
  toolbox_challenge_create_button_step_6: 'Επιβεβαίωσε την πρόκλησή σου',
  toolbox_generator_title_goal: 'Διάλεξε είδος στόχου',
  toolbox_generator_title_goal_completed: 'Ο στόχος ορίστηκε',
  toolbox_generator_title_perimeter: 'Θέμα της πρόκλησης',
  toolbox_generator_title_perimeter_completed: 'Το θέμα ορίστηκε',
  toolbox_generator_title_duration: 'Όρισε τη διάρκεια της πρόκλησης',
  toolbox_generator_title_duration_completed: 'Η διάρκεια ορίστηκε',
  toolbox_generator_name: 'Τίτλος',
  toolbox_generator_name_completed: 'Τίτλος',
  toolbox_generator_title_members: 'Συμμετέχοντες',
  toolbox_generator_title_members_completed: 'Συμμετέχοντες',
  toolbox_generator_title_perimeter_empty: 'Δεν υπάρχουν επιλογές',
  toolbox_generator_cat_category: 'Κατηγορίες',
  toolbox_generator_cat_brands: 'Μάρκες',
  toolbox_generator_cat_model: 'Προϊόντα',
  toolbox_generator_delai_type: 'ημέρες',
  toolbox_generator_name_placeholder: 'Τίτλος της πρόκλησης',
  toolbox_generator_checkbox_members: 'όλα τα μέλη του καταστήματος',
  toolbox_generator_empty_members: 'Δεν υπάρχει κανείς στην ομάδα σου',
  toolbox_generator_empty_members_search: 'Κανένα μέλος δεν ταιριάζει με την αναζήτησή σου',
  toolbox_generator_back: 'Πίσω',
  toolbox_generator_create_title: 'Φτιάξε μια πρόκληση',
  toolbox_generator_create_description: 'Προκάλεσε την ομάδα σου',
  toolbox_generator_details_description: 'Περιγραφή',
  toolbox_generator_success_title: 'Όλα έτοιμα!',
  toolbox_generator_success_description: 'Η πρόκλησή σου ξεκίνησε',
  toolbox_generator_success_remind: 'Υπενθύμιση:',
  toolbox_generator_success_info: 'Αυτή η πρόκληση δεν δίνει XP.',

  // Manager dashboard.
  DBManager_rubrique_title: 'Η ομάδα σου',
  DBManager_tool_title: 'Η ομάδα σου',
  DBManager_activity_date: 'Περίοδος: **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}}% \nτων μαθημάτων έγιναν',
  DBManager_bockLesson_compare: 'Προηγούμενη περίοδος: {{value}}%',
  DBManager_bockQuiz_score: '## {{value}} \nμέσο σκορ',
  DBManager_bockQuiz_compare: 'Προηγούμενη περίοδος: {{value}}',
  DBManager_graphic_title: 'Δραστηριότητα φέτος',
  DBManager_team_title: 'Η ομάδα',
  DBManager_teamActivity_title: 'Δραστηριότητα',
  DBManager_user_statut: 'Κατάσταση: **{{value}}**',
  DBManager_user_activityNo: 'Καμία δραστηριότητα!',
  DBManager_user_activityAnonymous: 'Μη διαθέσιμη δραστηριότητα',
  DBManager_user_nobody: 'Δεν υπάρχουν μέλη σε αυτή την ομάδα',

  // Profile: tabs and counters.
  profile_categories_profil: 'Προφίλ μου',
  profile_categories_pos: 'Κατάστημά μου',
  profile_categories_selected_profil: 'Προφίλ',
  profile_categories_selected_pos: 'Κατάστημα',
  profile_battles_count: '{{count}} μάχη',
  profile_battles_count_plural: '{{count}} μάχες',
  profile_members_count: '{{count}} μέλος',
  profile_members_count_plural: '{{count}} μέλη',
  profile_lessons_completed: '{{count}} ολοκληρωμένο μάθημα',
  profile_lessons_completed_plural: '{{count}} ολοκληρωμένα μαθήματα',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'ολοκληρωμένο μάθημα μέχρι σήμερα',
  profile_stats_completed_lessons_plural: 'ολοκληρωμένα μαθήματα μέχρι σήμερα',
  profile_stats_gold_medals: 'χρυσό μετάλλιο μέχρι σήμερα',
  profile_stats_gold_medals_plural: 'χρυσά μετάλλια μέχρι σήμερα',
  profile_stats_winned_trophies: 'τρόπαιο μέχρι σήμερα',
  profile_stats_winned_trophies_plural: 'τρόπαια μέχρι σήμερα',
  profile_stats_week_xp: 'αυτή την εβδομάδα',
  profile_stats_week_xp_plural: 'αυτή την εβδομάδα',
  profile_stats_victory_percent: 'νίκες στις μάχες',
  profile_stats_average_lessons: 'μέσο σκορ στα μαθήματα αυτή την εβδομάδα',

  // Profile: lessons and members.
  profile_label_lessons: 'Τα μαθήματά μου',
  profile_lessons_empty: 'Δεν υπάρχουν μαθήματα σε αυτή την κατηγορία',
  profile_label_members: 'Μέλη του καταστήματός μου',
  profile_members_add_delete: 'Προσθήκη ή αφαίρεση μέλους',

  // Profile: trophies.
  profile_label_trophies: 'Το τρόπαιό μου ({{count}})',
  profile_label_trophies_plural: 'Τα τρόπαιά μου ({{count}})',
  profile_label_selected_trophies: 'Τρόπαιο ({{count}})',
  profile_label_selected_trophies_plural: 'Τρόπαια ({{count}})',
  profile_label_trophies_pos: 'Τα τρόπαιά μας ({{count}})',
  profile_label_selected_trophies_pos: 'Τα τρόπαιά τους ({{count}})',
  profile_trophies_title: 'Τα τρόπαιά μου',
  profile_trophies_selected_title: 'Τρόπαια',
  profile_trophies_pos_title: 'τα τρόπαιά μας',
  profile_trophies_selected_pos_title: 'τα τρόπαιά τους',
  profile_categories_trophies_win: 'Κερδισμένο ({{count}})',
  profile_categories_trophies_win_plural: 'Κερδισμένα ({{count}})',
  profile_categories_trophies_to_win: 'Απομένουν',
  profile_trophies_empty: 'Δεν έχεις κερδίσει ακόμα τρόπαιο',
  profile_trophies_selected_empty: '{{name}}: κανένα τρόπαιο ακόμα',
  profile_trophies_empty_pos: 'Το κατάστημά σου δεν έχει κερδίσει ακόμα τρόπαιο',
  profile_trophies_selected_empty_pos: 'Αυτό το κατάστημα δεν έχει κερδίσει ακόμα τρόπαιο',
  profile_trophies_see_more: 'Δες περισσότερα',

  // Profile: private profile and level.
  profile_unauthorized_title: 'Δεν έχεις πρόσβαση στο προφίλ «{{name}}»',
  profile_unauthorized_description:
    'Το προφίλ «{{name}}» είναι ιδιωτικό και δεν μπορείς να το δεις',
  profile_level_description:
    'Αυτός είναι ο τίτλος του επιπέδου σου. Αλλάζει ανάλογα με τα XP και το επίπεδό σου.',
  profile_level_learn_more: 'Μάθε περισσότερα για τους τίτλους',

  // Profile: adding and removing a team member.
  profile_manage_add: 'Πρόσθεσε ένα μέλος στην ομάδα',
  profile_manage_remove: 'Αφαίρεσε ένα μέλος από την ομάδα',
  profile_manage_add_title: 'Πρόσθεσε μέλος στην ομάδα',
  profile_manage_add_login_label: 'Email ή όνομα χρήστη του νέου μέλους',
  profile_manage_add_message_label: 'Εξήγησε τον λόγο του αιτήματός σου',
  profile_manage_remove_title: 'Αφαίρεσε μέλος από την ομάδα',
  profile_manage_remove_description:
    'Θα στείλουμε το αίτημά σου στην ομάδα μας και κάποιος θα επικοινωνήσει μαζί σου το συντομότερο.',
  profile_manage_remove_search_placeholder: 'Βρες έναν χρήστη',
  profile_manage_remove_details_placeholder: 'Εξήγησε τον λόγο του αιτήματός σου',
  profile_manage_remove_empty: 'Το κατάστημά σου δεν έχει μέλη ή δεν βρέθηκε κανένα',
  profile_manage_button: 'Στείλε το αίτημά σου',
  profile_manage_button_success: 'Έγινε! Πίσω',
  profile_manage_button_error: 'Σφάλμα... δοκίμασε ξανά',

  // Account settings.
  profile_settings_title: 'Ρυθμίσεις λογαριασμού',
  profile_settings_label_firstname: 'Το όνομά σου',
  profile_settings_label_lastname: 'Το επώνυμό σου',
  profile_settings_label_username: 'Το όνομα χρήστη σου',
  profile_settings_label_email: 'Το email σου',
  profile_settings_label_password: 'Ο κωδικός σου',
  profile_settings_label_language: 'Η γλώσσα σου:',
  profile_phone_label: 'Το τηλέφωνό σου',
  profile_societies_label: 'Εταιρείες',
  profile_societies_placeholder: 'Διάλεξε εταιρεία',
  profile_settings_mode: 'Το προφίλ σου είναι τώρα',
  profile_settings_modes_public: 'Δημόσιο',
  profile_settings_modes_private: 'Ιδιωτικό',
  profile_settings_modes_anonymous: 'Ανώνυμο',
  profile_settings_description_public:
    'Μπορείς να βλέπεις τα προφίλ των άλλων παικτών, και εκείνοι μπορούν να βλέπουν το προφίλ, τα σκορ και τα στατιστικά σου.',
  profile_settings_description_private:
    'Δεν μπορείς να βλέπεις τα προφίλ των άλλων παικτών, και εκείνοι δεν μπορούν να βλέπουν το προφίλ, τα σκορ και τα στατιστικά σου.',
  profile_settings_description_anonymous:
    'Δεν μπορείς να βλέπεις τα προφίλ των άλλων παικτών, και εκείνοι δεν μπορούν να βλέπουν το προφίλ, τα σκορ και τα στατιστικά σου.',
  profile_settings_switch_mode:
    'Κάνε το προφίλ σου «δημόσιο» για να γνωρίσεις τους αντιπάλους σου!',
  profile_settings_card_notifications: 'Ρυθμίσεις ειδοποιήσεων',
  profile_settings_card_notifications_link: 'Άλλαξε τις ρυθμίσεις',
  profile_settings_card_rules: 'Κανόνες παιχνιδιού',
  profile_settings_card_charte: 'Πολιτική απορρήτου',
  profile_settings_card_condition: 'Γενικοί όροι χρήσης',
  profile_settings_card_learn_more: 'Μάθε περισσότερα',
  profile_change_account: 'Αλλαγή λογαριασμού',
  profile_logout: 'Αποσύνδεση',

  // Account deletion.
  user_delete_explainTitle: 'Αίτημα διαγραφής του λογαριασμού μου',
  user_delete_explain:
    'Το αίτημα θα ισχύσει σε **{{value}} ημέρες**. Μέχρι τότε μπορείς να το ακυρώσεις. Μετά δεν θα γίνεται πια.',
  user_delete_go: 'Θέλω να διαγράψω τον λογαριασμό μου',
  user_delete_yes: 'Σίγουρα;',
  user_delete_inprogressTitle: 'Διαγραφή σε εξέλιξη',
  user_delete_inprogress:
    'Λάβαμε το αίτημά σου στις **{{date_start}}**. Μπορείς να το ακυρώσεις έως τις **{{date_end}}**. Μετά από αυτή την ημερομηνία δεν θα έχεις πρόσβαση στην εφαρμογή και τα δεδομένα σου θα διαγραφούν από τις **{{member_delete}}**.',
  user_delete_cancel: 'Πάτησε εδώ για να ακυρώσεις το αίτημά σου',

  // Notification preferences.
  profile_notifications_title: 'Ρυθμίσεις ειδοποιήσεων',
  profile_notifications_description:
    'Διάλεξε για τι θέλεις να ενημερώνεσαι. Θα βρεις τα νέα σου και στην',
  profile_notifications_dashboard: 'Αρχική',
  profile_notifications_category_type: 'Τύπος ειδοποιήσεων',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Μαθήματα και προϊόντα',
  profile_notifications_notif_lesson_new: 'Νέο μάθημα',
  profile_notifications_notif_product_new: 'Νέο προϊόν',
  profile_notifications_battles: 'Μάχες',
  profile_notifications_notif_battle: 'Αίτημα μάχης',
  profile_notifications_notif_battle_result: 'Αποτέλεσμα μάχης',
  profile_notifications_live: 'Live',
  profile_notifications_notif_live_comming: 'Νέο live σύντομα',
  profile_notifications_notif_live: 'Έναρξη live',
  profile_notifications_trophies: 'Τρόπαια',
  profile_notifications_notif_trophy: 'Κέρδισες τρόπαιο',
  profile_notifications_toolbox: 'Εργαλεία',
  profile_notifications_notif_trainer_quiz: 'Νέα φόρμα',
  profile_notifications_challenge: 'Πρόκληση',
  profile_notifications_notif_challenge_month: 'Πρόκληση του μήνα',
  profile_notifications_notif_challenge_pos: 'Ομαδική πρόκληση',
  profile_notifications_notif_challenge_day: 'Πρόκληση της ημέρας',
  profile_notifications_button: 'Αποθήκευση αλλαγών',
  profile_notifications_button_success: 'Έγινε! Πίσω',
  profile_notifications_button_error: 'Σφάλμα... δοκίμασε ξανά',

  // Game rules.
  profile_rules_title: 'Κανόνες παιχνιδιού',
  profile_rules_description: 'Δες εδώ αναλυτικά πώς λειτουργεί η εφαρμογή',
  profile_rules_fail:
    'Παρουσιάστηκε σφάλμα... Οι κανόνες του παιχνιδιού δεν είναι διαθέσιμοι αυτή τη στιγμή',

  // Linked accounts.
  profil_accountAll: 'Όλα τα προφίλ μου',
  profil_accountAdd: 'Προσθήκη λογαριασμού',
  profil_accountDelete: 'Διαγραφή',
  profil_accountDeleteConfirm: 'Ναι;',

  // Toolbox: tools.
  toolbox_title: 'Τα εργαλεία σου',
  toolbox_sponsor: 'Συστάσεις',
  toolbox_scan: 'Σάρωση προϊόντος',
  toolbox_comparator: 'Σύγκριση',
  toolbox_promo: 'Τρέχουσες προσφορές',
  toolbox_forms: 'Φόρμες',
  toolbox_teamchallenge_title: 'Δημιουργία προκλήσεων',
  toolbox_link: 'Κριτικές και χρήσιμοι σύνδεσμοι',
  toolbox_faq: 'Συχνές ερωτήσεις',
  toolbox_contact: 'Επικοινωνία',
  toolbox_app: 'Εφαρμογή',

  // Product scan.
  scan_title: 'Σάρωση',
  scan_description: 'Σάρωσε ένα προϊόν για να βρεις την καρτέλα του',
  scan_permission: 'Για τη σάρωση, δώσε στην εφαρμογή πρόσβαση στην κάμερά σου',
  scan_authorize: 'Να επιτρέπεται',
  scan_not_found: 'Αυτό το προϊόν δεν υπάρχει στον κατάλογό μας',
  scan_button: 'Σάρωσε ξανά',
  scan_button_again: 'Σάρωσε ξανά',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Σύγκριση προϊόντων',
  toolbox_comparator_product: 'Προϊόν {{index}}',
  toolbox_comparator_placeholder: 'Γράψε μοντέλο ή μάρκα',
  toolbox_comparator_button_search: 'Σύγκρινε αυτά τα προϊόντα',
  toolbox_comparator_no_match: 'Δεν υπάρχουν κοινά στοιχεία μεταξύ αυτών των προϊόντων',
  comparator_impossible_compare: 'Αυτά τα προϊόντα δεν μπορούν να συγκριθούν',
  comparator_scan_not_found: 'Η σάρωση δεν βρήκε κανένα προϊόν',

  // Products in promotion.
  toolbox_promo_empty: 'Δεν υπάρχουν προσφορές αυτή τη στιγμή',
  toolbox_promo_product_date: 'από **{{date_start}}** έως **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Φόρμες',
  toolbox_forms_button: 'Φτιάξε σύνδεσμο για φόρμα',
  toolbox_forms_empty: 'Δεν υπάρχει διαθέσιμη φόρμα',
  toolbox_forms_by: 'από: {{creator}}',
  toolbox_forms_created_at: 'δημιουργήθηκε στις {{date}}',
  toolbox_forms_create_title: 'Φτιάξε σύνδεσμο για φόρμα',
  toolbox_forms_create_name_label: 'Γράψε το όνομα της φόρμας',
  toolbox_forms_create_name_placeholder: 'Όνομα φόρμας',
  toolbox_forms_create_link_label: 'Γράψε τον σύνδεσμο της φόρμας ',
  toolbox_forms_create_user_label: 'Διάλεξε συμμετέχοντες',
  toolbox_forms_create_user_placeholder: 'Γράψε όνομα ή όνομα χρήστη',
  toolbox_forms_create_all_members: 'Όλα τα μέλη του καταστήματός μου',
  toolbox_forms_create_members_empty: 'Δεν υπάρχουν μέλη σε αυτή την κατηγορία',
  toolbox_forms_create_categories_pos: 'Το κατάστημά μου',
  toolbox_forms_create_categories_all: 'Όλα τα καταστήματα',
  toolbox_forms_create_button: 'Δημιουργία φόρμας',
  toolbox_forms_create_button_goback: 'Πίσω',
  toolbox_forms_create_available_success: 'Η φόρμα σου δημιουργήθηκε',
  toolbox_forms_create_available_error: 'Παρουσιάστηκε σφάλμα στη δημιουργία της φόρμας σου',
  toolbox_forms_details_title: 'Άνοιξε τη φόρμα',
  toolbox_forms_trash_confirm: 'Ναι;',

  // Sponsorship.
  sponsor_rank_title_part1: 'Φέρε',
  sponsor_rank_title_part2: 'τους συναδέλφους σου',
  sponsor_rank_subtitle:
    'Κέρδισε XP με κάθε σύσταση. Όσο περισσότερους συναδέλφους φέρνεις, τόσο περισσότερα XP κερδίζεις: γίνε Super Πρεσβευτής!',
  sponsor_rank_code: 'Ο κωδικός σύστασής μου:',
  sponsor_rank_share: 'Κοινοποίηση μέσω',
  sponsor_rank_referrer_sng: 'σύσταση',
  sponsor_rank_referrer_plr: 'συστάσεις',
  sponsor_super_rank_title_part1: 'Ποιος θέλει να γίνει',
  sponsor_super_rank_title_part2: 'πρεσβευτής;',
  sponsor_super_rank_text:
    'Από {{date_start}} έως {{date_end}} γίνε Super Πρεσβευτής! Πάνω από {{sponsor_count_up}} συστάσεις, κερδίζεις {{sponsor_win_up}} XP για κάθε σύσταση',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Χρήσιμοι σύνδεσμοι',
  toolbox_faq_title: 'Συχνές ερωτήσεις',
  toolbox_faq_description:
    'Έχεις κάποιο πρόβλημα; Ίσως βρεις τη λύση σε αυτές τις συχνές ερωτήσεις!',
  toolbox_contact_title: 'Επικοινωνία',
  toolbox_contact_description: 'Μια ερώτηση, μια ιδέα, ένα πρόβλημα; Γράψε μας!',
  toolbox_contact_subject_label: 'Θέμα',
  toolbox_contact_details_label: 'Λεπτομέρειες',
  toolbox_contact_help:
    'Θέλεις να μιλήσουμε; Κάλεσέ μας Δευτέρα έως Παρασκευή, 10:00 με 17:00 (ώρα Κεντρικής Ευρώπης).',
  toolbox_contact_button: 'Αποστολή',
  toolbox_contact_button_success: 'Πίσω',
  toolbox_contact_success_feedback: 'Λάβαμε το μήνυμά σου, θα σου απαντήσουμε σύντομα.',
  toolbox_contact_error_feedback: 'Παρουσιάστηκε σφάλμα στην αποστολή του μηνύματός σου',

  // Replays of live sessions.
  toolbox_live_session_title: 'Live',
  toolbox_live_session_description: 'σε επανάληψη',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: 'Γεια σου {{name}}, είμαι ο Brivo! Τι μπορώ να κάνω για σένα;',
  chatbot_placeholder: 'Γράψε ένα μήνυμα...',
  chatbot_history_title: 'Λίστα ερωτήσεων:',
  chatbot_history_details_title: 'Ερωτήσεις / Απαντήσεις:',
  chatbot_history_date: 'Ημερομηνία:',
  chatbot_history_question: 'Ερώτηση:',
  chatbot_history_answer: 'Απάντηση:',

  // Notification centre.
  notif_view_title: 'Δες όλες τις ειδοποιήσεις σου',
  notif_view_search_placeholder: 'Ψάξε στα νέα...',
  notif_empty_message: 'Δεν έχεις καμία ειδοποίηση',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Κατάστημα',
  ens_storename_txt_plr: 'Καταστήματα',
  ens_storename_txt_pssf: 'Το κατάστημά μου',
  ens_skills_txt: 'Δεξιότητα',
  week: 'Εβδομάδα',
  january: 'Ιανουάριος',
  february: 'Φεβρουάριος',
  march: 'Μάρτιος',
  april: 'Απρίλιος',
  may: 'Μάιος',
  june: 'Ιούνιος',
  july: 'Ιούλιος',
  august: 'Αύγουστος',
  september: 'Σεπτέμβριος',
  october: 'Οκτώβριος',
  november: 'Νοέμβριος',
  december: 'Δεκέμβριος',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Ωχ, κάτι πήγε στραβά',
  common_server_error: 'Δεν φταις εσύ: ο διακομιστής μας έχει πρόβλημα. Δοκίμασε ξανά σε λίγο.',
  common_timeout: 'Άργησε πολύ. Δοκίμασε ξανά.',
  common_logged_out: 'Έχεις αποσυνδεθεί. Συνδέσου ξανά.',
  common_account_open: 'Τώρα είναι ανοιχτός ο λογαριασμός: {{name}} ({{store}})',
  common_gone: 'Αυτό δεν είναι πια διαθέσιμο',
  common_no_access: 'Δεν έχεις πρόσβαση σε αυτή τη σελίδα',
  common_answers_kept: 'Οι απαντήσεις σου φυλάχτηκαν. Στείλε τις ξανά τώρα ή αργότερα.',
  common_retry: 'Δοκίμασε ξανά',
  common_cancel: 'Ακύρωση',
  common_back: 'Πίσω',
  common_close: 'Κλείσιμο',
  common_clear: 'Καθαρισμός',
  common_search: 'Αναζήτηση',
  common_select: 'Διάλεξε...',
  common_select_country: 'Διάλεξε χώρα',
  common_select_language: 'Διάλεξε γλώσσα...',
  common_share: 'Κοινοποίηση',
  common_open_browser: 'Άνοιγμα στο πρόγραμμα περιήγησης',
  common_camera_blocked:
    'Το πρόγραμμα περιήγησης αποκλείει την κάμερα. Δώσε πρόσβαση από το εικονίδιο δίπλα στη διεύθυνση και δοκίμασε ξανά',
  common_like: 'Μου αρέσει',
  common_thanks: 'Πες ευχαριστώ, εικόνα {{index}}',
  common_edit: 'Επεξεργασία',
  common_delete: 'Διαγραφή',
  common_next: 'Επόμενο',
  common_previous: 'Προηγούμενο',
  common_play: 'Αναπαραγωγή',
  common_pause: 'Παύση',
  common_fullscreen: 'Πλήρης οθόνη',
  common_fullscreen_leave: 'Έξοδος από πλήρη οθόνη',
  common_sound_on: 'Ενεργοποίηση ήχου',
  common_sound_off: 'Απενεργοποίηση ήχου',
  common_show_password: 'Εμφάνιση κωδικού',
  common_hide_password: 'Απόκρυψη κωδικού',
  common_rating: '{{value}} από 5',
  common_answer_right: 'Σωστή απάντηση',
  common_answer_wrong: 'Λάθος απάντηση',
  common_new_talk: 'Νέα συνομιλία',
  common_unread: 'Μη αναγνωσμένο',
  common_loading: 'Φόρτωση',
  common_more: 'Δες περισσότερα',
  common_less: 'Δες λιγότερα',
  common_no_result: 'Δεν βρέθηκε τίποτα',
  common_min_letters: 'Γράψε τουλάχιστον {{count}} γράμματα',
  common_sent: 'Στάλθηκε!',
  common_copied: 'Αντιγράφηκε!',
  common_saved: 'Αποθηκεύτηκε!',
  common_unsaved: 'Οι αλλαγές σου δεν έχουν αποθηκευτεί ακόμα',
  common_discard: 'Απόρριψη',
  common_deleted: 'Διαγράφηκε',
  common_undo: 'Αναίρεση',
  common_phone_invalid: 'Μη έγκυρο τηλέφωνο',
  common_medal_gold: 'Χρυσό μετάλλιο',
  common_medal_silver: 'Ασημένιο μετάλλιο',
  common_medal_bronze: 'Χάλκινο μετάλλιο',
};

/**
 * A module is evaluated once, so importers share this same object. The const above fixes only the
 * binding, not the contents, so a text changed at run time would change for all of them; treat it
 * as read-only.
 */
export default el;
