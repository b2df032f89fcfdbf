/*
 * Holds the Dutch interface texts as one flat object of key and string pairs, with no logic of its
 * own. A reader looks a text up by its key, so the keys are the contract with the rest of the
 * program and the Dutch values are what may be reworded. Many values are templates: names in
 * double braces mark where a value goes, and asterisks, hash signs and line breaks inside some
 * strings mark up the result. The keys also meet the pattern in missing.ts, which matches on their
 * exact spelling to decide which ones a company's dictionary may lack.
 */
import type { Dictionary } from './types';

/**
 * Translate around the double-brace names but keep their spelling, which differs between keys:
 * learning_promotion_period takes date_start and date_end, while toolbox_promo_product_date takes
 * date_start and end_date. Counted texts come in pairs, the second key ending in _plural: for 1
 * the lesson counter reads "1 les", for 3 "3 lessen". Both keys stay even where Dutch has one
 * wording, as with learning_categories_lessons_todo. Some values are fragments of a longer phrase:
 * auth_pseudo_confirm_cgu, auth_registration_cgu, auth_pseudo_confirm_and and
 * auth_pseudo_confirm_charte read in that order as one sentence, so rewording one means rereading
 * all four. Keys with a dot or hyphen need their quotes.
 */
const nl: Dictionary = {
  // Company code.
  auth_code_title: 'Je bedrijfscode',
  auth_code_placeholder: 'Vul je bedrijfscode in',
  auth_code_button: 'Doorgaan',
  auth_code_feedback: 'Sorry, je bedrijfscode klopt niet',
  auth_code_missing: 'Geen bedrijfscode?',
  auth_code_ask: 'Vraag het ons!',
  auth_code_subject: 'Quorvel: ik heb geen bedrijfscode',
  auth_code_body:
    'Hallo,\n\nStuur ons het volgende om je bedrijfscode te krijgen:\n- je voor- en achternaam:\n- je zakelijke e-mailadres:\n- de naam van je bedrijf:\n\nWe sturen je de code zo snel mogelijk.\n\nHet Quorvel-team',
  popup_internet: 'Controleer je internetverbinding',

  // Log-in.
  auth_connection_title: 'Log in',
  auth_connection_email_placeholder: 'Vul je e-mailadres of personeelsnummer in',
  auth_connection_password_placeholder: 'Vul je wachtwoord in',
  auth_connection_button: 'Inloggen',
  auth_connection_missing_password: 'Wachtwoord vergeten?',
  auth_connection_no_account: 'Nog geen account?',
  auth_connection_sign_up: 'Schrijf je in',
  auth_connection_feedback: 'Deze inloggegevens kloppen niet of bestaan niet bij dit bedrijf',

  // Lost password.
  auth_password_title: 'Wachtwoord vergeten?',
  auth_password_description:
    'Vul je e-mailadres in en we sturen je een link om een nieuw wachtwoord te kiezen.',
  auth_password_placeholder: 'Vul je e-mailadres in',
  auth_password_button: 'Versturen',
  auth_password_button_return: 'Terug naar inloggen',
  auth_password_feedback_ok:
    'We hebben je aanvraag ontvangen. Je krijgt zo meteen een e-mail om je wachtwoord te wijzigen.',
  auth_password_feedback_ko: 'Oeps, er ging iets mis... Controleer je e-mailadres',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Volgende stap: {{step}}',
  auth_step_identity: 'je naam',
  auth_step_workplace: 'winkel',
  auth_step_credentials: 'je inloggegevens',
  auth_step_pseudo: 'je gebruikersnaam',
  auth_step_avatar: 'je avatar',
  auth_step_societies: 'Andere bedrijven?',

  // Registration: company, city, store and job.
  auth_society_title: 'Kies je bedrijf',
  auth_society_placeholder: 'Kies je bedrijf',
  auth_society_notfound: 'Mijn bedrijf staat niet in de lijst',
  auth_societies_title: 'Werk je voor andere bedrijven?',
  auth_city_title: 'Kies je stad',
  auth_city_placeholder: 'Kies je stad',
  auth_city_search_placeholder: 'Zoek een stad',
  auth_city_search_error: 'Geen stad gevonden',
  auth_workplace_title: 'Kies je {{company}} en functie',
  auth_store_placeholder: 'Kies je {{company}}',
  auth_job_placeholder: 'Kies je functie',
  auth_sso_langue_title: 'Kies je functie',

  // Registration: name, phone and language.
  auth_identity_title: 'Hoe heet je?',
  auth_identity_firstname_placeholder: 'Voornaam',
  auth_identity_lastname_placeholder: 'Achternaam',
  auth_identity_language: 'Kies een taal:',
  auth_phone_placeholder: 'Je telefoonnummer',

  // Registration: email address and password.
  auth_credentials_title: 'Vul je e-mailadres in en kies een wachtwoord',
  auth_credentials_title_pre_registration: 'Kies je wachtwoord',
  auth_credentials_email_placeholder: 'Je e-mailadres',
  auth_credentials_email_feedback: 'Dit e-mailadres klopt niet of is al in gebruik',
  auth_credentials_password_placeholder: 'Je wachtwoord',
  auth_credentials_password_confirm_placeholder: 'Bevestig je wachtwoord',
  auth_credentials_password_feedback: 'Je wachtwoord moet minstens 6 tekens lang zijn',
  auth_credentials_password_differ: 'De twee wachtwoorden zijn niet gelijk',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Kies je avatar',
  auth_pseudo_title: 'Kies je gebruikersnaam',
  auth_pseudo_placeholder: 'Je gebruikersnaam',
  auth_pseudo_username_feedback: 'Deze gebruikersnaam is al bezet',
  auth_pseudo_register_feedback: 'Oeps, je inschrijving is niet gelukt. Probeer het opnieuw.',
  auth_pseudo_button: 'Inschrijving bevestigen',
  auth_pseudo_button_validate_registration: 'Inschrijving bevestigen',
  auth_pseudo_confirm_cgu: 'Als je op “{{action}}” tikt, ga je akkoord met de',
  auth_registration_cgu: 'gebruiksvoorwaarden',
  auth_pseudo_confirm_and: 'en',
  auth_pseudo_confirm_charte: 'de privacyverklaring van de app',
  auth_pseudo_newsletter: 'Ik wil de nieuwsbrief ontvangen',
  auth_pseudo_newsletter_explain: 'Krijg het laatste nieuws en tips van Quorvel per e-mail.',
  auth_pseudo_emailconfirm_textbold: 'Ontvang de e-mail opnieuw',
  auth_pseudo_emailconfirm_textlight: 'en rond je inschrijving af',

  // Registration: sponsor.
  auth_sponsor_title: 'Heeft iemand je uitgenodigd?',
  auth_sponsor_subtitle: 'Uitgenodigd? Dan verdien je extra XP! Wie heeft je uitgenodigd?',
  auth_sponsor_placeholder: 'Uitnodigingscode',
  auth_sponsor_record: 'Opslaan',
  auth_sponsor_skip: 'Deze stap overslaan',
  auth_sponsor_code_feedback: 'Deze uitnodigingscode klopt niet',

  // Request to add a company.
  auth_formSociety_title: 'Staat je bedrijf er niet bij? Vertel ons alles!',
  auth_formSociety_nameSociety: 'Naam van het bedrijf',
  auth_formSociety_zipSociety: 'Postcode van het bedrijf',
  auth_formSociety_user: 'Je voor- en achternaam',
  auth_formSociety_btSend: 'Versturen',
  auth_formSociety_sent: 'Zodra het bedrijf is toegevoegd, kun je het hier kiezen.',
  auth_input_required: 'Alle velden zijn verplicht',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Wie ben je?',
  auth_multi_connect_description: 'Kies je profiel om in te loggen bij Quorvel',
  auth_multi_connect_empty_list: 'Geen ander account op dit toestel',
  auth_multi_connect_link_description: 'Staat je profiel er niet bij?',
  auth_multi_connect_link: 'Inloggen met een ander account',

  // First launch.
  onboarding_welcome_title: 'Welkom bij Quorvel!',
  onboarding_welcome_button: 'Ontdek de app',
  onboarding_step_1_title: 'Leer',
  onboarding_step_1_description: "Leer je producten kennen met korte lessen, video's en quizzen.",
  onboarding_step_2_title: 'Speel',
  onboarding_step_2_description: "Win medailles, verdien XP en daag je collega's uit in battles.",
  onboarding_step_3_title: 'Klim in de ranglijst',
  onboarding_step_3_description:
    'Breng je winkel naar de top en vier de overwinningen met je team!',
  onboarding_step_button: 'start!',

  // Guided tour of the tabs.
  onboarding_button_understand: 'Begrepen',
  onboarding_bubbles_home_title: 'Home',
  onboarding_bubbles_home_description:
    'Hier vind je je nieuws, je lessen en je uitdaging van de dag.',
  onboarding_bubbles_learning_title: 'Lessen',
  onboarding_bubbles_learning_description:
    'Ontdek al je producten: lees het productblad, bekijk de video en doe de quiz.',
  onboarding_bubbles_learning_description_2:
    'Met elke quiz kun je een bronzen, zilveren of gouden medaille winnen.',
  onboarding_bubbles_battles_title: 'Battles',
  onboarding_bubbles_battles_description:
    'Daag een speler, meerdere spelers of een hele winkel uit en win XP.',
  onboarding_bubbles_ranking_title: 'Ranglijst',
  onboarding_bubbles_ranking_description: 'Kijk op welke plek je staat tussen de spelers.',
  onboarding_bubbles_ranking_description_2: 'Je XP tellen ook mee voor de ranglijst van je winkel.',
  onboarding_bubbles_toolbox_title: 'Toolbox',
  onboarding_bubbles_toolbox_description:
    'Scan of vergelijk producten en vind je acties en handige links.',
  onboarding_bubbles_profile_title: 'Profiel',
  onboarding_bubbles_profile_description: 'Volg je XP, je medailles en je trofeeën.',
  onboarding_bubbles_profile_description_2: 'Hier kun je ook je foto en je instellingen wijzigen.',

  // Picture picker.
  picture_modal_button_camera: 'Foto maken',
  picture_modal_button_library: 'Kies uit mijn galerij',
  picture_modal_authorize_description:
    "Geef toegang tot je foto's en je camera om deze functie te gebruiken",
  picture_modal_authorize_button: 'Toestaan',

  // Internet connection.
  connexion_internet_info: 'Geen internetverbinding.',
  connexion_internet_info_retour: 'Je bent weer online.',

  // Loading and required update.
  loading_app_title: 'Laden…',
  update_app_title: 'Er is een nieuwe versie van de app',
  update_app_button_title: 'Bijwerken',

  // Home: welcome header.
  home_welcome: 'Welkom',
  home_welcome_back: 'Hallo',
  home_level: 'Niv',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: 'Nieuw',
  home_section_banner: 'Nieuws van de dag',
  home_section_bt_seeall: 'Toon alles',
  home_popup_lesson_resume_bt: 'Uit de sectie halen',
  home_banner_info: 'Info',
  home_banner_quiz: 'Quiz',
  home_banner_video: 'Video',
  home_news_tag: 'Nieuw',
  home_news_link: 'Doe de les',
  home_do_lesson: 'doe de les',
  home_replay_quiz: 'Opnieuw',
  home_battle_launch: 'Versturen',
  home_selection_link: 'Meer informatie',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Deze les weghalen',
  home_resume_popup_body:
    'Als je bevestigt, zie je het product **{{product_name}} hier niet meer. Je vindt het terug in de lescatalogus.**',
  home_resume_popup_cancel: 'Annuleren',
  home_resume_popup_remove: 'Weghalen',

  // Home: profile mode.
  home_mode_profile_title: 'Je profiel staat nu op',
  home_mode_public: 'Openbaar',
  home_mode_private: 'Privé',
  home_mode_anonymous: 'Anoniem',
  home_mode_description_public: 'Je kunt het profiel van andere spelers zien...',
  home_mode_description_private: 'Je kunt het profiel van andere spelers niet zien',
  home_mode_description_anonymous: 'Je kunt het profiel van andere spelers niet zien',
  home_mode_link: 'Profiel wijzigen',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: 'e',
  home_challenge_popup_podium_second_third: 'e',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Uitdaging',
  home_bonus_description: 'van de dag',
  home_bonus_of_day_description:
    'Draai aan het rad en verdien een berg punten met de uitdaging van de dag',
  home_bonus_of_day_link: 'Ontdek je uitdaging',
  home_bonus_of_day_wait_titre: 'Je uitdaging is gelukt',
  home_bonus_of_day_wait_bt: 'Kom morgen terug om aan het rad te draaien!',
  home_wheel_bubble_message: 'draai aan het rad',

  // Wheel.
  home_wheel_title_light: 'Uitdaging',
  home_wheel_title_dark: 'van de dag',
  home_wheel_description:
    'Draai één keer per dag aan het rad en ontdek je uitdaging van de dag. Gelukt? Dan verdien je extra XP!',
  home_wheel_instruction_title: 'Neem je de uitdaging aan?',
  home_wheel_instruction_description: 'Je hebt tot middernacht de tijd',
  home_wheel_completed_title: 'Gefeliciteerd!',
  home_wheel_completed_description: 'De uitdaging is gelukt! Morgen wacht er een nieuwe op je.',
  home_wheel_completed_rewards: 'Je hebt gewonnen',

  // Bonus of the day.
  home_bonus_modal_title: 'Bonus van de dag',
  home_bonus_modal_description: 'Verdubbel je XP bij alle lessen van Norvanta!',
  home_bonus_modal_lessons: 'Afgeronde lessen',
  home_bonus_modal_ranking: 'Voorlopige ranglijst',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'Geen producten in deze sectie',
  banner_view_title: 'Ontdek al je nieuws',

  // Question of the day.
  popup_title_daily_question: 'Vraag van de dag',
  popup_subtitle_daily_question: 'Vind het juiste antwoord en win {{xp}} XP!',
  daily_question_won_message: 'Goed zo, je wint {{xp}} XP!',
  daily_question_lost_message: 'Deze keer niet! Morgen wacht er een nieuwe vraag op je.',
  daily_question_get_xp: 'Pak je XP',
  daily_question_try_again: 'Probeer het morgen weer',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Producten',
  learning_categories_lessons_skills: 'Vaardigheden',
  learning_categories_lessons_brands: 'Merken',
  learning_categories_lessons_news: 'Nieuw',
  learning_categories_lessons_all: 'Alle',
  learning_categories_lessons_todo: 'Nog te doen ({{count}})',
  learning_categories_lessons_todo_plural: 'Nog te doen ({{count}})',
  learning_categories_lessons_done: 'Al gedaan ({{count}})',
  learning_categories_lessons_done_plural: 'Al gedaan ({{count}})',
  learning_categories_empty: 'Deze categorie is leeg',
  learning_lessons_empty: 'Geen lessen in deze categorie',
  learning_lessons_empty_filters: 'Geen les gevonden',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} les',
  learning_cards_lesson_counter_plural: '{{count}} lessen',
  learning_cards_product_counter: '{{count}} product',
  learning_cards_product_counter_plural: '{{count}} producten',
  'learning.cards.products_completed': 'afgerond',
  learning_header_promotion: 'actie',

  // Catalogue: search.
  learning_search_placeholder: 'Zoek een product, een merk...',
  learning_search_search: 'zoek',
  learning_search_title: 'in alle producten',
  learning_search_description: 'Begin met het zoeken van een product',
  learning_search_empty: 'Geen product gevonden',

  // Lesson: buttons.
  learning_buttons_video: 'Bekijk de video',
  learning_buttons_reply: 'Bekijk de video opnieuw',
  learning_buttons_quizz: 'Ga naar de quiz',
  learning_buttons_fiche: 'Lees het productblad',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Bijbehorende documenten',
  learning_details_annexes_link: 'Reviews en handige links',
  learning_annexes_title: 'Bijbehorende documenten',
  learning_annexes_empty: 'Geen documenten beschikbaar voor dit product',
  learning_details_resume: 'In het kort',
  learning_details_informations: 'Technische specificaties',
  learning_details_search_search: 'Zoek',
  learning_details_search_title: 'in het productblad',
  learning_details_search_placeholder: 'Zoek een specificatie...',
  taxe_label: 'btw',
  learning_price_astrisk_info: '* Adviesprijs, kan per winkel verschillen.',

  // Lesson: stock in the stores.
  learning_stock_available: 'Op voorraad',
  learning_stock_unavailable: 'Niet op voorraad',
  learning_stock_restocking_yes: 'Binnenkort terug',
  learning_stock_restocking_no: 'Geen levering gepland',
  learning_stock_restocking_unknown: 'Leverdatum onbekend',

  // Lesson: medals and scores.
  learning_details_medals: 'Onze medailles',
  learning_details_average: 'Gemiddelde score van de spelers:',
  learning_details_evarage_score: 'Gemiddelde beoordeling',
  learning_details_statistics_link: 'Bekijk de statistieken van de les',

  // Lesson: likes, pins and shares.
  learning_like: '{{nb}} like',
  learning_like_plural: '{{nb}} likes',
  learning_pin: 'Vastzetten',
  learning_pined: 'Vastgezet',
  learning_share_todo: 'Delen',

  // Reviews.
  learning_details_link_evaluation: 'Bekijk de reviews',
  learning_details_comments_count: '{{count}} reactie',
  learning_details_comments_count_plural: '{{count}} reacties',
  learning_details_score_count: '{{count}} beoordeling',
  learning_details_score_count_plural: '{{count}} beoordelingen',
  learning_comments_title: 'Reviews',
  learning_comments_button: 'Schrijf een review',
  learning_comments_empty: 'Dit product heeft nog geen reacties',
  learning_comments_score_counter: '{{count}} beoordeling',
  learning_comments_score_counter_plural: '{{count}} beoordelingen',
  learning_comments_reply: 'Antwoord van {{company}} aan {{name}}',
  learning_evaluations_title: 'Wat vind je van dit product?',
  learning_evaluations_button: 'Voeg een reactie toe',
  learning_evaluations_title_confirm: 'Schrijf een reactie over dit product',
  learning_evaluations_comment_placeholder: 'Reageer op het product',
  learning_evaluations_button_confirm: 'Plaats je review',
  learning_comments_feedback_create: 'Er ging iets mis bij het versturen van je review',
  survey_evaluation_1: 'Slecht',
  survey_evaluation_2: 'Matig',
  survey_evaluation_3: 'Goed',
  survey_evaluation_4: 'Heel goed',
  survey_evaluation_5: 'Top',

  // Quiz: rules.
  learning_quiz_title: 'Quiz',
  learning_quiz_rules_title: 'De regels op een rij',
  learning_quiz_rules_description: 'Om te slagen heb je een score van minstens 8/10 nodig',
  learning_quiz_rules_first_try: 'Dit is je eerste poging',
  learning_quiz_rules_try_count: 'Dit is je poging nummer {{count}}',
  learning_quiz_rules_button: 'Daar gaan we!',
  learning_quiz_rules_button_save: 'Verder met de quiz',
  learning_quiz_rules_score: 'Score',

  // Quiz: questions.
  learning_quiz_button_validate: 'Bevestig je antwoord',
  learning_quiz_button_next: 'Volgende vraag',
  learning_quiz_button_submit: 'Lever de quiz in',
  learning_quiz_questions_possibilites: '{{count}} juist antwoord',
  learning_quiz_questions_possibilites_plural: '{{count}} juiste antwoorden',
  quiz_explain_dragwords: 'Kies de antwoorden voor de lege plekken in de zin',
  quiz_explain_truefalse: 'Kies het juiste antwoord',

  // Quiz: result.
  learning_quiz_result_title: 'Je score',
  learning_quiz_result_success_title: 'Gefeliciteerd!',
  learning_quiz_result_success_description: 'Je hebt een {{item}} medaille gewonnen!',
  learning_quiz_result_success_retry_description: 'Maar je had al een medaille voor deze quiz',
  learning_quiz_result_gold: 'gouden',
  learning_quiz_result_silver: 'zilveren',
  learning_quiz_result_bronze: 'bronzen',
  learning_quiz_result_defeat_title: 'Oeps...',
  learning_quiz_result_defeat_description: 'Je had niet genoeg juiste antwoorden',
  learning_quiz_result_button_reply_quiz: 'Doe de quiz opnieuw',
  learning_quiz_result_button_reply_video: 'Bekijk de video opnieuw',
  learning_quiz_result_button_share: 'Deel deze les',
  learning_quiz_result_share_description: "Vond je deze les leuk? Deel hem met je collega's!",

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: "Deel deze les met je collega's",
  learning_quiz_share_advise: 'Zoek een collega om deze les naartoe te sturen',
  learning_quiz_share_empty: 'Geen lid beschikbaar om mee te delen',
  learning_quiz_share_button: 'Deel deze les met deze collega',
  learning_quiz_share_button_plural: "Deel deze les met deze {{count}} collega's",
  learning_quiz_share_reset: 'opnieuw',
  'learning_quiz_share_ko-found-members': 'Oeps, met een van de leden kun je niet delen',
  'learning_quiz_share_ko-validation': 'Oeps, er ging iets mis bij het delen',
  learning_quiz_share_error: 'Oeps, delen lukt nu niet',

  // Statistics of a lesson.
  learning_statistics_title_first: 'Statistieken',
  learning_statistics_title_second: 'van de les',
  learning_statistics_card_score_average: 'Gemiddelde score van de spelers',
  learning_statistics_card_completed: 'Speler die de les heeft afgerond',
  learning_statistics_card_completed_plural: 'Spelers die de les hebben afgerond',
  learning_statistics_card_duration: 'Jouw gemiddelde duur / Gemiddelde duur van de spelers',
  learning_statistics_card_score_month: 'Gemiddelde score deze maand',

  // Videos.
  learning_video_button: 'Ga naar de quiz',
  learning_video_nbvue_plr: '{{count}} keer bekeken',
  learning_video_nbvue_zero: 'première!',

  // Promotions.
  learning_promotion_title: 'Acties!',
  learning_promotion_period: 'van {{date_start}} t/m {{date_end}}',
  learning_promotion_price_old: 'Oude prijs',
  learning_promotion_price_new: 'Nieuwe prijs',
  learning_promotion_bonus_back: 'Inruilbonus',
  learning_promotion_insurance: 'Verzekering',
  learning_promotion_seeall: 'Ga naar het product',
  learning_promotion_download: 'Download de pdf',
  learning_promotion_share_pdf: 'Deel de link van de pdf',
  learning_promotion_shareQrcode: 'Deel de actie met een QR-code',
  learning_promotion_odr: 'Cashbackactie',

  // Battles: home.
  battle_home_title: 'BATTLE',
  battle_home_subtitle_sng: 'Er wacht 1 battle op je!',
  battle_home_subtitle_plr: 'Er wachten {{count}} battles op je!',
  battle_home_listpending_bt: 'Toon alles',
  battle_home_categories_all: 'Jouw battles',
  battle_home_categories_won: 'Gewonnen',
  battle_home_categories_lost: 'Verloren',
  battle_home_categories_finish: 'Lopend',
  battle_home_empty_category_all: 'Je hebt geen battles',
  battle_home_empty_category_won: 'Je hebt geen overwinningen',
  battle_home_empty_category_lost: 'Je hebt geen nederlagen',
  battle_home_empty_category_finish: 'Je hebt geen lopende battles',

  // Battles: choice of the mode.
  battle_choices_title: 'Daag een tegenstander uit!',
  battle_choices_simple_battle: 'Daag een speler uit',
  battle_choices_multiple_battle: 'Daag meerdere spelers uit',
  battle_choices_pos: 'Daag een winkel uit',

  // Battles: choice of opponents.
  battle_players_title: 'Start een battle!',
  battle_players_choice_opponent: 'Kies je tegenstander',
  battle_players_choice_opponent_multiple: 'Kies je tegenstanders',
  battle_players_categories_pos: 'Mijn winkel',
  battle_players_categories_store: 'Alle winkels',
  battle_players_search_placeholder_pos: 'Vul een naam of stad in',
  battle_players_random_button: 'Willekeurige tegenstander',
  battle_players_error_random:
    'Sorry, er is geen tegenstander beschikbaar voor een willekeurige battle',
  battle_players_empty_opponents: 'Geen tegenstanders in deze categorie',
  battle_players_multiple_btn_empty: 'Kies je tegenstanders',
  battle_players_multiple_btn: 'Kies {{count}} tegenstander',
  battle_players_multiple_btn_plural: 'Kies {{count}} tegenstanders',

  // Battles: sending a battle.
  battle_challenge_title: 'Daag {{name}} uit',
  battles_challenge_title_multi: 'Daag {{count}} speler uit',
  battles_challenge_title_multi_plural: 'Daag {{count}} spelers uit',
  battle_challenge_button: 'Start de battle!',

  // Battles: incoming request.
  battle_request_title: '{{name}} daagt je uit!',
  battles_request_title_multi: 'Een tegenstander daagt je uit!',
  battles_request_title_multi_plural: '{{count}} tegenstanders dagen je uit!',
  battle_request_time_rest: 'De battle eindigt over',

  // Battles: result.
  battle_selected_title_success: 'Goed gedaan!',
  battle_selected_title_standby: 'Even geduld...',
  battle_selected_title_defeat: 'Jammer...',
  battle_selected_description_success: 'Je hebt deze battle gewonnen van',
  battle_selected_description_standby:
    'Je krijgt de uitslag zodra je tegenstander de vragen ook heeft beantwoord',
  battle_selected_description_defeat: 'Je hebt deze battle verloren van',
  battle_selected_go_back: 'Terug',
  battle_selected_launch_again: 'Daag {{name}} opnieuw uit',
  battle_selected_multi_counter: '{{count}} lid heeft meegedaan',
  battle_selected_multi_counter_plural: '{{count}} leden hebben meegedaan',
  battle_selected_reminder: 'Let op:',
  battle_shop_remind_waiting:
    'Deze battle kost je {{battle_shop_lost}} XP als je verliest en levert je {{battle_shop_win}} XP op als je wint.',
  battle_selected_multi_remind_waiting:
    'In deze battle zet je {{battle_multi_lost}} XP in, maar je krijgt {{battle_multi_win}} XP als je wint!',
  battle_selected_time_before: 'Resterende tijd voor deze battle:',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready':
    'Sorry, je hebt de battle tegen deze tegenstander net opgegeven.',
  'battle-ko-battle-opponents-waiting': 'Je hebt al een lopende battle met deze tegenstander',
  'battle-ko-count': 'Het aantal tegenstanders klopt niet',
  'battle-ko-daily-limit-battle-multiple':
    'Je hebt vandaag meer dan {{count}} battles met meerdere spelers gedaan, wat een energie! Rust even uit en kom morgen terug.',
  'battle-ko-daily-limit-battle-pos':
    'Je hebt vandaag meer dan {{count}} teambattles gedaan, wat een energie! Rust even uit en kom morgen terug.',
  'battle-ko-daily-limit-battle-versus':
    'Je hebt vandaag meer dan {{count}} duels gedaan, wat een energie! Rust even uit en kom morgen terug.',
  'battle-ko-daily-limit-opponent': 'Je hebt je limiet van battles voor vandaag bereikt',
  'battle-ko-failed-create': 'Er ging iets mis bij het aanmaken',
  'battle-ko-no-opponents': 'Er is nu geen tegenstander beschikbaar',
  'battle-ko-opponents': 'Deze tegenstanders kunnen niet meedoen aan een battle',

  // Battles: who cannot play yet.
  battle_unauthorized_title: 'Je hebt nog geen toegang tot de battles',
  battle_unauthorized_description: 'Je profiel is anoniem: je doet niet mee aan de competitie.',
  battle_unauthorized_advice:
    'Om mee te doen aan battles en in de ranglijst te komen, moet je profiel openbaar zijn',
  battle_unauthorized_button: 'Profiel wijzigen',
  battle_unauthorized_lesson_title: 'Je kunt nog niet bij de battles',
  battle_unauthorized_lesson_description: 'Rond minstens 3 lessen af om mee te doen aan een battle',
  battle_unauthorized_lesson_advice: 'Nog even volhouden: je moet nog {{count}} les afronden!',
  battle_unauthorized_lesson_advice_plural:
    'Ga zo door, je hoeft nog maar {{count}} lessen af te ronden!',
  battle_unauthorized_lesson_button: 'Doe de les',
  battle_unauthorized_lesson_button_plural: 'Doe de {{count}} lessen',

  // Battles: cards of players and shops.
  battle_players: ' + nog {{count}}',
  battle_players_level: 'Niveau',
  battle_stats_counter: '{{count}} battle',
  battle_stats_counter_plural: '{{count}} battles',
  battle_shop_membre: '{{count}} lid',
  battle_shop_membre_plural: '{{count}} leden',
  battle_review: 'Je battles met {{name}}',
  battle_review_plural: 'Je battles met {{name}}',
  battle_player_winBattles: '{{count}} battle gewonnen',
  battle_player_winBattles_plural: '{{count}} battles gewonnen',
  battle_player_throwBattles: '{{count}} battle gestart',
  battle_player_throwBattles_plural: '{{count}} battles gestart',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Ranglijst',
  ranking_label: 'Plek',
  ranking_level: 'Niveau {{lvl}}',
  ranking_empty: 'Geen ranglijst beschikbaar',
  ranking_list_void: 'Tot gauw…',
  ranking_banner_btseeall: 'Toon alles',
  ranking_banner_link: 'Bekijk de ranglijst',
  ranking_categories_member: 'Individueel',
  ranking_categories_poss: 'Winkels',
  ranking_categories_current: 'Mijn winkel',
  ranking_first: '1e',
  ranking_second: '2e',
  ranking_third: '3e',
  ranking_archive_title: 'Alle gearchiveerde ranglijsten',
  ranking_archive_current: 'Huidige',
  ranking_archive_archived: 'Gearchiveerd',
  toolbox_generator_details_date_start: 'van',
  toolbox_generator_details_date_end: 't/m',

  // Ranking: filters.
  ranking_filters_title: 'filter',
  ranking_filters_title_2: 'de ranglijst',
  ranking_filters_button: 'Opslaan',
  ranking_categories_product: 'Producten',
  ranking_categories_brand: 'Per merk',
  ranking_categories_year: 'Per jaar',
  ranking_categories_month: 'Per maand',
  ranking_filters_all_f: 'alle {{item}}',
  ranking_filters_product: 'categorieën',
  ranking_filters_brand: 'merken',
  ranking_filter_week: 'Deze week',
  ranking_filter_month: 'Deze maand',
  ranking_filter_year: 'Alle jaren',
  ranking_filter_all_time: 'Alle periodes',
  ranking_filter_all_brand: 'Alle merken',
  ranking_filter_all_categories: 'Alle categorieën',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'Maak je teamuitdagingen',
  teamchallenge_home_titlePlayer: 'Hier vind je al je teamuitdagingen',
  teamchallenge_home_description: 'Bedenk gekke uitdagingen voor je team en beloon hun inzet!',
  teamchallenge_home_createbutton: 'Maak een uitdaging',
  teamchallenge_home_waitingbutton:
    'Zodra de lopende uitdaging voorbij is, kun je een nieuwe maken',
  teamchallenge_home_listinprogress_sng: 'Lopende uitdaging',
  teamchallenge_home_listinprogress_plr: 'Lopende uitdagingen',
  teamchallenge_home_listdone_sng: 'Afgelopen uitdaging',
  teamchallenge_home_listdone_plr: 'Afgelopen uitdagingen',
  teamchallenge_home_listvoid: 'Er is nog geen uitdaging. Maak de eerste!',
  teamchallenge_home_listvoidPlayer: 'Geen uitdaging in zicht!',
  teamchallenge_banner_date:
    'Van **{{day_start}} {{month_start}}** t/m **{{day_end}} {{month_end}}**',
  teamchallenge_banner_author: 'Door **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Kies een doel',
  teamchallenge_step1_description:
    'Maak een megaquiz, of een uitdaging met losse lessen of met alle lessen van een merk of categorie.',
  teamchallenge_step1_button: 'Volgende stap: bepaal waar de uitdaging over gaat',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Kies een of meer categorieën',
  teamchallenge_step2_categories_description:
    'De uitdaging gaat over alle producten van de gekozen categorieën. Wat al gedaan is, telt ook. Alleen medailles tellen mee: brons, zilver en goud.',
  teamchallenge_step2_brands_description:
    'De uitdaging gaat over alle producten van de gekozen merken. Wat al gedaan is, telt ook. Alleen medailles tellen mee: brons, zilver en goud.',
  teamchallenge_step2_quiz_description:
    'De uitdaging is een quiz die je zelf samenstelt met vragen over de producten van Quorvel.',
  teamchallenge_step2_trainings_description:
    'De uitdaging gaat over de lessen van de producten die je kiest. Alleen medailles tellen mee: brons, zilver en goud.',
  teamchallenge_step2_sectioncategories: 'Kies een of meer categorieën',
  teamchallenge_step2_sectionbrands: 'en/of kies een of meer merken',
  teamchallenge_step2_trainings_sectionproducts: 'Kies een of meer producten',
  teamchallenge_step2_trainings_infoproduct:
    "**{{nb_whodid}}/{{nb_size_team}}** collega's hebben de quiz al gedaan",
  teamchallenge_step2_quiz_sectionnumbers: 'Kies het aantal vragen',
  teamchallenge_step2_quiz_btreloads: 'Kies opnieuw vragen',
  teamchallenge_step2_button: 'Volgende stap: stel je uitdaging in',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Stel je uitdaging in',
  teamchallenge_step3_sectiontitle: 'Een titel',
  teamchallenge_step3_sectiontitle_placeholder: 'Geef je uitdaging een titel',
  teamchallenge_step3_sectiondescritpion: 'Een beschrijving',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Vertel iets meer over je uitdaging',
  teamchallenge_step3_sectionduration: 'Een duur in dagen',
  teamchallenge_step3_sectionpicture: 'Kies een afbeelding',
  teamchallenge_step3_sectionpicture_btmore: 'Meer afbeeldingen',
  teamchallenge_step3_sectionpicture_btless: 'Minder afbeeldingen',
  teamchallenge_step3_button: 'Volgende stap: bevestig je uitdaging',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Bevestig je uitdaging',
  teamchallenge_step4_sectiongoal: 'DOEL',
  teamchallenge_step4_sectionparam: 'ONDERWERP',
  teamchallenge_step4_sectionconf: 'INSTELLINGEN',
  teamchallenge_step4_megaQuizInfo: 'Megaquiz - {{nb_question}} vragen',
  teamchallenge_step4_btdelete: 'Verwijder de uitdaging',
  teamchallenge_step4_btdeleteconfirm: 'Ja?',
  teamchallenge_step4_button: 'Volgende stap: verstuur je uitdaging',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Stuur je uitdaging naar je team',
  teamchallenge_step5_sectionmembers: 'Deelnemers ({{nb_members}})',
  teamchallenge_step5_checkallmembers: "Alle collega's doen mee",
  teamchallenge_step5_button: 'Versturen',
  teamchallenge_step6_title: 'Helemaal klaar!',
  teamchallenge_step6_description: 'Je uitdaging is gestart en je team weet het al!',
  teamchallenge_step6_rappeltitle: 'Let op:',
  teamchallenge_step6_rappeltext: 'Deze uitdaging levert geen XP op.\nJij mag je team belonen!',
  teamchallenge_step6_button: 'Begrepen!',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'Teamuitdaging',
  teamchallenge_rank_sectionranking: 'Voorlopige ranglijst',
  teamchallenge_rank_sectionrankingclosed: 'RANGLIJST',
  teamchallenge_rank_empty: 'De ranglijst vult zich snel!',
  teamchallenge_did: 'Lessen gedaan: {{value}}',
  teamchallenge_did_plural: 'Lessen gedaan: {{value}}',
  teamchallenge_rank_scoreMegaQuiz: 'Score: {{value}}/10',
  teamchallenge_rank_score: 'Lessen: {{count_completed}}/{{count_total}}',
  teamchallenge_quiz_rankButton: 'Ga naar de ranglijst',

  // Earlier generator of team challenges.
  toolbox_challenge: 'uitdagingen maken',
  toolbox_challenge_description:
    'De uitdagingen leveren geen XP op. Je kunt wel zelf een prijs bedenken voor het team. Spelers mogen zelf kiezen of ze meedoen.',
  toolbox_challenge_button: 'Maak een teamuitdaging',
  toolbox_challenge_home_empty: 'Geen uitdaging',
  toolbox_challenge_categories_in_progress: 'Lopend',
  toolbox_challenge_categories_done: 'Afgelopen ({{count}})',
  toolbox_challenge_create_button_step_1: 'Volgende stap: bepaal waar de uitdaging over gaat',
  toolbox_challenge_create_button_step_2: 'Volgende stap: bepaal hoelang de uitdaging duurt',
  toolbox_challenge_create_button_step_3: 'Volgende stap: geef je uitdaging een titel',
  toolbox_challenge_create_button_step_4: 'Volgende stap: stuur hem naar je team',
  toolbox_challenge_create_button_step_5: 'Volgende stap: werk je uitdaging uit',
  toolbox_challenge_create_button_step_6: 'Bevestig je uitdaging',
  toolbox_generator_title_goal: 'Kies een soort doel',
  toolbox_generator_title_goal_completed: 'Doel gekozen',
  toolbox_generator_title_perimeter: 'Onderwerp van de uitdaging',
  toolbox_generator_title_perimeter_completed: 'Onderwerp gekozen',
  toolbox_generator_title_duration: 'Bepaal hoelang de uitdaging duurt',
  toolbox_generator_title_duration_completed: 'Duur gekozen',
  toolbox_generator_name: 'Titel',
  toolbox_generator_name_completed: 'Titel',
  toolbox_generator_title_members: 'Deelnemer(s)',
  toolbox_generator_title_members_completed: 'Deelnemer(s)',
  toolbox_generator_title_perimeter_empty: 'Niets om uit te kiezen',
  toolbox_generator_cat_category: 'Categorieën',
  toolbox_generator_cat_brands: 'Merken',
  toolbox_generator_cat_model: 'Producten',
  toolbox_generator_delai_type: 'dagen',
  toolbox_generator_name_placeholder: 'Titel van de uitdaging',
  toolbox_generator_checkbox_members: 'alle leden van de winkel',
  toolbox_generator_empty_members: 'Er zit niemand in je team',
  toolbox_generator_empty_members_search: 'Geen lid gevonden voor je zoekopdracht',
  toolbox_generator_back: 'Terug',
  toolbox_generator_create_title: 'Maak een uitdaging',
  toolbox_generator_create_description: 'Daag je team uit',
  toolbox_generator_details_description: 'Beschrijving',
  toolbox_generator_success_title: 'Helemaal klaar!',
  toolbox_generator_success_description: 'Je uitdaging is gestart',
  toolbox_generator_success_remind: 'Let op:',
  toolbox_generator_success_info: 'Deze uitdaging levert geen XP op.',

  // Manager dashboard.
  DBManager_rubrique_title: 'Volg je team',
  DBManager_tool_title: 'Volg je team',
  DBManager_activity_date: 'Periode: **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}}% \nvan de lessen gedaan',
  DBManager_bockLesson_compare: 'Vorige periode: {{value}}%',
  DBManager_bockQuiz_score: '## {{value}} \ngemiddelde score',
  DBManager_bockQuiz_compare: 'Vorige periode: {{value}}',
  DBManager_graphic_title: 'Activiteit dit jaar',
  DBManager_team_title: 'Het team',
  DBManager_teamActivity_title: 'Activiteit',
  DBManager_user_statut: 'Status: **{{value}}**',
  DBManager_user_activityNo: 'Geen activiteit!',
  DBManager_user_activityAnonymous: 'Activiteit niet beschikbaar',
  DBManager_user_nobody: 'Er zijn geen leden in dit team',

  // Profile: tabs and counters.
  profile_categories_profil: 'Mijn profiel',
  profile_categories_pos: 'Mijn winkel',
  profile_categories_selected_profil: 'Profiel',
  profile_categories_selected_pos: 'Winkel',
  profile_battles_count: '{{count}} battle',
  profile_battles_count_plural: '{{count}} battles',
  profile_members_count: '{{count}} lid',
  profile_members_count_plural: '{{count}} leden',
  profile_lessons_completed: '{{count}} les afgerond',
  profile_lessons_completed_plural: '{{count}} lessen afgerond',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'les afgerond tot nu toe',
  profile_stats_completed_lessons_plural: 'lessen afgerond tot nu toe',
  profile_stats_gold_medals: 'gouden medaille gewonnen tot nu toe',
  profile_stats_gold_medals_plural: 'gouden medailles gewonnen tot nu toe',
  profile_stats_winned_trophies: 'trofee gewonnen tot nu toe',
  profile_stats_winned_trophies_plural: 'trofeeën gewonnen tot nu toe',
  profile_stats_week_xp: 'verdiend deze week',
  profile_stats_week_xp_plural: 'verdiend deze week',
  profile_stats_victory_percent: 'van de battles gewonnen',
  profile_stats_average_lessons: 'gemiddelde score van de lessen deze week',

  // Profile: lessons and members.
  profile_label_lessons: 'Mijn lessen',
  profile_lessons_empty: 'Geen lessen in deze categorie',
  profile_label_members: 'Leden van mijn winkel',
  profile_members_add_delete: 'Teamlid toevoegen of weghalen',

  // Profile: trophies.
  profile_label_trophies: 'Mijn trofee ({{count}})',
  profile_label_trophies_plural: 'Mijn trofeeën ({{count}})',
  profile_label_selected_trophies: 'Trofee ({{count}})',
  profile_label_selected_trophies_plural: 'Trofeeën ({{count}})',
  profile_label_trophies_pos: 'Onze trofeeën ({{count}})',
  profile_label_selected_trophies_pos: 'Hun trofeeën ({{count}})',
  profile_trophies_title: 'Mijn trofeeën',
  profile_trophies_selected_title: 'Trofeeën',
  profile_trophies_pos_title: 'onze trofeeën',
  profile_trophies_selected_pos_title: 'hun trofeeën',
  profile_categories_trophies_win: 'Gewonnen ({{count}})',
  profile_categories_trophies_win_plural: 'Gewonnen ({{count}})',
  profile_categories_trophies_to_win: 'Te winnen',
  profile_trophies_empty: 'Je hebt nog geen trofee gewonnen',
  profile_trophies_selected_empty: '{{name}} heeft nog geen trofee gewonnen',
  profile_trophies_empty_pos: 'Je winkel heeft nog geen trofee gewonnen',
  profile_trophies_selected_empty_pos: 'Deze winkel heeft nog geen trofee gewonnen',
  profile_trophies_see_more: 'Meer bekijken',

  // Profile: private profile and level.
  profile_unauthorized_title: 'Je hebt geen toegang tot het profiel van {{name}}',
  profile_unauthorized_description: 'Het profiel van {{name}} is privé en niet te bekijken',
  profile_level_description:
    'Dit is de titel die bij je niveau hoort. Hij verandert met je XP en je niveau.',
  profile_level_learn_more: 'Meer weten over de titels',

  // Profile: adding and removing a team member.
  profile_manage_add: 'Voeg een lid toe aan het team',
  profile_manage_remove: 'Haal een lid uit het team',
  profile_manage_add_title: 'Voeg een teamlid toe',
  profile_manage_add_login_label: 'E-mail of gebruikers-ID van het nieuwe lid',
  profile_manage_add_message_label: 'Leg uit waarom je dit vraagt',
  profile_manage_remove_title: 'Haal een teamlid weg',
  profile_manage_remove_description:
    'We sturen je aanvraag naar ons team. Iemand neemt zo snel mogelijk contact met je op.',
  profile_manage_remove_search_placeholder: 'Zoek een gebruiker',
  profile_manage_remove_details_placeholder: 'Leg uit waarom je dit vraagt',
  profile_manage_remove_empty: 'Je winkel heeft geen leden, of er is niemand gevonden',
  profile_manage_button: 'Verstuur je aanvraag',
  profile_manage_button_success: 'Gelukt! Terug',
  profile_manage_button_error: 'Fout... probeer opnieuw',

  // Account settings.
  profile_settings_title: 'Accountinstellingen',
  profile_settings_label_firstname: 'Je voornaam',
  profile_settings_label_lastname: 'Je achternaam',
  profile_settings_label_username: 'Je gebruikersnaam',
  profile_settings_label_email: 'Je e-mailadres',
  profile_settings_label_password: 'Je wachtwoord',
  profile_settings_label_language: 'Je taal:',
  profile_phone_label: 'Je telefoonnummer',
  profile_societies_label: 'Bedrijven',
  profile_societies_placeholder: 'Kies een bedrijf',
  profile_settings_mode: 'Je profiel staat nu op',
  profile_settings_modes_public: 'Openbaar',
  profile_settings_modes_private: 'Privé',
  profile_settings_modes_anonymous: 'Anoniem',
  profile_settings_description_public:
    'Je kunt het profiel van andere spelers zien, en zij kunnen jouw profiel, scores en statistieken zien.',
  profile_settings_description_private:
    'Je kunt het profiel van andere spelers niet zien, en zij kunnen jouw profiel, scores en statistieken niet zien.',
  profile_settings_description_anonymous:
    'Je kunt het profiel van andere spelers niet zien, en zij kunnen jouw profiel, scores en statistieken niet zien.',
  profile_settings_switch_mode: 'Zet je profiel op “openbaar” om je tegenstanders te leren kennen!',
  profile_settings_card_notifications: 'Meldingsinstellingen',
  profile_settings_card_notifications_link: 'Wijzig de instellingen',
  profile_settings_card_rules: 'Spelregels',
  profile_settings_card_charte: 'Privacyverklaring',
  profile_settings_card_condition: 'Algemene gebruiksvoorwaarden',
  profile_settings_card_learn_more: 'Meer informatie',
  profile_change_account: 'Wissel van account',
  profile_logout: 'Uitloggen',

  // Account deletion.
  user_delete_explainTitle: 'Aanvraag om mijn account te verwijderen',
  user_delete_explain:
    'Deze aanvraag gaat over **{{value}} dagen** in. Tot die tijd kun je hem annuleren. Daarna kan dat niet meer.',
  user_delete_go: 'Ik wil mijn account verwijderen',
  user_delete_yes: 'Zeker weten?',
  user_delete_inprogressTitle: 'Je account wordt verwijderd',
  user_delete_inprogress:
    'We hebben je aanvraag ontvangen op **{{date_start}}**. Je kunt hem annuleren tot **{{date_end}}**. Daarna heb je geen toegang meer tot de app en worden je gegevens verwijderd vanaf **{{member_delete}}**.',
  user_delete_cancel: 'Tik hier om je aanvraag te annuleren',

  // Notification preferences.
  profile_notifications_title: 'Meldingen',
  profile_notifications_description:
    'Kies waarover je iets wilt horen. Je vindt je nieuws ook op je',
  profile_notifications_dashboard: 'dashboard',
  profile_notifications_category_type: 'Soort meldingen',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Lessen en producten',
  profile_notifications_notif_lesson_new: 'Nieuwe les',
  profile_notifications_notif_product_new: 'Nieuw product',
  profile_notifications_battles: 'Battles',
  profile_notifications_notif_battle: 'Battleverzoek',
  profile_notifications_notif_battle_result: 'Battle-uitslag',
  profile_notifications_live: 'Livesessies',
  profile_notifications_notif_live_comming: 'Binnenkort een nieuwe livesessie',
  profile_notifications_notif_live: 'Start van een livesessie',
  profile_notifications_trophies: 'Trofeeën',
  profile_notifications_notif_trophy: 'Trofee gewonnen',
  profile_notifications_toolbox: 'Toolbox',
  profile_notifications_notif_trainer_quiz: 'Nieuw formulier',
  profile_notifications_challenge: 'Uitdaging',
  profile_notifications_notif_challenge_month: 'Uitdaging van de maand',
  profile_notifications_notif_challenge_pos: 'Teamuitdaging',
  profile_notifications_notif_challenge_day: 'Uitdaging van de dag',
  profile_notifications_button: 'Wijzigingen opslaan',
  profile_notifications_button_success: 'Gelukt! Terug',
  profile_notifications_button_error: 'Fout... probeer opnieuw',

  // Game rules.
  profile_rules_title: 'Spelregels',
  profile_rules_description: 'Ontdek hier precies hoe de app werkt',
  profile_rules_fail: 'Er ging iets mis... De spelregels zijn nu niet beschikbaar',

  // Linked accounts.
  profil_accountAll: 'Al mijn profielen',
  profil_accountAdd: 'Account toevoegen',
  profil_accountDelete: 'Verwijderen',
  profil_accountDeleteConfirm: 'Ja?',

  // Toolbox: tools.
  toolbox_title: 'Je toolbox',
  toolbox_sponsor: 'Uitnodigingen',
  toolbox_scan: 'Scan een product',
  toolbox_comparator: 'Vergelijker',
  toolbox_promo: 'Lopende acties',
  toolbox_forms: 'Formulieren',
  toolbox_teamchallenge_title: 'Uitdagingen maken',
  toolbox_link: 'Reviews en handige links',
  toolbox_faq: 'FAQ',
  toolbox_contact: 'Contact',
  toolbox_app: 'App',

  // Product scan.
  scan_title: 'Scan',
  scan_description: 'Scan een product om het productblad te vinden',
  scan_permission: 'Geef de app toegang tot je camera om te scannen',
  scan_authorize: 'Toestaan',
  scan_not_found: 'Sorry, dit product staat niet in onze catalogus',
  scan_button: 'Scan opnieuw',
  scan_button_again: 'Scan opnieuw',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Productvergelijker',
  toolbox_comparator_product: 'Product {{index}}',
  toolbox_comparator_placeholder: 'Vul een model of merk in',
  toolbox_comparator_button_search: 'Vergelijk deze producten',
  toolbox_comparator_no_match: 'Deze twee producten hebben geen gegevens gemeen',
  comparator_impossible_compare: 'Deze producten kun je niet vergelijken',
  comparator_scan_not_found: 'Sorry, je scan heeft geen product gevonden',

  // Products in promotion.
  toolbox_promo_empty: 'Geen acties op dit moment',
  toolbox_promo_product_date: 'van **{{date_start}}** t/m **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Formulieren',
  toolbox_forms_button: 'Maak een link naar een formulier',
  toolbox_forms_empty: 'Geen formulieren beschikbaar',
  toolbox_forms_by: 'door: {{creator}}',
  toolbox_forms_created_at: 'gemaakt op {{date}}',
  toolbox_forms_create_title: 'Maak een link naar een formulier',
  toolbox_forms_create_name_label: 'Vul de naam van het formulier in',
  toolbox_forms_create_name_placeholder: 'Naam van het formulier',
  toolbox_forms_create_link_label: 'Vul de link van het formulier in ',
  toolbox_forms_create_user_label: 'Kies de deelnemers',
  toolbox_forms_create_user_placeholder: 'Vul een naam of gebruikersnaam in',
  toolbox_forms_create_all_members: 'Alle leden van mijn winkel',
  toolbox_forms_create_members_empty: 'Geen leden in deze categorie',
  toolbox_forms_create_categories_pos: 'Mijn winkel',
  toolbox_forms_create_categories_all: 'Alle winkels',
  toolbox_forms_create_button: 'Maak het formulier',
  toolbox_forms_create_button_goback: 'Terug',
  toolbox_forms_create_available_success: 'Je formulier is gemaakt',
  toolbox_forms_create_available_error: 'Er ging iets mis bij het maken van je formulier',
  toolbox_forms_details_title: 'Open het formulier',
  toolbox_forms_trash_confirm: 'Ja?',

  // Sponsorship.
  sponsor_rank_title_part1: 'Nodig',
  sponsor_rank_title_part2: "je collega's uit",
  sponsor_rank_subtitle:
    "Verdien XP met elke uitnodiging. Hoe meer collega's je uitnodigt, hoe meer XP je verdient: word Superambassadeur!",
  sponsor_rank_code: 'Mijn uitnodigingscode:',
  sponsor_rank_share: 'Delen via',
  sponsor_rank_referrer_sng: 'uitnodiging',
  sponsor_rank_referrer_plr: 'uitnodigingen',
  sponsor_super_rank_title_part1: 'Wie wordt',
  sponsor_super_rank_title_part2: 'ambassadeur?',
  sponsor_super_rank_text:
    'Word Superambassadeur van {{date_start}} t/m {{date_end}}! Boven {{sponsor_count_up}} uitnodigingen verdien je {{sponsor_win_up}} XP per uitnodiging',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Handige links',
  toolbox_faq_title: 'FAQ',
  toolbox_faq_description:
    'Heb je een probleem? Misschien staat de oplossing bij deze veelgestelde vragen!',
  toolbox_contact_title: 'Contact',
  toolbox_contact_description: 'Een vraag, een idee, een probleem? Schrijf ons!',
  toolbox_contact_subject_label: 'Onderwerp',
  toolbox_contact_details_label: 'Details',
  toolbox_contact_help:
    'Liever bellen? We zijn bereikbaar van maandag t/m vrijdag, van 10 tot 17 uur.',
  toolbox_contact_button: 'Versturen',
  toolbox_contact_button_success: 'Terug',
  toolbox_contact_success_feedback: 'We hebben je bericht ontvangen en antwoorden snel.',
  toolbox_contact_error_feedback: 'Er ging iets mis bij het versturen van je bericht',

  // Replays of live sessions.
  toolbox_live_session_title: 'Livesessies',
  toolbox_live_session_description: 'terugkijken',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: 'Hoi {{name}}, ik ben Brivo! Wat kan ik voor je doen?',
  chatbot_placeholder: 'Typ een bericht...',
  chatbot_history_title: 'Lijst met vragen:',
  chatbot_history_details_title: 'Vragen / Antwoorden:',
  chatbot_history_date: 'Datum:',
  chatbot_history_question: 'Vraag:',
  chatbot_history_answer: 'Antwoord:',

  // Notification centre.
  notif_view_title: 'Bekijk al je meldingen',
  notif_view_search_placeholder: 'Zoek nieuws...',
  notif_empty_message: 'Je hebt geen meldingen',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Winkel',
  ens_storename_txt_plr: 'Winkels',
  ens_storename_txt_pssf: 'Mijn winkel',
  ens_skills_txt: 'Vaardigheid',
  week: 'Week',
  january: 'Januari',
  february: 'Februari',
  march: 'Maart',
  april: 'April',
  may: 'Mei',
  june: 'Juni',
  july: 'Juli',
  august: 'Augustus',
  september: 'September',
  october: 'Oktober',
  november: 'November',
  december: 'December',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Oeps, er ging iets mis',
  common_server_error:
    'Het ligt niet aan jou: onze server heeft een probleem. Probeer het zo nog eens.',
  common_timeout: 'Dat duurde te lang. Probeer het opnieuw.',
  common_logged_out: 'Je bent uitgelogd. Log opnieuw in.',
  common_account_open: 'Nu is het account van {{name}} ({{store}}) geopend',
  common_gone: 'Dit is niet meer beschikbaar',
  common_no_access: 'Je hebt geen toegang tot deze pagina',
  common_answers_kept: 'Je antwoorden zijn bewaard. Verstuur ze nu opnieuw, of later.',
  common_retry: 'Opnieuw proberen',
  common_cancel: 'Annuleren',
  common_back: 'Terug',
  common_close: 'Sluiten',
  common_clear: 'Wissen',
  common_search: 'Zoeken',
  common_select: 'Kies...',
  common_select_country: 'Kies een land',
  common_select_language: 'Kies een taal...',
  common_share: 'Delen',
  common_open_browser: 'Openen in de browser',
  common_camera_blocked:
    'Je browser blokkeert de camera. Sta die toe via het pictogram naast het adres en probeer het opnieuw',
  common_like: 'Leuk',
  common_thanks: 'Bedanken, plaatje {{index}}',
  common_edit: 'Bewerken',
  common_delete: 'Verwijderen',
  common_next: 'Volgende',
  common_previous: 'Vorige',
  common_play: 'Afspelen',
  common_pause: 'Pauzeren',
  common_fullscreen: 'Volledig scherm',
  common_fullscreen_leave: 'Volledig scherm sluiten',
  common_sound_on: 'Geluid aan',
  common_sound_off: 'Geluid uit',
  common_show_password: 'Wachtwoord tonen',
  common_hide_password: 'Wachtwoord verbergen',
  common_rating: '{{value}} van 5',
  common_answer_right: 'Goed antwoord',
  common_answer_wrong: 'Fout antwoord',
  common_new_talk: 'Nieuw gesprek',
  common_unread: 'Ongelezen',
  common_loading: 'Laden',
  common_more: 'Meer tonen',
  common_less: 'Minder tonen',
  common_no_result: 'Niets gevonden',
  common_min_letters: 'Typ minstens {{count}} letters',
  common_sent: 'Verstuurd!',
  common_copied: 'Gekopieerd!',
  common_saved: 'Opgeslagen!',
  common_unsaved: 'Je wijzigingen zijn nog niet opgeslagen',
  common_discard: 'Weggooien',
  common_deleted: 'Verwijderd',
  common_undo: 'Ongedaan maken',
  common_phone_invalid: 'Dit telefoonnummer is niet geldig',
  common_medal_gold: 'Gouden medaille',
  common_medal_silver: 'Zilveren medaille',
  common_medal_bronze: 'Bronzen medaille',
};

/**
 * Renaming a key here can change how mayBeMissing answers for it, because that pattern is anchored
 * at both ends and tests the whole key. For example, common_retry matches through its prefix and
 * battle_player_winBattles_plural through the optional ending, whereas battle_players and week do
 * not match. A new key that company dictionaries may lack therefore needs a matching entry in the
 * pattern, unless it falls under a prefix already there, such as common_ or chatbot_.
 */
export default nl;
