/*
 * Supplies the Italian wording of a training and quiz app as one flat table from text key to
 * string, running from company code and log-in through lessons, battles, rankings and team
 * challenges to the shared button labels. Nothing is computed here: the object is built once when
 * the module loads and handed out as the default export. Many strings are templates whose
 * double-brace names are left for the code that displays them to fill. Others are sentence
 * fragments that only read properly beside a number, a name or another entry, so wording has to be
 * judged together with its neighbours.
 */
import type { Dictionary } from './types';

/**
 * Keep keys and double-brace names exactly as they are when rewording, since only the Italian
 * around them is free to change. Counted texts come in pairs, the plural under the same key plus
 * _plural, or as _sng and _plr: with count 3, learning_cards_lesson_counter_plural reads "3
 * lezioni". Fragments must agree in gender with their partner: "tutte le {{item}}" with item
 * "marche" gives "tutte le marche", so a masculine noun would break it. Asterisks, hash signs and
 * \n inside values are part of the text. Keys containing a dot or hyphen need their quotes, and a
 * repeated key is a compile error.
 */
const it: Dictionary = {
  // Company code.
  auth_code_title: 'Il tuo codice aziendale',
  auth_code_placeholder: 'Inserisci il codice aziendale',
  auth_code_button: 'Continua',
  auth_code_feedback: 'Ci dispiace, il codice aziendale non è valido',
  auth_code_missing: 'Non hai un codice aziendale?',
  auth_code_ask: 'Chiedilo a noi!',
  auth_code_subject: 'Quorvel: non ho un codice aziendale',
  auth_code_body:
    'Ciao,\n\nper ricevere il codice aziendale, inviaci:\n- nome e cognome:\n- email di lavoro:\n- nome della tua azienda:\n\nTi risponderemo con il codice il prima possibile.\n\nIl team di Quorvel',
  popup_internet: 'Controlla la connessione a internet',

  // Log-in.
  auth_connection_title: 'Accedi',
  auth_connection_email_placeholder: "Inserisci l'email o il numero di matricola",
  auth_connection_password_placeholder: 'Inserisci la password',
  auth_connection_button: 'Accedi',
  auth_connection_missing_password: 'Hai dimenticato la password?',
  auth_connection_no_account: 'Non hai ancora un account?',
  auth_connection_sign_up: 'Iscriviti',
  auth_connection_feedback: 'Utente errato o inesistente per questa azienda',

  // Lost password.
  auth_password_title: 'Hai dimenticato la password?',
  auth_password_description:
    'Inserisci la tua email e ti invieremo un link per sceglierne una nuova.',
  auth_password_placeholder: 'Inserisci la tua email',
  auth_password_button: 'Invia',
  auth_password_button_return: "Torna all'accesso",
  auth_password_feedback_ok:
    "Abbiamo ricevuto la tua richiesta. A breve riceverai un'email per reimpostare la password.",
  auth_password_feedback_ko: 'Ops, qualcosa è andato storto... Controlla la tua email',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Avanti: {{step}}',
  auth_step_identity: 'il tuo nome',
  auth_step_workplace: 'negozio',
  auth_step_credentials: 'i tuoi dati di accesso',
  auth_step_pseudo: 'il tuo nome utente',
  auth_step_avatar: 'il tuo avatar',
  auth_step_societies: 'Altre aziende?',

  // Registration: company, city, store and job.
  auth_society_title: 'Scegli la tua azienda',
  auth_society_placeholder: 'Scegli la tua azienda',
  auth_society_notfound: "La mia azienda non è nell'elenco",
  auth_societies_title: 'Lavori per altre aziende?',
  auth_city_title: 'Scegli la tua città',
  auth_city_placeholder: 'Scegli la tua città',
  auth_city_search_placeholder: 'Cerca una città',
  auth_city_search_error: 'Nessuna città corrisponde alla ricerca',
  auth_workplace_title: 'Scegli {{company}} e ruolo',
  auth_store_placeholder: 'Scegli {{company}}',
  auth_job_placeholder: 'Scegli il tuo ruolo',
  auth_sso_langue_title: 'Scegli il tuo ruolo',

  // Registration: name, phone and language.
  auth_identity_title: 'Come ti chiami?',
  auth_identity_firstname_placeholder: 'Nome',
  auth_identity_lastname_placeholder: 'Cognome',
  auth_identity_language: 'Scegli una lingua:',
  auth_phone_placeholder: 'Il tuo telefono',

  // Registration: email address and password.
  auth_credentials_title: "Inserisci l'email e scegli una password",
  auth_credentials_title_pre_registration: 'Scegli la password',
  auth_credentials_email_placeholder: 'La tua email',
  auth_credentials_email_feedback: 'Questa email non è valida o è già in uso',
  auth_credentials_password_placeholder: 'La tua password',
  auth_credentials_password_confirm_placeholder: 'Conferma la password',
  auth_credentials_password_feedback: 'La password deve avere almeno 6 caratteri',
  auth_credentials_password_differ: 'Le due password non coincidono',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Scegli il tuo avatar',
  auth_pseudo_title: 'Scegli il tuo nome utente',
  auth_pseudo_placeholder: 'Il tuo nome utente',
  auth_pseudo_username_feedback: 'Questo nome utente è già in uso',
  auth_pseudo_register_feedback: "Ops, l'iscrizione non è riuscita. Riprova.",
  auth_pseudo_button: "Conferma l'iscrizione",
  auth_pseudo_button_validate_registration: "Conferma l'iscrizione",
  auth_pseudo_confirm_cgu: 'Toccando “{{action}}” accetti i',
  auth_registration_cgu: "termini d'uso",
  auth_pseudo_confirm_and: 'e',
  auth_pseudo_confirm_charte: "l'informativa sulla privacy dell'app",
  auth_pseudo_newsletter: 'Iscrivimi alla newsletter',
  auth_pseudo_newsletter_explain: 'Ricevi via email le novità e i consigli di Quorvel.',
  auth_pseudo_emailconfirm_textbold: "Ricevi di nuovo l'email",
  auth_pseudo_emailconfirm_textlight: "e completa l'iscrizione",

  // Registration: sponsor.
  auth_sponsor_title: 'Ti ha invitato qualcuno?',
  auth_sponsor_subtitle: 'Con un invito guadagni XP extra! Chi ti ha invitato?',
  auth_sponsor_placeholder: 'Codice invito',
  auth_sponsor_record: 'Salva',
  auth_sponsor_skip: 'Salta questo passaggio',
  auth_sponsor_code_feedback: 'Questo codice invito non è valido',

  // Request to add a company.
  auth_formSociety_title: "La tua azienda non c'è? Raccontaci tutto!",
  auth_formSociety_nameSociety: "Nome dell'azienda",
  auth_formSociety_zipSociety: "CAP dell'azienda",
  auth_formSociety_user: 'Il tuo nome e cognome',
  auth_formSociety_btSend: 'Invia',
  auth_formSociety_sent: "Appena l'azienda sarà aggiunta, potrai sceglierla qui.",
  auth_input_required: 'Tutti i campi sono obbligatori',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Chi sei?',
  auth_multi_connect_description: 'Scegli il tuo profilo per entrare in Quorvel',
  auth_multi_connect_empty_list: 'Nessun altro account su questo dispositivo',
  auth_multi_connect_link_description: 'Non vedi il tuo profilo?',
  auth_multi_connect_link: 'Accedi con un altro account',

  // First launch.
  onboarding_welcome_title: 'Ti diamo il benvenuto su Quorvel!',
  onboarding_welcome_button: "Scopri l'app",
  onboarding_step_1_title: 'Impara',
  onboarding_step_1_description: 'Scopri i tuoi prodotti con lezioni brevi, video e quiz.',
  onboarding_step_2_title: 'Gioca',
  onboarding_step_2_description: 'Vinci medaglie, guadagna XP e sfida i colleghi in battaglia.',
  onboarding_step_3_title: 'Scala la classifica',
  onboarding_step_3_description:
    'Porta il tuo negozio in cima e festeggia le vittorie con la squadra!',
  onboarding_step_button: 'si parte!',

  // Guided tour of the tabs.
  onboarding_button_understand: 'Ho capito',
  onboarding_bubbles_home_title: 'Home',
  onboarding_bubbles_home_description:
    'Qui trovi le tue novità, le tue lezioni e la sfida del giorno.',
  onboarding_bubbles_learning_title: 'Lezioni',
  onboarding_bubbles_learning_description:
    'Scopri tutti i prodotti: leggi la scheda, guarda il video e fai il quiz.',
  onboarding_bubbles_learning_description_2:
    "Ogni quiz può farti vincere una medaglia di bronzo, d'argento o d'oro.",
  onboarding_bubbles_battles_title: 'Battaglie',
  onboarding_bubbles_battles_description:
    'Sfida un giocatore, più giocatori o un intero negozio e vinci XP.',
  onboarding_bubbles_ranking_title: 'Classifica',
  onboarding_bubbles_ranking_description: 'Scopri la tua posizione tra i giocatori.',
  onboarding_bubbles_ranking_description_2:
    'I tuoi XP contano anche per la classifica del tuo negozio.',
  onboarding_bubbles_toolbox_title: 'Strumenti',
  onboarding_bubbles_toolbox_description:
    'Scansiona o confronta i prodotti e trova offerte e link utili.',
  onboarding_bubbles_profile_title: 'Profilo',
  onboarding_bubbles_profile_description: 'Segui i tuoi XP, le tue medaglie e i tuoi trofei.',
  onboarding_bubbles_profile_description_2: 'Qui puoi cambiare anche la foto e le impostazioni.',

  // Picture picker.
  picture_modal_button_camera: 'Scatta una foto',
  picture_modal_button_library: 'Scegli dalla galleria',
  picture_modal_authorize_description:
    "Per usare questa funzione, consenti l'accesso alle foto e alla fotocamera",
  picture_modal_authorize_button: 'Consenti',

  // Internet connection.
  connexion_internet_info: 'Connessione a internet assente.',
  connexion_internet_info_retour: 'Sei di nuovo online.',

  // Loading and required update.
  loading_app_title: 'Caricamento…',
  update_app_title: "È disponibile una nuova versione dell'app",
  update_app_button_title: 'Aggiorna',

  // Home: welcome header.
  home_welcome: 'Ciao',
  home_welcome_back: 'Ciao',
  home_level: 'Liv',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: 'Novità',
  home_section_banner: 'Notizia del giorno',
  home_section_bt_seeall: 'Vedi tutto',
  home_popup_lesson_resume_bt: 'Rimuovi dalla sezione',
  home_banner_info: 'Info',
  home_banner_quiz: 'Quiz',
  home_banner_video: 'Video',
  home_news_tag: 'Novità',
  home_news_link: 'Fai la lezione',
  home_do_lesson: 'falla ora',
  home_replay_quiz: 'Rifai',
  home_battle_launch: 'Invia',
  home_selection_link: 'Scopri di più',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Rimuovi questa lezione',
  home_resume_popup_body:
    'Se confermi, il prodotto **{{product_name}} non apparirà più qui. Lo ritroverai nel catalogo di formazione.**',
  home_resume_popup_cancel: 'Annulla',
  home_resume_popup_remove: 'Rimuovi',

  // Home: profile mode.
  home_mode_profile_title: 'Il tuo profilo ora è in modalità',
  home_mode_public: 'Pubblico',
  home_mode_private: 'Privato',
  home_mode_anonymous: 'Anonimo',
  home_mode_description_public: 'Puoi vedere il profilo degli altri giocatori...',
  home_mode_description_private: 'Non puoi vedere il profilo degli altri giocatori',
  home_mode_description_anonymous: 'Non puoi vedere il profilo degli altri giocatori',
  home_mode_link: 'Modifica il profilo',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: 'º',
  home_challenge_popup_podium_second_third: 'º',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Sfida',
  home_bonus_description: 'del giorno',
  home_bonus_of_day_description:
    'Gira la ruota e guadagna un sacco di punti con la sfida del giorno',
  home_bonus_of_day_link: 'Scopri la tua sfida',
  home_bonus_of_day_wait_titre: 'Hai superato la tua sfida',
  home_bonus_of_day_wait_bt: 'Torna domani a girare la ruota!',
  home_wheel_bubble_message: 'gira la ruota',

  // Wheel.
  home_wheel_title_light: 'Sfida',
  home_wheel_title_dark: 'del giorno',
  home_wheel_description:
    'Una volta al giorno, gira la ruota e scopri la sfida del giorno. Superala e guadagna XP extra!',
  home_wheel_instruction_title: 'Accetti la sfida?',
  home_wheel_instruction_description: 'Hai tempo fino a mezzanotte per superarla',
  home_wheel_completed_title: 'Complimenti!',
  home_wheel_completed_description: "Hai superato la sfida! Domani te ne aspetta un'altra.",
  home_wheel_completed_rewards: 'Hai vinto',

  // Bonus of the day.
  home_bonus_modal_title: 'Bonus del giorno',
  home_bonus_modal_description: 'Raddoppia i tuoi XP su tutte le lezioni Norvanta!',
  home_bonus_modal_lessons: 'Lezioni completate',
  home_bonus_modal_ranking: 'Classifica provvisoria',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'Nessun prodotto in questa sezione',
  banner_view_title: 'Scopri tutte le tue novità',

  // Question of the day.
  popup_title_daily_question: 'Domanda del giorno',
  popup_subtitle_daily_question: 'Trova la risposta giusta e vinci {{xp}} XP!',
  daily_question_won_message: 'Ottimo, vinci {{xp}} XP!',
  daily_question_lost_message: 'Questa volta no! Domani ti aspetta una nuova domanda.',
  daily_question_get_xp: 'Prendi gli XP',
  daily_question_try_again: 'Riprova domani',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Prodotti',
  learning_categories_lessons_skills: 'Competenze',
  learning_categories_lessons_brands: 'Marche',
  learning_categories_lessons_news: 'Novità',
  learning_categories_lessons_all: 'Tutte',
  learning_categories_lessons_todo: 'Lezione da fare ({{count}})',
  learning_categories_lessons_todo_plural: 'Lezioni da fare ({{count}})',
  learning_categories_lessons_done: 'Lezione fatta ({{count}})',
  learning_categories_lessons_done_plural: 'Lezioni fatte ({{count}})',
  learning_categories_empty: 'Questa categoria è vuota',
  learning_lessons_empty: 'Nessuna lezione in questa categoria',
  learning_lessons_empty_filters: 'Nessuna lezione corrisponde alla ricerca',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} lezione',
  learning_cards_lesson_counter_plural: '{{count}} lezioni',
  learning_cards_product_counter: '{{count}} prodotto',
  learning_cards_product_counter_plural: '{{count}} prodotti',
  'learning.cards.products_completed': 'completato',
  learning_header_promotion: 'offerta',

  // Catalogue: search.
  learning_search_placeholder: 'Cerca un prodotto, una marca...',
  learning_search_search: 'cerca',
  learning_search_title: 'tra i prodotti',
  learning_search_description: 'Inizia a cercare un prodotto',
  learning_search_empty: 'Nessun prodotto corrisponde alla ricerca',

  // Lesson: buttons.
  learning_buttons_video: 'Guarda il video',
  learning_buttons_reply: 'Riguarda il video',
  learning_buttons_quizz: 'Vai al quiz',
  learning_buttons_fiche: 'Leggi la scheda prodotto',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Documenti correlati',
  learning_details_annexes_link: 'Recensioni e link utili',
  learning_annexes_title: 'Documenti correlati',
  learning_annexes_empty: 'Nessuna risorsa disponibile per questo prodotto',
  learning_details_resume: 'In breve',
  learning_details_informations: 'Caratteristiche tecniche',
  learning_details_search_search: 'Cerca',
  learning_details_search_title: 'nella scheda tecnica',
  learning_details_search_placeholder: 'Cerca una caratteristica...',
  taxe_label: 'IVA',
  learning_price_astrisk_info: '* Prezzo consigliato, può variare da negozio a negozio.',

  // Lesson: stock in the stores.
  learning_stock_available: 'Disponibile',
  learning_stock_unavailable: 'Non disponibile',
  learning_stock_restocking_yes: 'In arrivo',
  learning_stock_restocking_no: 'Nessun arrivo previsto',
  learning_stock_restocking_unknown: 'Data di arrivo sconosciuta',

  // Lesson: medals and scores.
  learning_details_medals: 'Le nostre medaglie',
  learning_details_average: 'Punteggio medio dei giocatori:',
  learning_details_evarage_score: 'Voto medio',
  learning_details_statistics_link: 'Vedi le statistiche della lezione',

  // Lesson: likes, pins and shares.
  learning_like: '{{nb}} Mi piace',
  learning_like_plural: '{{nb}} Mi piace',
  learning_pin: 'Fissa',
  learning_pined: 'Fissata',
  learning_share_todo: 'Condividi',

  // Reviews.
  learning_details_link_evaluation: 'Vedi le recensioni',
  learning_details_comments_count: '{{count}} commento',
  learning_details_comments_count_plural: '{{count}} commenti',
  learning_details_score_count: '{{count}} voto',
  learning_details_score_count_plural: '{{count}} voti',
  learning_comments_title: 'Recensioni',
  learning_comments_button: 'Lascia una recensione',
  learning_comments_empty: 'Questo prodotto non ha ancora commenti',
  learning_comments_score_counter: '{{count}} voto',
  learning_comments_score_counter_plural: '{{count}} voti',
  learning_comments_reply: 'Risposta di {{company}} a {{name}}',
  learning_evaluations_title: 'Che ne pensi di questo prodotto?',
  learning_evaluations_button: 'Aggiungi un commento',
  learning_evaluations_title_confirm: 'Lascia un commento su questo prodotto',
  learning_evaluations_comment_placeholder: 'Commenta il prodotto',
  learning_evaluations_button_confirm: 'Pubblica la recensione',
  learning_comments_feedback_create: "Si è verificato un errore durante l'invio della recensione",
  survey_evaluation_1: 'Scarso',
  survey_evaluation_2: 'Sufficiente',
  survey_evaluation_3: 'Buono',
  survey_evaluation_4: 'Molto buono',
  survey_evaluation_5: 'Eccellente',

  // Quiz: rules.
  learning_quiz_title: 'Quiz',
  learning_quiz_rules_title: 'Le regole in breve',
  learning_quiz_rules_description: 'Per superare questo quiz ti serve un punteggio di almeno 8/10',
  learning_quiz_rules_first_try: 'Questo è il tuo primo tentativo',
  learning_quiz_rules_try_count: 'Questo è il tuo tentativo numero {{count}}',
  learning_quiz_rules_button: 'Si parte!',
  learning_quiz_rules_button_save: 'Riprendi il quiz',
  learning_quiz_rules_score: 'Punteggio',

  // Quiz: questions.
  learning_quiz_button_validate: 'Conferma la risposta',
  learning_quiz_button_next: 'Prossima domanda',
  learning_quiz_button_submit: 'Conferma il quiz',
  learning_quiz_questions_possibilites: '{{count}} risposta giusta',
  learning_quiz_questions_possibilites_plural: '{{count}} risposte giuste',
  quiz_explain_dragwords: 'Scegli le risposte che completano la frase',
  quiz_explain_truefalse: 'Scegli la risposta giusta',

  // Quiz: result.
  learning_quiz_result_title: 'Il tuo punteggio',
  learning_quiz_result_success_title: 'Complimenti!',
  learning_quiz_result_success_description: 'Hai appena vinto una medaglia {{item}}!',
  learning_quiz_result_success_retry_description: 'Ma avevi già vinto una medaglia con questo quiz',
  learning_quiz_result_gold: "d'oro",
  learning_quiz_result_silver: "d'argento",
  learning_quiz_result_bronze: 'di bronzo',
  learning_quiz_result_defeat_title: 'Ops...',
  learning_quiz_result_defeat_description: 'Non hai dato abbastanza risposte giuste',
  learning_quiz_result_button_reply_quiz: 'Rifai il quiz',
  learning_quiz_result_button_reply_video: 'Riguarda il video',
  learning_quiz_result_button_share: 'Condividi questa lezione',
  learning_quiz_result_share_description:
    'Ti è piaciuta questa lezione? Condividila con i colleghi!',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'Condividi questa lezione con i colleghi',
  learning_quiz_share_advise: 'Cerca un collega a cui inviare questa lezione',
  learning_quiz_share_empty: 'Nessun membro disponibile per la condivisione',
  learning_quiz_share_button: 'Condividi questa lezione con questo collega',
  learning_quiz_share_button_plural: 'Condividi questa lezione con questi {{count}} colleghi',
  learning_quiz_share_reset: 'riprova',
  'learning_quiz_share_ko-found-members': 'Ops, un membro non è disponibile per la condivisione',
  'learning_quiz_share_ko-validation': 'Ops, si è verificato un errore durante la condivisione',
  learning_quiz_share_error: 'Ops, la condivisione non funziona',

  // Statistics of a lesson.
  learning_statistics_title_first: 'Statistiche',
  learning_statistics_title_second: 'della lezione',
  learning_statistics_card_score_average: 'Punteggio medio dei giocatori',
  learning_statistics_card_completed: 'Giocatore che ha completato la lezione',
  learning_statistics_card_completed_plural: 'Giocatori che hanno completato la lezione',
  learning_statistics_card_duration: 'La tua durata media / Durata media dei giocatori',
  learning_statistics_card_score_month: 'Punteggio medio questo mese',

  // Videos.
  learning_video_button: 'Vai al quiz',
  learning_video_nbvue_plr: '{{count}} visual.',
  learning_video_nbvue_zero: 'prima visione!',

  // Promotions.
  learning_promotion_title: 'Offerte!',
  learning_promotion_period: 'dal {{date_start}} al {{date_end}}',
  learning_promotion_price_old: 'Vecchio prezzo',
  learning_promotion_price_new: 'Nuovo prezzo',
  learning_promotion_bonus_back: 'Bonus usato',
  learning_promotion_insurance: 'Assicurazione',
  learning_promotion_seeall: 'Vai al prodotto',
  learning_promotion_download: 'Scarica il PDF',
  learning_promotion_share_pdf: 'Condividi il link del PDF',
  learning_promotion_shareQrcode: "Condividi l'offerta con un codice QR",
  learning_promotion_odr: 'Offerta di rimborso',

  // Battles: home.
  battle_home_title: 'BATTAGLIA',
  battle_home_subtitle_sng: '1 battaglia ti aspetta!',
  battle_home_subtitle_plr: '{{count}} battaglie ti aspettano!',
  battle_home_listpending_bt: 'Vedi tutto',
  battle_home_categories_all: 'Le tue battaglie',
  battle_home_categories_won: 'Vittorie',
  battle_home_categories_lost: 'Sconfitte',
  battle_home_categories_finish: 'In attesa',
  battle_home_empty_category_all: 'Non hai nessuna battaglia',
  battle_home_empty_category_won: 'Non hai nessuna vittoria',
  battle_home_empty_category_lost: 'Non hai nessuna sconfitta',
  battle_home_empty_category_finish: 'Non hai nessuna battaglia in attesa',

  // Battles: choice of the mode.
  battle_choices_title: 'Sfida un avversario!',
  battle_choices_simple_battle: 'Sfida un giocatore',
  battle_choices_multiple_battle: 'Sfida più giocatori',
  battle_choices_pos: 'Sfida un negozio',

  // Battles: choice of opponents.
  battle_players_title: 'Lancia una battaglia!',
  battle_players_choice_opponent: 'Scegli il tuo avversario',
  battle_players_choice_opponent_multiple: 'Scegli i tuoi avversari',
  battle_players_categories_pos: 'Il mio negozio',
  battle_players_categories_store: 'Tutti i negozi',
  battle_players_search_placeholder_pos: 'Inserisci un nome o una città',
  battle_players_random_button: 'Avversario casuale',
  battle_players_error_random:
    'Ci dispiace, nessun avversario è disponibile per una battaglia casuale',
  battle_players_empty_opponents: 'Nessun avversario in questa categoria',
  battle_players_multiple_btn_empty: 'Scegli i tuoi avversari',
  battle_players_multiple_btn: 'Scegli {{count}} avversario',
  battle_players_multiple_btn_plural: 'Scegli {{count}} avversari',

  // Battles: sending a battle.
  battle_challenge_title: 'Sfida {{name}}',
  battles_challenge_title_multi: 'Sfida {{count}} giocatore',
  battles_challenge_title_multi_plural: 'Sfida {{count}} giocatori',
  battle_challenge_button: 'Lancia la battaglia!',

  // Battles: incoming request.
  battle_request_title: '{{name}} ti sfida!',
  battles_request_title_multi: 'Un avversario ti sfida!',
  battles_request_title_multi_plural: '{{count}} avversari ti sfidano!',
  battle_request_time_rest: 'La battaglia finisce tra',

  // Battles: result.
  battle_selected_title_success: 'Ben fatto!',
  battle_selected_title_standby: "Un po' di pazienza...",
  battle_selected_title_defeat: 'Peccato...',
  battle_selected_description_success: 'Hai vinto questa battaglia contro',
  battle_selected_description_standby:
    'Vedrai i risultati appena anche il tuo avversario avrà risposto alle domande',
  battle_selected_description_defeat: 'Hai perso questa battaglia contro',
  battle_selected_go_back: 'Indietro',
  battle_selected_launch_again: 'Sfida di nuovo {{name}}',
  battle_selected_multi_counter: '{{count}} membro ha partecipato',
  battle_selected_multi_counter_plural: '{{count}} membri hanno partecipato',
  battle_selected_reminder: 'Ricorda:',
  battle_shop_remind_waiting:
    'Partecipare a questa battaglia ti costerà {{battle_shop_lost}} XP se perdi e ti farà guadagnare {{battle_shop_win}} XP se vinci.',
  battle_selected_multi_remind_waiting:
    'In questa battaglia rischi {{battle_multi_lost}} XP se perdi, ma guadagni {{battle_multi_win}} XP se vinci!',
  battle_selected_time_before: 'Tempo rimasto prima della fine di questa battaglia:',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready':
    'Ci dispiace, hai appena abbandonato la battaglia contro questo avversario.',
  'battle-ko-battle-opponents-waiting': 'Hai già una battaglia in corso con questo avversario',
  'battle-ko-count': 'Il numero di avversari non è valido',
  'battle-ko-daily-limit-battle-multiple':
    "Oggi hai fatto più di {{count}} battaglie multiple, che energia! Riposati un po' e torna domani.",
  'battle-ko-daily-limit-battle-pos':
    "Oggi hai fatto più di {{count}} battaglie di squadra, che energia! Riposati un po' e torna domani.",
  'battle-ko-daily-limit-battle-versus':
    "Oggi hai fatto più di {{count}} duelli, che energia! Riposati un po' e torna domani.",
  'battle-ko-daily-limit-opponent': 'Hai raggiunto il limite di battaglie per oggi',
  'battle-ko-failed-create': 'Si è verificato un errore durante la creazione',
  'battle-ko-no-opponents': 'Nessun avversario disponibile al momento',
  'battle-ko-opponents': 'Questi avversari non possono partecipare a una battaglia',

  // Battles: who cannot play yet.
  battle_unauthorized_title: 'Non hai ancora accesso alle battaglie',
  battle_unauthorized_description: 'Il tuo profilo è anonimo: non partecipi alla competizione.',
  battle_unauthorized_advice:
    'Per partecipare alle battaglie ed entrare in classifica, il tuo profilo deve essere pubblico',
  battle_unauthorized_button: 'Modifica il profilo',
  battle_unauthorized_lesson_title: 'Non puoi ancora accedere alle battaglie',
  battle_unauthorized_lesson_description:
    'Completa almeno 3 lezioni per partecipare a una battaglia',
  battle_unauthorized_lesson_advice:
    'Ancora un piccolo sforzo: ti resta {{count}} lezione da completare!',
  battle_unauthorized_lesson_advice_plural:
    'Continua così, ti restano solo {{count}} lezioni da completare!',
  battle_unauthorized_lesson_button: 'Fai la lezione',
  battle_unauthorized_lesson_button_plural: 'Fai le {{count}} lezioni',

  // Battles: cards of players and shops.
  battle_players: ' + {{count}} in gara',
  battle_players_level: 'Livello',
  battle_stats_counter: '{{count}} battaglia',
  battle_stats_counter_plural: '{{count}} battaglie',
  battle_shop_membre: '{{count}} membro',
  battle_shop_membre_plural: '{{count}} membri',
  battle_review: 'Le tue battaglie con {{name}}',
  battle_review_plural: 'Le tue battaglie con {{name}}',
  battle_player_winBattles: '{{count}} battaglia vinta',
  battle_player_winBattles_plural: '{{count}} battaglie vinte',
  battle_player_throwBattles: '{{count}} battaglia lanciata',
  battle_player_throwBattles_plural: '{{count}} battaglie lanciate',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Classifica',
  ranking_label: 'Posizione',
  ranking_level: 'Livello {{lvl}}',
  ranking_empty: 'Nessuna classifica disponibile',
  ranking_list_void: 'A presto…',
  ranking_banner_btseeall: 'Vedi tutto',
  ranking_banner_link: 'Vedi la classifica',
  ranking_categories_member: 'Individuale',
  ranking_categories_poss: 'Negozi',
  ranking_categories_current: 'Il mio negozio',
  ranking_first: '1º',
  ranking_second: '2º',
  ranking_third: '3º',
  ranking_archive_title: 'Tutte le classifiche archiviate',
  ranking_archive_current: 'Attuale',
  ranking_archive_archived: 'Archiviate',
  toolbox_generator_details_date_start: 'dal',
  toolbox_generator_details_date_end: 'al',

  // Ranking: filters.
  ranking_filters_title: 'filtra',
  ranking_filters_title_2: 'la classifica',
  ranking_filters_button: 'Salva',
  ranking_categories_product: 'Prodotti',
  ranking_categories_brand: 'Per marca',
  ranking_categories_year: 'Per anno',
  ranking_categories_month: 'Per mese',
  ranking_filters_all_f: 'tutte le {{item}}',
  ranking_filters_product: 'categorie',
  ranking_filters_brand: 'marche',
  ranking_filter_week: 'Questa settimana',
  ranking_filter_month: 'Questo mese',
  ranking_filter_year: 'Tutti gli anni',
  ranking_filter_all_time: 'Tutti i periodi',
  ranking_filter_all_brand: 'Tutte le marche',
  ranking_filter_all_categories: 'Tutte le categorie',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'Crea le tue sfide di squadra',
  teamchallenge_home_titlePlayer: 'Trova qui tutte le tue sfide di squadra',
  teamchallenge_home_description:
    'Proponi sfide pazzesche alla tua squadra e premia il suo impegno!',
  teamchallenge_home_createbutton: 'Crea una sfida',
  teamchallenge_home_waitingbutton: "Quando la sfida in corso sarà finita, potrai crearne un'altra",
  teamchallenge_home_listinprogress_sng: 'Sfida in corso',
  teamchallenge_home_listinprogress_plr: 'Sfide in corso',
  teamchallenge_home_listdone_sng: 'Sfida conclusa',
  teamchallenge_home_listdone_plr: 'Sfide concluse',
  teamchallenge_home_listvoid: "Per ora non c'è nessuna sfida. Crea la prima!",
  teamchallenge_home_listvoidPlayer: 'Nessuna sfida in vista!',
  teamchallenge_banner_date:
    'Dal **{{day_start}} {{month_start}}** al **{{day_end}} {{month_end}}**',
  teamchallenge_banner_author: 'Di **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Scegli un obiettivo',
  teamchallenge_step1_description:
    'Crea un mega quiz, oppure una sfida su singole lezioni o su tutte quelle di una marca o di una categoria.',
  teamchallenge_step1_button: "Avanti: definisci l'ambito della sfida",

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Scegli una o più categorie',
  teamchallenge_step2_categories_description:
    'La sfida comprende tutti i prodotti delle categorie scelte. Tiene conto dei prodotti già fatti e contano solo le medaglie: bronzo, argento e oro.',
  teamchallenge_step2_brands_description:
    'La sfida comprende tutti i prodotti delle marche scelte. Tiene conto dei prodotti già fatti e contano solo le medaglie: bronzo, argento e oro.',
  teamchallenge_step2_quiz_description:
    'La sfida è un quiz che prepari tu con domande sui prodotti di Quorvel.',
  teamchallenge_step2_trainings_description:
    'La sfida comprende le lezioni dei prodotti che scegli. Contano solo le medaglie: bronzo, argento e oro.',
  teamchallenge_step2_sectioncategories: 'Scegli una o più categorie',
  teamchallenge_step2_sectionbrands: 'e/o scegli una o più marche',
  teamchallenge_step2_trainings_sectionproducts: 'Scegli uno o più prodotti',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}** colleghi hanno già fatto il quiz',
  teamchallenge_step2_quiz_sectionnumbers: 'Scegli il numero di domande',
  teamchallenge_step2_quiz_btreloads: 'Estrai altre domande',
  teamchallenge_step2_button: 'Avanti: configura la tua sfida',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Configura la tua sfida',
  teamchallenge_step3_sectiontitle: 'Un titolo',
  teamchallenge_step3_sectiontitle_placeholder: 'Dai un titolo alla tua sfida',
  teamchallenge_step3_sectiondescritpion: 'Una descrizione',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Racconta qualcosa in più sulla tua sfida',
  teamchallenge_step3_sectionduration: 'Una durata in giorni',
  teamchallenge_step3_sectionpicture: "Scegli un'illustrazione",
  teamchallenge_step3_sectionpicture_btmore: 'Più illustrazioni',
  teamchallenge_step3_sectionpicture_btless: 'Meno illustrazioni',
  teamchallenge_step3_button: 'Avanti: conferma la tua sfida',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Conferma la tua sfida',
  teamchallenge_step4_sectiongoal: 'OBIETTIVO',
  teamchallenge_step4_sectionparam: 'AMBITO',
  teamchallenge_step4_sectionconf: 'CONFIGURAZIONE',
  teamchallenge_step4_megaQuizInfo: 'Mega quiz - {{nb_question}} domande',
  teamchallenge_step4_btdelete: 'Elimina la sfida',
  teamchallenge_step4_btdeleteconfirm: 'Sì?',
  teamchallenge_step4_button: 'Avanti: invia la tua sfida',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Invia la sfida alla tua squadra',
  teamchallenge_step5_sectionmembers: 'Partecipanti ({{nb_members}})',
  teamchallenge_step5_checkallmembers: 'Partecipano tutti i colleghi',
  teamchallenge_step5_button: 'Invia',
  teamchallenge_step6_title: 'Tutto pronto!',
  teamchallenge_step6_description: 'La tua sfida è partita e la tua squadra lo sa già!',
  teamchallenge_step6_rappeltitle: 'Ricorda:',
  teamchallenge_step6_rappeltext: 'Questa sfida non dà XP.\nTocca a te premiare la tua squadra!',
  teamchallenge_step6_button: 'Ho capito!',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'Sfida di squadra',
  teamchallenge_rank_sectionranking: 'Classifica provvisoria',
  teamchallenge_rank_sectionrankingclosed: 'CLASSIFICA',
  teamchallenge_rank_empty: 'La classifica si riempirà presto!',
  teamchallenge_did: 'Lezioni fatte: {{value}}',
  teamchallenge_did_plural: 'Lezioni fatte: {{value}}',
  teamchallenge_rank_scoreMegaQuiz: 'Punteggio: {{value}}/10',
  teamchallenge_rank_score: 'Lezioni: {{count_completed}}/{{count_total}}',
  teamchallenge_quiz_rankButton: 'Vai alla classifica',

  // Earlier generator of team challenges.
  toolbox_challenge: 'generatore di sfide',
  toolbox_challenge_description:
    'Le sfide create non danno XP. Puoi però mettere in palio un premio nella squadra. I giocatori sono liberi di partecipare o no.',
  toolbox_challenge_button: 'Crea una sfida di squadra',
  toolbox_challenge_home_empty: 'Nessuna sfida',
  toolbox_challenge_categories_in_progress: 'In corso',
  toolbox_challenge_categories_done: 'Concluse ({{count}})',
  toolbox_challenge_create_button_step_1: "Avanti: definisci l'ambito della sfida",
  toolbox_challenge_create_button_step_2: 'Avanti: definisci la durata della sfida',
  toolbox_challenge_create_button_step_3: 'Avanti: dai un titolo alla tua sfida',
  toolbox_challenge_create_button_step_4: 'Avanti: invia alla tua squadra',
  toolbox_challenge_create_button_step_5: 'Avanti: precisa la tua sfida',
  toolbox_challenge_create_button_step_6: 'Conferma la tua sfida',
  toolbox_generator_title_goal: 'Scegli un tipo di obiettivo',
  toolbox_generator_title_goal_completed: 'Obiettivo scelto',
  toolbox_generator_title_perimeter: 'Ambito della sfida',
  toolbox_generator_title_perimeter_completed: 'Ambito scelto',
  toolbox_generator_title_duration: 'Definisci la durata della sfida',
  toolbox_generator_title_duration_completed: 'Scadenza scelta',
  toolbox_generator_name: 'Titolo',
  toolbox_generator_name_completed: 'Titolo',
  toolbox_generator_title_members: 'Partecipante/i',
  toolbox_generator_title_members_completed: 'Partecipante/i',
  toolbox_generator_title_perimeter_empty: 'Niente da scegliere',
  toolbox_generator_cat_category: 'Categorie',
  toolbox_generator_cat_brands: 'Marche',
  toolbox_generator_cat_model: 'Prodotti',
  toolbox_generator_delai_type: 'giorni',
  toolbox_generator_name_placeholder: 'Titolo della sfida',
  toolbox_generator_checkbox_members: 'tutti i membri del negozio',
  toolbox_generator_empty_members: "Non c'è nessuno nella tua squadra",
  toolbox_generator_empty_members_search: 'Nessun membro corrisponde alla tua ricerca',
  toolbox_generator_back: 'Indietro',
  toolbox_generator_create_title: 'Crea una sfida',
  toolbox_generator_create_description: 'Sfida la tua squadra',
  toolbox_generator_details_description: 'Descrizione',
  toolbox_generator_success_title: 'Tutto pronto!',
  toolbox_generator_success_description: 'La tua sfida è partita',
  toolbox_generator_success_remind: 'Ricorda:',
  toolbox_generator_success_info: 'Questa sfida non dà XP.',

  // Manager dashboard.
  DBManager_rubrique_title: 'La tua squadra',
  DBManager_tool_title: 'La tua squadra',
  DBManager_activity_date: 'Periodo: **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}}% \ndi lezioni fatte',
  DBManager_bockLesson_compare: 'Periodo precedente: {{value}}%',
  DBManager_bockQuiz_score: '## {{value}} \ndi punteggio medio',
  DBManager_bockQuiz_compare: 'Periodo precedente: {{value}}',
  DBManager_graphic_title: "Attività di quest'anno",
  DBManager_team_title: 'La squadra',
  DBManager_teamActivity_title: 'Attività',
  DBManager_user_statut: 'Stato: **{{value}}**',
  DBManager_user_activityNo: 'Nessuna attività!',
  DBManager_user_activityAnonymous: 'Attività non disponibile',
  DBManager_user_nobody: 'Non ci sono membri in questa squadra',

  // Profile: tabs and counters.
  profile_categories_profil: 'Il mio profilo',
  profile_categories_pos: 'Il mio negozio',
  profile_categories_selected_profil: 'Il suo profilo',
  profile_categories_selected_pos: 'Il suo negozio',
  profile_battles_count: '{{count}} battaglia',
  profile_battles_count_plural: '{{count}} battaglie',
  profile_members_count: '{{count}} membro',
  profile_members_count_plural: '{{count}} membri',
  profile_lessons_completed: '{{count}} lezione completata',
  profile_lessons_completed_plural: '{{count}} lezioni completate',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'lezione completata finora',
  profile_stats_completed_lessons_plural: 'lezioni completate finora',
  profile_stats_gold_medals: "medaglia d'oro vinta finora",
  profile_stats_gold_medals_plural: "medaglie d'oro vinte finora",
  profile_stats_winned_trophies: 'trofeo vinto finora',
  profile_stats_winned_trophies_plural: 'trofei vinti finora',
  profile_stats_week_xp: 'guadagnato questa settimana',
  profile_stats_week_xp_plural: 'guadagnati questa settimana',
  profile_stats_victory_percent: 'di vittorie nelle battaglie',
  profile_stats_average_lessons: 'di punteggio medio nelle lezioni questa settimana',

  // Profile: lessons and members.
  profile_label_lessons: 'Le mie lezioni',
  profile_lessons_empty: 'Nessuna lezione in questa categoria',
  profile_label_members: 'Membri del mio negozio',
  profile_members_add_delete: 'Aggiungi o rimuovi un membro',

  // Profile: trophies.
  profile_label_trophies: 'Il mio trofeo ({{count}})',
  profile_label_trophies_plural: 'I miei trofei ({{count}})',
  profile_label_selected_trophies: 'Il suo trofeo ({{count}})',
  profile_label_selected_trophies_plural: 'I suoi trofei ({{count}})',
  profile_label_trophies_pos: 'I nostri trofei ({{count}})',
  profile_label_selected_trophies_pos: 'I loro trofei ({{count}})',
  profile_trophies_title: 'I miei trofei',
  profile_trophies_selected_title: 'I suoi trofei',
  profile_trophies_pos_title: 'i nostri trofei',
  profile_trophies_selected_pos_title: 'i loro trofei',
  profile_categories_trophies_win: 'Vinto ({{count}})',
  profile_categories_trophies_win_plural: 'Vinti ({{count}})',
  profile_categories_trophies_to_win: 'Da vincere',
  profile_trophies_empty: 'Non hai ancora vinto un trofeo',
  profile_trophies_selected_empty: '{{name}} non ha ancora vinto un trofeo',
  profile_trophies_empty_pos: 'Il tuo negozio non ha ancora vinto un trofeo',
  profile_trophies_selected_empty_pos: 'Il suo negozio non ha ancora vinto un trofeo',
  profile_trophies_see_more: 'Vedi altro',

  // Profile: private profile and level.
  profile_unauthorized_title: 'Non hai accesso al profilo di {{name}}',
  profile_unauthorized_description: 'Il profilo di {{name}} è privato e non si può vedere',
  profile_level_description:
    'Questo è il titolo del tuo livello. Cambia in base ai tuoi XP e al tuo livello.',
  profile_level_learn_more: 'Scopri di più sui vari titoli',

  // Profile: adding and removing a team member.
  profile_manage_add: 'Aggiungi un membro alla squadra',
  profile_manage_remove: 'Rimuovi un membro dalla squadra',
  profile_manage_add_title: 'Aggiungi un membro alla squadra',
  profile_manage_add_login_label: 'Email o ID utente del nuovo membro',
  profile_manage_add_message_label: 'Spiega il motivo della richiesta',
  profile_manage_remove_title: 'Rimuovi un membro dalla squadra',
  profile_manage_remove_description:
    'Invieremo la tua richiesta al nostro team e qualcuno ti contatterà il prima possibile.',
  profile_manage_remove_search_placeholder: 'Cerca un utente',
  profile_manage_remove_details_placeholder: 'Spiega il motivo della richiesta',
  profile_manage_remove_empty: 'Il tuo negozio non ha membri o nessuno corrisponde alla ricerca',
  profile_manage_button: 'Invia la richiesta',
  profile_manage_button_success: 'Fatto! Torna indietro',
  profile_manage_button_error: 'Errore... riprova',

  // Account settings.
  profile_settings_title: 'Impostazioni account',
  profile_settings_label_firstname: 'Il tuo nome',
  profile_settings_label_lastname: 'Il tuo cognome',
  profile_settings_label_username: 'Il tuo nome utente',
  profile_settings_label_email: 'La tua email',
  profile_settings_label_password: 'La tua password',
  profile_settings_label_language: 'La tua lingua:',
  profile_phone_label: 'Il tuo telefono',
  profile_societies_label: 'Aziende',
  profile_societies_placeholder: "Scegli un'azienda",
  profile_settings_mode: 'Il tuo profilo ora è in modalità',
  profile_settings_modes_public: 'Pubblico',
  profile_settings_modes_private: 'Privato',
  profile_settings_modes_anonymous: 'Anonimo',
  profile_settings_description_public:
    'Puoi vedere il profilo degli altri giocatori, e loro possono vedere il tuo profilo, i tuoi punteggi e le tue statistiche.',
  profile_settings_description_private:
    'Non puoi vedere il profilo degli altri giocatori, e loro non possono vedere il tuo profilo, i tuoi punteggi e le tue statistiche.',
  profile_settings_description_anonymous:
    'Non puoi vedere il profilo degli altri giocatori, e loro non possono vedere il tuo profilo, i tuoi punteggi e le tue statistiche.',
  profile_settings_switch_mode:
    'Imposta il tuo profilo su “pubblico” per conoscere i tuoi avversari!',
  profile_settings_card_notifications: 'Impostazioni notifiche',
  profile_settings_card_notifications_link: 'Cambia le impostazioni',
  profile_settings_card_rules: 'Regole del gioco',
  profile_settings_card_charte: 'Informativa sulla privacy',
  profile_settings_card_condition: "Condizioni generali d'uso",
  profile_settings_card_learn_more: 'Scopri di più',
  profile_change_account: 'Cambia account',
  profile_logout: 'Esci',

  // Account deletion.
  user_delete_explainTitle: 'Richiesta di eliminazione del mio account',
  user_delete_explain:
    'La richiesta avrà effetto tra **{{value}} giorni**. In questo periodo puoi annullarla. Dopo non sarà più possibile.',
  user_delete_go: 'Voglio eliminare il mio account',
  user_delete_yes: 'Confermi?',
  user_delete_inprogressTitle: 'Eliminazione in corso',
  user_delete_inprogress:
    "Abbiamo ricevuto la tua richiesta il **{{date_start}}**. Puoi annullarla fino al **{{date_end}}**. Dopo questa data non potrai più accedere all'applicazione e i tuoi dati saranno eliminati a partire dal **{{member_delete}}**.",
  user_delete_cancel: 'Tocca qui per annullare la richiesta',

  // Notification preferences.
  profile_notifications_title: 'Impostazioni notifiche',
  profile_notifications_description:
    'Scegli di cosa vuoi essere al corrente. Trovi le tue novità anche nella tua',
  profile_notifications_dashboard: 'dashboard',
  profile_notifications_category_type: 'Tipo di notifiche',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Lezioni e prodotti',
  profile_notifications_notif_lesson_new: 'Nuova lezione',
  profile_notifications_notif_product_new: 'Nuovo prodotto',
  profile_notifications_battles: 'Battaglie',
  profile_notifications_notif_battle: 'Richiesta di battaglia',
  profile_notifications_notif_battle_result: 'Risultato della battaglia',
  profile_notifications_live: 'Dirette',
  profile_notifications_notif_live_comming: 'Nuova diretta in arrivo',
  profile_notifications_notif_live: 'Inizio di una diretta',
  profile_notifications_trophies: 'Trofei',
  profile_notifications_notif_trophy: 'Trofeo vinto',
  profile_notifications_toolbox: 'Strumenti',
  profile_notifications_notif_trainer_quiz: 'Nuovo modulo',
  profile_notifications_challenge: 'Sfida',
  profile_notifications_notif_challenge_month: 'Sfida del mese',
  profile_notifications_notif_challenge_pos: 'Sfida di squadra',
  profile_notifications_notif_challenge_day: 'Sfida del giorno',
  profile_notifications_button: 'Salva le modifiche',
  profile_notifications_button_success: 'Fatto! Torna indietro',
  profile_notifications_button_error: 'Errore... riprova',

  // Game rules.
  profile_rules_title: 'Regole del gioco',
  profile_rules_description: "Scopri qui in dettaglio come funziona l'app",
  profile_rules_fail:
    'Si è verificato un errore... Le regole del gioco non sono disponibili al momento',

  // Linked accounts.
  profil_accountAll: 'Tutti i miei profili',
  profil_accountAdd: 'Aggiungi un account',
  profil_accountDelete: 'Elimina',
  profil_accountDeleteConfirm: 'Sì?',

  // Toolbox: tools.
  toolbox_title: 'I tuoi strumenti',
  toolbox_sponsor: 'Inviti',
  toolbox_scan: 'Scansiona un prodotto',
  toolbox_comparator: 'Confronto',
  toolbox_promo: 'Offerte in corso',
  toolbox_forms: 'Moduli',
  toolbox_teamchallenge_title: 'Generatore di sfide',
  toolbox_link: 'Recensioni e link utili',
  toolbox_faq: 'FAQ',
  toolbox_contact: 'Contatti',
  toolbox_app: 'App',

  // Product scan.
  scan_title: 'Scansione',
  scan_description: 'Scansiona un prodotto per trovare la sua scheda tecnica',
  scan_permission: "Per usare la scansione, consenti all'app l'accesso alla fotocamera",
  scan_authorize: 'Consenti',
  scan_not_found: 'Ci dispiace, questo prodotto non è nel nostro catalogo',
  scan_button: 'Scansiona di nuovo',
  scan_button_again: 'Scansiona di nuovo',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Confronto prodotti',
  toolbox_comparator_product: 'Prodotto {{index}}',
  toolbox_comparator_placeholder: 'Inserisci modello o marca',
  toolbox_comparator_button_search: 'Confronta questi prodotti',
  toolbox_comparator_no_match: 'Nessuna informazione in comune tra questi due prodotti',
  comparator_impossible_compare: 'Non è possibile confrontare questi prodotti',
  comparator_scan_not_found: 'Ci dispiace, la scansione non ha trovato nessun prodotto',

  // Products in promotion.
  toolbox_promo_empty: 'Nessuna offerta al momento',
  toolbox_promo_product_date: 'dal **{{date_start}}** al **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Moduli',
  toolbox_forms_button: 'Crea un link a un modulo',
  toolbox_forms_empty: 'Nessun modulo disponibile',
  toolbox_forms_by: 'da: {{creator}}',
  toolbox_forms_created_at: 'creato il {{date}}',
  toolbox_forms_create_title: 'Crea un link a un modulo',
  toolbox_forms_create_name_label: 'Inserisci il nome del modulo',
  toolbox_forms_create_name_placeholder: 'Nome del modulo',
  toolbox_forms_create_link_label: 'Inserisci il link del modulo ',
  toolbox_forms_create_user_label: 'Scegli i partecipanti',
  toolbox_forms_create_user_placeholder: 'Inserisci un nome o un nome utente',
  toolbox_forms_create_all_members: 'Tutti i membri del mio negozio',
  toolbox_forms_create_members_empty: 'Nessun membro in questa categoria',
  toolbox_forms_create_categories_pos: 'Il mio negozio',
  toolbox_forms_create_categories_all: 'Tutti i negozi',
  toolbox_forms_create_button: 'Crea il modulo',
  toolbox_forms_create_button_goback: 'Indietro',
  toolbox_forms_create_available_success: 'Il tuo modulo è stato creato',
  toolbox_forms_create_available_error: 'Si è verificato un errore durante la creazione del modulo',
  toolbox_forms_details_title: 'Apri il modulo',
  toolbox_forms_trash_confirm: 'Sì?',

  // Sponsorship.
  sponsor_rank_title_part1: 'Invita',
  sponsor_rank_title_part2: 'i tuoi colleghi',
  sponsor_rank_subtitle:
    'Guadagna XP a ogni invito. Più colleghi inviti, più XP guadagni: diventa Super Ambassador!',
  sponsor_rank_code: 'Il mio codice invito:',
  sponsor_rank_share: 'Condividi tramite',
  sponsor_rank_referrer_sng: 'invito',
  sponsor_rank_referrer_plr: 'inviti',
  sponsor_super_rank_title_part1: 'Chi vuole diventare',
  sponsor_super_rank_title_part2: 'ambassador?',
  sponsor_super_rank_text:
    'Dal {{date_start}} al {{date_end}} diventa Super Ambassador! Oltre {{sponsor_count_up}} inviti, guadagni {{sponsor_win_up}} XP a invito',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Link utili',
  toolbox_faq_title: 'FAQ',
  toolbox_faq_description: 'Hai un problema? Forse trovi la soluzione in queste domande frequenti!',
  toolbox_contact_title: 'Contatti',
  toolbox_contact_description: "Una domanda, un'idea, un problema? Scrivici!",
  toolbox_contact_subject_label: 'Oggetto',
  toolbox_contact_details_label: 'Dettagli',
  toolbox_contact_help: 'Vuoi parlarne? Chiamaci dal lunedì al venerdì, dalle 10 alle 17.',
  toolbox_contact_button: 'Invia',
  toolbox_contact_button_success: 'Indietro',
  toolbox_contact_success_feedback: 'Abbiamo ricevuto il tuo messaggio, ti risponderemo presto.',
  toolbox_contact_error_feedback: "Si è verificato un errore durante l'invio del messaggio",

  // Replays of live sessions.
  toolbox_live_session_title: 'Dirette',
  toolbox_live_session_description: 'da rivedere',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: 'Ciao {{name}}, sono Brivo! Cosa posso fare per te?',
  chatbot_placeholder: 'Scrivi un messaggio...',
  chatbot_history_title: 'Elenco delle domande:',
  chatbot_history_details_title: 'Domande / Risposte:',
  chatbot_history_date: 'Data:',
  chatbot_history_question: 'Domanda:',
  chatbot_history_answer: 'Risposta:',

  // Notification centre.
  notif_view_title: 'Trova tutte le tue notifiche',
  notif_view_search_placeholder: 'Cerca una novità...',
  notif_empty_message: 'Non hai nessuna notifica',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Negozio',
  ens_storename_txt_plr: 'Negozi',
  ens_storename_txt_pssf: 'Il mio negozio',
  ens_skills_txt: 'Competenza',
  week: 'Settimana',
  january: 'Gennaio',
  february: 'Febbraio',
  march: 'Marzo',
  april: 'Aprile',
  may: 'Maggio',
  june: 'Giugno',
  july: 'Luglio',
  august: 'Agosto',
  september: 'Settembre',
  october: 'Ottobre',
  november: 'Novembre',
  december: 'Dicembre',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Ops, qualcosa è andato storto',
  common_server_error: 'Non dipende da te: il nostro server ha un problema. Riprova tra poco.',
  common_timeout: 'Ci è voluto troppo tempo. Riprova.',
  common_logged_out: 'La sessione è terminata. Accedi di nuovo.',
  common_account_open: 'Ora è aperto l’account di {{name}} ({{store}})',
  common_gone: 'Non è più disponibile',
  common_no_access: 'Non hai accesso a questa pagina',
  common_answers_kept: 'Le tue risposte sono al sicuro. Inviale di nuovo ora o più tardi.',
  common_retry: 'Riprova',
  common_cancel: 'Annulla',
  common_back: 'Indietro',
  common_close: 'Chiudi',
  common_clear: 'Cancella',
  common_search: 'Cerca',
  common_select: 'Scegli...',
  common_select_country: 'Scegli un paese',
  common_select_language: 'Scegli una lingua...',
  common_share: 'Condividi',
  common_open_browser: 'Apri nel browser',
  common_camera_blocked:
    "Il browser blocca la fotocamera. Consentila con l'icona accanto all'indirizzo, poi riprova",
  common_like: 'Mi piace',
  common_thanks: "Di' grazie, immagine {{index}}",
  common_edit: 'Modifica',
  common_delete: 'Elimina',
  common_next: 'Successivo',
  common_previous: 'Precedente',
  common_play: 'Riproduci',
  common_pause: 'Pausa',
  common_fullscreen: 'Schermo intero',
  common_fullscreen_leave: 'Esci da schermo intero',
  common_sound_on: "Attiva l'audio",
  common_sound_off: "Disattiva l'audio",
  common_show_password: 'Mostra la password',
  common_hide_password: 'Nascondi la password',
  common_rating: '{{value}} su 5',
  common_answer_right: 'Risposta giusta',
  common_answer_wrong: 'Risposta sbagliata',
  common_new_talk: 'Nuova conversazione',
  common_unread: 'Da leggere',
  common_loading: 'Caricamento',
  common_more: 'Mostra di più',
  common_less: 'Mostra di meno',
  common_no_result: 'Nessun risultato',
  common_min_letters: 'Scrivi almeno {{count}} lettere',
  common_sent: 'Inviato!',
  common_copied: 'Copiato!',
  common_saved: 'Salvato!',
  common_unsaved: 'Le tue modifiche non sono ancora salvate',
  common_discard: 'Scarta',
  common_deleted: 'Eliminato',
  common_undo: 'Annulla',
  common_phone_invalid: 'Questo numero di telefono non è valido',
  common_medal_gold: "Medaglia d'oro",
  common_medal_silver: "Medaglia d'argento",
  common_medal_bronze: 'Medaglia di bronzo',
};

/**
 * The type is imported with import type and vanishes on compilation, so this object is the
 * module's sole runtime content. Every importer receives the same instance under a local name of
 * its choosing, and const protects only the binding, not the entries: changing a text at run time
 * would show up for all importers. Fill placeholders into a new string and leave the table itself
 * untouched, otherwise the template is lost for the next use, for example "Sfida {{name}}" would
 * keep the first name put into it.
 */
export default it;
