export const en = {
  // Company code.
  auth_code_title: 'Your company access code',
  auth_code_placeholder: 'Enter your company code',
  auth_code_button: 'Continue',
  auth_code_feedback: 'Sorry, your company access code is not valid',
  auth_code_missing: 'No company access code?',
  auth_code_ask: 'Ask us!',
  auth_code_subject: "QUORVEL : I don't have a company access code",
  auth_code_body:
    'Hello,\n\nTo get your company access code, please send us:\n- your first and last name:\n- your professional email address:\n- the name of your company:\n\nWe will answer with your code as soon as possible.\n\nThe Quorvel team',
  popup_internet: 'Please check your internet connection',

  // Log-in.
  auth_connection_title: 'Log in',
  auth_connection_email_placeholder: 'Enter your email address or your employee id',
  auth_connection_password_placeholder: 'Enter your password',
  auth_connection_button: 'Log in',
  auth_connection_missing_password: 'Forgot your password?',
  auth_connection_no_account: 'No account yet?',
  auth_connection_sign_up: 'Sign up',
  auth_connection_feedback: 'Invalid or non-existent login for this store',

  // Lost password.
  auth_password_title: 'Forgot your password?',
  auth_password_description:
    'Enter your email address and we will send you a link to choose a new one.',
  auth_password_placeholder: 'Enter your email address',
  auth_password_button: 'Send',
  auth_password_button_return: 'Back to log-in',
  auth_password_feedback_ok:
    'Your request has been processed. You will receive an email to reset your password shortly.',
  auth_password_feedback_ko: 'Oops, something happened... Please check your email address',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Next step : {{step}}',
  auth_step_identity: 'your name',
  auth_step_workplace: 'store',
  auth_step_credentials: 'your credentials',
  auth_step_pseudo: 'your username',
  auth_step_avatar: 'your avatar',
  auth_step_societies: 'Other companies?',

  // Registration: company, city, store and job.
  auth_society_title: 'Select your company',
  auth_society_placeholder: 'Choose your company',
  auth_society_notfound: 'My company is not in the list',
  auth_societies_title: 'Do you work for other companies?',
  auth_city_title: 'Select your city',
  auth_city_placeholder: 'Choose your city',
  auth_city_search_placeholder: 'Search for a city',
  auth_city_search_error: 'No city matches your search',
  auth_workplace_title: 'Select your {{company}} and position',
  auth_store_placeholder: 'Choose your {{company}}',
  auth_job_placeholder: 'Choose your position',
  auth_sso_langue_title: 'Choice of job',

  // Registration: name, phone and language.
  auth_identity_title: "What's your name?",
  auth_identity_firstname_placeholder: 'First name',
  auth_identity_lastname_placeholder: 'Last name',
  auth_identity_language: 'Select a language:',
  auth_phone_placeholder: 'Your phone number',

  // Registration: email address and password.
  auth_credentials_title: 'Choose your email address and password',
  auth_credentials_title_pre_registration: 'Choose your password',
  auth_credentials_email_placeholder: 'Your email address',
  auth_credentials_email_feedback: 'This email address is not valid or is already in use',
  auth_credentials_password_placeholder: 'Your password',
  auth_credentials_password_confirm_placeholder: 'Confirm your password',
  auth_credentials_password_feedback: 'Your password must be at least 6 characters long',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Choose your avatar',
  auth_pseudo_title: 'Choose your username',
  auth_pseudo_placeholder: 'Your username',
  auth_pseudo_username_feedback: 'This username is already taken',
  auth_pseudo_register_feedback: "Oops, your registration didn't work. Please try again.",
  auth_pseudo_button: 'Confirm your registration',
  auth_pseudo_button_validate_registration: 'Confirm your registration',
  auth_pseudo_confirm_cgu:
    'By clicking on "{{action}}", you are agreeing to our Terms and Conditions',
  auth_registration_cgu: 'TCU',
  auth_pseudo_confirm_and: 'and',
  auth_pseudo_confirm_charte: "the app's Privacy Policy",
  auth_pseudo_newsletter: 'Subscribe to our newsletter',
  auth_pseudo_newsletter_explain: 'Get the latest news and tips from Quorvel by email.',
  auth_pseudo_emailconfirm_textbold: 'Receive the email again',
  auth_pseudo_emailconfirm_textlight: 'and complete the registration',

  // Registration: sponsor.
  auth_sponsor_title: 'Do you have a sponsor?',
  auth_sponsor_subtitle: 'Sponsored! You earn extra XP! Who is your sponsor?',
  auth_sponsor_record: 'Save',
  auth_sponsor_skip: 'Skip this step',
  auth_sponsor_code_feedback: 'This sponsor code is not valid',

  // Request to add a company.
  auth_formSociety_title: 'The company is not there? Tell us everything!',
  auth_formSociety_nameSociety: 'Name of the company',
  auth_formSociety_zipSociety: 'Postal code of the company',
  auth_formSociety_user: 'Your first and last name',
  auth_formSociety_btSend: 'Send',
  auth_input_required: 'All fields are mandatory',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Who is?',
  auth_multi_connect_description: 'Log in to Quorvel by selecting your profile',
  auth_multi_connect_empty_list: 'No other account on this device',
  auth_multi_connect_link_description: 'Your profile is not here?',
  auth_multi_connect_link: 'Log in with another account',

  // First launch.
  onboarding_welcome_title: 'Welcome to Quorvel !',
  onboarding_welcome_button: 'Discover the app',
  onboarding_step_1_title: 'Learn',
  onboarding_step_1_description:
    'Get to know your products with short lessons, videos and quizzes.',
  onboarding_step_2_title: 'Play',
  onboarding_step_2_description: 'Win medals, earn XP and challenge your colleagues in battles.',
  onboarding_step_3_title: 'Climb the ranking',
  onboarding_step_3_description: 'Take your store to the top and share the wins with your team!',
  onboarding_step_button: 'start!',

  // Guided tour of the tabs.
  onboarding_button_understand: 'I understand',
  onboarding_bubbles_home_title: 'Home',
  onboarding_bubbles_home_description:
    'Find your news, your lessons and your challenge of the day here.',
  onboarding_bubbles_learning_title: 'Lessons',
  onboarding_bubbles_learning_description:
    'Discover all your products: read the sheet, watch the video, then take the quiz.',
  onboarding_bubbles_learning_description_2:
    'Each quiz can win you a bronze, silver or gold medal.',
  onboarding_bubbles_battles_title: 'Battles',
  onboarding_bubbles_battles_description:
    'Challenge a player, several players or a whole store, and win XP.',
  onboarding_bubbles_ranking_title: 'Ranking',
  onboarding_bubbles_ranking_description: 'See where you stand among the players.',
  onboarding_bubbles_ranking_description_2: 'Your XP also count for the ranking of your store.',
  onboarding_bubbles_toolbox_title: 'Toolbox',
  onboarding_bubbles_toolbox_description:
    'Scan or compare products, and find your deals and useful links.',
  onboarding_bubbles_profile_title: 'Profile',
  onboarding_bubbles_profile_description: 'Follow your XP, your medals and your trophies.',
  onboarding_bubbles_profile_description_2: 'Change your picture and your settings here too.',

  // Picture picker.
  picture_modal_button_camera: 'To take a picture',
  picture_modal_button_library: 'From my library',
  picture_modal_authorize_description:
    'To use this feature, please authorize your device to access your photos and your camera',
  picture_modal_authorize_button: 'To allow',

  // Internet connection.
  connexion_internet_info: 'Loss of Internet connection.',
  connexion_internet_info_retour: "You're back online.",

  // Loading and required update.
  loading_app_title: 'Loading…',
  update_app_title: 'A new version of the app is available',
  update_app_button_title: 'Update',
};

export default en;
