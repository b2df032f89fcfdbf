import type { Dictionary } from './types';

const de: Dictionary = {
  // Company code.
  auth_code_title: 'Dein Firmencode',
  auth_code_placeholder: 'Firmencode eingeben',
  auth_code_button: 'Weiter',
  auth_code_feedback: 'Dieser Firmencode ist leider ungültig',
  auth_code_missing: 'Kein Firmencode?',
  auth_code_ask: 'Frag uns!',
  auth_code_subject: 'QUORVEL: Ich habe keinen Firmencode',
  auth_code_body:
    'Hallo,\n\num deinen Firmencode zu bekommen, schick uns bitte:\n- deinen Vor- und Nachnamen:\n- deine berufliche E-Mail-Adresse:\n- den Namen deiner Firma:\n\nWir melden uns so schnell wie möglich mit deinem Code.\n\nDein Quorvel-Team',
  popup_internet: 'Bitte prüf deine Internetverbindung',

  // Log-in.
  auth_connection_title: 'Anmelden',
  auth_connection_email_placeholder: 'E-Mail-Adresse oder Personalnummer',
  auth_connection_password_placeholder: 'Passwort eingeben',
  auth_connection_button: 'Anmelden',
  auth_connection_missing_password: 'Passwort vergessen?',
  auth_connection_no_account: 'Noch kein Konto?',
  auth_connection_sign_up: 'Registrieren',
  auth_connection_feedback: 'Zugangsdaten falsch oder für diese Firma nicht bekannt',

  // Lost password.
  auth_password_title: 'Passwort vergessen?',
  auth_password_description:
    'Gib deine E-Mail-Adresse ein. Wir schicken dir einen Link, mit dem du ein neues Passwort wählst.',
  auth_password_placeholder: 'E-Mail-Adresse eingeben',
  auth_password_button: 'Senden',
  auth_password_button_return: 'Zurück zur Anmeldung',
  auth_password_feedback_ok:
    'Alles klar! Du bekommst gleich eine E-Mail, mit der du dein Passwort zurücksetzen kannst.',
  auth_password_feedback_ko: 'Ups, da ist etwas schiefgelaufen ... Bitte prüf deine E-Mail-Adresse',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Weiter: {{step}}',
  auth_step_identity: 'dein Name',
  auth_step_workplace: 'Filiale',
  auth_step_credentials: 'deine Zugangsdaten',
  auth_step_pseudo: 'dein Benutzername',
  auth_step_avatar: 'dein Avatar',
  auth_step_societies: 'Andere Firmen?',

  // Registration: company, city, store and job.
  auth_society_title: 'Wähle deine Firma',
  auth_society_placeholder: 'Firma wählen',
  auth_society_notfound: 'Meine Firma ist nicht in der Liste',
  auth_societies_title: 'Arbeitest du noch für andere Firmen?',
  auth_city_title: 'Wähle deine Stadt',
  auth_city_placeholder: 'Stadt wählen',
  auth_city_search_placeholder: 'Stadt suchen',
  auth_city_search_error: 'Keine Stadt passt zu deiner Suche',
  auth_workplace_title: '{{company}} und Position wählen',
  auth_store_placeholder: '{{company}} wählen',
  auth_job_placeholder: 'Position wählen',
  auth_sso_langue_title: 'Deine Position',

  // Registration: name, phone and language.
  auth_identity_title: 'Wie heißt du?',
  auth_identity_firstname_placeholder: 'Vorname',
  auth_identity_lastname_placeholder: 'Nachname',
  auth_identity_language: 'Sprache wählen:',
  auth_phone_placeholder: 'Deine Telefonnummer',

  // Registration: email address and password.
  auth_credentials_title: 'Wähle E-Mail-Adresse und Passwort',
  auth_credentials_title_pre_registration: 'Wähle dein Passwort',
  auth_credentials_email_placeholder: 'Deine E-Mail-Adresse',
  auth_credentials_email_feedback: 'Diese E-Mail-Adresse ist ungültig oder schon vergeben',
  auth_credentials_password_placeholder: 'Dein Passwort',
  auth_credentials_password_confirm_placeholder: 'Passwort bestätigen',
  auth_credentials_password_feedback: 'Dein Passwort muss mindestens 6 Zeichen lang sein',
  auth_credentials_password_differ: 'Die beiden Passwörter sind verschieden',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Wähle deinen Avatar',
  auth_pseudo_title: 'Wähle deinen Benutzernamen',
  auth_pseudo_placeholder: 'Dein Benutzername',
  auth_pseudo_username_feedback: 'Dieser Benutzername ist schon vergeben',
  auth_pseudo_register_feedback:
    'Ups, deine Registrierung hat nicht geklappt. Bitte versuch es noch einmal.',
  auth_pseudo_button: 'Jetzt registrieren',
  auth_pseudo_button_validate_registration: 'Jetzt registrieren',
  auth_pseudo_confirm_cgu: 'Wenn du auf „{{action}}“ tippst, akzeptierst du unsere',
  auth_registration_cgu: 'Nutzungsbedingungen',
  auth_pseudo_confirm_and: 'und',
  auth_pseudo_confirm_charte: 'die Datenschutzerklärung der App',
  auth_pseudo_newsletter: 'Newsletter abonnieren',
  auth_pseudo_newsletter_explain: 'Neuigkeiten und Tipps von Quorvel per E-Mail.',
  auth_pseudo_emailconfirm_textbold: 'E-Mail noch einmal senden',
  auth_pseudo_emailconfirm_textlight: 'und Registrierung abschließen',

  // Registration: sponsor.
  auth_sponsor_title: 'Hat dich jemand geworben?',
  auth_sponsor_subtitle: 'Geworben? Dafür gibt es Extra-XP! Wer hat dich geworben?',
  auth_sponsor_placeholder: 'Empfehlungscode',
  auth_sponsor_record: 'Speichern',
  auth_sponsor_skip: 'Überspringen',
  auth_sponsor_code_feedback: 'Dieser Empfehlungscode ist ungültig',

  // Request to add a company.
  auth_formSociety_title: 'Deine Firma fehlt? Erzähl uns alles!',
  auth_formSociety_nameSociety: 'Name der Firma',
  auth_formSociety_zipSociety: 'Postleitzahl der Firma',
  auth_formSociety_user: 'Dein Vor- und Nachname',
  auth_formSociety_btSend: 'Senden',
  auth_formSociety_sent: 'Sobald die Firma hinzugefügt ist, kannst du sie hier auswählen.',
  auth_input_required: 'Bitte füll alle Felder aus',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Wer ist da?',
  auth_multi_connect_description: 'Wähle dein Profil, um dich bei Quorvel anzumelden',
  auth_multi_connect_empty_list: 'Kein anderes Konto auf diesem Gerät',
  auth_multi_connect_link_description: 'Dein Profil ist nicht dabei?',
  auth_multi_connect_link: 'Mit anderem Konto anmelden',

  // First launch.
  onboarding_welcome_title: 'Willkommen bei Quorvel!',
  onboarding_welcome_button: 'App entdecken',
  onboarding_step_1_title: 'Lernen',
  onboarding_step_1_description:
    'Lern deine Produkte kennen: mit kurzen Lektionen, Videos und Quizfragen.',
  onboarding_step_2_title: 'Spielen',
  onboarding_step_2_description:
    'Gewinne Medaillen, sammle XP und fordere deine Kollegen zum Battle heraus.',
  onboarding_step_3_title: 'Aufsteigen',
  onboarding_step_3_description:
    'Bring deine Filiale an die Spitze und feiere die Siege mit deinem Team!',
  onboarding_step_button: "los geht's!",

  // Guided tour of the tabs.
  onboarding_button_understand: 'Verstanden',
  onboarding_bubbles_home_title: 'Start',
  onboarding_bubbles_home_description:
    'Hier findest du deine News, deine Lektionen und deine Challenge des Tages.',
  onboarding_bubbles_learning_title: 'Lektionen',
  onboarding_bubbles_learning_description:
    'Entdecke alle deine Produkte: Lies das Produktblatt, schau das Video an und mach dann das Quiz.',
  onboarding_bubbles_learning_description_2:
    'In jedem Quiz kannst du eine Bronze-, Silber- oder Goldmedaille gewinnen.',
  onboarding_bubbles_battles_title: 'Battles',
  onboarding_bubbles_battles_description:
    'Fordere einen Spieler, mehrere Spieler oder eine ganze Filiale heraus und gewinne XP.',
  onboarding_bubbles_ranking_title: 'Rangliste',
  onboarding_bubbles_ranking_description: 'Hier siehst du, wo du unter den Spielern stehst.',
  onboarding_bubbles_ranking_description_2:
    'Deine XP zählen auch für die Rangliste deiner Filiale.',
  onboarding_bubbles_toolbox_title: 'Toolbox',
  onboarding_bubbles_toolbox_description:
    'Scanne oder vergleiche Produkte und finde deine Angebote und nützliche Links.',
  onboarding_bubbles_profile_title: 'Profil',
  onboarding_bubbles_profile_description: 'Behalte deine XP, Medaillen und Trophäen im Blick.',
  onboarding_bubbles_profile_description_2:
    'Auch dein Foto und deine Einstellungen änderst du hier.',

  // Picture picker.
  picture_modal_button_camera: 'Foto aufnehmen',
  picture_modal_button_library: 'Aus meiner Galerie',
  picture_modal_authorize_description:
    'Damit das klappt, erlaube bitte den Zugriff auf deine Fotos und deine Kamera',
  picture_modal_authorize_button: 'Erlauben',

  // Internet connection.
  connexion_internet_info: 'Keine Internetverbindung.',
  connexion_internet_info_retour: 'Du bist wieder online.',

  // Loading and required update.
  loading_app_title: 'Wird geladen …',
  update_app_title: 'Eine neue Version der App ist da',
  update_app_button_title: 'Aktualisieren',

  // Home: welcome header.
  home_welcome: 'Willkommen',
  home_welcome_back: 'Hallo',
  home_level: 'Lv',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: 'Neuheiten',
  home_section_banner: 'News des Tages',
  home_section_bt_seeall: 'Alle ansehen',
  home_popup_lesson_resume_bt: 'Hier entfernen',
  home_banner_info: 'Infos',
  home_banner_quiz: 'Quiz',
  home_banner_video: 'Video',
  home_news_tag: 'Neu',
  home_news_link: 'Zur Lektion',
  home_do_lesson: 'loslegen',
  home_replay_quiz: 'Noch einmal',
  home_battle_launch: 'Senden',
  home_selection_link: 'Mehr erfahren',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Lektion entfernen',
  home_resume_popup_body:
    'Wenn du bestätigst, wird das Produkt **{{product_name}} hier nicht mehr angezeigt. Du findest es weiterhin im Katalog.**',
  home_resume_popup_cancel: 'Abbrechen',
  home_resume_popup_remove: 'Entfernen',

  // Home: profile mode.
  home_mode_profile_title: 'Dein Profil ist gerade',
  home_mode_public: 'Öffentlich',
  home_mode_private: 'Privat',
  home_mode_anonymous: 'Anonym',
  home_mode_description_public: 'Du siehst die Profile der anderen Spieler ...',
  home_mode_description_private: 'Du siehst die Profile der anderen Spieler nicht',
  home_mode_description_anonymous: 'Du siehst die Profile der anderen Spieler nicht',
  home_mode_link: 'Profil bearbeiten',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: '.',
  home_challenge_popup_podium_second_third: '.',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Challenge',
  home_bonus_description: 'des Tages',
  home_bonus_of_day_description:
    'Dreh das Rad und hol dir jede Menge Punkte mit der Challenge des Tages',
  home_bonus_of_day_link: 'Zu deiner Challenge',
  home_bonus_of_day_wait_titre: 'Challenge geschafft',
  home_bonus_of_day_wait_bt: 'Komm morgen wieder und dreh das Rad!',
  home_wheel_bubble_message: 'dreh das Rad',

  // Wheel.
  home_wheel_title_light: 'Challenge',
  home_wheel_title_dark: 'des Tages',
  home_wheel_description:
    'Dreh einmal am Tag das Rad und finde heraus, welche Challenge heute auf dich wartet. Schaff sie und hol dir Extra-XP!',
  home_wheel_instruction_title: 'Nimmst du die Challenge an?',
  home_wheel_instruction_description: 'Du hast bis Mitternacht Zeit',
  home_wheel_completed_title: 'Glückwunsch!',
  home_wheel_completed_description: 'Challenge geschafft! Morgen wartet die nächste auf dich.',
  home_wheel_completed_rewards: 'Du hast gewonnen:',

  // Bonus of the day.
  home_bonus_modal_title: 'Bonus des Tages',
  home_bonus_modal_description: 'Verdopple deine XP in allen Norvanta-Lektionen!',
  home_bonus_modal_lessons: 'Abgeschlossene Lektionen',
  home_bonus_modal_ranking: 'Vorläufige Rangliste',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'Kein Produkt in diesem Bereich',
  banner_view_title: 'Alle deine News',

  // Question of the day.
  popup_title_daily_question: 'Frage des Tages',
  popup_subtitle_daily_question: 'Finde die richtige Antwort und gewinne {{xp}} XP!',
  daily_question_won_message: 'Gut gemacht, du gewinnst {{xp}} XP!',
  daily_question_lost_message: 'Diesmal nicht! Morgen wartet eine neue Frage auf dich.',
  daily_question_get_xp: 'XP abholen',
  daily_question_try_again: 'Morgen wieder',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Produkte',
  learning_categories_lessons_skills: 'Skills',
  learning_categories_lessons_brands: 'Marken',
  learning_categories_lessons_news: 'Neuheiten',
  learning_categories_lessons_all: 'Alle',
  learning_categories_lessons_todo: 'Offene Lektion ({{count}})',
  learning_categories_lessons_todo_plural: 'Offene Lektionen ({{count}})',
  learning_categories_lessons_done: 'Erledigte Lektion ({{count}})',
  learning_categories_lessons_done_plural: 'Erledigte Lektionen ({{count}})',
  learning_categories_empty: 'Diese Kategorie ist leer',
  learning_lessons_empty: 'Keine Lektionen in dieser Kategorie',
  learning_lessons_empty_filters: 'Keine Lektion passt zu deiner Suche',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} Lektion',
  learning_cards_lesson_counter_plural: '{{count}} Lektionen',
  learning_cards_product_counter: '{{count}} Produkt',
  learning_cards_product_counter_plural: '{{count}} Produkte',
  'learning.cards.products_completed': 'geschafft',
  learning_header_promotion: 'Angebot',

  // Catalogue: search.
  learning_search_placeholder: 'Produkt oder Marke suchen ...',
  learning_search_search: 'Suche',
  learning_search_title: 'in den Produkten',
  learning_search_description: 'Such nach einem Produkt',
  learning_search_empty: 'Kein Produkt passt zu deiner Suche',

  // Lesson: buttons.
  learning_buttons_video: 'Video ansehen',
  learning_buttons_reply: 'Video noch mal ansehen',
  learning_buttons_quizz: 'Zum Quiz',
  learning_buttons_fiche: 'Produktblatt lesen',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Passende Dokumente',
  learning_details_annexes_link: 'Bewertungen und Links',
  learning_annexes_title: 'Passende Dokumente',
  learning_annexes_empty: 'Für dieses Produkt gibt es keine Dokumente',
  learning_details_resume: 'Kurz und knapp',
  learning_details_informations: 'Technische Daten',
  learning_details_search_search: 'Suche',
  learning_details_search_title: 'in den technischen Daten',
  learning_details_search_placeholder: 'Merkmal suchen ...',
  taxe_label: 'MwSt.',
  learning_price_astrisk_info: '* Empfohlener Preis, kann je nach Filiale abweichen.',

  // Lesson: stock in the stores.
  learning_stock_available: 'Auf Lager',
  learning_stock_unavailable: 'Ausverkauft',
  learning_stock_restocking_yes: 'Bald wieder da',
  learning_stock_restocking_no: 'Kein Nachschub geplant',
  learning_stock_restocking_unknown: 'Nachschub: Termin offen',

  // Lesson: medals and scores.
  learning_details_medals: 'Unsere Medaillen',
  learning_details_average: 'Punkteschnitt der Spieler:',
  learning_details_evarage_score: 'Gesamtbewertung',
  learning_details_statistics_link: 'Statistik der Lektion ansehen',

  // Lesson: likes, pins and shares.
  learning_like: '{{nb}} Like',
  learning_like_plural: '{{nb}} Likes',
  learning_pin: 'Anpinnen',
  learning_pined: 'Angepinnt',
  learning_share_todo: 'Teilen',

  // Reviews.
  learning_details_link_evaluation: 'Bewertungen ansehen',
  learning_details_comments_count: '{{count}} Kommentar',
  learning_details_comments_count_plural: '{{count}} Kommentare',
  learning_details_score_count: '{{count}} Bewertung',
  learning_details_score_count_plural: '{{count}} Bewertungen',
  learning_comments_title: 'Bewertungen',
  learning_comments_button: 'Produkt bewerten',
  learning_comments_empty: 'Noch keine Kommentare zu diesem Produkt',
  learning_comments_score_counter: '{{count}} Bewertung',
  learning_comments_score_counter_plural: '{{count}} Bewertungen',
  learning_comments_reply: 'Antwort von {{company}} an {{name}}',
  learning_evaluations_title: 'Wie findest du dieses Produkt?',
  learning_evaluations_button: 'Kommentar schreiben',
  learning_evaluations_title_confirm: 'Kommentiere dieses Produkt',
  learning_evaluations_comment_placeholder: 'Dein Kommentar zum Produkt',
  learning_evaluations_button_confirm: 'Bewertung abgeben',
  learning_comments_feedback_create: 'Deine Bewertung konnte nicht gesendet werden',
  survey_evaluation_1: 'Schlecht',
  survey_evaluation_2: 'Mittel',
  survey_evaluation_3: 'Gut',
  survey_evaluation_4: 'Sehr gut',
  survey_evaluation_5: 'Top',

  // Quiz: rules.
  learning_quiz_title: 'Quiz',
  learning_quiz_rules_title: 'Kurz zu den Regeln',
  learning_quiz_rules_description: 'Du bestehst dieses Quiz mit mindestens 8/10 Punkten',
  learning_quiz_rules_first_try: 'Das ist dein erster Versuch',
  learning_quiz_rules_try_count: 'Das ist dein {{count}}. Versuch',
  learning_quiz_rules_button: "Los geht's!",
  learning_quiz_rules_button_save: 'Quiz fortsetzen',
  learning_quiz_rules_score: 'Punkte',

  // Quiz: questions.
  learning_quiz_button_validate: 'Antwort bestätigen',
  learning_quiz_button_next: 'Nächste Frage',
  learning_quiz_button_submit: 'Quiz abschließen',
  learning_quiz_questions_possibilites: '{{count}} richtige Antwort',
  learning_quiz_questions_possibilites_plural: '{{count}} richtige Antworten',
  quiz_explain_dragwords: 'Wähle die Antworten für die Lücken im Satz',
  quiz_explain_truefalse: 'Wähle die richtige Antwort',

  // Quiz: result.
  learning_quiz_result_title: 'Deine Punktzahl',
  learning_quiz_result_success_title: 'Glückwunsch!',
  learning_quiz_result_success_description: 'Du hast gerade eine {{item}}medaille gewonnen!',
  learning_quiz_result_success_retry_description:
    'Für dieses Quiz hast du aber schon eine Medaille gewonnen',
  learning_quiz_result_gold: 'Gold',
  learning_quiz_result_silver: 'Silber',
  learning_quiz_result_bronze: 'Bronze',
  learning_quiz_result_defeat_title: 'Ups ...',
  learning_quiz_result_defeat_description: 'Das waren zu wenige richtige Antworten',
  learning_quiz_result_button_reply_quiz: 'Noch einmal',
  learning_quiz_result_button_reply_video: 'Video noch mal ansehen',
  learning_quiz_result_button_share: 'Lektion teilen',
  learning_quiz_result_share_description:
    'Hat dir die Lektion gefallen? Teile sie mit deinen Kollegen!',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'Teile diese Lektion mit deinen Kollegen',
  learning_quiz_share_advise: 'Such einen Kollegen, dem du die Lektion schicken willst',
  learning_quiz_share_empty: 'Niemand gefunden, mit dem du teilen kannst',
  learning_quiz_share_button: 'Mit diesem Kollegen teilen',
  learning_quiz_share_button_plural: 'Mit diesen {{count}} Kollegen teilen',
  learning_quiz_share_reset: 'noch einmal',
  'learning_quiz_share_ko-found-members': 'Ups, mit einem Mitglied kannst du nicht teilen',
  'learning_quiz_share_ko-validation': 'Ups, das Teilen hat nicht geklappt',
  learning_quiz_share_error: 'Ups, das Teilen funktioniert gerade nicht',

  // Statistics of a lesson.
  learning_statistics_title_first: 'Statistik',
  learning_statistics_title_second: 'der Lektion',
  learning_statistics_card_score_average: 'Punkteschnitt der Spieler',
  learning_statistics_card_completed: 'Spieler mit abgeschlossener Lektion',
  learning_statistics_card_completed_plural: 'Spieler mit abgeschlossener Lektion',
  learning_statistics_card_duration: 'Deine Dauer / Dauer der Spieler im Schnitt',
  learning_statistics_card_score_month: 'Punkteschnitt in diesem Monat',

  // Videos.
  learning_video_button: 'Zum Quiz',
  learning_video_nbvue_plr: 'Aufrufe: {{count}}',
  learning_video_nbvue_zero: 'Mach den Anfang!',

  // Promotions.
  learning_promotion_title: 'Angebote!',
  learning_promotion_period: 'vom {{date_start}} bis {{date_end}}',
  learning_promotion_price_old: 'Alter Preis',
  learning_promotion_price_new: 'Neuer Preis',
  learning_promotion_bonus_back: 'Eintauschprämie',
  learning_promotion_insurance: 'Versicherung',
  learning_promotion_seeall: 'Zum Produkt',
  learning_promotion_download: 'PDF herunterladen',
  learning_promotion_share_pdf: 'Link zum PDF teilen',
  learning_promotion_shareQrcode: 'Cashback-Aktion per QR-Code teilen',
  learning_promotion_odr: 'Cashback-Aktion',

  // Battles: home.
  battle_home_title: 'BATTLE',
  battle_home_subtitle_sng: '1 Battle wartet auf dich!',
  battle_home_subtitle_plr: '{{count}} Battles warten auf dich!',
  battle_home_listpending_bt: 'Alle ansehen',
  battle_home_categories_all: 'Deine Battles',
  battle_home_categories_won: 'Siege',
  battle_home_categories_lost: 'Niederlagen',
  battle_home_categories_finish: 'Offen',
  battle_home_empty_category_all: 'Du hast noch keine Battles',
  battle_home_empty_category_won: 'Du hast noch keine Siege',
  battle_home_empty_category_lost: 'Du hast keine Niederlagen',
  battle_home_empty_category_finish: 'Du hast keine offenen Battles',

  // Battles: choice of the mode.
  battle_choices_title: 'Fordere einen Gegner heraus!',
  battle_choices_simple_battle: 'Einen Spieler herausfordern',
  battle_choices_multiple_battle: 'Mehrere Spieler herausfordern',
  battle_choices_pos: 'Eine Filiale herausfordern',

  // Battles: choice of opponents.
  battle_players_title: 'Auf zum Battle!',
  battle_players_choice_opponent: 'Wähle deinen Gegner',
  battle_players_choice_opponent_multiple: 'Wähle deine Gegner',
  battle_players_categories_pos: 'Meine Filiale',
  battle_players_categories_store: 'Alle Filialen',
  battle_players_search_placeholder_pos: 'Name oder Stadt eingeben',
  battle_players_random_button: 'Zufälliger Gegner',
  battle_players_error_random:
    'Für ein Zufallsbattle gibt es gerade leider keinen passenden Gegner',
  battle_players_empty_opponents: 'Keine Gegner in dieser Kategorie',
  battle_players_multiple_btn_empty: 'Wähle deine Gegner',
  battle_players_multiple_btn: '{{count}} Gegner auswählen',
  battle_players_multiple_btn_plural: '{{count}} Gegner auswählen',

  // Battles: sending a battle.
  battle_challenge_title: '{{name}} herausfordern',
  battles_challenge_title_multi: '{{count}} Spieler herausfordern',
  battles_challenge_title_multi_plural: '{{count}} Spieler herausfordern',
  battle_challenge_button: 'Battle starten!',

  // Battles: incoming request.
  battle_request_title: '{{name}} fordert dich heraus!',
  battles_request_title_multi: 'Ein Gegner fordert dich heraus!',
  battles_request_title_multi_plural: '{{count}} Gegner fordern dich heraus!',
  battle_request_time_rest: 'Battle endet in',

  // Battles: result.
  battle_selected_title_success: 'Gut gemacht!',
  battle_selected_title_standby: 'Geduld ...',
  battle_selected_title_defeat: 'Schade ...',
  battle_selected_description_success: 'Du gewinnst dieses Battle gegen',
  battle_selected_description_standby:
    'Du bekommst das Ergebnis, sobald auch dein Gegner seine Fragen beantwortet hat',
  battle_selected_description_defeat: 'Du verlierst dieses Battle gegen',
  battle_selected_go_back: 'Zurück',
  battle_selected_launch_again: '{{name}} noch einmal herausfordern',
  battle_selected_multi_counter: '{{count}} Mitglied hat teilgenommen',
  battle_selected_multi_counter_plural: '{{count}} Mitglieder haben teilgenommen',
  battle_selected_reminder: 'Zur Erinnerung:',
  battle_shop_remind_waiting:
    'Dieses Battle kostet dich {{battle_shop_lost}} XP, wenn du verlierst, und bringt dir {{battle_shop_win}} XP, wenn du gewinnst.',
  battle_selected_multi_remind_waiting:
    'In diesem Battle riskierst du {{battle_multi_lost}} XP, wenn du verlierst, aber du holst dir {{battle_multi_win}} XP, wenn du gewinnst!',
  battle_selected_time_before: 'Verbleibende Zeit in diesem Battle:',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready':
    'Du hast das Battle gegen diesen Gegner leider gerade aufgegeben.',
  'battle-ko-battle-opponents-waiting': 'Gegen diesen Gegner läuft schon ein Battle',
  'battle-ko-count': 'Die Anzahl der Gegner ist ungültig',
  'battle-ko-daily-limit-battle-multiple':
    'Du hast heute schon {{count}} Battles gegen mehrere Spieler gestartet, was für eine Energie! Ruh dich aus und komm morgen wieder.',
  'battle-ko-daily-limit-battle-pos':
    'Du hast heute schon {{count}} Team-Battles gestartet, was für eine Energie! Ruh dich aus und komm morgen wieder.',
  'battle-ko-daily-limit-battle-versus':
    'Du hast heute schon {{count}} Duelle gestartet, was für eine Energie! Ruh dich aus und komm morgen wieder.',
  'battle-ko-daily-limit-opponent': 'Du hast dein Battle-Limit für heute erreicht',
  'battle-ko-failed-create': 'Das Battle konnte nicht erstellt werden',
  'battle-ko-no-opponents': 'Gerade ist kein Gegner verfügbar',
  'battle-ko-opponents': 'Diese Gegner können an keinem Battle teilnehmen',

  // Battles: who cannot play yet.
  battle_unauthorized_title: 'Du kannst noch keine Battles spielen',
  battle_unauthorized_description:
    'Dein Profil ist gerade anonym. Deshalb nimmst du nicht am Wettbewerb teil.',
  battle_unauthorized_advice:
    'Für Battles und einen Platz in der Rangliste muss dein Profil öffentlich sein',
  battle_unauthorized_button: 'Profil bearbeiten',
  battle_unauthorized_lesson_title: 'Du kannst noch keine Battles spielen',
  battle_unauthorized_lesson_description:
    'Für Battles musst du mindestens 3 Lektionen abgeschlossen haben',
  battle_unauthorized_lesson_advice: 'Fast geschafft, dir fehlt nur noch {{count}} Lektion!',
  battle_unauthorized_lesson_advice_plural: 'Weiter so, dir fehlen nur noch {{count}} Lektionen!',
  battle_unauthorized_lesson_button: 'Zur Lektion',
  battle_unauthorized_lesson_button_plural: 'Zu meinen {{count}} Lektionen',

  // Battles: cards of players and shops.
  battle_players: ' + {{count}} weitere Spieler',
  battle_players_level: 'Level',
  battle_stats_counter: '{{count}} Battle',
  battle_stats_counter_plural: '{{count}} Battles',
  battle_shop_membre: '{{count}} Mitglied',
  battle_shop_membre_plural: '{{count}} Mitglieder',
  battle_review: 'Deine Battles gegen {{name}}',
  battle_review_plural: 'Deine Battles gegen {{name}}',
  battle_player_winBattles: '{{count}} Battle gewonnen',
  battle_player_winBattles_plural: '{{count}} Battles gewonnen',
  battle_player_throwBattles: '{{count}} Battle gestartet',
  battle_player_throwBattles_plural: '{{count}} Battles gestartet',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Rangliste',
  ranking_label: 'Platz',
  ranking_level: 'Level {{lvl}}',
  ranking_empty: 'Keine Rangliste verfügbar',
  ranking_list_void: 'Bis bald …',
  ranking_banner_btseeall: 'Alle ansehen',
  ranking_banner_link: 'Zur Rangliste',
  ranking_categories_member: 'Einzeln',
  ranking_categories_poss: 'Filialen',
  ranking_categories_current: 'Meine Filiale',
  ranking_first: '1.',
  ranking_second: '2.',
  ranking_third: '3.',
  ranking_archive_title: 'Alle archivierten Ranglisten',
  ranking_archive_current: 'Aktuell',
  ranking_archive_archived: 'Archiviert',
  toolbox_generator_details_date_start: 'vom',
  toolbox_generator_details_date_end: 'bis',

  // Ranking: filters.
  ranking_filters_title: 'Rangliste',
  ranking_filters_title_2: 'filtern',
  ranking_filters_button: 'Speichern',
  ranking_categories_product: 'Produkte',
  ranking_categories_brand: 'Nach Marke',
  ranking_categories_year: 'Nach Jahr',
  ranking_categories_month: 'Nach Monat',
  ranking_filters_all_f: 'alle {{item}}',
  ranking_filters_product: 'Kategorien',
  ranking_filters_brand: 'Marken',
  ranking_filter_week: 'Diese Woche',
  ranking_filter_month: 'Dieser Monat',
  ranking_filter_year: 'Alle Jahre',
  ranking_filter_all_time: 'Gesamter Zeitraum',
  ranking_filter_all_brand: 'Alle Marken',
  ranking_filter_all_categories: 'Alle Kategorien',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'Erstelle deine Team-Challenges',
  teamchallenge_home_titlePlayer: 'Hier findest du alle Team-Challenges',
  teamchallenge_home_description:
    'Überrasche dein Team mit verrückten Challenges und belohne den Einsatz!',
  teamchallenge_home_createbutton: 'Challenge erstellen',
  teamchallenge_home_waitingbutton:
    'Sobald die laufende Challenge vorbei ist, kannst du eine weitere erstellen',
  teamchallenge_home_listinprogress_sng: 'Laufende Challenge',
  teamchallenge_home_listinprogress_plr: 'Laufende Challenges',
  teamchallenge_home_listdone_sng: 'Beendete Challenge',
  teamchallenge_home_listdone_plr: 'Beendete Challenges',
  teamchallenge_home_listvoid: 'Noch gibt es keine Challenge. Mach den Anfang!',
  teamchallenge_home_listvoidPlayer: 'Keine Challenge in Sicht!',
  teamchallenge_banner_date:
    'Vom **{{day_start}} {{month_start}}** bis **{{day_end}} {{month_end}}**',
  teamchallenge_banner_author: 'Von **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Wähle ein Ziel',
  teamchallenge_step1_description:
    'Erstelle ein Mega-Quiz oder eine Challenge rund um einzelne Lektionen, eine Marke oder eine Kategorie.',
  teamchallenge_step1_button: 'Weiter: Umfang der Challenge festlegen',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Wähle eine oder mehrere Kategorien',
  teamchallenge_step2_categories_description:
    'In der Challenge geht es um alle Produkte der gewählten Kategorien. Schon erledigte Produkte zählen mit. Gezählt werden nur die Medaillen: Bronze, Silber und Gold.',
  teamchallenge_step2_brands_description:
    'In der Challenge geht es um alle Produkte der gewählten Marken. Schon erledigte Produkte zählen mit. Gezählt werden nur die Medaillen: Bronze, Silber und Gold.',
  teamchallenge_step2_quiz_description:
    'Die Challenge ist ein Quiz, das du selbst aus Fragen zu den Produkten von Quorvel zusammenstellst.',
  teamchallenge_step2_trainings_description:
    'In der Challenge geht es um die Lektionen der Produkte, die du auswählst. Gezählt werden nur die Medaillen: Bronze, Silber und Gold.',
  teamchallenge_step2_sectioncategories: 'Wähle eine oder mehrere Kategorien',
  teamchallenge_step2_sectionbrands: 'und/oder wähle eine oder mehrere Marken',
  teamchallenge_step2_trainings_sectionproducts: 'Wähle ein oder mehrere Produkte',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}** Kollegen haben das Quiz schon gemacht',
  teamchallenge_step2_quiz_sectionnumbers: 'Wähle die Anzahl der Fragen',
  teamchallenge_step2_quiz_btreloads: 'Fragen neu auswählen',
  teamchallenge_step2_button: 'Weiter: Challenge einrichten',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Richte deine Challenge ein',
  teamchallenge_step3_sectiontitle: 'Titel',
  teamchallenge_step3_sectiontitle_placeholder: 'Gib deiner Challenge einen Titel',
  teamchallenge_step3_sectiondescritpion: 'Beschreibung',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Erzähl etwas mehr über deine Challenge',
  teamchallenge_step3_sectionduration: 'Dauer in Tagen',
  teamchallenge_step3_sectionpicture: 'Wähle ein Bild',
  teamchallenge_step3_sectionpicture_btmore: 'Mehr Bilder',
  teamchallenge_step3_sectionpicture_btless: 'Weniger Bilder',
  teamchallenge_step3_button: 'Weiter: Challenge prüfen',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Prüf deine Challenge',
  teamchallenge_step4_sectiongoal: 'ZIEL',
  teamchallenge_step4_sectionparam: 'UMFANG',
  teamchallenge_step4_sectionconf: 'EINSTELLUNGEN',
  teamchallenge_step4_megaQuizInfo: 'Mega-Quiz - {{nb_question}} Fragen',
  teamchallenge_step4_btdelete: 'Challenge löschen',
  teamchallenge_step4_btdeleteconfirm: 'Sicher?',
  teamchallenge_step4_button: 'Weiter: Challenge senden',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Schick die Challenge an dein Team',
  teamchallenge_step5_sectionmembers: 'Teilnehmer ({{nb_members}})',
  teamchallenge_step5_checkallmembers: 'Alle Kollegen machen mit',
  teamchallenge_step5_button: 'Senden',
  teamchallenge_step6_title: 'Alles bereit!',
  teamchallenge_step6_description: 'Deine Challenge läuft und dein Team weiß Bescheid!',
  teamchallenge_step6_rappeltitle: 'Zur Erinnerung:',
  teamchallenge_step6_rappeltext:
    'Für diese Challenge gibt es keine XP.\nBelohne dein Team, wie du magst!',
  teamchallenge_step6_button: 'Verstanden!',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'Team-Challenge',
  teamchallenge_rank_sectionranking: 'Vorläufige Rangliste',
  teamchallenge_rank_sectionrankingclosed: 'RANGLISTE',
  teamchallenge_rank_empty: 'Die Rangliste füllt sich bald!',
  teamchallenge_did: 'Lektionen: {{value}}',
  teamchallenge_did_plural: 'Lektionen: {{value}}',
  teamchallenge_rank_scoreMegaQuiz: 'Punkte: {{value}}/10',
  teamchallenge_rank_score: '{{count_completed}}/{{count_total}} Lektionen',
  teamchallenge_quiz_rankButton: 'Zur Rangliste',

  // Earlier generator of team challenges.
  toolbox_challenge: 'Challenge-Generator',
  toolbox_challenge_description:
    'Für diese Challenges gibt es keine XP. Du kannst aber im Team einen eigenen Preis aussetzen. Wer mitmacht, entscheidet jeder selbst.',
  toolbox_challenge_button: 'Team-Challenge erstellen',
  toolbox_challenge_home_empty: 'Keine Challenge',
  toolbox_challenge_categories_in_progress: 'Laufend',
  toolbox_challenge_categories_done: 'Beendet ({{count}})',
  toolbox_challenge_create_button_step_1: 'Weiter: Umfang der Challenge festlegen',
  toolbox_challenge_create_button_step_2: 'Weiter: Dauer der Challenge festlegen',
  toolbox_challenge_create_button_step_3: 'Weiter: Deiner Challenge einen Titel geben',
  toolbox_challenge_create_button_step_4: 'Weiter: An dein Team senden',
  toolbox_challenge_create_button_step_5: 'Weiter: Deine Challenge beschreiben',
  toolbox_challenge_create_button_step_6: 'Challenge bestätigen',
  toolbox_generator_title_goal: 'Wähle eine Art von Ziel',
  toolbox_generator_title_goal_completed: 'Ziel gewählt',
  toolbox_generator_title_perimeter: 'Umfang der Challenge',
  toolbox_generator_title_perimeter_completed: 'Umfang festgelegt',
  toolbox_generator_title_duration: 'Leg die Dauer der Challenge fest',
  toolbox_generator_title_duration_completed: 'Dauer festgelegt',
  toolbox_generator_name: 'Titel',
  toolbox_generator_name_completed: 'Titel',
  toolbox_generator_title_members: 'Teilnehmer',
  toolbox_generator_title_members_completed: 'Teilnehmer',
  toolbox_generator_title_perimeter_empty: 'Nichts zur Auswahl',
  toolbox_generator_cat_category: 'Kategorien',
  toolbox_generator_cat_brands: 'Marken',
  toolbox_generator_cat_model: 'Produkte',
  toolbox_generator_delai_type: 'Tage',
  toolbox_generator_name_placeholder: 'Titel der Challenge',
  toolbox_generator_checkbox_members: 'alle Mitglieder der Filiale',
  toolbox_generator_empty_members: 'In deinem Team ist niemand',
  toolbox_generator_empty_members_search: 'Kein Mitglied passt zu deiner Suche',
  toolbox_generator_back: 'Zurück',
  toolbox_generator_create_title: 'Challenge erstellen',
  toolbox_generator_create_description: 'Fordere dein Team heraus',
  toolbox_generator_details_description: 'Beschreibung',
  toolbox_generator_success_title: 'Alles bereit!',
  toolbox_generator_success_description: 'Deine Challenge läuft',
  toolbox_generator_success_remind: 'Zur Erinnerung:',
  toolbox_generator_success_info: 'Für diese Challenge gibt es keine XP.',

  // Manager dashboard.
  DBManager_rubrique_title: 'Team im Blick',
  DBManager_tool_title: 'Team im Blick',
  DBManager_activity_date: 'Zeitraum: **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}} % \nder Lektionen erledigt',
  DBManager_bockLesson_compare: 'Zeitraum davor {{value}} %',
  DBManager_bockQuiz_score: '## {{value}} \nPunkte im Schnitt',
  DBManager_bockQuiz_compare: 'Zeitraum davor {{value}}',
  DBManager_graphic_title: 'Aktivität in diesem Jahr',
  DBManager_team_title: 'Das Team',
  DBManager_teamActivity_title: 'Aktivität',
  DBManager_user_statut: 'Status: **{{value}}**',
  DBManager_user_activityNo: 'Keine Aktivität!',
  DBManager_user_activityAnonymous: 'Aktivität nicht verfügbar',
  DBManager_user_nobody: 'Dieses Team hat noch keine Mitglieder',

  // Profile: tabs and counters.
  profile_categories_profil: 'Mein Profil',
  profile_categories_pos: 'Meine Filiale',
  profile_categories_selected_profil: 'Profil',
  profile_categories_selected_pos: 'Filiale',
  profile_battles_count: '{{count}} Battle',
  profile_battles_count_plural: '{{count}} Battles',
  profile_members_count: '{{count}} Mitglied',
  profile_members_count_plural: '{{count}} Mitglieder',
  profile_lessons_completed: '{{count}} Lektion abgeschlossen',
  profile_lessons_completed_plural: '{{count}} Lektionen abgeschlossen',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'Lektion bisher abgeschlossen',
  profile_stats_completed_lessons_plural: 'Lektionen bisher abgeschlossen',
  profile_stats_gold_medals: 'Goldmedaille bisher gewonnen',
  profile_stats_gold_medals_plural: 'Goldmedaillen bisher gewonnen',
  profile_stats_winned_trophies: 'Trophäe bisher gewonnen',
  profile_stats_winned_trophies_plural: 'Trophäen bisher gewonnen',
  profile_stats_week_xp: 'diese Woche gewonnen',
  profile_stats_week_xp_plural: 'diese Woche gewonnen',
  profile_stats_victory_percent: 'der Battles gewonnen',
  profile_stats_average_lessons: 'im Schnitt in den Lektionen diese Woche',

  // Profile: lessons and members.
  profile_label_lessons: 'Meine Lektionen',
  profile_lessons_empty: 'Keine Lektion in dieser Kategorie',
  profile_label_members: 'Mitglieder meiner Filiale',
  profile_members_add_delete: 'Teammitglied hinzufügen oder entfernen',

  // Profile: trophies.
  profile_label_trophies: 'Meine Trophäe ({{count}})',
  profile_label_trophies_plural: 'Meine Trophäen ({{count}})',
  profile_label_selected_trophies: 'Trophäe ({{count}})',
  profile_label_selected_trophies_plural: 'Trophäen ({{count}})',
  profile_label_trophies_pos: 'Unsere Trophäen ({{count}})',
  profile_label_selected_trophies_pos: 'Trophäen der Filiale ({{count}})',
  profile_trophies_title: 'Meine Trophäen',
  profile_trophies_selected_title: 'Trophäen',
  profile_trophies_pos_title: 'unsere Trophäen',
  profile_trophies_selected_pos_title: 'Trophäen der Filiale',
  profile_categories_trophies_win: 'Gewonnen ({{count}})',
  profile_categories_trophies_win_plural: 'Gewonnen ({{count}})',
  profile_categories_trophies_to_win: 'Noch offen',
  profile_trophies_empty: 'Du hast noch keine Trophäe gewonnen',
  profile_trophies_selected_empty: '{{name}} hat noch keine Trophäe gewonnen',
  profile_trophies_empty_pos: 'Deine Filiale hat noch keine Trophäe gewonnen',
  profile_trophies_selected_empty_pos: 'Diese Filiale hat noch keine Trophäe gewonnen',
  profile_trophies_see_more: 'Mehr ansehen',

  // Profile: private profile and level.
  profile_unauthorized_title: 'Das Profil von {{name}} ist für dich nicht sichtbar',
  profile_unauthorized_description:
    'Das Profil von {{name}} ist privat und kann nicht angesehen werden',
  profile_level_description:
    'Das ist der Titel zu deinem Level. Er ändert sich mit deinen XP und deinem Level.',
  profile_level_learn_more: 'Mehr über die Titel erfahren',

  // Profile: adding and removing a team member.
  profile_manage_add: 'Mitglied zum Team hinzufügen',
  profile_manage_remove: 'Mitglied aus dem Team entfernen',
  profile_manage_add_title: 'Teammitglied hinzufügen',
  profile_manage_add_login_label: 'E-Mail oder Benutzer-ID des neuen Mitglieds',
  profile_manage_add_message_label: 'Sag uns kurz, warum',
  profile_manage_remove_title: 'Teammitglied entfernen',
  profile_manage_remove_description:
    'Deine Anfrage geht an unser Team. Wir melden uns so schnell wie möglich bei dir.',
  profile_manage_remove_search_placeholder: 'Mitglied suchen',
  profile_manage_remove_details_placeholder: 'Sag uns kurz, warum',
  profile_manage_remove_empty:
    'Deine Filiale hat keine Mitglieder oder keines passt zu deiner Suche',
  profile_manage_button: 'Anfrage senden',
  profile_manage_button_success: 'Geschafft! Zurück',
  profile_manage_button_error: 'Fehler ... noch einmal',

  // Account settings.
  profile_settings_title: 'Kontoeinstellungen',
  profile_settings_label_firstname: 'Dein Vorname',
  profile_settings_label_lastname: 'Dein Nachname',
  profile_settings_label_username: 'Dein Benutzername',
  profile_settings_label_email: 'Deine E-Mail-Adresse',
  profile_settings_label_password: 'Dein Passwort',
  profile_settings_label_language: 'Deine Sprache:',
  profile_phone_label: 'Deine Telefonnummer',
  profile_societies_label: 'Firmen',
  profile_societies_placeholder: 'Firma wählen',
  profile_settings_mode: 'Dein Profil ist gerade',
  profile_settings_modes_public: 'Öffentlich',
  profile_settings_modes_private: 'Privat',
  profile_settings_modes_anonymous: 'Anonym',
  profile_settings_description_public:
    'Du siehst die Profile der anderen Spieler, und sie sehen dein Profil, deine Punkte und deine Statistik.',
  profile_settings_description_private:
    'Du siehst die Profile der anderen Spieler nicht, und sie sehen dein Profil, deine Punkte und deine Statistik nicht.',
  profile_settings_description_anonymous:
    'Du siehst die Profile der anderen Spieler nicht, und sie sehen dein Profil, deine Punkte und deine Statistik nicht.',
  profile_settings_switch_mode: 'Stell dein Profil auf „Öffentlich“ und lern deine Gegner kennen!',
  profile_settings_card_notifications: 'Mitteilungen',
  profile_settings_card_notifications_link: 'Einstellungen ändern',
  profile_settings_card_rules: 'Spielregeln',
  profile_settings_card_charte: 'Datenschutzerklärung',
  profile_settings_card_condition: 'Nutzungsbedingungen',
  profile_settings_card_learn_more: 'Mehr erfahren',
  profile_change_account: 'Konto wechseln',
  profile_logout: 'Abmelden',

  // Account deletion.
  user_delete_explainTitle: 'Löschung meines Kontos beantragen',
  user_delete_explain:
    'Dein Konto wird in **{{value}} Tagen** gelöscht. Bis dahin kannst du deinen Antrag zurückziehen, danach nicht mehr.',
  user_delete_go: 'Ich will mein Konto löschen',
  user_delete_yes: 'Sicher?',
  user_delete_inprogressTitle: 'Löschung läuft',
  user_delete_inprogress:
    'Dein Antrag ist am **{{date_start}}** eingegangen. Du kannst ihn bis zum **{{date_end}}** zurückziehen. Danach kannst du die App nicht mehr nutzen, und deine Daten werden ab dem **{{member_delete}}** gelöscht.',
  user_delete_cancel: 'Antrag hier zurückziehen',

  // Notification preferences.
  profile_notifications_title: 'Mitteilungen',
  profile_notifications_description:
    'Wähle, worüber du informiert werden willst. Deine News findest du auch auf deiner',
  profile_notifications_dashboard: 'Startseite',
  profile_notifications_category_type: 'Art der Mitteilung',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Lektionen und Produkte',
  profile_notifications_notif_lesson_new: 'Neue Lektion',
  profile_notifications_notif_product_new: 'Neues Produkt',
  profile_notifications_battles: 'Battles',
  profile_notifications_notif_battle: 'Battle-Anfrage',
  profile_notifications_notif_battle_result: 'Battle-Ergebnis',
  profile_notifications_live: 'Live',
  profile_notifications_notif_live_comming: 'Live-Session in Kürze',
  profile_notifications_notif_live: 'Live-Session startet',
  profile_notifications_trophies: 'Trophäen',
  profile_notifications_notif_trophy: 'Trophäe gewonnen',
  profile_notifications_toolbox: 'Toolbox',
  profile_notifications_notif_trainer_quiz: 'Neues Formular',
  profile_notifications_challenge: 'Challenge',
  profile_notifications_notif_challenge_month: 'Challenge des Monats',
  profile_notifications_notif_challenge_pos: 'Team-Challenge',
  profile_notifications_notif_challenge_day: 'Challenge des Tages',
  profile_notifications_button: 'Änderungen speichern',
  profile_notifications_button_success: 'Geschafft! Zurück',
  profile_notifications_button_error: 'Fehler ... noch einmal',

  // Game rules.
  profile_rules_title: 'Spielregeln',
  profile_rules_description: 'Hier erfährst du genau, wie die App funktioniert',
  profile_rules_fail: 'Da ist etwas schiefgelaufen ... Die Spielregeln sind gerade nicht verfügbar',

  // Linked accounts.
  profil_accountAll: 'Alle meine Profile',
  profil_accountAdd: 'Konto hinzufügen',
  profil_accountDelete: 'Löschen',
  profil_accountDeleteConfirm: 'Sicher?',

  // Toolbox: tools.
  toolbox_title: 'Deine Toolbox',
  toolbox_sponsor: 'Kollegen werben',
  toolbox_scan: 'Produkt-Scanner',
  toolbox_comparator: 'Vergleich',
  toolbox_promo: 'Aktuelle Angebote',
  toolbox_forms: 'Formulare',
  toolbox_teamchallenge_title: 'Challenge-Generator',
  toolbox_link: 'Bewertungen und Links',
  toolbox_faq: 'FAQ',
  toolbox_contact: 'Kontakt',
  toolbox_app: 'App',

  // Product scan.
  scan_title: 'Scan',
  scan_description: 'Scanne ein Produkt und sieh dir die technischen Daten an',
  scan_permission: 'Zum Scannen braucht die App Zugriff auf deine Kamera',
  scan_authorize: 'Erlauben',
  scan_not_found: 'Dieses Produkt ist leider nicht in unserem Katalog',
  scan_button: 'Noch mal scannen',
  scan_button_again: 'Noch mal scannen',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Produktvergleich',
  toolbox_comparator_product: 'Produkt {{index}}',
  toolbox_comparator_placeholder: 'Modell oder Marke eingeben',
  toolbox_comparator_button_search: 'Produkte vergleichen',
  toolbox_comparator_no_match: 'Diese beiden Produkte haben keine gemeinsamen Angaben',
  comparator_impossible_compare: 'Diese Produkte lassen sich nicht vergleichen',
  comparator_scan_not_found: 'Dein Scan hat leider kein Produkt gefunden',

  // Products in promotion.
  toolbox_promo_empty: 'Gerade gibt es keine Angebote',
  toolbox_promo_product_date: 'vom **{{date_start}}** bis **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Formulare',
  toolbox_forms_button: 'Link zu einem Formular erstellen',
  toolbox_forms_empty: 'Keine Formulare vorhanden',
  toolbox_forms_by: 'von: {{creator}}',
  toolbox_forms_created_at: 'erstellt am {{date}}',
  toolbox_forms_create_title: 'Link zu einem Formular erstellen',
  toolbox_forms_create_name_label: 'Gib den Namen des Formulars ein',
  toolbox_forms_create_name_placeholder: 'Name des Formulars',
  toolbox_forms_create_link_label: 'Gib den Link zum Formular ein ',
  toolbox_forms_create_user_label: 'Teilnehmer wählen',
  toolbox_forms_create_user_placeholder: 'Name oder Benutzername eingeben',
  toolbox_forms_create_all_members: 'Alle Mitglieder meiner Filiale',
  toolbox_forms_create_members_empty: 'Keine Mitglieder in dieser Kategorie',
  toolbox_forms_create_categories_pos: 'Meine Filiale',
  toolbox_forms_create_categories_all: 'Alle Filialen',
  toolbox_forms_create_button: 'Formular erstellen',
  toolbox_forms_create_button_goback: 'Zurück',
  toolbox_forms_create_available_success: 'Dein Formular ist erstellt',
  toolbox_forms_create_available_error: 'Dein Formular konnte nicht erstellt werden',
  toolbox_forms_details_title: 'Zum Formular',
  toolbox_forms_trash_confirm: 'Ja?',

  // Sponsorship.
  sponsor_rank_title_part1: 'Wirb',
  sponsor_rank_title_part2: 'deine Kollegen',
  sponsor_rank_subtitle:
    'Für jede Empfehlung bekommst du XP. Je mehr Kollegen du wirbst, desto mehr XP gibt es: Werde Top-Werber!',
  sponsor_rank_code: 'Mein Empfehlungscode:',
  sponsor_rank_share: 'Teilen über',
  sponsor_rank_referrer_sng: 'Empfehlung',
  sponsor_rank_referrer_plr: 'Empfehlungen',
  sponsor_super_rank_title_part1: 'Wer wird',
  sponsor_super_rank_title_part2: 'Top-Werber?',
  sponsor_super_rank_text:
    'Werde vom {{date_start}} bis {{date_end}} zum Top-Werber! Bei mehr als {{sponsor_count_up}} Empfehlungen gibt es {{sponsor_win_up}} XP pro Empfehlung',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Nützliche Links',
  toolbox_faq_title: 'FAQ',
  toolbox_faq_description:
    'Hast du ein Problem? Vielleicht findest du die Lösung in den häufigen Fragen!',
  toolbox_contact_title: 'Kontakt',
  toolbox_contact_description: 'Eine Frage, eine Idee, ein Problem? Schreib uns!',
  toolbox_contact_subject_label: 'Betreff',
  toolbox_contact_details_label: 'Details',
  toolbox_contact_help:
    'Willst du lieber reden? Ruf uns an: Montag bis Freitag von 10 bis 17 Uhr (MEZ).',
  toolbox_contact_button: 'Senden',
  toolbox_contact_button_success: 'Zurück',
  toolbox_contact_success_feedback:
    'Deine Nachricht ist bei unserem Team angekommen. Wir melden uns bald bei dir.',
  toolbox_contact_error_feedback: 'Deine Nachricht konnte nicht gesendet werden',

  // Replays of live sessions.
  toolbox_live_session_title: 'Live-Sessions',
  toolbox_live_session_description: 'zum Nachschauen',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: 'Hallo {{name}}, ich bin Brivo! Was kann ich für dich tun?',
  chatbot_placeholder: 'Nachricht schreiben ...',
  chatbot_history_title: 'Liste der Fragen:',
  chatbot_history_details_title: 'Fragen / Antworten:',
  chatbot_history_date: 'Datum:',
  chatbot_history_question: 'Frage:',
  chatbot_history_answer: 'Antwort:',

  // Notification centre.
  notif_view_title: 'Alle deine Mitteilungen',
  notif_view_search_placeholder: 'News suchen ...',
  notif_empty_message: 'Du hast keine Mitteilungen',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Filiale',
  ens_storename_txt_plr: 'Filialen',
  ens_storename_txt_pssf: 'Meine Filiale',
  ens_skills_txt: 'Skill',
  week: 'Woche',
  january: 'Januar',
  february: 'Februar',
  march: 'März',
  april: 'April',
  may: 'Mai',
  june: 'Juni',
  july: 'Juli',
  august: 'August',
  september: 'September',
  october: 'Oktober',
  november: 'November',
  december: 'Dezember',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Ups, da ist etwas schiefgelaufen',
  common_server_error:
    'Es liegt nicht an dir: Unser Server hat ein Problem. Versuch es gleich noch einmal.',
  common_timeout: 'Das hat zu lange gedauert. Versuch es noch einmal.',
  common_logged_out: 'Du wurdest abgemeldet. Melde dich bitte neu an.',
  common_account_open: 'Jetzt ist das Konto von {{name}} ({{store}}) geöffnet',
  common_gone: 'Das gibt es nicht mehr',
  common_no_access: 'Du hast keinen Zugriff auf diese Seite',
  common_answers_kept: 'Deine Antworten sind gespeichert. Sende sie jetzt noch einmal oder später.',
  common_retry: 'Noch einmal',
  common_cancel: 'Abbrechen',
  common_back: 'Zurück',
  common_close: 'Schließen',
  common_clear: 'Leeren',
  common_search: 'Suchen',
  common_select: 'Auswählen ...',
  common_select_country: 'Land wählen',
  common_select_language: 'Sprache wählen ...',
  common_share: 'Teilen',
  common_open_browser: 'Im Browser öffnen',
  common_camera_blocked:
    'Dein Browser blockiert die Kamera. Erlaube sie über das Symbol neben der Adresse und versuch es noch einmal',
  common_like: 'Gefällt mir',
  common_thanks: 'Danke sagen, Bild {{index}}',
  common_edit: 'Bearbeiten',
  common_delete: 'Löschen',
  common_next: 'Weiter',
  common_previous: 'Zurück',
  common_play: 'Abspielen',
  common_pause: 'Pause',
  common_fullscreen: 'Vollbild',
  common_fullscreen_leave: 'Vollbild beenden',
  common_sound_on: 'Ton einschalten',
  common_sound_off: 'Ton ausschalten',
  common_show_password: 'Passwort anzeigen',
  common_hide_password: 'Passwort ausblenden',
  common_rating: '{{value}} von 5',
  common_answer_right: 'Richtige Antwort',
  common_answer_wrong: 'Falsche Antwort',
  common_new_talk: 'Neues Gespräch',
  common_unread: 'Ungelesen',
  common_loading: 'Wird geladen',
  common_more: 'Mehr anzeigen',
  common_less: 'Weniger anzeigen',
  common_no_result: 'Nichts gefunden',
  common_min_letters: 'Gib mindestens {{count}} Buchstaben ein',
  common_sent: 'Gesendet!',
  common_copied: 'Kopiert!',
  common_saved: 'Gespeichert!',
  common_unsaved: 'Deine Änderungen sind noch nicht gespeichert',
  common_discard: 'Verwerfen',
  common_deleted: 'Gelöscht',
  common_undo: 'Rückgängig',
  common_phone_invalid: 'Diese Telefonnummer ist ungültig',
  common_medal_gold: 'Goldmedaille',
  common_medal_silver: 'Silbermedaille',
  common_medal_bronze: 'Bronzemedaille',
};

export default de;
