import type { Dictionary } from './types';

export const fr: Dictionary = {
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
  auth_connection_email_placeholder: 'Entrez votre adresse e-mail ou votre matricule',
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
  auth_phone_placeholder: 'Votre numéro de téléphone',

  // Registration: email address and password.
  auth_credentials_title: 'Choisissez votre adresse e-mail et votre mot de passe',
  auth_credentials_title_pre_registration: 'Choisissez votre mot de passe',
  auth_credentials_email_placeholder: 'Votre adresse e-mail',
  auth_credentials_email_feedback: "Cette adresse e-mail n'est pas valide ou est déjà utilisée",
  auth_credentials_password_placeholder: 'Votre mot de passe',
  auth_credentials_password_confirm_placeholder: 'Confirmez votre mot de passe',
  auth_credentials_password_feedback: 'Votre mot de passe doit contenir au moins 6 caractères',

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
  auth_sponsor_record: 'Enregistrer',
  auth_sponsor_skip: 'Passer cette étape',
  auth_sponsor_code_feedback: "Ce code parrain n'est pas valide",

  // Request to add a company.
  auth_formSociety_title: "L'entreprise n'est pas là ? Dites-nous tout !",
  auth_formSociety_nameSociety: "Nom de l'entreprise",
  auth_formSociety_zipSociety: "Code postal de l'entreprise",
  auth_formSociety_user: 'Vos prénom et nom',
  auth_formSociety_btSend: 'Envoyer',
  auth_input_required: 'Tous les champs sont obligatoires',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Qui est-ce ?',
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
};

export default fr;
