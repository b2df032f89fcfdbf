/**
 * Holds the app's English wording as one flat object, from sign-up to the phrases common to all
 * screens. Values are plain strings and nothing is computed here: names in double braces are slots
 * for the code that displays the text, so a slot must keep its exact spelling when the sentence
 * around it changes. Many counted texts come in pairs, the plural under the same key plus
 * "_plural": "{{count}} lesson" and "{{count}} lessons" give "1 lesson" and "3 lessons"; other
 * pairs end in "_sng" and "_plr". Some values carry line breaks or ** and ## marks, which are part
 * of the text.
 */
export const en = {
  // Company code.
  auth_code_title: 'Your company access code',
  auth_code_placeholder: 'Enter your company code',
  auth_code_button: 'Continue',
  auth_code_feedback: 'Sorry, your company access code is not valid',
  auth_code_missing: 'No company access code?',
  auth_code_ask: 'Ask us!',
  auth_code_subject: "QUORVEL : I don't have a company access code",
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
  auth_next_step: 'Next step : {{step}}',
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
  auth_credentials_password_differ: "The passwords don't match",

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
  auth_sponsor_placeholder: 'Sponsor code',
  auth_sponsor_record: 'Save',
  auth_sponsor_skip: 'Skip this step',
  auth_sponsor_code_feedback: 'This sponsor code is not valid',

  // Request to add a company.
  auth_formSociety_title: 'The company is not there? Tell us everything!',
  auth_formSociety_nameSociety: 'Name of the company',
  auth_formSociety_zipSociety: 'Postal code of the company',
  auth_formSociety_user: 'Your first and last name',
  auth_formSociety_btSend: 'Send',
  auth_formSociety_sent: 'Once the company has been added, you can choose it here.',
  auth_input_required: 'All fields are mandatory',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Who is?',
  auth_multi_connect_description: 'Log in to Quorvel by selecting your profile',
  auth_multi_connect_empty_list: 'No other account on this device',
  auth_multi_connect_link_description: "Don't see your profile?",
  auth_multi_connect_link: 'Log in with another account',

  // First launch.
  onboarding_welcome_title: 'Welcome to Quorvel !',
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
  onboarding_bubbles_ranking_description_2: "Your XP also count towards your store's ranking.",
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

  // Home: welcome header.
  home_welcome: 'Welcome',
  home_welcome_back: 'Welcome',
  home_level: 'Lev',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: 'News',
  home_section_banner: 'News of the day',
  home_section_bt_seeall: 'See all',
  home_popup_lesson_resume_bt: 'Remove from section',
  home_banner_info: 'Infos',
  home_banner_quiz: 'Quiz',
  home_banner_video: 'Video',
  home_news_tag: 'News',
  home_news_link: 'Complete the lesson',
  home_do_lesson: 'do it',
  home_replay_quiz: 'Do it again',
  home_battle_launch: 'Send',
  home_selection_link: 'Know more',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Remove this lesson',
  home_resume_popup_body:
    'By confirming the removal, the product **{{product_name}} will no longer be displayed here. You will find it in the training catalogue.**',
  home_resume_popup_cancel: 'Cancel',
  home_resume_popup_remove: 'Remove',

  // Home: profile mode.
  home_mode_profile_title: 'Your profile is currently set as',
  home_mode_public: 'Public',
  home_mode_private: 'Private',
  home_mode_anonymous: 'Anonymous',
  home_mode_description_public: 'You can see the profile of other players ...',
  home_mode_description_private: "You cannot see the other players' profiles",
  home_mode_description_anonymous: "You cannot see the other players' profiles",
  home_mode_link: 'Edit my profile',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: 'st',
  home_challenge_popup_podium_second_third: '',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Challenge',
  home_bonus_description: 'of the day',
  home_bonus_of_day_description:
    'Turn the wheel and earn a ton of points thanks to the daily challenge',
  home_bonus_of_day_link: 'Discover your challenge',
  home_bonus_of_day_wait_titre: 'You won your challenge',
  home_bonus_of_day_wait_bt: 'Come back and spin the wheel tomorrow!',
  home_wheel_bubble_message: 'turn the wheel',

  // Wheel.
  home_wheel_title_light: 'Challenge',
  home_wheel_title_dark: 'of the day',
  home_wheel_description:
    'Once a day, turn the wheel and find out what your daily challenge is. Complete it and earn some extra XPs!',
  home_wheel_instruction_title: 'Challenge accepted?',
  home_wheel_instruction_description: 'You have until midnight to make it happen',
  home_wheel_completed_title: 'Congrats!',
  home_wheel_completed_description:
    'You have passed the challenge! Another one awaits you tomorrow.',
  home_wheel_completed_rewards: 'You have won',

  // Bonus of the day.
  home_bonus_modal_title: 'Bonus of the day',
  home_bonus_modal_description: 'Double your XPs on all Norvanta lessons !',
  home_bonus_modal_lessons: 'Completed lessons',
  home_bonus_modal_ranking: 'Provisional ranking',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'No product in this section',
  banner_view_title: 'Find all your news',

  // Question of the day.
  popup_title_daily_question: 'Question of the day',
  popup_subtitle_daily_question: 'Find the right answer and win {{xp}} XP!',
  daily_question_won_message: 'Well done, you win {{xp}} XP!',
  daily_question_lost_message: 'Not this time! A new question awaits you tomorrow.',
  daily_question_get_xp: 'Get my XP',
  daily_question_try_again: 'Try again tomorrow',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Products',
  learning_categories_lessons_skills: 'Skills',
  learning_categories_lessons_brands: 'Brands',
  learning_categories_lessons_news: 'New launches',
  learning_categories_lessons_all: 'All',
  learning_categories_lessons_todo: 'Lesson to do ({{count}})',
  learning_categories_lessons_todo_plural: 'Lessons to do ({{count}})',
  learning_categories_lessons_done: 'Lesson already done ({{count}})',
  learning_categories_lessons_done_plural: 'Lessons already done ({{count}})',
  learning_categories_empty: 'This category is empty',
  learning_lessons_empty: 'No lessons in this category',
  learning_lessons_empty_filters: 'No lesson matches your search',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} lesson',
  learning_cards_lesson_counter_plural: '{{count}} lessons',
  learning_cards_product_counter: '{{count}} product',
  learning_cards_product_counter_plural: '{{count}} products',
  'learning.cards.products_completed': 'completed',
  learning_header_promotion: 'promo',

  // Catalogue: search.
  learning_search_placeholder: 'Look for a product, a brand...',
  learning_search_search: 'search',
  learning_search_title: 'among the products',
  learning_search_description: 'Start searching for a product',
  learning_search_empty: 'No product matches for your search',

  // Lesson: buttons.
  learning_buttons_video: 'Watch the video',
  learning_buttons_reply: 'Watch the video again',
  learning_buttons_quizz: 'Go to the quiz',
  learning_buttons_fiche: 'Read the product sheet',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Related documents',
  learning_details_annexes_link: 'Reviews and useful links',
  learning_annexes_title: 'Related documents',
  learning_annexes_empty: 'No resources are available for this product',
  learning_details_resume: 'Sum up',
  learning_details_informations: 'Technical characteristics',
  learning_details_search_search: 'Find',
  learning_details_search_title: 'in the product technical sheet',
  learning_details_search_placeholder: 'Search for a characteristic ...',
  taxe_label: 'VAT',
  learning_price_astrisk_info: '* Recommended price, may vary from store to store.',

  // Lesson: stock in the stores.
  learning_stock_available: 'In stock',
  learning_stock_unavailable: 'Out of stock',
  learning_stock_restocking_yes: 'Restocking soon',
  learning_stock_restocking_no: 'No restocking planned',
  learning_stock_restocking_unknown: 'Restocking date unknown',

  // Lesson: medals and scores.
  learning_details_medals: 'Our medals',
  learning_details_average: "Players' average score :",
  learning_details_evarage_score: 'Average score',
  learning_details_statistics_link: "See the lesson's statistics",

  // Lesson: likes, pins and shares.
  learning_like: '{{nb}} like',
  learning_like_plural: '{{nb}} likes',
  learning_pin: 'Pin',
  learning_pined: 'Pinned',
  learning_share_todo: 'Share',

  // Reviews.
  learning_details_link_evaluation: 'See the reviews',
  learning_details_comments_count: '{{count}} comment',
  learning_details_comments_count_plural: '{{count}} comments',
  learning_details_score_count: '{{count}} score',
  learning_details_score_count_plural: '{{count}} scores',
  learning_comments_title: 'Reviews',
  learning_comments_button: 'Leave a review',
  learning_comments_empty: 'This product has no comments',
  learning_comments_score_counter: '{{count}} score',
  learning_comments_score_counter_plural: '{{count}} scores',
  learning_comments_reply: 'Reply from {{company}} to {{name}}',
  learning_evaluations_title: 'What did you think of this product ?',
  learning_evaluations_button: 'Add a comment',
  learning_evaluations_title_confirm: 'Leave a comment about this product',
  learning_evaluations_comment_placeholder: 'Comment on the product',
  learning_evaluations_button_confirm: 'Publish your review',
  learning_comments_feedback_create: 'An error occurred while sending your review',
  survey_evaluation_1: 'Bad',
  survey_evaluation_2: 'Middle',
  survey_evaluation_3: 'Good',
  survey_evaluation_4: 'Very good',
  survey_evaluation_5: 'Top',

  // Quiz: rules.
  learning_quiz_title: 'Quiz',
  learning_quiz_rules_title: 'Rule reminder',
  learning_quiz_rules_description: 'To pass this quiz, you must have a score of at least 8/10',
  learning_quiz_rules_first_try: 'This is your first try',
  learning_quiz_rules_try_count: 'This is your try number {{count}}',
  learning_quiz_rules_button: "Let's go!",
  learning_quiz_rules_button_save: 'Resume the quiz',
  learning_quiz_rules_score: 'Score',

  // Quiz: questions.
  learning_quiz_button_validate: 'Validate your answer',
  learning_quiz_button_next: 'Next question',
  learning_quiz_button_submit: 'Validate the quiz',
  learning_quiz_questions_possibilites: '{{count}} correct answer',
  learning_quiz_questions_possibilites_plural: '{{count}} correct answers',
  quiz_explain_dragwords: 'Choose the answers that fill the gaps in the sentence',
  quiz_explain_truefalse: 'Choose the correct answer',

  // Quiz: result.
  learning_quiz_result_title: 'Your score',
  learning_quiz_result_success_title: 'Congrats!',
  learning_quiz_result_success_description: 'You just won a {{item}} medal!',
  learning_quiz_result_success_retry_description: 'But you have already won a medal for this quiz',
  learning_quiz_result_gold: 'gold',
  learning_quiz_result_silver: 'silver',
  learning_quiz_result_bronze: 'bronze',
  learning_quiz_result_defeat_title: 'Oops...',
  learning_quiz_result_defeat_description: "You didn't get enough correct answers",
  learning_quiz_result_button_reply_quiz: 'Do it again',
  learning_quiz_result_button_reply_video: 'Watch the video again',
  learning_quiz_result_button_share: 'Share this lesson',
  learning_quiz_result_share_description:
    'Did you like this lesson? Share it with your colleagues!',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'Share this lesson with your colleagues',
  learning_quiz_share_advise: 'Find a colleague to send this lesson to',
  learning_quiz_share_empty: 'No member eligible for sharing',
  learning_quiz_share_button: 'Share this lesson with this colleague',
  learning_quiz_share_button_plural: 'Share this lesson with these {{count}} colleagues',
  learning_quiz_share_reset: 'try again',
  'learning_quiz_share_ko-found-members': 'Oops, a member is not eligible for sharing',
  'learning_quiz_share_ko-validation': 'Oops, an error occurred while sharing',
  learning_quiz_share_error: "Oops, there's an error with the sharing",

  // Statistics of a lesson.
  learning_statistics_title_first: 'Statistics',
  learning_statistics_title_second: 'of the lesson',
  learning_statistics_card_score_average: 'Average player score',
  learning_statistics_card_completed: 'Player having completed the lesson',
  learning_statistics_card_completed_plural: 'Players who have completed the lesson',
  learning_statistics_card_duration: 'Your average duration / Average player duration',
  learning_statistics_card_score_month: 'Average score this month',

  // Videos.
  learning_video_button: 'Go to the quiz',
  learning_video_nbvue_plr: '{{count}} view(s)',
  learning_video_nbvue_zero: 'first !',

  // Promotions.
  learning_promotion_title: 'Deals !',
  learning_promotion_period: 'from {{date_start}} to {{date_end}}',
  learning_promotion_price_old: 'Old price',
  learning_promotion_price_new: 'New price',
  learning_promotion_bonus_back: 'Trade-in bonus',
  learning_promotion_insurance: 'Insurance',
  learning_promotion_seeall: 'Access the product',
  learning_promotion_download: 'Download PDF',
  learning_promotion_share_pdf: 'Share the PDF link',
  learning_promotion_shareQrcode: 'Share the offer with a QR code',
  learning_promotion_odr: 'Refund offer',

  // Battles: home.
  battle_home_title: 'BATTLE',
  battle_home_subtitle_sng: '1 battle waiting for you!',
  battle_home_subtitle_plr: '{{count}} battles waiting for you!',
  battle_home_listpending_bt: 'See all',
  battle_home_categories_all: 'Your battles',
  battle_home_categories_won: 'Victories',
  battle_home_categories_lost: 'Losses',
  battle_home_categories_finish: 'Pending',
  battle_home_empty_category_all: 'You have no battle',
  battle_home_empty_category_won: 'You have no victories',
  battle_home_empty_category_lost: 'You have no defeats',
  battle_home_empty_category_finish: 'You have no pending battle',

  // Battles: choice of the mode.
  battle_choices_title: 'Challenge an opponent!',
  battle_choices_simple_battle: 'Challenge a player',
  battle_choices_multiple_battle: 'Challenge several players',
  battle_choices_pos: 'Challenge a store',

  // Battles: choice of opponents.
  battle_players_title: 'Challenge in a battle!',
  battle_players_choice_opponent: 'Choose your opponent',
  battle_players_choice_opponent_multiple: 'Choose your opponents',
  battle_players_categories_pos: 'My store',
  battle_players_categories_store: 'All stores',
  battle_players_search_placeholder_pos: 'Enter a name or city',
  battle_players_random_button: 'Random opponent',
  battle_players_error_random: 'Sorry, no opponent is compatible for a random battle',
  battle_players_empty_opponents: 'No opponent for this category',
  battle_players_multiple_btn_empty: 'Choose your opponents',
  battle_players_multiple_btn: 'Choose this {{count}} opponent',
  battle_players_multiple_btn_plural: 'Choose these {{count}} opponents',

  // Battles: sending a battle.
  battle_challenge_title: 'Challenge {{name}}',
  battles_challenge_title_multi: 'Challenge this {{count}} player',
  battles_challenge_title_multi_plural: 'Challenge these {{count}} players',
  battle_challenge_button: 'Send a battle !',

  // Battles: incoming request.
  battle_request_title: '{{name}} challenged you!',
  battles_request_title_multi: 'An opponent challenged you!',
  battles_request_title_multi_plural: '{{count}} opponents challenged you!',
  battle_request_time_rest: 'End of the battle in',

  // Battles: result.
  battle_selected_title_success: 'Well done!',
  battle_selected_title_standby: 'Be patient...',
  battle_selected_title_defeat: 'Too bad...',
  battle_selected_description_success: 'You win this battle against',
  battle_selected_description_standby:
    'You will get the results as soon as your opponent answers their questions as well',
  battle_selected_description_defeat: 'You lost this battle against',
  battle_selected_go_back: 'Go back',
  battle_selected_launch_again: 'Send another battle to {{name}}',
  battle_selected_multi_counter: '{{count}} member has participated',
  battle_selected_multi_counter_plural: '{{count}} members have participated',
  battle_selected_reminder: 'Reminder:',
  battle_shop_remind_waiting:
    'Taking part in this battle will cost you {{battle_shop_lost}} XP if you lose and earn you {{battle_shop_win}} XP if you win.',
  battle_selected_multi_remind_waiting:
    'By taking part in this battle, you risk {{battle_multi_lost}} XP if you lose, but you will earn {{battle_multi_win}} XP if you win!',
  battle_selected_time_before: 'Remaining time before the end of this battle:',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready': 'Sorry, you just forfeited the battle against this opponent.',
  'battle-ko-battle-opponents-waiting': 'You already have an ongoing battle with this opponent',
  'battle-ko-count': 'The number of opponents is not valid',
  'battle-ko-daily-limit-battle-multiple': 'Max number of multiplayer battles created for today',
  'battle-ko-daily-limit-battle-pos':
    "You've done more than {{count}} team battles today, what an energy! Rest a bit and come back tomorrow.",
  'battle-ko-daily-limit-battle-versus': 'Max number of duels created for today',
  'battle-ko-daily-limit-opponent': 'You have reached your daily battle limit',
  'battle-ko-failed-create': 'Error during the creation',
  'battle-ko-no-opponents': 'No opponent is available right now',
  'battle-ko-opponents': 'Opponents are not valid for a battle',

  // Battles: who cannot play yet.
  battle_unauthorized_title: "You don't have access to the battles yet",
  battle_unauthorized_description:
    'Your profile is currently anonymous, you are not taking part in the competition.',
  battle_unauthorized_advice:
    'In order to participate in battles and place in the ranking, your profile must be public',
  battle_unauthorized_button: 'Edit my profile',
  battle_unauthorized_lesson_title: "You can't access the battles yet",
  battle_unauthorized_lesson_description:
    'You must complete at least 3 lessons in order to participate in a battle',
  battle_unauthorized_lesson_advice:
    'Just a little more effort, you have {{count}} lesson to complete!',
  battle_unauthorized_lesson_advice_plural: 'Keep going, only {{count}} more lessons to complete !',
  battle_unauthorized_lesson_button: 'Complete the lesson',
  battle_unauthorized_lesson_button_plural: 'Complete my {{count}} lessons',

  // Battles: cards of players and shops.
  battle_players: ' + {{count}} other players',
  battle_players_level: 'Level',
  battle_stats_counter: '{{count}} battle',
  battle_stats_counter_plural: '{{count}} battles',
  battle_shop_membre: '{{count}} member',
  battle_shop_membre_plural: '{{count}} members',
  battle_review: 'Your battles with {{name}}',
  battle_review_plural: 'Your battles with {{name}}',
  battle_player_winBattles: '{{count}} Battle won',
  battle_player_winBattles_plural: '{{count}} Battles won',
  battle_player_throwBattles: '{{count}} Battle sent',
  battle_player_throwBattles_plural: '{{count}} Battles sent',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Ranking',
  ranking_label: 'Rank',
  ranking_level: 'Level {{lvl}}',
  ranking_empty: 'No ranking available',
  ranking_list_void: 'See you soon…',
  ranking_banner_btseeall: 'See all',
  ranking_banner_link: 'See the ranking',
  ranking_categories_member: 'individual',
  ranking_categories_poss: 'Stores',
  ranking_categories_current: 'My store',
  ranking_first: '1st',
  ranking_second: '2nd',
  ranking_third: '3rd',
  ranking_archive_title: 'All archived rankings',
  ranking_archive_current: 'Current',
  ranking_archive_archived: 'Archived',
  toolbox_generator_details_date_start: 'from',
  toolbox_generator_details_date_end: 'to',

  // Ranking: filters.
  ranking_filters_title: 'filter',
  ranking_filters_title_2: 'the ranking',
  ranking_filters_button: 'Save',
  ranking_categories_product: 'Products',
  ranking_categories_brand: 'by brand',
  ranking_categories_year: 'by year',
  ranking_categories_month: 'by month',
  ranking_filters_all_f: 'all the {{item}}',
  ranking_filters_product: 'categories',
  ranking_filters_brand: 'brands',
  ranking_filter_week: 'Current week',
  ranking_filter_month: 'Current month',
  ranking_filter_year: 'All years combined',
  ranking_filter_all_time: 'All periods combined',
  ranking_filter_all_brand: 'All brands',
  ranking_filter_all_categories: 'All categories',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'Create your team challenges',
  teamchallenge_home_titlePlayer: 'Find all your team challenges here',
  teamchallenge_home_description:
    'Offer crazy challenges to your team and reward them up to their commitment!',
  teamchallenge_home_createbutton: 'Create a challenge',
  teamchallenge_home_waitingbutton: 'Once the challenge is in progress, you can create another',
  teamchallenge_home_listinprogress_sng: 'Current challenge',
  teamchallenge_home_listinprogress_plr: 'Current challenges',
  teamchallenge_home_listdone_sng: 'Past challenge',
  teamchallenge_home_listdone_plr: 'Past challenges',
  teamchallenge_home_listvoid: 'There is currently no challenge. Be the first !',
  teamchallenge_home_listvoidPlayer: 'No challenge in sight!',
  teamchallenge_banner_date:
    'From **{{day_start}} {{month_start}}** to **{{day_end}} {{month_end}}**',
  teamchallenge_banner_author: 'By **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Choose a goal',
  teamchallenge_step1_description:
    'Either you will create a mega quiz, or the challenge is based on training or on training sets linked to a brand or a category.',
  teamchallenge_step1_button: 'Next step: Define the perimeter of the challenge',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Choose one or more categories',
  teamchallenge_step2_categories_description:
    'The challenge will relate to the realization of all the products of the selected categories. The challenge takes into account the products already made and only counts the medals: bronze, silver and gold.',
  teamchallenge_step2_brands_description:
    'The challenge will relate to the realization of all the products of the selected brands. The challenge takes into account the products already made and only counts the medals: bronze, silver and gold.',
  teamchallenge_step2_quiz_description:
    "The challenge is a quiz that you put together from questions about Quorvel's products.",
  teamchallenge_step2_trainings_description:
    'The challenge is about the lessons of the products that you choose. It only counts the medals: bronze, silver and gold.',
  teamchallenge_step2_sectioncategories: 'Choose one or more categories',
  teamchallenge_step2_sectionbrands: 'and/or choose one or more brands',
  teamchallenge_step2_trainings_sectionproducts: 'Choose one or more products',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}** colleagues have already done the quiz',
  teamchallenge_step2_quiz_sectionnumbers: 'Choose the number of questions',
  teamchallenge_step2_quiz_btreloads: 'Relaunch the selection of questions',
  teamchallenge_step2_button: 'Next step: Configure your challenge',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Configure your challenge',
  teamchallenge_step3_sectiontitle: 'A title',
  teamchallenge_step3_sectiontitle_placeholder: 'Give your Challenge a title',
  teamchallenge_step3_sectiondescritpion: 'A description',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Say a little more about your Challenge',
  teamchallenge_step3_sectionduration: 'A duration by day',
  teamchallenge_step3_sectionpicture: 'Choose an illustration',
  teamchallenge_step3_sectionpicture_btmore: 'More illustrations',
  teamchallenge_step3_sectionpicture_btless: 'fewer illustrations',
  teamchallenge_step3_button: 'Next step: Validate your challenge',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Validate your challenge',
  teamchallenge_step4_sectiongoal: 'GOAL',
  teamchallenge_step4_sectionparam: 'PERIMETER',
  teamchallenge_step4_sectionconf: 'CONFIGURATION',
  teamchallenge_step4_megaQuizInfo: 'Mega Quiz - {{nb_question}} Questions',
  teamchallenge_step4_btdelete: 'Delete the challenge',
  teamchallenge_step4_btdeleteconfirm: 'Yes ?',
  teamchallenge_step4_button: 'Next step: send your challenge',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Send your challenge to your team',
  teamchallenge_step5_sectionmembers: 'Participants ({{nb_members}})',
  teamchallenge_step5_checkallmembers: 'All colleagues participate',
  teamchallenge_step5_button: 'To send',
  teamchallenge_step6_title: "It's all good !",
  teamchallenge_step6_description:
    'Your challenge has been launched, and your team has been notified!',
  teamchallenge_step6_rappeltitle: 'Reminder :',
  teamchallenge_step6_rappeltext:
    "This challenge does not generate XP.\nIt's up to you to reward your team!",
  teamchallenge_step6_button: 'Understood !',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'Team Challenge',
  teamchallenge_rank_sectionranking: 'Provisional classification',
  teamchallenge_rank_sectionrankingclosed: 'RANKING',
  teamchallenge_rank_empty: 'The Leaderboard will fill up soon!',
  teamchallenge_did: '{{value}} lesson done',
  teamchallenge_did_plural: '{{value}} lessons done',
  teamchallenge_rank_scoreMegaQuiz: 'Score : {{value}}/10',
  teamchallenge_rank_score: '{{count_completed}}/{{count_total}} lesson(s)',
  teamchallenge_quiz_rankButton: 'Go to the Ranking',

  // Earlier generator of team challenges.
  toolbox_challenge: 'challenge generator',
  toolbox_challenge_description:
    "The challenges created don't generate XPs as rewards. However, you can set your own prize within the team. Players are free to participate or not in these challenges.",
  toolbox_challenge_button: 'Create a team challenge',
  toolbox_challenge_home_empty: 'No challenge',
  toolbox_challenge_categories_in_progress: 'Ongoing',
  toolbox_challenge_categories_done: 'Past ({{count}})',
  toolbox_challenge_create_button_step_1: 'Next step: Define the scope of the challenge',
  toolbox_challenge_create_button_step_2: 'Next step: Define the duration of the challenge',
  toolbox_challenge_create_button_step_3: 'Next step: Give a title to your challenge',
  toolbox_challenge_create_button_step_4: 'Next step: Send to your team',
  toolbox_challenge_create_button_step_5: 'Next step: Specify your challenge',
  toolbox_challenge_create_button_step_6: 'Validate your challenge',
  toolbox_generator_title_goal: 'Choose a goal type',
  toolbox_generator_title_goal_completed: 'Objective set',
  toolbox_generator_title_perimeter: 'Scope of the challenge',
  toolbox_generator_title_perimeter_completed: 'Fixed perimeter',
  toolbox_generator_title_duration: 'Define the duration of the challenge',
  toolbox_generator_title_duration_completed: 'Fixed deadline',
  toolbox_generator_name: 'Title',
  toolbox_generator_name_completed: 'Title',
  toolbox_generator_title_members: 'Participant(s)',
  toolbox_generator_title_members_completed: 'Participant(s)',
  toolbox_generator_title_perimeter_empty: 'Nothing to choose from',
  toolbox_generator_cat_category: 'Categories',
  toolbox_generator_cat_brands: 'Brands',
  toolbox_generator_cat_model: 'Products',
  toolbox_generator_delai_type: 'days',
  toolbox_generator_name_placeholder: 'Title of the challenge',
  toolbox_generator_checkbox_members: 'all shop members',
  toolbox_generator_empty_members: 'Your team has no members yet',
  toolbox_generator_empty_members_search: 'No member matches your search',
  toolbox_generator_back: 'Go back',
  toolbox_generator_create_title: 'Create a challenge',
  toolbox_generator_create_description: 'Challenge your team',
  toolbox_generator_details_description: 'Description',
  toolbox_generator_success_title: "It's all good!",
  toolbox_generator_success_description: 'Your challenge has been launched',
  toolbox_generator_success_remind: 'Reminder:',
  toolbox_generator_success_info: 'This challenge does not generate XP.',

  // Manager dashboard.
  DBManager_rubrique_title: 'Team follow',
  DBManager_tool_title: 'Team follow',
  DBManager_activity_date: 'Period: **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}}% \nof lessons done',
  DBManager_bockLesson_compare: 'Previous period {{value}}%',
  DBManager_bockQuiz_score: '## {{value}} \naverage score',
  DBManager_bockQuiz_compare: 'Previous period {{value}}',
  DBManager_graphic_title: 'Activity this year',
  DBManager_team_title: 'The Team',
  DBManager_teamActivity_title: 'Activity',
  DBManager_user_statut: 'Status: **{{value}}**',
  DBManager_user_activityNo: 'No activity!',
  DBManager_user_activityAnonymous: 'Unavailable activity',
  DBManager_user_nobody: 'There are no members in this team',

  // Profile: tabs and counters.
  profile_categories_profil: 'My profile',
  profile_categories_pos: 'My store',
  profile_categories_selected_profil: 'Their profile',
  profile_categories_selected_pos: 'Their store',
  profile_battles_count: '{{count}} battle',
  profile_battles_count_plural: '{{count}} battles',
  profile_members_count: '{{count}} member',
  profile_members_count_plural: '{{count}} members',
  profile_lessons_completed: '{{count}} completed lesson',
  profile_lessons_completed_plural: '{{count}} completed lessons',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'lesson completed to date',
  profile_stats_completed_lessons_plural: 'lessons completed to date',
  profile_stats_gold_medals: 'gold medal won to date',
  profile_stats_gold_medals_plural: 'gold medals won to date',
  profile_stats_winned_trophies: 'trophy won to date',
  profile_stats_winned_trophies_plural: 'trophies won to date',
  profile_stats_week_xp: 'won this week',
  profile_stats_week_xp_plural: 'won this week',
  profile_stats_victory_percent: 'of victory on your battle',
  profile_stats_average_lessons: 'average score of your lessons this week',

  // Profile: lessons and members.
  profile_label_lessons: 'My lessons',
  profile_lessons_empty: 'No lesson in this category',
  profile_label_members: 'Members of my store',
  profile_members_add_delete: 'Add or delete a team member',

  // Profile: trophies.
  profile_label_trophies: 'My trophy ({{count}})',
  profile_label_trophies_plural: 'My trophies ({{count}})',
  profile_label_selected_trophies: 'His / Her trophy ({{count}})',
  profile_label_selected_trophies_plural: 'Their trophies ({{count}})',
  profile_label_trophies_pos: 'Our trophies ({{count}})',
  profile_label_selected_trophies_pos: 'Their trophies ({{count}})',
  profile_trophies_title: 'My trophies',
  profile_trophies_selected_title: 'His/Her trophies',
  profile_trophies_pos_title: 'our trophies',
  profile_trophies_selected_pos_title: 'their trophies',
  profile_categories_trophies_win: 'Won ({{count}})',
  profile_categories_trophies_win_plural: 'Won ({{count}})',
  profile_categories_trophies_to_win: 'To Win',
  profile_trophies_empty: "You haven't won a trophy yet",
  profile_trophies_selected_empty: "{{name}} hasn't won a trophy yet",
  profile_trophies_empty_pos: 'Your store has not yet won a trophy',
  profile_trophies_selected_empty_pos: 'His shop has not yet won a trophy',
  profile_trophies_see_more: 'See more',

  // Profile: private profile and level.
  profile_unauthorized_title: "You don't have access to {{name}}'s profile",
  profile_unauthorized_description: "{{name}}'s profile is in private mode and cannot be viewed",
  profile_level_description:
    'This is the label associated with your level. It changes depending on your XPs and level.',
  profile_level_learn_more: 'Find out more about the different labels',

  // Profile: adding and removing a team member.
  profile_manage_add: 'Add a member to the team',
  profile_manage_remove: 'Take out a member from the team',
  profile_manage_add_title: 'Add a team member',
  profile_manage_add_login_label: "New member's email or user ID",
  profile_manage_add_message_label: 'Explain the reason for your request',
  profile_manage_remove_title: 'Remove a team member',
  profile_manage_remove_description:
    'Your request will be sent to our team, someone will reach out to you as soon as possible.',
  profile_manage_remove_search_placeholder: 'Find a user',
  profile_manage_remove_details_placeholder: 'Explain the reason for your request',
  profile_manage_remove_empty: 'Your store does not have any members or none match your search',
  profile_manage_button: 'Send your request',
  profile_manage_button_success: 'Success! Go back',
  profile_manage_button_error: 'Error ... try again',

  // Account settings.
  profile_settings_title: 'Account settings',
  profile_settings_label_firstname: 'Your first name',
  profile_settings_label_lastname: 'Your last name',
  profile_settings_label_username: 'Your username',
  profile_settings_label_email: 'Your email address',
  profile_settings_label_password: 'Your password',
  profile_settings_label_language: 'Your language:',
  profile_phone_label: 'Your phone number',
  profile_societies_label: 'Companies',
  profile_societies_placeholder: 'Choose a company',
  profile_settings_mode: 'Your profile is currently set as',
  profile_settings_modes_public: 'Public',
  profile_settings_modes_private: 'Private',
  profile_settings_modes_anonymous: 'Anonymous',
  profile_settings_description_public:
    "You can see the other players' profiles, and other players can see your profile, scores and statistics.",
  profile_settings_description_private:
    "You cannot see the other players' profiles, and other players cannot see your profile, scores and statistics.",
  profile_settings_description_anonymous:
    "You cannot see the other players' profiles, and other players cannot see your profile, scores and statistics.",
  profile_settings_switch_mode: 'Set your profile as "public" to get to know your opponents!',
  profile_settings_card_notifications: 'Notifications settings',
  profile_settings_card_notifications_link: 'Change the settings',
  profile_settings_card_rules: 'Game rules',
  profile_settings_card_charte: 'Privacy Policy',
  profile_settings_card_condition: 'General Terms of Use',
  profile_settings_card_learn_more: 'Know more',
  profile_change_account: 'Switch accounts',
  profile_logout: 'Log out',

  // Account deletion.
  user_delete_explainTitle: 'Request for deletion of my account',
  user_delete_explain:
    'This request will be effective within **{{value}} days**. You can cancel your request during this period. After this period, it will no longer be possible to cancel.',
  user_delete_go: 'I want to delete my account',
  user_delete_yes: 'Yes?',
  user_delete_inprogressTitle: 'Deleting in progress',
  user_delete_inprogress:
    'Your request was taken into account on **{{date_start}}**. You have until **{{date_end}}** to retract. After this date, the application will no longer be accessible and your data will be deleted from **{{member_delete}}**.',
  user_delete_cancel: 'Click here to cancel your request',

  // Notification preferences.
  profile_notifications_title: 'Notifications settings',
  profile_notifications_description:
    'Choose what you want to hear about. You will also find your news on your',
  profile_notifications_dashboard: 'dashboard',
  profile_notifications_category_type: 'Type of notifications',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Lessons and products',
  profile_notifications_notif_lesson_new: 'New lesson',
  profile_notifications_notif_product_new: 'New product',
  profile_notifications_battles: 'Battles',
  profile_notifications_notif_battle: 'Battle request',
  profile_notifications_notif_battle_result: 'Battle result',
  profile_notifications_live: 'Live',
  profile_notifications_notif_live_comming: 'New live coming soon',
  profile_notifications_notif_live: 'Start of a live',
  profile_notifications_trophies: 'Trophies',
  profile_notifications_notif_trophy: 'Trophy won',
  profile_notifications_toolbox: 'Toolbox',
  profile_notifications_notif_trainer_quiz: 'New form',
  profile_notifications_challenge: 'Challenge',
  profile_notifications_notif_challenge_month: 'Challenge of the month',
  profile_notifications_notif_challenge_pos: 'Team challenge',
  profile_notifications_notif_challenge_day: 'Challenge of the day',
  profile_notifications_button: 'Save the changes',
  profile_notifications_button_success: 'Success! Go back',
  profile_notifications_button_error: 'Error... try again',

  // Game rules.
  profile_rules_title: 'Game rules',
  profile_rules_description: 'Discover how the app works in detail here',
  profile_rules_fail: 'An error has occurred ... The rules of the game are currently unavailable',

  // Linked accounts.
  profil_accountAll: 'All my profiles',
  profil_accountAdd: 'Add an account',
  profil_accountDelete: 'Delete',
  profil_accountDeleteConfirm: 'Yes ?',

  // Toolbox: tools.
  toolbox_title: 'Your toolbox',
  toolbox_sponsor: 'Sponsorship',
  toolbox_scan: 'Product scanner',
  toolbox_comparator: 'Comparator',
  toolbox_promo: 'Ongoing deals',
  toolbox_forms: 'Forms',
  toolbox_teamchallenge_title: 'Challenge generator',
  toolbox_link: 'Reviews and useful links',
  toolbox_faq: 'FAQ',
  toolbox_contact: 'Contact',
  toolbox_app: 'App',

  // Product scan.
  scan_title: 'Scan',
  scan_description: 'Scan a product to find its technical sheet',
  scan_permission: 'In order to use the scan, please give the app access to your camera',
  scan_authorize: 'Authorize',
  scan_not_found: 'Sorry, this product is not in our catalogue',
  scan_button: 'Scan again',
  scan_button_again: 'Scan again',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Product comparator',
  toolbox_comparator_product: 'Product #{{index}}',
  toolbox_comparator_placeholder: 'Enter a model or brand',
  toolbox_comparator_button_search: 'Compare these products',
  toolbox_comparator_no_match: 'No common information between these two products',
  comparator_impossible_compare: 'Unable to compare these products',
  comparator_scan_not_found: "Sorry, your scan didn't find any product",

  // Products in promotion.
  toolbox_promo_empty: 'No promo at this time',
  toolbox_promo_product_date: 'from **{{date_start}}** to **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Forms',
  toolbox_forms_button: 'Create a link to a form',
  toolbox_forms_empty: 'No form available',
  toolbox_forms_by: 'by: {{creator}}',
  toolbox_forms_created_at: 'created on {{date}}',
  toolbox_forms_create_title: 'Create a link to a form',
  toolbox_forms_create_name_label: "Enter the form's name",
  toolbox_forms_create_name_placeholder: 'Form name',
  toolbox_forms_create_link_label: "Enter the form's link ",
  toolbox_forms_create_user_label: 'Select participants',
  toolbox_forms_create_user_placeholder: 'Enter a name or username',
  toolbox_forms_create_all_members: 'All members of my store',
  toolbox_forms_create_members_empty: 'No member in this category',
  toolbox_forms_create_categories_pos: 'My store',
  toolbox_forms_create_categories_all: 'All stores',
  toolbox_forms_create_button: 'Create the form',
  toolbox_forms_create_button_goback: 'Go back',
  toolbox_forms_create_available_success: 'Your form has been created',
  toolbox_forms_create_available_error: 'An error occurred while creating your form',
  toolbox_forms_details_title: 'Access the form',
  toolbox_forms_trash_confirm: 'Yes ?',

  // Sponsorship.
  sponsor_rank_title_part1: 'Sponsor',
  sponsor_rank_title_part2: 'your colleagues',
  sponsor_rank_subtitle:
    'Earn XP for each referral. The more colleagues you sponsor, the more XP you earn: become a Super Sponsor!',
  sponsor_rank_code: 'My sponsor code:',
  sponsor_rank_share: 'Share via',
  sponsor_rank_referrer_sng: 'referral',
  sponsor_rank_referrer_plr: 'referrals',
  sponsor_super_rank_title_part1: 'Who wants to be',
  sponsor_super_rank_title_part2: 'a referrer',
  sponsor_super_rank_text:
    'From {{date_start}} to {{date_end}} be Super Sponsors! Beyond {{sponsor_count_up}} referrals, earn {{sponsor_win_up}} XP per referral',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Useful links',
  toolbox_faq_title: 'FAQ',
  toolbox_faq_description:
    'Having an issue? You might find the solution in these Frequently Asked Questions !',
  toolbox_contact_title: 'Contact',
  toolbox_contact_description: 'A question, an idea, a problem? Write to us!',
  toolbox_contact_subject_label: 'Object',
  toolbox_contact_details_label: 'Details',
  toolbox_contact_help:
    'Need to talk? You can reach us on our hotline Monday to Friday from 10am to 6pm CET.',
  toolbox_contact_button: 'Send',
  toolbox_contact_button_success: 'Go back',
  toolbox_contact_success_feedback:
    'Your message was sent to our team, we will get back to you shortly.',
  toolbox_contact_error_feedback: 'Something happened while you were sending this message',

  // Replays of live sessions.
  toolbox_live_session_title: 'Live sessions',
  toolbox_live_session_description: 'replay',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: "Hi {{name}}, I'm Brivo! What can I do for you?",
  chatbot_placeholder: 'Type a message...',
  chatbot_history_title: 'List of questions:',
  chatbot_history_details_title: 'Questions / Answers:',
  chatbot_history_date: 'Date:',
  chatbot_history_question: 'Question:',
  chatbot_history_answer: 'Answer:',

  // Notification centre.
  notif_view_title: 'Find all your notifications',
  notif_view_search_placeholder: 'Search news...',
  notif_empty_message: 'You have no notification',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Shop',
  ens_storename_txt_plr: 'Shops',
  ens_storename_txt_pssf: 'My Shop',
  ens_skills_txt: 'Skill',
  week: 'Week',
  january: 'January',
  february: 'February',
  march: 'March',
  april: 'April',
  may: 'May',
  june: 'June',
  july: 'July',
  august: 'August',
  september: 'September',
  october: 'October',
  november: 'November',
  december: 'December',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Oops, something went wrong',
  common_server_error: "It's not you, it's us: our server has a problem. Try again in a moment.",
  common_timeout: 'That took too long. Try again.',
  common_logged_out: 'You have been logged out. Please log in again.',
  common_account_open: '{{name}} at {{store}} is signed in',
  common_gone: "This isn't available any more",
  common_no_access: "You don't have access to this page",
  common_answers_kept: 'Your answers are kept. Send them again now, or later.',
  common_retry: 'Try again',
  common_cancel: 'Cancel',
  common_back: 'Back',
  common_close: 'Close',
  common_clear: 'Clear',
  common_search: 'Search',
  common_select: 'Select...',
  common_select_country: 'Select a country',
  common_select_language: 'Select a language...',
  common_share: 'Share',
  common_open_browser: 'Open in the browser',
  common_camera_blocked:
    'Your browser blocks the camera. Allow it with the icon next to the address, then try again',
  common_like: 'Like',
  common_thanks: 'Say thank you, picture {{index}}',
  common_edit: 'Edit',
  common_delete: 'Delete',
  common_next: 'Next',
  common_previous: 'Previous',
  common_play: 'Play',
  common_pause: 'Pause',
  common_fullscreen: 'Full screen',
  common_fullscreen_leave: 'Leave full screen',
  common_sound_on: 'Turn the sound on',
  common_sound_off: 'Turn the sound off',
  common_show_password: 'Show the password',
  common_hide_password: 'Hide the password',
  common_rating: '{{value}} out of 5',
  common_answer_right: 'Right answer',
  common_answer_wrong: 'Wrong answer',
  common_new_talk: 'New conversation',
  common_unread: 'Unread',
  common_loading: 'Loading',
  common_more: 'Show more',
  common_less: 'Show less',
  common_no_result: 'Nothing found',
  common_min_letters: 'Type at least {{count}} letters',
  common_sent: 'Sent!',
  common_copied: 'Copied!',
  common_saved: 'Saved!',
  common_unsaved: 'Your changes are not saved yet',
  common_discard: 'Discard',
  common_deleted: 'Deleted',
  common_undo: 'Undo',
  common_phone_invalid: 'This phone number is not valid',
  common_medal_gold: 'Gold medal',
  common_medal_silver: 'Silver medal',
  common_medal_bronze: 'Bronze medal',
};

/**
 * The default export is the same object as the named one, not a copy, so both import styles share
 * one set of texts and a change made at run time through either would show in the other. Without
 * "as const" the type keeps the exact key names but widens each value to string, so a reworded
 * text leaves the type unchanged, while a renamed or removed key changes it for code that derives
 * types from this object.
 */
export default en;
