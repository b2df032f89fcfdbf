/*
 * Holds the French wording of the app as one flat object, from a text key to the string shown on
 * screen. It is plain data: nothing here fills a placeholder, picks a singular or plural form, or
 * renders markup, so all of that falls to whatever reads the strings. The groups roughly follow
 * the user's path, from company code and log-in through home, lessons, battles, ranking and
 * profile to the toolbox and common wording. The type import is erased when compiled, so this
 * module loads nothing else at run time.
 */
import type { Dictionary } from './types';

/**
 * Keys and the names inside {{ }} are identifiers, not wording: translate around them, since a
 * renamed placeholder no longer matches the value passed for it. Counted texts often come as a
 * pair, the plain key and the same key with _plural: for 3 lessons,
 * learning_cards_lesson_counter_plural filled with count 3 reads "3 leçons". Others use _sng and
 * _plr. Some values are fragments that must agree with their sentence: "d'or" in the {{item}} of
 * learning_quiz_result_success_description gives "une médaille d'or". Keep the ** and ## marks and
 * the \n breaks, and quote keys containing hyphens or dots.
 */
const fr: Dictionary = {
  // Company code.
  auth_code_title: 'Votre code entreprise',
  auth_code_placeholder: 'Entrez votre code entreprise',
  auth_code_button: 'Continuer',
  auth_code_feedback: "Désolé, votre code entreprise n'est pas valide",
  auth_code_missing: 'Pas de code entreprise ?',
  auth_code_ask: 'Demandez-le-nous !',
  auth_code_subject: "Quorvel : je n'ai pas de code Entreprise",
  auth_code_body:
    "Bonjour,\n\nPour recevoir votre code entreprise, envoyez-nous :\n- vos prénom et nom :\n- votre adresse e-mail professionnelle :\n- le nom de votre entreprise :\n\nNous vous répondrons avec votre code dès que possible.\n\nL'équipe Quorvel",
  popup_internet: 'Vérifiez votre connexion internet',

  // Log-in.
  auth_connection_title: 'Connectez-vous',
  auth_connection_email_placeholder: 'Votre adresse e-mail ou votre matricule',
  auth_connection_password_placeholder: 'Entrez votre mot de passe',
  auth_connection_button: 'Se connecter',
  auth_connection_missing_password: 'Mot de passe oublié ?',
  auth_connection_no_account: 'Pas encore de compte ?',
  auth_connection_sign_up: 'Inscrivez-vous',
  auth_connection_feedback: 'Identifiant incorrect ou inexistant pour cette enseigne',

  // Lost password.
  auth_password_title: 'Mot de passe oublié ?',
  auth_password_description:
    'Entrez votre adresse e-mail : nous vous enverrons un lien pour en choisir un nouveau.',
  auth_password_placeholder: 'Entrez votre adresse e-mail',
  auth_password_button: 'Envoyer',
  auth_password_button_return: 'Retour à la connexion',
  auth_password_feedback_ok:
    'Votre demande a bien été prise en compte. Vous allez recevoir un e-mail pour réinitialiser votre mot de passe.',
  auth_password_feedback_ko: 'Oups, il y a eu un problème... Vérifiez votre adresse e-mail',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Étape suivante : {{step}}',
  auth_step_identity: 'votre nom',
  auth_step_workplace: 'boutique',
  auth_step_credentials: 'vos identifiants',
  auth_step_pseudo: 'votre pseudo',
  auth_step_avatar: 'votre avatar',
  auth_step_societies: "D'autres entreprises ?",

  // Registration: company, city, store and job.
  auth_society_title: 'Sélectionnez votre entreprise',
  auth_society_placeholder: 'Choisissez votre entreprise',
  auth_society_notfound: "Mon entreprise n'est pas dans la liste",
  auth_societies_title: "Travaillez-vous pour d'autres entreprises ?",
  auth_city_title: 'Sélectionnez votre ville',
  auth_city_placeholder: 'Choisissez votre ville',
  auth_city_search_placeholder: 'Rechercher une ville',
  auth_city_search_error: 'Aucune ville ne correspond à votre recherche',
  auth_workplace_title: 'Sélectionnez votre {{company}} et votre poste',
  auth_store_placeholder: 'Choisissez votre {{company}}',
  auth_job_placeholder: 'Choisissez votre poste',
  auth_sso_langue_title: 'Choix du poste',

  // Registration: name, phone and language.
  auth_identity_title: 'Comment vous appelez-vous ?',
  auth_identity_firstname_placeholder: 'Prénom',
  auth_identity_lastname_placeholder: 'Nom',
  auth_identity_language: 'Sélectionnez une langue :',
  auth_phone_placeholder: 'Votre téléphone',

  // Registration: email address and password.
  auth_credentials_title: 'Choisissez votre adresse e-mail et votre mot de passe',
  auth_credentials_title_pre_registration: 'Choisissez votre mot de passe',
  auth_credentials_email_placeholder: 'Votre adresse e-mail',
  auth_credentials_email_feedback: "Cette adresse e-mail n'est pas valide ou est déjà utilisée",
  auth_credentials_password_placeholder: 'Votre mot de passe',
  auth_credentials_password_confirm_placeholder: 'Confirmez votre mot de passe',
  auth_credentials_password_feedback: 'Votre mot de passe doit contenir au moins 6 caractères',
  auth_credentials_password_differ: 'Les deux mots de passe sont différents',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Choisissez votre avatar',
  auth_pseudo_title: 'Choisissez votre pseudo',
  auth_pseudo_placeholder: 'Votre pseudo',
  auth_pseudo_username_feedback: 'Ce pseudo est déjà pris',
  auth_pseudo_register_feedback: "Oups, votre inscription n'a pas fonctionné. Réessayez.",
  auth_pseudo_button: 'Valider mon inscription',
  auth_pseudo_button_validate_registration: 'Valider mon inscription',
  auth_pseudo_confirm_cgu: "En cliquant sur « {{action}} », j'accepte les",
  auth_registration_cgu: 'CGU',
  auth_pseudo_confirm_and: 'et',
  auth_pseudo_confirm_charte: "la charte de confidentialité de l'application",
  auth_pseudo_newsletter: "S'abonner à notre newsletter",
  auth_pseudo_newsletter_explain: 'Recevez les actualités et les conseils de Quorvel par e-mail.',
  auth_pseudo_emailconfirm_textbold: "Recevoir à nouveau l'e-mail",
  auth_pseudo_emailconfirm_textlight: "et terminer l'inscription",

  // Registration: sponsor.
  auth_sponsor_title: 'Avez-vous un parrain ?',
  auth_sponsor_subtitle: 'Parrainage ! Vous gagnez des XP en plus ! Qui est votre parrain ?',
  auth_sponsor_placeholder: 'Code parrain',
  auth_sponsor_record: 'Enregistrer',
  auth_sponsor_skip: 'Passer cette étape',
  auth_sponsor_code_feedback: "Ce code parrain n'est pas valide",

  // Request to add a company.
  auth_formSociety_title: "L'entreprise n'est pas là ? Dites-nous tout !",
  auth_formSociety_nameSociety: "Nom de l'entreprise",
  auth_formSociety_zipSociety: "Code postal de l'entreprise",
  auth_formSociety_user: 'Vos prénom et nom',
  auth_formSociety_btSend: 'Envoyer',
  auth_formSociety_sent: "Dès que l'entreprise sera ajoutée, vous pourrez la choisir ici.",
  auth_input_required: 'Tous les champs sont obligatoires',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Qui êtes-vous ?',
  auth_multi_connect_description: 'Connectez-vous à Quorvel en sélectionnant votre profil',
  auth_multi_connect_empty_list: 'Aucun autre compte sur cet appareil',
  auth_multi_connect_link_description: "Votre profil n'est pas là ?",
  auth_multi_connect_link: 'Se connecter avec un autre compte',

  // First launch.
  onboarding_welcome_title: 'Bienvenue sur Quorvel !',
  onboarding_welcome_button: "Découvrir l'appli",
  onboarding_step_1_title: 'Apprenez',
  onboarding_step_1_description:
    'Découvrez vos produits avec des leçons courtes, des vidéos et des quiz.',
  onboarding_step_2_title: 'Jouez',
  onboarding_step_2_description:
    'Gagnez des médailles et des XP, et défiez vos collègues en battle.',
  onboarding_step_3_title: 'Grimpez au classement',
  onboarding_step_3_description:
    'Menez votre boutique au sommet et partagez vos victoires en équipe !',
  onboarding_step_button: "c'est parti !",

  // Guided tour of the tabs.
  onboarding_button_understand: "J'ai compris",
  onboarding_bubbles_home_title: 'Accueil',
  onboarding_bubbles_home_description:
    'Retrouvez ici vos actualités, vos leçons et votre challenge du jour.',
  onboarding_bubbles_learning_title: 'Leçons',
  onboarding_bubbles_learning_description:
    'Découvrez tous vos produits : lisez la fiche, regardez la vidéo, puis faites le quiz.',
  onboarding_bubbles_learning_description_2:
    "Chaque quiz peut vous rapporter une médaille de bronze, d'argent ou d'or.",
  onboarding_bubbles_battles_title: 'Battles',
  onboarding_bubbles_battles_description:
    'Défiez un joueur, plusieurs joueurs ou toute une boutique, et gagnez des XP.',
  onboarding_bubbles_ranking_title: 'Classement',
  onboarding_bubbles_ranking_description: 'Découvrez votre place parmi les joueurs.',
  onboarding_bubbles_ranking_description_2:
    'Vos XP comptent aussi pour le classement de votre boutique.',
  onboarding_bubbles_toolbox_title: 'Boîte à outils',
  onboarding_bubbles_toolbox_description:
    'Scannez ou comparez des produits, retrouvez vos promos et vos liens utiles.',
  onboarding_bubbles_profile_title: 'Profil',
  onboarding_bubbles_profile_description: 'Suivez vos XP, vos médailles et vos trophées.',
  onboarding_bubbles_profile_description_2: 'Modifiez aussi ici votre photo et vos réglages.',

  // Picture picker.
  picture_modal_button_camera: 'Prendre une photo',
  picture_modal_button_library: 'Depuis ma galerie',
  picture_modal_authorize_description:
    "Pour utiliser cette fonction, autorisez l'accès à vos photos et à votre appareil photo",
  picture_modal_authorize_button: 'Autoriser',

  // Internet connection.
  connexion_internet_info: 'Connexion internet perdue.',
  connexion_internet_info_retour: 'Connexion rétablie.',

  // Loading and required update.
  loading_app_title: 'Chargement…',
  update_app_title: "Une nouvelle version de l'appli est disponible",
  update_app_button_title: 'Mettre à jour',

  // Home: welcome header.
  home_welcome: 'Bienvenue',
  home_welcome_back: 'Bonjour',
  home_level: 'niv',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: 'Nouveautés',
  home_section_banner: 'Actualité',
  home_section_bt_seeall: 'Voir tout',
  home_popup_lesson_resume_bt: 'Retirer de la section',
  home_banner_info: 'Infos',
  home_banner_quiz: 'Quiz',
  home_banner_video: 'Vidéo',
  home_news_tag: 'Nouveauté',
  home_news_link: 'Faire la leçon',
  home_do_lesson: 'la faire',
  home_replay_quiz: 'Refaire',
  home_battle_launch: 'Envoyer',
  home_selection_link: 'En savoir plus',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Retirer cette leçon',
  home_resume_popup_body:
    "Si vous confirmez, le produit **{{product_name}} ne s'affichera plus ici. Vous le retrouverez dans le catalogue de formation.**",
  home_resume_popup_cancel: 'Annuler',
  home_resume_popup_remove: 'Retirer',

  // Home: profile mode.
  home_mode_profile_title: 'Votre profil est actuellement',
  home_mode_public: 'Public',
  home_mode_private: 'Privé',
  home_mode_anonymous: 'Anonyme',
  home_mode_description_public: 'Vous pouvez voir le profil des autres joueurs...',
  home_mode_description_private: 'Vous ne pouvez pas voir le profil des autres joueurs',
  home_mode_description_anonymous: 'Vous ne pouvez pas voir le profil des autres joueurs',
  home_mode_link: 'Modifier mon profil',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: 'er',
  home_challenge_popup_podium_second_third: 'e',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Challenge',
  home_bonus_description: 'du jour',
  home_bonus_of_day_description:
    'Tournez la roue et gagnez plein de points grâce au challenge du jour',
  home_bonus_of_day_link: 'Découvrir votre challenge',
  home_bonus_of_day_wait_titre: 'Vous avez réussi votre challenge',
  home_bonus_of_day_wait_bt: 'Revenez tourner la roue demain !',
  home_wheel_bubble_message: 'tournez la roue',

  // Wheel.
  home_wheel_title_light: 'Challenge',
  home_wheel_title_dark: 'du jour',
  home_wheel_description:
    'Une fois par jour, tournez la roue et découvrez votre challenge du jour. Relevez-le et gagnez des XP en plus !',
  home_wheel_instruction_title: 'Challenge accepté ?',
  home_wheel_instruction_description: "Vous avez jusqu'à minuit pour le relever",
  home_wheel_completed_title: 'Bravo !',
  home_wheel_completed_description: 'Vous avez réussi le challenge ! Un autre vous attend demain.',
  home_wheel_completed_rewards: 'Vous avez gagné',

  // Bonus of the day.
  home_bonus_modal_title: 'Bonus du jour',
  home_bonus_modal_description: 'Doublez vos XP sur toutes les leçons Norvanta !',
  home_bonus_modal_lessons: 'Leçons terminées',
  home_bonus_modal_ranking: 'Classement provisoire',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'Aucun produit dans cette section',
  banner_view_title: 'Retrouvez toutes vos actualités',

  // Question of the day.
  popup_title_daily_question: 'Question du jour',
  popup_subtitle_daily_question: 'Trouvez la bonne réponse et gagnez {{xp}} XP !',
  daily_question_won_message: 'Bravo, vous gagnez {{xp}} XP !',
  daily_question_lost_message: 'Raté pour cette fois ! Une nouvelle question vous attend demain.',
  daily_question_get_xp: 'Obtenir mes XP',
  daily_question_try_again: 'Retentez demain',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Produits',
  learning_categories_lessons_skills: 'Compétences',
  learning_categories_lessons_brands: 'Marques',
  learning_categories_lessons_news: 'Nouveautés',
  learning_categories_lessons_all: 'Toutes',
  learning_categories_lessons_todo: 'Leçon à faire ({{count}})',
  learning_categories_lessons_todo_plural: 'Leçons à faire ({{count}})',
  learning_categories_lessons_done: 'Leçon déjà faite ({{count}})',
  learning_categories_lessons_done_plural: 'Leçons déjà faites ({{count}})',
  learning_categories_empty: 'Cette catégorie est vide',
  learning_lessons_empty: 'Aucune leçon dans cette catégorie',
  learning_lessons_empty_filters: 'Aucune leçon ne correspond à votre recherche',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} leçon',
  learning_cards_lesson_counter_plural: '{{count}} leçons',
  learning_cards_product_counter: '{{count}} produit',
  learning_cards_product_counter_plural: '{{count}} produits',
  'learning.cards.products_completed': 'terminé',
  learning_header_promotion: 'promo',

  // Catalogue: search.
  learning_search_placeholder: 'Cherchez un produit, une marque...',
  learning_search_search: 'rechercher',
  learning_search_title: 'parmi les produits',
  learning_search_description: 'Commencez à chercher un produit',
  learning_search_empty: 'Aucun produit ne correspond à votre recherche',

  // Lesson: buttons.
  learning_buttons_video: 'Voir la vidéo',
  learning_buttons_reply: 'Revoir la vidéo',
  learning_buttons_quizz: 'Passer au quiz',
  learning_buttons_fiche: 'Lire la fiche produit',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Documents associés',
  learning_details_annexes_link: 'Avis et liens utiles',
  learning_annexes_title: 'Documents associés',
  learning_annexes_empty: 'Aucune ressource disponible pour ce produit',
  learning_details_resume: 'En résumé',
  learning_details_informations: 'Caractéristiques techniques',
  learning_details_search_search: 'Trouver',
  learning_details_search_title: 'dans la fiche technique du produit',
  learning_details_search_placeholder: 'Cherchez une caractéristique...',
  taxe_label: 'TVA',
  learning_price_astrisk_info: "* Prix conseillé, peut varier d'une boutique à l'autre.",

  // Lesson: stock in the stores.
  learning_stock_available: 'En stock',
  learning_stock_unavailable: 'En rupture',
  learning_stock_restocking_yes: 'Bientôt de retour',
  learning_stock_restocking_no: 'Pas de retour prévu',
  learning_stock_restocking_unknown: 'Date de retour inconnue',

  // Lesson: medals and scores.
  learning_details_medals: 'Nos médailles',
  learning_details_average: 'Score moyen des joueurs :',
  learning_details_evarage_score: 'Note moyenne',
  learning_details_statistics_link: 'Voir les statistiques de la leçon',

  // Lesson: likes, pins and shares.
  learning_like: "{{nb}} J'aime",
  learning_like_plural: "{{nb}} J'aime",
  learning_pin: 'Épingler',
  learning_pined: 'Épinglée',
  learning_share_todo: 'Partager',

  // Reviews.
  learning_details_link_evaluation: 'Voir les avis',
  learning_details_comments_count: '{{count}} commentaire',
  learning_details_comments_count_plural: '{{count}} commentaires',
  learning_details_score_count: '{{count}} note',
  learning_details_score_count_plural: '{{count}} notes',
  learning_comments_title: 'Avis',
  learning_comments_button: 'Donner mon avis',
  learning_comments_empty: "Ce produit n'a pas encore de commentaire",
  learning_comments_score_counter: '{{count}} note',
  learning_comments_score_counter_plural: '{{count}} notes',
  learning_comments_reply: 'Réponse de {{company}} à {{name}}',
  learning_evaluations_title: "Qu'avez-vous pensé de ce produit ?",
  learning_evaluations_button: 'Ajouter un commentaire',
  learning_evaluations_title_confirm: 'Laissez un commentaire sur ce produit',
  learning_evaluations_comment_placeholder: 'Commentez le produit',
  learning_evaluations_button_confirm: 'Publier votre avis',
  learning_comments_feedback_create: "Une erreur est survenue pendant l'envoi de votre avis",
  survey_evaluation_1: 'Mauvais',
  survey_evaluation_2: 'Moyen',
  survey_evaluation_3: 'Bien',
  survey_evaluation_4: 'Très bien',
  survey_evaluation_5: 'Top',

  // Quiz: rules.
  learning_quiz_title: 'Quiz',
  learning_quiz_rules_title: 'Rappel des règles',
  learning_quiz_rules_description:
    "Pour réussir ce quiz, vous devez avoir un score d'au moins 8/10",
  learning_quiz_rules_first_try: "C'est votre premier essai",
  learning_quiz_rules_try_count: "C'est votre essai numéro {{count}}",
  learning_quiz_rules_button: "C'est parti !",
  learning_quiz_rules_button_save: 'Reprendre le quiz',
  learning_quiz_rules_score: 'Score',

  // Quiz: questions.
  learning_quiz_button_validate: 'Valider votre réponse',
  learning_quiz_button_next: 'Question suivante',
  learning_quiz_button_submit: 'Valider le quiz',
  learning_quiz_questions_possibilites: '{{count}} bonne réponse',
  learning_quiz_questions_possibilites_plural: '{{count}} bonnes réponses',
  quiz_explain_dragwords: 'Choisissez les réponses qui complètent la phrase',
  quiz_explain_truefalse: 'Choisissez la bonne réponse',

  // Quiz: result.
  learning_quiz_result_title: 'Votre score',
  learning_quiz_result_success_title: 'Bravo !',
  learning_quiz_result_success_description: 'Vous venez de gagner une médaille {{item}} !',
  learning_quiz_result_success_retry_description:
    'Mais vous avez déjà gagné une médaille pour ce quiz',
  learning_quiz_result_gold: "d'or",
  learning_quiz_result_silver: "d'argent",
  learning_quiz_result_bronze: 'de bronze',
  learning_quiz_result_defeat_title: 'Oups...',
  learning_quiz_result_defeat_description: "Vous n'avez pas donné assez de bonnes réponses",
  learning_quiz_result_button_reply_quiz: 'Refaire le quiz',
  learning_quiz_result_button_reply_video: 'Revoir la vidéo',
  learning_quiz_result_button_share: 'Partager cette leçon',
  learning_quiz_result_share_description:
    'Cette leçon vous a plu ? Partagez-la avec vos collègues !',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'Partagez cette leçon avec vos collègues',
  learning_quiz_share_advise: 'Cherchez un collègue à qui envoyer cette leçon',
  learning_quiz_share_empty: 'Aucun membre disponible pour le partage',
  learning_quiz_share_button: 'Partager cette leçon avec ce collègue',
  learning_quiz_share_button_plural: 'Partager cette leçon avec ces {{count}} collègues',
  learning_quiz_share_reset: 'réessayer',
  'learning_quiz_share_ko-found-members': "Oups, un membre n'est pas disponible pour le partage",
  'learning_quiz_share_ko-validation': 'Oups, une erreur est survenue pendant le partage',
  learning_quiz_share_error: 'Oups, le partage ne fonctionne pas',

  // Statistics of a lesson.
  learning_statistics_title_first: 'Statistiques',
  learning_statistics_title_second: 'de la leçon',
  learning_statistics_card_score_average: 'Score moyen des joueurs',
  learning_statistics_card_completed: 'Joueur ayant terminé la leçon',
  learning_statistics_card_completed_plural: 'Joueurs ayant terminé la leçon',
  learning_statistics_card_duration: 'Votre durée moyenne / Durée moyenne des joueurs',
  learning_statistics_card_score_month: 'Score moyen ce mois-ci',

  // Videos.
  learning_video_button: 'Passer au quiz',
  learning_video_nbvue_plr: '{{count}} vue(s)',
  learning_video_nbvue_zero: 'à découvrir !',

  // Promotions.
  learning_promotion_title: 'Promos !',
  learning_promotion_period: 'du {{date_start}} au {{date_end}}',
  learning_promotion_price_old: 'Ancien prix',
  learning_promotion_price_new: 'Nouveau prix',
  learning_promotion_bonus_back: 'Bonus reprise',
  learning_promotion_insurance: 'Assurance',
  learning_promotion_seeall: 'Accéder au produit',
  learning_promotion_download: 'Télécharger le PDF',
  learning_promotion_share_pdf: 'Partager le lien du PDF',
  learning_promotion_shareQrcode: "Partager l'ODR avec un QR code",
  learning_promotion_odr: 'Offre de remboursement',

  // Battles: home.
  battle_home_title: 'BATTLE',
  battle_home_subtitle_sng: '1 battle vous attend !',
  battle_home_subtitle_plr: '{{count}} battles vous attendent !',
  battle_home_listpending_bt: 'Voir tout',
  battle_home_categories_all: 'Vos battles',
  battle_home_categories_won: 'Victoires',
  battle_home_categories_lost: 'Défaites',
  battle_home_categories_finish: 'En attente',
  battle_home_empty_category_all: "Vous n'avez aucune battle",
  battle_home_empty_category_won: "Vous n'avez aucune victoire",
  battle_home_empty_category_lost: "Vous n'avez aucune défaite",
  battle_home_empty_category_finish: "Vous n'avez aucune battle en attente",

  // Battles: choice of the mode.
  battle_choices_title: 'Défiez un adversaire !',
  battle_choices_simple_battle: 'Défier un joueur',
  battle_choices_multiple_battle: 'Défier plusieurs joueurs',
  battle_choices_pos: 'Défier une boutique',

  // Battles: choice of opponents.
  battle_players_title: 'Lancez une battle !',
  battle_players_choice_opponent: 'Choisissez votre adversaire',
  battle_players_choice_opponent_multiple: 'Choisissez vos adversaires',
  battle_players_categories_pos: 'Ma boutique',
  battle_players_categories_store: 'Toutes les boutiques',
  battle_players_search_placeholder_pos: 'Entrez un nom ou une ville',
  battle_players_random_button: 'Adversaire au hasard',
  battle_players_error_random:
    "Désolé, aucun adversaire n'est disponible pour une battle au hasard",
  battle_players_empty_opponents: 'Aucun adversaire dans cette catégorie',
  battle_players_multiple_btn_empty: 'Choisissez vos adversaires',
  battle_players_multiple_btn: 'Choisir cet adversaire ({{count}})',
  battle_players_multiple_btn_plural: 'Choisir ces {{count}} adversaires',

  // Battles: sending a battle.
  battle_challenge_title: 'Défier {{name}}',
  battles_challenge_title_multi: 'Défier ce joueur ({{count}})',
  battles_challenge_title_multi_plural: 'Défier ces {{count}} joueurs',
  battle_challenge_button: 'Lancer une battle !',

  // Battles: incoming request.
  battle_request_title: '{{name}} vous défie !',
  battles_request_title_multi: 'Un adversaire vous défie !',
  battles_request_title_multi_plural: '{{count}} adversaires vous défient !',
  battle_request_time_rest: 'Fin de la battle dans',

  // Battles: result.
  battle_selected_title_success: 'Bravo !',
  battle_selected_title_standby: 'Patience...',
  battle_selected_title_defeat: 'Dommage...',
  battle_selected_description_success: 'Vous gagnez cette battle contre',
  battle_selected_description_standby:
    'Vous aurez les résultats dès que votre adversaire aura lui aussi répondu à ses questions',
  battle_selected_description_defeat: 'Vous avez perdu cette battle contre',
  battle_selected_go_back: 'Retour',
  battle_selected_launch_again: 'Relancer une battle contre {{name}}',
  battle_selected_multi_counter: '{{count}} membre a participé',
  battle_selected_multi_counter_plural: '{{count}} membres ont participé',
  battle_selected_reminder: 'Rappel :',
  battle_shop_remind_waiting:
    'Participer à cette battle vous coûtera {{battle_shop_lost}} XP en cas de défaite et vous rapportera {{battle_shop_win}} XP en cas de victoire.',
  battle_selected_multi_remind_waiting:
    'En participant à cette battle, vous mettez en jeu {{battle_multi_lost}} XP en cas de défaite, mais vous remporterez {{battle_multi_win}} XP en cas de victoire !',
  battle_selected_time_before: 'Temps restant avant la fin de cette battle :',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready':
    'Désolé, vous venez de déclarer forfait pour la battle contre cet adversaire.',
  'battle-ko-battle-opponents-waiting': 'Vous avez déjà une battle en cours avec cet adversaire',
  'battle-ko-count': "Le nombre d'adversaires n'est pas valide",
  'battle-ko-daily-limit-battle-multiple':
    "Vous avez fait plus de {{count}} battles multiples aujourd'hui, quelle énergie ! Reposez-vous un peu et revenez demain.",
  'battle-ko-daily-limit-battle-pos':
    "Vous avez fait plus de {{count}} battles d'équipe aujourd'hui, quelle énergie ! Reposez-vous un peu et revenez demain.",
  'battle-ko-daily-limit-battle-versus':
    "Vous avez fait plus de {{count}} duels aujourd'hui, quelle énergie ! Reposez-vous un peu et revenez demain.",
  'battle-ko-daily-limit-opponent': "Vous avez atteint votre limite de battles pour aujourd'hui",
  'battle-ko-failed-create': 'Une erreur est survenue lors de la création',
  'battle-ko-no-opponents': "Aucun adversaire n'est disponible pour le moment",
  'battle-ko-opponents': 'Ces adversaires ne peuvent pas participer à une battle',

  // Battles: who cannot play yet.
  battle_unauthorized_title: "Vous n'avez pas encore accès aux battles",
  battle_unauthorized_description:
    'Votre profil est actuellement anonyme, vous ne participez pas à la compétition.',
  battle_unauthorized_advice:
    'Pour participer aux battles et figurer au classement, votre profil doit être public',
  battle_unauthorized_button: 'Modifier mon profil',
  battle_unauthorized_lesson_title: 'Vous ne pouvez pas encore accéder aux battles',
  battle_unauthorized_lesson_description:
    'Vous devez terminer au moins 3 leçons pour participer à une battle',
  battle_unauthorized_lesson_advice:
    'Encore un petit effort, il vous reste {{count}} leçon à terminer !',
  battle_unauthorized_lesson_advice_plural: 'Continuez, plus que {{count}} leçons à terminer !',
  battle_unauthorized_lesson_button: 'Faire la leçon',
  battle_unauthorized_lesson_button_plural: 'Faire mes {{count}} leçons',

  // Battles: cards of players and shops.
  battle_players: ' + {{count}} autres joueurs',
  battle_players_level: 'Niveau',
  battle_stats_counter: '{{count}} battle',
  battle_stats_counter_plural: '{{count}} battles',
  battle_shop_membre: '{{count}} membre',
  battle_shop_membre_plural: '{{count}} membres',
  battle_review: 'Vos battles avec {{name}}',
  battle_review_plural: 'Vos battles avec {{name}}',
  battle_player_winBattles: '{{count}} Battle gagnée',
  battle_player_winBattles_plural: '{{count}} Battles gagnées',
  battle_player_throwBattles: '{{count}} Battle lancée',
  battle_player_throwBattles_plural: '{{count}} Battles lancées',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Classement',
  ranking_label: 'Rang',
  ranking_level: 'Niveau {{lvl}}',
  ranking_empty: 'Aucun classement disponible',
  ranking_list_void: 'À bientôt…',
  ranking_banner_btseeall: 'Voir tout',
  ranking_banner_link: 'Voir le classement',
  ranking_categories_member: 'Individuel',
  ranking_categories_poss: 'Boutiques',
  ranking_categories_current: 'Ma boutique',
  ranking_first: '1er',
  ranking_second: '2e',
  ranking_third: '3e',
  ranking_archive_title: 'Tous les classements archivés',
  ranking_archive_current: 'En cours',
  ranking_archive_archived: 'Archivés',
  toolbox_generator_details_date_start: 'du',
  toolbox_generator_details_date_end: 'au',

  // Ranking: filters.
  ranking_filters_title: 'filtrer',
  ranking_filters_title_2: 'le classement',
  ranking_filters_button: 'Enregistrer',
  ranking_categories_product: 'Produits',
  ranking_categories_brand: 'Par marque',
  ranking_categories_year: 'Par année',
  ranking_categories_month: 'Par mois',
  ranking_filters_all_f: 'toutes les {{item}}',
  ranking_filters_product: 'catégories',
  ranking_filters_brand: 'marques',
  ranking_filter_week: 'Semaine en cours',
  ranking_filter_month: 'Mois en cours',
  ranking_filter_year: 'Toutes années confondues',
  ranking_filter_all_time: 'Toutes périodes confondues',
  ranking_filter_all_brand: 'Toutes les marques',
  ranking_filter_all_categories: 'Toutes les catégories',

  // Team challenges: list and banner.
  teamchallenge_home_title: "Créez vos challenges d'équipe",
  teamchallenge_home_titlePlayer: "Retrouvez ici tous les challenges d'équipe",
  teamchallenge_home_description:
    'Proposez des challenges fous à votre équipe et récompensez-la à la hauteur de son engagement !',
  teamchallenge_home_createbutton: 'Créer un challenge',
  teamchallenge_home_waitingbutton:
    'Dès que le challenge en cours est terminé, vous pouvez en créer un autre',
  teamchallenge_home_listinprogress_sng: 'Challenge en cours',
  teamchallenge_home_listinprogress_plr: 'Challenges en cours',
  teamchallenge_home_listdone_sng: 'Challenge passé',
  teamchallenge_home_listdone_plr: 'Challenges passés',
  teamchallenge_home_listvoid: 'Aucun challenge pour le moment. Créez le premier !',
  teamchallenge_home_listvoidPlayer: 'Aucun challenge en vue !',
  teamchallenge_banner_date:
    'Du **{{day_start}} {{month_start}}** au **{{day_end}} {{month_end}}**',
  teamchallenge_banner_author: 'Par **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Choisissez un objectif',
  teamchallenge_step1_description:
    "Créez un méga quiz, ou bien un challenge sur des leçons choisies ou sur toutes celles d'une marque ou d'une catégorie.",
  teamchallenge_step1_button: 'Étape suivante : Définir le périmètre du challenge',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Choisissez une ou plusieurs catégories',
  teamchallenge_step2_categories_description:
    'Le challenge porte sur tous les produits des catégories choisies. Il tient compte des produits déjà faits et ne compte que les médailles : bronze, argent et or.',
  teamchallenge_step2_brands_description:
    'Le challenge porte sur tous les produits des marques choisies. Il tient compte des produits déjà faits et ne compte que les médailles : bronze, argent et or.',
  teamchallenge_step2_quiz_description:
    'Le challenge porte sur un quiz réalisé par vos soins sur la base de questions issues des produits de Quorvel.',
  teamchallenge_step2_trainings_description:
    'Le challenge porte sur les leçons des produits que vous choisissez. Il ne compte que les médailles : bronze, argent et or.',
  teamchallenge_step2_sectioncategories: 'Choisissez une ou plusieurs catégories',
  teamchallenge_step2_sectionbrands: 'et/ou choisissez une ou plusieurs marques',
  teamchallenge_step2_trainings_sectionproducts: 'Choisissez un ou plusieurs produits',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}** collègues ont déjà fait le quiz',
  teamchallenge_step2_quiz_sectionnumbers: 'Choisissez le nombre de questions',
  teamchallenge_step2_quiz_btreloads: 'Relancer la sélection de questions',
  teamchallenge_step2_button: 'Étape suivante : Configurer votre challenge',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Configurez votre challenge',
  teamchallenge_step3_sectiontitle: 'Un titre',
  teamchallenge_step3_sectiontitle_placeholder: 'Donnez un titre à votre Challenge',
  teamchallenge_step3_sectiondescritpion: 'Une description',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Dites-en un peu plus sur votre Challenge',
  teamchallenge_step3_sectionduration: 'Une durée en jours',
  teamchallenge_step3_sectionpicture: 'Choisissez une illustration',
  teamchallenge_step3_sectionpicture_btmore: "Plus d'illustrations",
  teamchallenge_step3_sectionpicture_btless: "Moins d'illustrations",
  teamchallenge_step3_button: 'Étape suivante : Valider votre challenge',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Validez votre challenge',
  teamchallenge_step4_sectiongoal: 'OBJECTIF',
  teamchallenge_step4_sectionparam: 'PÉRIMÈTRE',
  teamchallenge_step4_sectionconf: 'CONFIGURATION',
  teamchallenge_step4_megaQuizInfo: 'Méga Quiz - {{nb_question}} Questions',
  teamchallenge_step4_btdelete: 'Supprimer le challenge',
  teamchallenge_step4_btdeleteconfirm: 'Oui ?',
  teamchallenge_step4_button: 'Étape suivante : envoyer votre challenge',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Envoyez votre challenge à votre équipe',
  teamchallenge_step5_sectionmembers: 'Participants ({{nb_members}})',
  teamchallenge_step5_checkallmembers: 'Tous les collègues participent',
  teamchallenge_step5_button: 'Envoyer',
  teamchallenge_step6_title: 'Tout est bon !',
  teamchallenge_step6_description: 'Votre challenge est lancé et votre équipe est prévenue !',
  teamchallenge_step6_rappeltitle: 'Rappel :',
  teamchallenge_step6_rappeltext:
    "Ce challenge ne génère pas d'XP.\nÀ vous de récompenser votre équipe !",
  teamchallenge_step6_button: 'Compris !',

  // Team challenges: ranking.
  teamchallenge_rank_title: "Challenge d'équipe",
  teamchallenge_rank_sectionranking: 'Classement provisoire',
  teamchallenge_rank_sectionrankingclosed: 'CLASSEMENT',
  teamchallenge_rank_empty: 'Le classement va bientôt se remplir !',
  teamchallenge_did: '{{value}} formation faite',
  teamchallenge_did_plural: '{{value}} formations faites',
  teamchallenge_rank_scoreMegaQuiz: 'Score : {{value}}/10',
  teamchallenge_rank_score: '{{count_completed}}/{{count_total}} leçon(s)',
  teamchallenge_quiz_rankButton: 'Accéder au Classement',

  // Earlier generator of team challenges.
  toolbox_challenge: 'générateur de challenges',
  toolbox_challenge_description:
    "Les challenges créés ne rapportent pas d'XP. Vous pouvez cependant fixer votre propre prix au sein de l'équipe. Les joueurs sont libres d'y participer ou non.",
  toolbox_challenge_button: "Créer un challenge d'équipe",
  toolbox_challenge_home_empty: 'Aucun challenge',
  toolbox_challenge_categories_in_progress: 'En cours',
  toolbox_challenge_categories_done: 'Passés ({{count}})',
  toolbox_challenge_create_button_step_1: 'Étape suivante : Définir le périmètre du challenge',
  toolbox_challenge_create_button_step_2: 'Étape suivante : Définir la durée du challenge',
  toolbox_challenge_create_button_step_3: 'Étape suivante : Donner un titre à votre challenge',
  toolbox_challenge_create_button_step_4: 'Étape suivante : Envoyer à votre équipe',
  toolbox_challenge_create_button_step_5: 'Étape suivante : Préciser votre challenge',
  toolbox_challenge_create_button_step_6: 'Valider votre challenge',
  toolbox_generator_title_goal: "Choisissez un type d'objectif",
  toolbox_generator_title_goal_completed: 'Objectif fixé',
  toolbox_generator_title_perimeter: 'Périmètre du challenge',
  toolbox_generator_title_perimeter_completed: 'Périmètre fixé',
  toolbox_generator_title_duration: 'Définissez la durée du challenge',
  toolbox_generator_title_duration_completed: 'Délai fixé',
  toolbox_generator_name: 'Titre',
  toolbox_generator_name_completed: 'Titre',
  toolbox_generator_title_members: 'Participant(s)',
  toolbox_generator_title_members_completed: 'Participant(s)',
  toolbox_generator_title_perimeter_empty: 'Rien à choisir',
  toolbox_generator_cat_category: 'Catégories',
  toolbox_generator_cat_brands: 'Marques',
  toolbox_generator_cat_model: 'Produits',
  toolbox_generator_delai_type: 'jours',
  toolbox_generator_name_placeholder: 'Titre du challenge',
  toolbox_generator_checkbox_members: 'tous les membres de la boutique',
  toolbox_generator_empty_members: "Il n'y a personne dans votre équipe",
  toolbox_generator_empty_members_search: 'Aucun membre ne correspond à votre recherche',
  toolbox_generator_back: 'Retour',
  toolbox_generator_create_title: 'Créez un challenge',
  toolbox_generator_create_description: 'Défiez votre équipe',
  toolbox_generator_details_description: 'Description',
  toolbox_generator_success_title: 'Tout est bon !',
  toolbox_generator_success_description: 'Votre challenge est lancé',
  toolbox_generator_success_remind: 'Rappel :',
  toolbox_generator_success_info: "Ce challenge ne génère pas d'XP.",

  // Manager dashboard.
  DBManager_rubrique_title: "Suivi d'équipe",
  DBManager_tool_title: "Suivi d'équipe",
  DBManager_activity_date: 'Période : **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}} % \nde leçons faites',
  DBManager_bockLesson_compare: 'Période précédente {{value}} %',
  DBManager_bockQuiz_score: '## {{value}} \nde score moyen',
  DBManager_bockQuiz_compare: 'Période précédente {{value}}',
  DBManager_graphic_title: "Activité de l'année",
  DBManager_team_title: "L'équipe",
  DBManager_teamActivity_title: 'Activité',
  DBManager_user_statut: 'Statut : **{{value}}**',
  DBManager_user_activityNo: 'Aucune activité !',
  DBManager_user_activityAnonymous: 'Activité non disponible',
  DBManager_user_nobody: "Il n'y a aucun membre dans cette équipe",

  // Profile: tabs and counters.
  profile_categories_profil: 'Mon profil',
  profile_categories_pos: 'Ma boutique',
  profile_categories_selected_profil: 'Son profil',
  profile_categories_selected_pos: 'Sa boutique',
  profile_battles_count: '{{count}} battle',
  profile_battles_count_plural: '{{count}} battles',
  profile_members_count: '{{count}} membre',
  profile_members_count_plural: '{{count}} membres',
  profile_lessons_completed: '{{count}} leçon terminée',
  profile_lessons_completed_plural: '{{count}} leçons terminées',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'leçon terminée à ce jour',
  profile_stats_completed_lessons_plural: 'leçons terminées à ce jour',
  profile_stats_gold_medals: "médaille d'or gagnée à ce jour",
  profile_stats_gold_medals_plural: "médailles d'or gagnées à ce jour",
  profile_stats_winned_trophies: 'trophée gagné à ce jour',
  profile_stats_winned_trophies_plural: 'trophées gagnés à ce jour',
  profile_stats_week_xp: 'gagné cette semaine',
  profile_stats_week_xp_plural: 'gagnés cette semaine',
  profile_stats_victory_percent: 'de victoires dans les battles',
  profile_stats_average_lessons: 'de score moyen aux leçons cette semaine',

  // Profile: lessons and members.
  profile_label_lessons: 'Mes leçons',
  profile_lessons_empty: 'Aucune leçon dans cette catégorie',
  profile_label_members: 'Membres de ma boutique',
  profile_members_add_delete: "Ajouter ou supprimer un membre de l'équipe",

  // Profile: trophies.
  profile_label_trophies: 'Mon trophée ({{count}})',
  profile_label_trophies_plural: 'Mes trophées ({{count}})',
  profile_label_selected_trophies: 'Son trophée ({{count}})',
  profile_label_selected_trophies_plural: 'Ses trophées ({{count}})',
  profile_label_trophies_pos: 'Nos trophées ({{count}})',
  profile_label_selected_trophies_pos: 'Leurs trophées ({{count}})',
  profile_trophies_title: 'Mes trophées',
  profile_trophies_selected_title: 'Ses trophées',
  profile_trophies_pos_title: 'nos trophées',
  profile_trophies_selected_pos_title: 'leurs trophées',
  profile_categories_trophies_win: 'Gagné ({{count}})',
  profile_categories_trophies_win_plural: 'Gagnés ({{count}})',
  profile_categories_trophies_to_win: 'À gagner',
  profile_trophies_empty: "Vous n'avez pas encore gagné de trophée",
  profile_trophies_selected_empty: "{{name}} n'a pas encore gagné de trophée",
  profile_trophies_empty_pos: "Votre boutique n'a pas encore gagné de trophée",
  profile_trophies_selected_empty_pos: "Sa boutique n'a pas encore gagné de trophée",
  profile_trophies_see_more: 'Voir plus',

  // Profile: private profile and level.
  profile_unauthorized_title: "Vous n'avez pas accès au profil de {{name}}",
  profile_unauthorized_description:
    'Le profil {{name}} est en mode privé et ne peut donc pas être consulté',
  profile_level_description:
    'Voici le titre associé à votre niveau. Il change selon vos XP et votre niveau.',
  profile_level_learn_more: 'En savoir plus sur les différents titres',

  // Profile: adding and removing a team member.
  profile_manage_add: "Ajouter un membre à l'équipe",
  profile_manage_remove: "Retirer un membre de l'équipe",
  profile_manage_add_title: "Ajouter un membre à l'équipe",
  profile_manage_add_login_label: 'E-mail ou identifiant du nouveau membre',
  profile_manage_add_message_label: 'Expliquez la raison de votre demande',
  profile_manage_remove_title: "Retirer un membre de l'équipe",
  profile_manage_remove_description:
    "Votre demande sera envoyée à notre équipe, quelqu'un vous contactera dès que possible.",
  profile_manage_remove_search_placeholder: 'Cherchez un utilisateur',
  profile_manage_remove_details_placeholder: 'Expliquez la raison de votre demande',
  profile_manage_remove_empty:
    "Votre boutique n'a aucun membre, ou aucun ne correspond à votre recherche",
  profile_manage_button: 'Envoyer votre demande',
  profile_manage_button_success: "C'est fait ! Retour",
  profile_manage_button_error: 'Erreur... réessayez',

  // Account settings.
  profile_settings_title: 'Réglages du compte',
  profile_settings_label_firstname: 'Votre prénom',
  profile_settings_label_lastname: 'Votre nom',
  profile_settings_label_username: 'Votre pseudo',
  profile_settings_label_email: 'Votre adresse e-mail',
  profile_settings_label_password: 'Votre mot de passe',
  profile_settings_label_language: 'Votre langue :',
  profile_phone_label: 'Votre téléphone',
  profile_societies_label: 'Entreprises',
  profile_societies_placeholder: 'Choisissez une entreprise',
  profile_settings_mode: 'Votre profil est actuellement',
  profile_settings_modes_public: 'Public',
  profile_settings_modes_private: 'Privé',
  profile_settings_modes_anonymous: 'Anonyme',
  profile_settings_description_public:
    'Vous pouvez voir le profil des autres joueurs, et ils peuvent voir votre profil, vos scores et vos statistiques.',
  profile_settings_description_private:
    'Vous ne pouvez pas voir le profil des autres joueurs, et ils ne peuvent pas voir votre profil, vos scores et vos statistiques.',
  profile_settings_description_anonymous:
    'Vous ne pouvez pas voir le profil des autres joueurs, et ils ne peuvent pas voir votre profil, vos scores et vos statistiques.',
  profile_settings_switch_mode:
    'Passez votre profil en « public » pour découvrir vos adversaires !',
  profile_settings_card_notifications: 'Réglages des notifications',
  profile_settings_card_notifications_link: 'Modifier les réglages',
  profile_settings_card_rules: 'Règles du jeu',
  profile_settings_card_charte: 'Charte de confidentialité',
  profile_settings_card_condition: "Conditions générales d'utilisation",
  profile_settings_card_learn_more: 'En savoir plus',
  profile_change_account: 'Changer de compte',
  profile_logout: 'Se déconnecter',

  // Account deletion.
  user_delete_explainTitle: 'Demande de suppression de mon compte',
  user_delete_explain:
    "Cette demande prendra effet dans **{{value}} jours**. Vous pouvez l'annuler pendant ce délai. Passé ce délai, il ne sera plus possible de l'annuler.",
  user_delete_go: 'Je veux supprimer mon compte',
  user_delete_yes: 'Oui ?',
  user_delete_inprogressTitle: 'Suppression en cours',
  user_delete_inprogress:
    "Votre demande a été prise en compte le **{{date_start}}**. Vous avez jusqu'au **{{date_end}}** pour vous rétracter. Après cette date, l'application ne sera plus accessible et vos données seront supprimées à partir du **{{member_delete}}**.",
  user_delete_cancel: 'Cliquez ici pour annuler votre demande',

  // Notification preferences.
  profile_notifications_title: 'Réglages des notifications',
  profile_notifications_description:
    'Choisissez les notifications que vous voulez recevoir. Retrouvez aussi vos actualités sur votre',
  profile_notifications_dashboard: 'tableau de bord',
  profile_notifications_category_type: 'Type de notifications',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Leçons et produits',
  profile_notifications_notif_lesson_new: 'Nouvelle leçon',
  profile_notifications_notif_product_new: 'Nouveau produit',
  profile_notifications_battles: 'Battles',
  profile_notifications_notif_battle: 'Demande de battle',
  profile_notifications_notif_battle_result: 'Résultat de battle',
  profile_notifications_live: 'Live',
  profile_notifications_notif_live_comming: 'Nouveau live à venir',
  profile_notifications_notif_live: "Début d'un live",
  profile_notifications_trophies: 'Trophées',
  profile_notifications_notif_trophy: 'Trophée gagné',
  profile_notifications_toolbox: 'Boîte à outils',
  profile_notifications_notif_trainer_quiz: 'Nouveau formulaire',
  profile_notifications_challenge: 'Challenge',
  profile_notifications_notif_challenge_month: 'Challenge du mois',
  profile_notifications_notif_challenge_pos: "Challenge d'équipe",
  profile_notifications_notif_challenge_day: 'Challenge du jour',
  profile_notifications_button: 'Enregistrer les changements',
  profile_notifications_button_success: "C'est fait ! Retour",
  profile_notifications_button_error: 'Erreur... réessayez',

  // Game rules.
  profile_rules_title: 'Règles du jeu',
  profile_rules_description: "Découvrez ici en détail comment fonctionne l'appli",
  profile_rules_fail:
    'Une erreur est survenue... Les règles du jeu ne sont pas disponibles pour le moment',

  // Linked accounts.
  profil_accountAll: 'Tous mes profils',
  profil_accountAdd: 'Ajouter un compte',
  profil_accountDelete: 'Supprimer',
  profil_accountDeleteConfirm: 'Oui ?',

  // Toolbox: tools.
  toolbox_title: 'Votre boîte à outils',
  toolbox_sponsor: 'Parrainage',
  toolbox_scan: 'Scanner un produit',
  toolbox_comparator: 'Comparateur',
  toolbox_promo: 'Promos en cours',
  toolbox_forms: 'Formulaires',
  toolbox_teamchallenge_title: 'Générateur de challenges',
  toolbox_link: 'Avis et liens utiles',
  toolbox_faq: 'FAQ',
  toolbox_contact: 'Contact',
  toolbox_app: 'Appli',

  // Product scan.
  scan_title: 'Scan',
  scan_description: 'Scannez un produit pour trouver sa fiche technique',
  scan_permission: "Pour utiliser le scan, donnez à l'appli l'accès à votre appareil photo",
  scan_authorize: 'Autoriser',
  scan_not_found: "Désolé, ce produit n'est pas dans notre catalogue",
  scan_button: 'Scanner à nouveau',
  scan_button_again: 'Scanner à nouveau',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Comparateur de produits',
  toolbox_comparator_product: 'Produit n° {{index}}',
  toolbox_comparator_placeholder: 'Entrez modèle ou marque',
  toolbox_comparator_button_search: 'Comparer ces produits',
  toolbox_comparator_no_match: 'Aucune information commune entre ces deux produits',
  comparator_impossible_compare: 'Impossible de comparer ces produits',
  comparator_scan_not_found: "Désolé, votre scan n'a trouvé aucun produit",

  // Products in promotion.
  toolbox_promo_empty: 'Aucune promo pour le moment',
  toolbox_promo_product_date: 'du **{{date_start}}** au **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Formulaires',
  toolbox_forms_button: 'Créer un lien vers un formulaire',
  toolbox_forms_empty: 'Aucun formulaire disponible',
  toolbox_forms_by: 'par : {{creator}}',
  toolbox_forms_created_at: 'créé le {{date}}',
  toolbox_forms_create_title: 'Créez un lien vers un formulaire',
  toolbox_forms_create_name_label: 'Entrez le nom du formulaire',
  toolbox_forms_create_name_placeholder: 'Nom du formulaire',
  toolbox_forms_create_link_label: 'Entrez le lien du formulaire ',
  toolbox_forms_create_user_label: 'Sélectionnez les participants',
  toolbox_forms_create_user_placeholder: 'Entrez un nom ou un pseudo',
  toolbox_forms_create_all_members: 'Tous les membres de ma boutique',
  toolbox_forms_create_members_empty: 'Aucun membre dans cette catégorie',
  toolbox_forms_create_categories_pos: 'Ma boutique',
  toolbox_forms_create_categories_all: 'Toutes les boutiques',
  toolbox_forms_create_button: 'Créer le formulaire',
  toolbox_forms_create_button_goback: 'Retour',
  toolbox_forms_create_available_success: 'Votre formulaire a été créé',
  toolbox_forms_create_available_error:
    'Une erreur est survenue lors de la création de votre formulaire',
  toolbox_forms_details_title: 'Accéder au formulaire',
  toolbox_forms_trash_confirm: 'Oui ?',

  // Sponsorship.
  sponsor_rank_title_part1: 'Parrainez',
  sponsor_rank_title_part2: 'vos collègues',
  sponsor_rank_subtitle:
    "Gagnez des XP à chaque parrainage. Plus vous parrainez de collègues, plus vous gagnez d'XP : devenez Super Parrain !",
  sponsor_rank_code: 'Mon code parrain :',
  sponsor_rank_share: 'Partager via',
  sponsor_rank_referrer_sng: 'parrainage',
  sponsor_rank_referrer_plr: 'parrainages',
  sponsor_super_rank_title_part1: 'Qui veut être',
  sponsor_super_rank_title_part2: 'parrain',
  sponsor_super_rank_text:
    'Du {{date_start}} au {{date_end}}, soyez Super Parrains ! Au-delà de {{sponsor_count_up}} parrainages, gagnez {{sponsor_win_up}} XP par parrainage',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Liens utiles',
  toolbox_faq_title: 'FAQ',
  toolbox_faq_description:
    'Un problème ? La solution est peut-être dans cette foire aux questions !',
  toolbox_contact_title: 'Contact',
  toolbox_contact_description: 'Une question, une idée, un problème ? Écrivez-nous !',
  toolbox_contact_subject_label: 'Objet',
  toolbox_contact_details_label: 'Détails',
  toolbox_contact_help: "Besoin d'en parler ? Appelez-nous du lundi au vendredi, de 10 h à 17 h.",
  toolbox_contact_button: 'Envoyer',
  toolbox_contact_button_success: 'Retour',
  toolbox_contact_success_feedback:
    'Votre message a été envoyé à notre équipe, nous vous répondrons rapidement.',
  toolbox_contact_error_feedback: "Une erreur est survenue pendant l'envoi de votre message",

  // Replays of live sessions.
  toolbox_live_session_title: 'Lives',
  toolbox_live_session_description: 'en replay',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: 'Bonjour {{name}}, je suis Brivo ! Que puis-je faire pour vous ?',
  chatbot_placeholder: 'Tapez un message...',
  chatbot_history_title: 'Liste des questions :',
  chatbot_history_details_title: 'Questions / Réponses :',
  chatbot_history_date: 'Date :',
  chatbot_history_question: 'Question :',
  chatbot_history_answer: 'Réponse :',

  // Notification centre.
  notif_view_title: 'Retrouvez toutes vos notifications',
  notif_view_search_placeholder: 'Rechercher une actualité...',
  notif_empty_message: "Vous n'avez aucune notification",

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Boutique',
  ens_storename_txt_plr: 'Boutiques',
  ens_storename_txt_pssf: 'Ma boutique',
  ens_skills_txt: 'Compétence',
  week: 'Semaine',
  january: 'Janvier',
  february: 'Février',
  march: 'Mars',
  april: 'Avril',
  may: 'Mai',
  june: 'Juin',
  july: 'Juillet',
  august: 'Août',
  september: 'Septembre',
  october: 'Octobre',
  november: 'Novembre',
  december: 'Décembre',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Oups, il y a eu un problème',
  common_server_error:
    "Ce n'est pas vous, c'est nous : notre serveur a un problème. Réessayez dans un instant.",
  common_timeout: 'La réponse se fait trop attendre. Réessayez.',
  common_logged_out: 'Vous avez été déconnecté. Connectez-vous à nouveau.',
  common_account_open: 'Le compte de {{name}} ({{store}}) est maintenant ouvert',
  common_gone: "Ce n'est plus disponible",
  common_no_access: "Vous n'avez pas accès à cette page",
  common_answers_kept: 'Vos réponses sont gardées. Renvoyez-les maintenant, ou plus tard.',
  common_retry: 'Réessayer',
  common_cancel: 'Annuler',
  common_back: 'Retour',
  common_close: 'Fermer',
  common_clear: 'Effacer',
  common_search: 'Rechercher',
  common_select: 'Sélectionnez...',
  common_select_country: 'Sélectionnez un pays',
  common_select_language: 'Sélectionnez une langue...',
  common_share: 'Partager',
  common_open_browser: 'Ouvrir dans le navigateur',
  common_camera_blocked:
    "Votre navigateur bloque l'appareil photo. Autorisez-le avec l'icône à côté de l'adresse, puis réessayez",
  common_like: "J'aime",
  common_thanks: 'Dire merci, image {{index}}',
  common_edit: 'Modifier',
  common_delete: 'Supprimer',
  common_next: 'Suivant',
  common_previous: 'Précédent',
  common_play: 'Lecture',
  common_pause: 'Pause',
  common_fullscreen: 'Plein écran',
  common_fullscreen_leave: 'Quitter le plein écran',
  common_sound_on: 'Activer le son',
  common_sound_off: 'Couper le son',
  common_show_password: 'Afficher le mot de passe',
  common_hide_password: 'Masquer le mot de passe',
  common_rating: '{{value}} sur 5',
  common_answer_right: 'Bonne réponse',
  common_answer_wrong: 'Mauvaise réponse',
  common_new_talk: 'Nouvelle conversation',
  common_unread: 'Non lu',
  common_loading: 'Chargement',
  common_more: 'Afficher plus',
  common_less: 'Afficher moins',
  common_no_result: 'Aucun résultat',
  common_min_letters: 'Saisissez au moins {{count}} lettres',
  common_sent: "C'est envoyé !",
  common_copied: "C'est copié !",
  common_saved: "C'est enregistré !",
  common_unsaved: 'Vos modifications ne sont pas encore enregistrées',
  common_discard: 'Ignorer',
  common_deleted: "C'est supprimé",
  common_undo: 'Annuler',
  common_phone_invalid: "Ce numéro de téléphone n'est pas valide",
  common_medal_gold: "Médaille d'or",
  common_medal_silver: "Médaille d'argent",
  common_medal_bronze: 'Médaille de bronze',
};

/**
 * As a default export, the dictionary gets its local name from each importer, so renaming the
 * constant above affects no other module. A module is evaluated once, so importers share this same
 * object, and it is not frozen: a write to one key at run time would show up for everyone who
 * reads it afterwards. Treat it as read-only and copy it before changing any wording for a single
 * use.
 */
export default fr;
