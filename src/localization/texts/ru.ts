/*
 * Holds the Russian interface texts as one flat object of string values, with no logic of its own.
 * The Dictionary annotation has the compiler check the object against the shared type, and the
 * type-only import leaves nothing behind at run time. Names in double braces, such as {{count}} or
 * {{date_end}}, are slots for values, so they stay untranslated and keep their exact spelling.
 * Some values also carry ** or ## marks and \n line breaks as part of the text. Several sentences
 * are cut across neighbouring keys, so a change to one piece has to keep the grammar of the
 * others.
 */
import type { Dictionary } from './types';

// A "_plural" text serves 2, 5 and 11 alike, so its count stands after a colon or in brackets.
const ru: Dictionary = {
  // Company code.
  auth_code_title: 'Код вашей компании',
  auth_code_placeholder: 'Введите код компании',
  auth_code_button: 'Продолжить',
  auth_code_feedback: 'К сожалению, такого кода компании нет',
  auth_code_missing: 'Нет кода компании?',
  auth_code_ask: 'Спросите нас!',
  auth_code_subject: 'QUORVEL: у меня нет кода компании',
  auth_code_body:
    'Здравствуйте!\n\nЧтобы получить код компании, пришлите нам:\n- ваши имя и фамилию:\n- ваш рабочий e-mail:\n- название вашей компании:\n\nМы как можно скорее ответим и пришлём код.\n\nКоманда Quorvel',
  popup_internet: 'Проверьте подключение к интернету',

  // Log-in.
  auth_connection_title: 'Вход',
  auth_connection_email_placeholder: 'E-mail или табельный номер',
  auth_connection_password_placeholder: 'Введите пароль',
  auth_connection_button: 'Войти',
  auth_connection_missing_password: 'Забыли пароль?',
  auth_connection_no_account: 'Ещё нет аккаунта?',
  auth_connection_sign_up: 'Регистрация',
  auth_connection_feedback: 'Неверный логин, или его нет в этой компании',

  // Lost password.
  auth_password_title: 'Забыли пароль?',
  auth_password_description: 'Введите свой e-mail, и мы пришлём ссылку, чтобы задать новый пароль.',
  auth_password_placeholder: 'Введите свой e-mail',
  auth_password_button: 'Отправить',
  auth_password_button_return: 'Вернуться ко входу',
  auth_password_feedback_ok: 'Запрос принят. Скоро вы получите письмо, чтобы сбросить пароль.',
  auth_password_feedback_ko: 'Ой, что-то пошло не так... Проверьте свой e-mail',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Далее: {{step}}',
  auth_step_identity: 'ваше имя',
  auth_step_workplace: 'магазин',
  auth_step_credentials: 'данные для входа',
  auth_step_pseudo: 'ваш ник',
  auth_step_avatar: 'ваш аватар',
  auth_step_societies: 'другие компании?',

  // Registration: company, city, store and job.
  auth_society_title: 'Выберите свою компанию',
  auth_society_placeholder: 'Выберите компанию',
  auth_society_notfound: 'Моей компании нет в списке',
  auth_societies_title: 'Работаете и в других компаниях?',
  auth_city_title: 'Выберите свой город',
  auth_city_placeholder: 'Выберите город',
  auth_city_search_placeholder: 'Найти город',
  auth_city_search_error: 'Такой город не найден',
  auth_workplace_title: 'Выберите {{company}} и должность',
  auth_store_placeholder: 'Выберите {{company}}',
  auth_job_placeholder: 'Выберите должность',
  auth_sso_langue_title: 'Ваша должность',

  // Registration: name, phone and language.
  auth_identity_title: 'Как вас зовут?',
  auth_identity_firstname_placeholder: 'Имя',
  auth_identity_lastname_placeholder: 'Фамилия',
  auth_identity_language: 'Выберите язык:',
  auth_phone_placeholder: 'Ваш номер телефона',

  // Registration: email address and password.
  auth_credentials_title: 'Укажите e-mail и придумайте пароль',
  auth_credentials_title_pre_registration: 'Придумайте пароль',
  auth_credentials_email_placeholder: 'Ваш e-mail',
  auth_credentials_email_feedback: 'Этот e-mail указан неверно или уже занят',
  auth_credentials_password_placeholder: 'Ваш пароль',
  auth_credentials_password_confirm_placeholder: 'Повторите пароль',
  auth_credentials_password_feedback: 'В пароле должно быть не меньше 6 символов',
  auth_credentials_password_differ: 'Пароли не совпадают',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Выберите аватар',
  auth_pseudo_title: 'Придумайте ник',
  auth_pseudo_placeholder: 'Ваш ник',
  auth_pseudo_username_feedback: 'Этот ник уже занят',
  auth_pseudo_register_feedback: 'Ой, регистрация не удалась. Попробуйте ещё раз.',
  auth_pseudo_button: 'Зарегистрироваться',
  auth_pseudo_button_validate_registration: 'Зарегистрироваться',
  auth_pseudo_confirm_cgu: 'Нажимая «{{action}}», вы принимаете',
  auth_registration_cgu: 'условия использования',
  auth_pseudo_confirm_and: 'и',
  auth_pseudo_confirm_charte: 'политику конфиденциальности приложения',
  auth_pseudo_newsletter: 'Подписаться на рассылку',
  auth_pseudo_newsletter_explain: 'Новости и советы Quorvel на ваш e-mail.',
  auth_pseudo_emailconfirm_textbold: 'Получить письмо ещё раз',
  auth_pseudo_emailconfirm_textlight: 'и завершить регистрацию',

  // Registration: sponsor.
  auth_sponsor_title: 'Вас пригласили?',
  auth_sponsor_subtitle: 'За приглашение вы получите больше XP! Кто вас пригласил?',
  auth_sponsor_placeholder: 'Код приглашения',
  auth_sponsor_record: 'Сохранить',
  auth_sponsor_skip: 'Пропустить',
  auth_sponsor_code_feedback: 'Такого кода приглашения нет',

  // Request to add a company.
  auth_formSociety_title: 'Нет вашей компании? Расскажите о ней!',
  auth_formSociety_nameSociety: 'Название компании',
  auth_formSociety_zipSociety: 'Почтовый индекс компании',
  auth_formSociety_user: 'Ваши имя и фамилия',
  auth_formSociety_btSend: 'Отправить',
  auth_formSociety_sent: 'Как только компанию добавят, вы сможете выбрать её здесь.',
  auth_input_required: 'Заполните все поля',

  // Choice of an account on this device.
  auth_multi_connect_title: 'Кто здесь?',
  auth_multi_connect_description: 'Выберите свой профиль, чтобы войти в Quorvel',
  auth_multi_connect_empty_list: 'На этом устройстве нет других аккаунтов',
  auth_multi_connect_link_description: 'Нет вашего профиля?',
  auth_multi_connect_link: 'Войти с другим аккаунтом',

  // First launch.
  onboarding_welcome_title: 'Добро пожаловать в Quorvel!',
  onboarding_welcome_button: 'Познакомиться',
  onboarding_step_1_title: 'Учитесь',
  onboarding_step_1_description:
    'Узнавайте больше о товарах: вас ждут короткие уроки, видео и квизы.',
  onboarding_step_2_title: 'Играйте',
  onboarding_step_2_description: 'Выигрывайте медали, копите XP и вызывайте коллег на битву.',
  onboarding_step_3_title: 'Поднимайтесь в рейтинге',
  onboarding_step_3_description:
    'Выведите свой магазин на первое место и празднуйте победы вместе с командой!',
  onboarding_step_button: 'начать!',

  // Guided tour of the tabs.
  onboarding_button_understand: 'Понятно',
  onboarding_bubbles_home_title: 'Главная',
  onboarding_bubbles_home_description: 'Здесь ваши новости, уроки и челлендж дня.',
  onboarding_bubbles_learning_title: 'Уроки',
  onboarding_bubbles_learning_description:
    'Узнайте всё о своих товарах: прочитайте карточку, посмотрите видео и пройдите квиз.',
  onboarding_bubbles_learning_description_2:
    'За каждый квиз можно получить бронзовую, серебряную или золотую медаль.',
  onboarding_bubbles_battles_title: 'Битвы',
  onboarding_bubbles_battles_description:
    'Бросьте вызов одному игроку, нескольким или целому магазину и выигрывайте XP.',
  onboarding_bubbles_ranking_title: 'Рейтинг',
  onboarding_bubbles_ranking_description: 'Узнайте, какое место вы занимаете среди игроков.',
  onboarding_bubbles_ranking_description_2: 'Ваши XP идут и в рейтинг вашего магазина.',
  onboarding_bubbles_toolbox_title: 'Инструменты',
  onboarding_bubbles_toolbox_description:
    'Сканируйте и сравнивайте товары, смотрите акции и полезные ссылки.',
  onboarding_bubbles_profile_title: 'Профиль',
  onboarding_bubbles_profile_description: 'Следите за своими XP, медалями и трофеями.',
  onboarding_bubbles_profile_description_2: 'Фото и настройки тоже меняются здесь.',

  // Picture picker.
  picture_modal_button_camera: 'Сделать фото',
  picture_modal_button_library: 'Выбрать из галереи',
  picture_modal_authorize_description: 'Чтобы продолжить, разрешите доступ к фотографиям и камере',
  picture_modal_authorize_button: 'Разрешить',

  // Internet connection.
  connexion_internet_info: 'Нет подключения к интернету.',
  connexion_internet_info_retour: 'Вы снова онлайн.',

  // Loading and required update.
  loading_app_title: 'Загрузка…',
  update_app_title: 'Вышла новая версия приложения',
  update_app_button_title: 'Обновить',

  // Home: welcome header.
  home_welcome: 'Добро пожаловать',
  home_welcome_back: 'Привет',
  home_level: 'Ур',

  // Home: feed sections, cards and banners.
  home_section_top: 'Топ-10',
  home_section_novelty: 'Новинки',
  home_section_banner: 'Новости дня',
  home_section_bt_seeall: 'Все',
  home_popup_lesson_resume_bt: 'Убрать из раздела',
  home_banner_info: 'Инфо',
  home_banner_quiz: 'Квиз',
  home_banner_video: 'Видео',
  home_news_tag: 'Новое',
  home_news_link: 'Пройти урок',
  home_do_lesson: 'пройти',
  home_replay_quiz: 'Пройти ещё раз',
  home_battle_launch: 'Отправить',
  home_selection_link: 'Подробнее',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Убрать этот урок',
  home_resume_popup_body:
    'Если вы подтвердите, товар **{{product_name}} больше не будет показан здесь. Вы найдёте его в каталоге уроков.**',
  home_resume_popup_cancel: 'Отмена',
  home_resume_popup_remove: 'Убрать',

  // Home: profile mode.
  home_mode_profile_title: 'Сейчас ваш профиль',
  home_mode_public: 'Открытый',
  home_mode_private: 'Закрытый',
  home_mode_anonymous: 'Анонимный',
  home_mode_description_public: 'Вы видите профили других игроков...',
  home_mode_description_private: 'Вы не видите профили других игроков',
  home_mode_description_anonymous: 'Вы не видите профили других игроков',
  home_mode_link: 'Изменить профиль',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: '-е',
  home_challenge_popup_podium_second_third: '-е',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Челлендж',
  home_bonus_description: 'дня',
  home_bonus_of_day_description: 'Крутите колесо и получайте кучу очков за челлендж дня',
  home_bonus_of_day_link: 'Узнать свой челлендж',
  home_bonus_of_day_wait_titre: 'Челлендж пройден',
  home_bonus_of_day_wait_bt: 'Приходите крутить колесо завтра!',
  home_wheel_bubble_message: 'крутите колесо',

  // Wheel.
  home_wheel_title_light: 'Челлендж',
  home_wheel_title_dark: 'дня',
  home_wheel_description:
    'Раз в день крутите колесо и узнавайте свой челлендж дня. Пройдите его и получите дополнительные XP!',
  home_wheel_instruction_title: 'Принимаете вызов?',
  home_wheel_instruction_description: 'У вас есть время до полуночи',
  home_wheel_completed_title: 'Поздравляем!',
  home_wheel_completed_description: 'Челлендж пройден! Завтра вас ждёт новый.',
  home_wheel_completed_rewards: 'Ваш выигрыш',

  // Bonus of the day.
  home_bonus_modal_title: 'Бонус дня',
  home_bonus_modal_description: 'Удвойте XP за все уроки Norvanta!',
  home_bonus_modal_lessons: 'Пройденные уроки',
  home_bonus_modal_ranking: 'Предварительный рейтинг',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'В этом разделе нет товаров',
  banner_view_title: 'Все ваши новости',

  // Question of the day.
  popup_title_daily_question: 'Вопрос дня',
  popup_subtitle_daily_question: 'Найдите правильный ответ и выиграйте {{xp}} XP!',
  daily_question_won_message: 'Отлично, вы выиграли {{xp}} XP!',
  daily_question_lost_message: 'В этот раз мимо! Завтра вас ждёт новый вопрос.',
  daily_question_get_xp: 'Забрать XP',
  daily_question_try_again: 'Попробовать завтра',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Товары',
  learning_categories_lessons_skills: 'Навыки',
  learning_categories_lessons_brands: 'Бренды',
  learning_categories_lessons_news: 'Новинки',
  learning_categories_lessons_all: 'Все',
  learning_categories_lessons_todo: 'Не пройдены ({{count}})',
  learning_categories_lessons_todo_plural: 'Не пройдены ({{count}})',
  learning_categories_lessons_done: 'Пройдены ({{count}})',
  learning_categories_lessons_done_plural: 'Пройдены ({{count}})',
  learning_categories_empty: 'В этой категории пока пусто',
  learning_lessons_empty: 'В этой категории нет уроков',
  learning_lessons_empty_filters: 'По вашему запросу уроков не найдено',

  // Catalogue: cards.
  learning_cards_lesson_counter: 'Уроков: {{count}}',
  learning_cards_lesson_counter_plural: 'Уроков: {{count}}',
  learning_cards_product_counter: 'Товаров: {{count}}',
  learning_cards_product_counter_plural: 'Товаров: {{count}}',
  'learning.cards.products_completed': 'пройдено',
  learning_header_promotion: 'акция',

  // Catalogue: search.
  learning_search_placeholder: 'Найти товар, бренд...',
  learning_search_search: 'поиск',
  learning_search_title: 'по товарам',
  learning_search_description: 'Начните искать товар',
  learning_search_empty: 'По вашему запросу товаров не найдено',

  // Lesson: buttons.
  learning_buttons_video: 'Смотреть видео',
  learning_buttons_reply: 'Пересмотреть видео',
  learning_buttons_quizz: 'Перейти к квизу',
  learning_buttons_fiche: 'Карточка товара',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Документы по теме',
  learning_details_annexes_link: 'Отзывы и полезные ссылки',
  learning_annexes_title: 'Документы по теме',
  learning_annexes_empty: 'Для этого товара нет материалов',
  learning_details_resume: 'Коротко',
  learning_details_informations: 'Технические характеристики',
  learning_details_search_search: 'Поиск',
  learning_details_search_title: 'по характеристикам товара',
  learning_details_search_placeholder: 'Найти характеристику...',
  taxe_label: 'НДС',
  learning_price_astrisk_info: '* Рекомендованная цена, в магазинах она может отличаться.',

  // Lesson: stock in the stores.
  learning_stock_available: 'В наличии',
  learning_stock_unavailable: 'Нет в наличии',
  learning_stock_restocking_yes: 'Скоро поступит',
  learning_stock_restocking_no: 'Поставка не ожидается',
  learning_stock_restocking_unknown: 'Дата поставки неизвестна',

  // Lesson: medals and scores.
  learning_details_medals: 'Наши медали',
  learning_details_average: 'Средний балл игроков:',
  learning_details_evarage_score: 'Средняя оценка',
  learning_details_statistics_link: 'Статистика урока',

  // Lesson: likes, pins and shares.
  learning_like: 'Нравится {{nb}}',
  learning_like_plural: 'Нравится {{nb}}',
  learning_pin: 'Закрепить',
  learning_pined: 'Закреплён',
  learning_share_todo: 'Поделиться',

  // Reviews.
  learning_details_link_evaluation: 'Смотреть отзывы',
  learning_details_comments_count: 'Комментариев: {{count}}',
  learning_details_comments_count_plural: 'Комментариев: {{count}}',
  learning_details_score_count: 'Оценок: {{count}}',
  learning_details_score_count_plural: 'Оценок: {{count}}',
  learning_comments_title: 'Отзывы',
  learning_comments_button: 'Оставить отзыв',
  learning_comments_empty: 'У этого товара пока нет комментариев',
  learning_comments_score_counter: 'Оценок: {{count}}',
  learning_comments_score_counter_plural: 'Оценок: {{count}}',
  learning_comments_reply: 'Ответ компании {{company}} игроку {{name}}',
  learning_evaluations_title: 'Как вам этот товар?',
  learning_evaluations_button: 'Добавить комментарий',
  learning_evaluations_title_confirm: 'Прокомментируйте этот товар',
  learning_evaluations_comment_placeholder: 'Ваш комментарий о товаре',
  learning_evaluations_button_confirm: 'Опубликовать отзыв',
  learning_comments_feedback_create: 'Не удалось отправить ваш отзыв',
  survey_evaluation_1: 'Плохо',
  survey_evaluation_2: 'Средне',
  survey_evaluation_3: 'Хорошо',
  survey_evaluation_4: 'Очень хорошо',
  survey_evaluation_5: 'Супер',

  // Quiz: rules.
  learning_quiz_title: 'Квиз',
  learning_quiz_rules_title: 'Напомним правила',
  learning_quiz_rules_description: 'Чтобы пройти этот квиз, наберите не менее 8/10 баллов',
  learning_quiz_rules_first_try: 'Это ваша первая попытка',
  learning_quiz_rules_try_count: 'Это ваша попытка № {{count}}',
  learning_quiz_rules_button: 'Поехали!',
  learning_quiz_rules_button_save: 'Продолжить квиз',
  learning_quiz_rules_score: 'Балл',

  // Quiz: questions.
  learning_quiz_button_validate: 'Подтвердить ответ',
  learning_quiz_button_next: 'Следующий вопрос',
  learning_quiz_button_submit: 'Завершить квиз',
  learning_quiz_questions_possibilites: 'Правильных ответов: {{count}}',
  learning_quiz_questions_possibilites_plural: 'Правильных ответов: {{count}}',
  quiz_explain_dragwords: 'Выберите ответы, которых не хватает в предложении',
  quiz_explain_truefalse: 'Выберите правильный ответ',

  // Quiz: result.
  learning_quiz_result_title: 'Ваш балл',
  learning_quiz_result_success_title: 'Поздравляем!',
  learning_quiz_result_success_description: 'Вы только что выиграли {{item}} медаль!',
  learning_quiz_result_success_retry_description: 'Но медаль за этот квиз у вас уже есть',
  learning_quiz_result_gold: 'золотую',
  learning_quiz_result_silver: 'серебряную',
  learning_quiz_result_bronze: 'бронзовую',
  learning_quiz_result_defeat_title: 'Ой...',
  learning_quiz_result_defeat_description: 'Правильных ответов не хватило',
  learning_quiz_result_button_reply_quiz: 'Пройти ещё раз',
  learning_quiz_result_button_reply_video: 'Пересмотреть видео',
  learning_quiz_result_button_share: 'Поделиться уроком',
  learning_quiz_result_share_description: 'Понравился урок? Поделитесь им с коллегами!',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'Поделитесь уроком с коллегами',
  learning_quiz_share_advise: 'Найдите коллегу, чтобы отправить этот урок',
  learning_quiz_share_empty: 'Некому отправить этот урок',
  learning_quiz_share_button: 'Поделиться с коллегой',
  learning_quiz_share_button_plural: 'Поделиться с коллегами ({{count}})',
  learning_quiz_share_reset: 'ещё раз',
  'learning_quiz_share_ko-found-members': 'Ой, с одним из участников нельзя поделиться',
  'learning_quiz_share_ko-validation': 'Ой, поделиться не получилось',
  learning_quiz_share_error: 'Ой, поделиться не получилось',

  // Statistics of a lesson.
  learning_statistics_title_first: 'Статистика',
  learning_statistics_title_second: 'урока',
  learning_statistics_card_score_average: 'Средний балл игроков',
  learning_statistics_card_completed: 'Прошли урок',
  learning_statistics_card_completed_plural: 'Прошли урок',
  learning_statistics_card_duration: 'Ваше среднее время / Среднее время игроков',
  learning_statistics_card_score_month: 'Средний балл в этом месяце',

  // Videos.
  learning_video_button: 'Перейти к квизу',
  learning_video_nbvue_plr: 'Просмотров: {{count}}',
  learning_video_nbvue_zero: 'премьера!',

  // Promotions.
  learning_promotion_title: 'Акции!',
  learning_promotion_period: 'с {{date_start}} по {{date_end}}',
  learning_promotion_price_old: 'Старая цена',
  learning_promotion_price_new: 'Новая цена',
  learning_promotion_bonus_back: 'Бонус за трейд-ин',
  learning_promotion_insurance: 'Страховка',
  learning_promotion_seeall: 'К товару',
  learning_promotion_download: 'Скачать PDF',
  learning_promotion_share_pdf: 'Поделиться ссылкой на PDF',
  learning_promotion_shareQrcode: 'Поделиться кешбэком по QR-коду',
  learning_promotion_odr: 'Кешбэк за покупку',

  // Battles: home.
  battle_home_title: 'БИТВА',
  battle_home_subtitle_sng: 'Вас ждёт 1 битва!',
  battle_home_subtitle_plr: 'Вас ждут битвы: {{count}}',
  battle_home_listpending_bt: 'Все',
  battle_home_categories_all: 'Ваши битвы',
  battle_home_categories_won: 'Победы',
  battle_home_categories_lost: 'Поражения',
  battle_home_categories_finish: 'Ожидают',
  battle_home_empty_category_all: 'У вас пока нет битв',
  battle_home_empty_category_won: 'У вас пока нет побед',
  battle_home_empty_category_lost: 'У вас нет поражений',
  battle_home_empty_category_finish: 'У вас нет битв в ожидании',

  // Battles: choice of the mode.
  battle_choices_title: 'Бросьте вызов сопернику!',
  battle_choices_simple_battle: 'Вызвать игрока',
  battle_choices_multiple_battle: 'Вызвать нескольких игроков',
  battle_choices_pos: 'Вызвать магазин',

  // Battles: choice of opponents.
  battle_players_title: 'Вызовите на битву!',
  battle_players_choice_opponent: 'Выберите соперника',
  battle_players_choice_opponent_multiple: 'Выберите соперников',
  battle_players_categories_pos: 'Мой магазин',
  battle_players_categories_store: 'Все магазины',
  battle_players_search_placeholder_pos: 'Введите имя или город',
  battle_players_random_button: 'Случайный соперник',
  battle_players_error_random: 'К сожалению, для случайной битвы нет подходящего соперника',
  battle_players_empty_opponents: 'В этой категории нет соперников',
  battle_players_multiple_btn_empty: 'Выберите соперников',
  battle_players_multiple_btn: 'Выбрать соперников ({{count}})',
  battle_players_multiple_btn_plural: 'Выбрать соперников ({{count}})',

  // Battles: sending a battle.
  battle_challenge_title: 'Вызов: {{name}}',
  battles_challenge_title_multi: 'Вызов игрокам ({{count}})',
  battles_challenge_title_multi_plural: 'Вызов игрокам ({{count}})',
  battle_challenge_button: 'Начать битву!',

  // Battles: incoming request.
  battle_request_title: '{{name}} бросает вам вызов!',
  battles_request_title_multi: 'Соперник бросает вам вызов!',
  battles_request_title_multi_plural: 'Вам бросили вызов! Соперников: {{count}}',
  battle_request_time_rest: 'До конца битвы',

  // Battles: result.
  battle_selected_title_success: 'Отлично!',
  battle_selected_title_standby: 'Терпение...',
  battle_selected_title_defeat: 'Жаль...',
  battle_selected_description_success: 'Вы победили в этой битве. Соперник:',
  battle_selected_description_standby:
    'Результат появится, как только соперник тоже ответит на свои вопросы',
  battle_selected_description_defeat: 'Вы проиграли эту битву. Соперник:',
  battle_selected_go_back: 'Назад',
  battle_selected_launch_again: 'Ещё одна битва: {{name}}',
  battle_selected_multi_counter: 'Участников: {{count}}',
  battle_selected_multi_counter_plural: 'Участников: {{count}}',
  battle_selected_reminder: 'Напоминаем:',
  battle_shop_remind_waiting:
    'Проиграете эту битву — потеряете {{battle_shop_lost}} XP, выиграете — получите {{battle_shop_win}} XP.',
  battle_selected_multi_remind_waiting:
    'В этой битве вы рискуете потерять {{battle_multi_lost}} XP, зато за победу получите {{battle_multi_win}} XP!',
  battle_selected_time_before: 'До конца этой битвы осталось:',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready':
    'К сожалению, вы только что отказались от битвы с этим соперником.',
  'battle-ko-battle-opponents-waiting': 'У вас уже идёт битва с этим соперником',
  'battle-ko-count': 'Неверное число соперников',
  'battle-ko-daily-limit-battle-multiple':
    'Лимит битв с несколькими игроками на сегодня исчерпан ({{count}}). Вот это энергия! Отдохните и возвращайтесь завтра.',
  'battle-ko-daily-limit-battle-pos':
    'Лимит командных битв на сегодня исчерпан ({{count}}). Вот это энергия! Отдохните и возвращайтесь завтра.',
  'battle-ko-daily-limit-battle-versus':
    'Лимит дуэлей на сегодня исчерпан ({{count}}). Вот это энергия! Отдохните и возвращайтесь завтра.',
  'battle-ko-daily-limit-opponent': 'Лимит битв на сегодня исчерпан',
  'battle-ko-failed-create': 'Не удалось создать битву',
  'battle-ko-no-opponents': 'Сейчас нет свободных соперников',
  'battle-ko-opponents': 'Эти соперники не могут участвовать в битве',

  // Battles: who cannot play yet.
  battle_unauthorized_title: 'Битвы вам пока недоступны',
  battle_unauthorized_description:
    'Сейчас ваш профиль анонимный, поэтому вы не участвуете в соревновании.',
  battle_unauthorized_advice:
    'Чтобы участвовать в битвах и попасть в рейтинг, сделайте профиль открытым',
  battle_unauthorized_button: 'Изменить профиль',
  battle_unauthorized_lesson_title: 'Битвы вам пока недоступны',
  battle_unauthorized_lesson_description: 'Чтобы участвовать в битвах, пройдите хотя бы 3 урока',
  battle_unauthorized_lesson_advice: 'Ещё чуть-чуть: остался {{count}} урок!',
  battle_unauthorized_lesson_advice_plural: 'Так держать! Осталось уроков: {{count}}',
  battle_unauthorized_lesson_button: 'Пройти урок',
  battle_unauthorized_lesson_button_plural: 'Пройти уроки ({{count}})',

  // Battles: cards of players and shops.
  battle_players: ' + ещё {{count}}',
  battle_players_level: 'Уровень',
  battle_stats_counter: 'Битв: {{count}}',
  battle_stats_counter_plural: 'Битв: {{count}}',
  battle_shop_membre: 'Участников: {{count}}',
  battle_shop_membre_plural: 'Участников: {{count}}',
  battle_review: 'Ваши битвы с игроком {{name}}',
  battle_review_plural: 'Ваши битвы с магазином {{name}}',
  battle_player_winBattles: 'Побед: {{count}}',
  battle_player_winBattles_plural: 'Побед: {{count}}',
  battle_player_throwBattles: 'Вызовов: {{count}}',
  battle_player_throwBattles_plural: 'Вызовов: {{count}}',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Рейтинг',
  ranking_label: 'Место',
  ranking_level: 'Уровень {{lvl}}',
  ranking_empty: 'Рейтинга пока нет',
  ranking_list_void: 'До скорой встречи…',
  ranking_banner_btseeall: 'Все',
  ranking_banner_link: 'Смотреть рейтинг',
  ranking_categories_member: 'Личный',
  ranking_categories_poss: 'Магазины',
  ranking_categories_current: 'Мой магазин',
  ranking_first: '1-е',
  ranking_second: '2-е',
  ranking_third: '3-е',
  ranking_archive_title: 'Архив рейтингов',
  ranking_archive_current: 'Текущий',
  ranking_archive_archived: 'Архив',
  toolbox_generator_details_date_start: 'с',
  toolbox_generator_details_date_end: 'по',

  // Ranking: filters.
  ranking_filters_title: 'фильтр',
  ranking_filters_title_2: 'рейтинга',
  ranking_filters_button: 'Сохранить',
  ranking_categories_product: 'Товары',
  ranking_categories_brand: 'По бренду',
  ranking_categories_year: 'По году',
  ranking_categories_month: 'По месяцу',
  ranking_filters_all_f: 'все {{item}}',
  ranking_filters_product: 'категории',
  ranking_filters_brand: 'бренды',
  ranking_filter_week: 'Текущая неделя',
  ranking_filter_month: 'Текущий месяц',
  ranking_filter_year: 'За все годы',
  ranking_filter_all_time: 'За всё время',
  ranking_filter_all_brand: 'Все бренды',
  ranking_filter_all_categories: 'Все категории',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'Создавайте командные челленджи',
  teamchallenge_home_titlePlayer: 'Здесь все ваши командные челленджи',
  teamchallenge_home_description:
    'Придумывайте для команды самые смелые челленджи и награждайте её за старания!',
  teamchallenge_home_createbutton: 'Создать челлендж',
  teamchallenge_home_waitingbutton: 'Когда текущий челлендж закончится, вы сможете создать новый',
  teamchallenge_home_listinprogress_sng: 'Текущий челлендж',
  teamchallenge_home_listinprogress_plr: 'Текущие челленджи',
  teamchallenge_home_listdone_sng: 'Прошедший челлендж',
  teamchallenge_home_listdone_plr: 'Прошедшие челленджи',
  teamchallenge_home_listvoid: 'Челленджей пока нет. Создайте первый!',
  teamchallenge_home_listvoidPlayer: 'Челленджей пока не видно!',
  teamchallenge_banner_date: '**{{day_start}} {{month_start}}** — **{{day_end}} {{month_end}}**',
  teamchallenge_banner_author: 'Автор: **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Выберите цель',
  teamchallenge_step1_description:
    'Создайте мегаквиз или челлендж по урокам: отдельным, целого бренда или категории.',
  teamchallenge_step1_button: 'Далее: выбрать темы челленджа',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Выберите одну или несколько категорий',
  teamchallenge_step2_categories_description:
    'Челлендж охватывает все товары выбранных категорий. Уже пройденные товары учитываются, а в зачёт идут только медали: бронза, серебро и золото.',
  teamchallenge_step2_brands_description:
    'Челлендж охватывает все товары выбранных брендов. Уже пройденные товары учитываются, а в зачёт идут только медали: бронза, серебро и золото.',
  teamchallenge_step2_quiz_description:
    'Челлендж — это квиз, который вы сами собираете из вопросов о товарах Quorvel.',
  teamchallenge_step2_trainings_description:
    'Челлендж охватывает уроки по товарам, которые вы выберете. В зачёт идут только медали: бронза, серебро и золото.',
  teamchallenge_step2_sectioncategories: 'Выберите одну или несколько категорий',
  teamchallenge_step2_sectionbrands: 'и/или выберите один или несколько брендов',
  teamchallenge_step2_trainings_sectionproducts: 'Выберите один или несколько товаров',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}** коллег уже прошли квиз',
  teamchallenge_step2_quiz_sectionnumbers: 'Выберите число вопросов',
  teamchallenge_step2_quiz_btreloads: 'Подобрать другие вопросы',
  teamchallenge_step2_button: 'Далее: настроить челлендж',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Настройте челлендж',
  teamchallenge_step3_sectiontitle: 'Название',
  teamchallenge_step3_sectiontitle_placeholder: 'Как называется ваш челлендж?',
  teamchallenge_step3_sectiondescritpion: 'Описание',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Расскажите о челлендже чуть подробнее',
  teamchallenge_step3_sectionduration: 'Срок в днях',
  teamchallenge_step3_sectionpicture: 'Выберите картинку',
  teamchallenge_step3_sectionpicture_btmore: 'Больше картинок',
  teamchallenge_step3_sectionpicture_btless: 'Меньше картинок',
  teamchallenge_step3_button: 'Далее: проверить челлендж',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Проверьте челлендж',
  teamchallenge_step4_sectiongoal: 'ЦЕЛЬ',
  teamchallenge_step4_sectionparam: 'ТЕМЫ',
  teamchallenge_step4_sectionconf: 'НАСТРОЙКИ',
  teamchallenge_step4_megaQuizInfo: 'Мегаквиз — вопросов: {{nb_question}}',
  teamchallenge_step4_btdelete: 'Удалить челлендж',
  teamchallenge_step4_btdeleteconfirm: 'Точно?',
  teamchallenge_step4_button: 'Далее: отправить челлендж',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Отправьте челлендж команде',
  teamchallenge_step5_sectionmembers: 'Участники ({{nb_members}})',
  teamchallenge_step5_checkallmembers: 'Участвуют все коллеги',
  teamchallenge_step5_button: 'Отправить',
  teamchallenge_step6_title: 'Всё готово!',
  teamchallenge_step6_description: 'Челлендж запущен, и команда уже знает о нём!',
  teamchallenge_step6_rappeltitle: 'Напоминаем:',
  teamchallenge_step6_rappeltext: 'За этот челлендж не дают XP.\nНаградите команду сами!',
  teamchallenge_step6_button: 'Понятно!',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'Командный челлендж',
  teamchallenge_rank_sectionranking: 'Предварительный рейтинг',
  teamchallenge_rank_sectionrankingclosed: 'РЕЙТИНГ',
  teamchallenge_rank_empty: 'Скоро здесь появится рейтинг!',
  teamchallenge_did: 'Пройдено уроков: {{value}}',
  teamchallenge_did_plural: 'Пройдено уроков: {{value}}',
  teamchallenge_rank_scoreMegaQuiz: 'Балл: {{value}}/10',
  teamchallenge_rank_score: 'Уроки: {{count_completed}}/{{count_total}}',
  teamchallenge_quiz_rankButton: 'К рейтингу',

  // Earlier generator of team challenges.
  toolbox_challenge: 'генератор челленджей',
  toolbox_challenge_description:
    'За эти челленджи не дают XP, но вы можете назначить свой приз для команды. Участвовать или нет, каждый игрок решает сам.',
  toolbox_challenge_button: 'Создать командный челлендж',
  toolbox_challenge_home_empty: 'Челленджей нет',
  toolbox_challenge_categories_in_progress: 'Текущие',
  toolbox_challenge_categories_done: 'Прошедшие ({{count}})',
  toolbox_challenge_create_button_step_1: 'Далее: выбрать темы челленджа',
  toolbox_challenge_create_button_step_2: 'Далее: выбрать срок челленджа',
  toolbox_challenge_create_button_step_3: 'Далее: назвать челлендж',
  toolbox_challenge_create_button_step_4: 'Далее: отправить команде',
  toolbox_challenge_create_button_step_5: 'Далее: уточнить челлендж',
  toolbox_challenge_create_button_step_6: 'Подтвердить челлендж',
  toolbox_generator_title_goal: 'Выберите вид цели',
  toolbox_generator_title_goal_completed: 'Цель выбрана',
  toolbox_generator_title_perimeter: 'Темы челленджа',
  toolbox_generator_title_perimeter_completed: 'Темы выбраны',
  toolbox_generator_title_duration: 'Выберите срок челленджа',
  toolbox_generator_title_duration_completed: 'Срок выбран',
  toolbox_generator_name: 'Название',
  toolbox_generator_name_completed: 'Название',
  toolbox_generator_title_members: 'Участники',
  toolbox_generator_title_members_completed: 'Участники',
  toolbox_generator_title_perimeter_empty: 'Выбирать не из чего',
  toolbox_generator_cat_category: 'Категории',
  toolbox_generator_cat_brands: 'Бренды',
  toolbox_generator_cat_model: 'Товары',
  toolbox_generator_delai_type: 'дн.',
  toolbox_generator_name_placeholder: 'Название челленджа',
  toolbox_generator_checkbox_members: 'все участники магазина',
  toolbox_generator_empty_members: 'В вашей команде никого нет',
  toolbox_generator_empty_members_search: 'По вашему запросу никого не найдено',
  toolbox_generator_back: 'Назад',
  toolbox_generator_create_title: 'Создать челлендж',
  toolbox_generator_create_description: 'Бросьте вызов своей команде',
  toolbox_generator_details_description: 'Описание',
  toolbox_generator_success_title: 'Всё готово!',
  toolbox_generator_success_description: 'Ваш челлендж запущен',
  toolbox_generator_success_remind: 'Напоминаем:',
  toolbox_generator_success_info: 'За этот челлендж не дают XP.',

  // Manager dashboard.
  DBManager_rubrique_title: 'Моя команда',
  DBManager_tool_title: 'Моя команда',
  DBManager_activity_date: 'Период: **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}}% \nуроков пройдено',
  DBManager_bockLesson_compare: 'Прошлый период: {{value}}%',
  DBManager_bockQuiz_score: '## {{value}} \nсредний балл',
  DBManager_bockQuiz_compare: 'Прошлый период: {{value}}',
  DBManager_graphic_title: 'Активность за год',
  DBManager_team_title: 'Команда',
  DBManager_teamActivity_title: 'Активность',
  DBManager_user_statut: 'Статус: **{{value}}**',
  DBManager_user_activityNo: 'Нет активности!',
  DBManager_user_activityAnonymous: 'Активность недоступна',
  DBManager_user_nobody: 'В этой команде пока никого нет',

  // Profile: tabs and counters.
  profile_categories_profil: 'Мой профиль',
  profile_categories_pos: 'Мой магазин',
  profile_categories_selected_profil: 'Профиль',
  profile_categories_selected_pos: 'Магазин',
  profile_battles_count: 'Битв: {{count}}',
  profile_battles_count_plural: 'Битв: {{count}}',
  profile_members_count: 'Участников: {{count}}',
  profile_members_count_plural: 'Участников: {{count}}',
  profile_lessons_completed: 'Пройдено уроков: {{count}}',
  profile_lessons_completed_plural: 'Пройдено уроков: {{count}}',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'урок пройден',
  profile_stats_completed_lessons_plural: 'пройдено уроков',
  profile_stats_gold_medals: 'золотая медаль',
  profile_stats_gold_medals_plural: 'получено золотых медалей',
  profile_stats_winned_trophies: 'трофей выигран',
  profile_stats_winned_trophies_plural: 'выиграно трофеев',
  profile_stats_week_xp: 'за эту неделю',
  profile_stats_week_xp_plural: 'за эту неделю',
  profile_stats_victory_percent: 'побед в битвах',
  profile_stats_average_lessons: 'средний балл за уроки на этой неделе',

  // Profile: lessons and members.
  profile_label_lessons: 'Мои уроки',
  profile_lessons_empty: 'В этой категории нет уроков',
  profile_label_members: 'Участники моего магазина',
  profile_members_add_delete: 'Добавить или удалить участника',

  // Profile: trophies.
  profile_label_trophies: 'Мои трофеи ({{count}})',
  profile_label_trophies_plural: 'Мои трофеи ({{count}})',
  profile_label_selected_trophies: 'Трофеи ({{count}})',
  profile_label_selected_trophies_plural: 'Трофеи ({{count}})',
  profile_label_trophies_pos: 'Наши трофеи ({{count}})',
  profile_label_selected_trophies_pos: 'Трофеи магазина ({{count}})',
  profile_trophies_title: 'Мои трофеи',
  profile_trophies_selected_title: 'Трофеи',
  profile_trophies_pos_title: 'наши трофеи',
  profile_trophies_selected_pos_title: 'трофеи магазина',
  profile_categories_trophies_win: 'Выиграны ({{count}})',
  profile_categories_trophies_win_plural: 'Выиграны ({{count}})',
  profile_categories_trophies_to_win: 'Впереди',
  profile_trophies_empty: 'У вас пока нет трофеев',
  profile_trophies_selected_empty: '{{name}} пока без трофеев',
  profile_trophies_empty_pos: 'У вашего магазина пока нет трофеев',
  profile_trophies_selected_empty_pos: 'У этого магазина пока нет трофеев',
  profile_trophies_see_more: 'Показать ещё',

  // Profile: private profile and level.
  profile_unauthorized_title: 'Профиль игрока {{name}} вам недоступен',
  profile_unauthorized_description: 'Профиль игрока {{name}} закрыт, посмотреть его нельзя',
  profile_level_description:
    'Это звание для вашего уровня. Оно меняется вместе с вашими XP и уровнем.',
  profile_level_learn_more: 'Подробнее о званиях',

  // Profile: adding and removing a team member.
  profile_manage_add: 'Добавить участника в команду',
  profile_manage_remove: 'Убрать участника из команды',
  profile_manage_add_title: 'Добавить участника',
  profile_manage_add_login_label: 'E-mail или логин нового участника',
  profile_manage_add_message_label: 'Объясните причину запроса',
  profile_manage_remove_title: 'Убрать участника',
  profile_manage_remove_description:
    'Ваш запрос получит наша команда. Мы свяжемся с вами как можно скорее.',
  profile_manage_remove_search_placeholder: 'Найти участника',
  profile_manage_remove_details_placeholder: 'Объясните причину запроса',
  profile_manage_remove_empty: 'В вашем магазине нет участников, или никто не найден',
  profile_manage_button: 'Отправить запрос',
  profile_manage_button_success: 'Готово! Назад',
  profile_manage_button_error: 'Ошибка... ещё раз',

  // Account settings.
  profile_settings_title: 'Настройки аккаунта',
  profile_settings_label_firstname: 'Ваше имя',
  profile_settings_label_lastname: 'Ваша фамилия',
  profile_settings_label_username: 'Ваш ник',
  profile_settings_label_email: 'Ваш e-mail',
  profile_settings_label_password: 'Ваш пароль',
  profile_settings_label_language: 'Ваш язык:',
  profile_phone_label: 'Ваш номер телефона',
  profile_societies_label: 'Компании',
  profile_societies_placeholder: 'Выберите компанию',
  profile_settings_mode: 'Сейчас ваш профиль',
  profile_settings_modes_public: 'Открытый',
  profile_settings_modes_private: 'Закрытый',
  profile_settings_modes_anonymous: 'Анонимный',
  profile_settings_description_public:
    'Вы видите профили других игроков, а они видят ваш профиль, баллы и статистику.',
  profile_settings_description_private:
    'Вы не видите профили других игроков, а они не видят ваш профиль, баллы и статистику.',
  profile_settings_description_anonymous:
    'Вы не видите профили других игроков, а они не видят ваш профиль, баллы и статистику.',
  profile_settings_switch_mode: 'Выберите «Открытый» профиль, чтобы узнать своих соперников!',
  profile_settings_card_notifications: 'Настройки уведомлений',
  profile_settings_card_notifications_link: 'Изменить настройки',
  profile_settings_card_rules: 'Правила игры',
  profile_settings_card_charte: 'Политика конфиденциальности',
  profile_settings_card_condition: 'Условия использования',
  profile_settings_card_learn_more: 'Подробнее',
  profile_change_account: 'Сменить аккаунт',
  profile_logout: 'Выйти',

  // Account deletion.
  user_delete_explainTitle: 'Запрос на удаление моего аккаунта',
  user_delete_explain:
    'Запрос вступит в силу через **{{value}} дн.** До этого его можно отменить, а потом уже нет.',
  user_delete_go: 'Я хочу удалить аккаунт',
  user_delete_yes: 'Точно?',
  user_delete_inprogressTitle: 'Идёт удаление',
  user_delete_inprogress:
    'Мы приняли ваш запрос **{{date_start}}**. Его можно отменить до **{{date_end}}**. После этого приложение станет недоступно, а ваши данные будут удалены начиная с **{{member_delete}}**.',
  user_delete_cancel: 'Нажмите, чтобы отменить запрос',

  // Notification preferences.
  profile_notifications_title: 'Настройки уведомлений',
  profile_notifications_description: 'Выберите, о чём вам сообщать. Все новости есть и на вашей',
  profile_notifications_dashboard: 'главной',
  profile_notifications_category_type: 'Тип уведомлений',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Уроки и товары',
  profile_notifications_notif_lesson_new: 'Новый урок',
  profile_notifications_notif_product_new: 'Новый товар',
  profile_notifications_battles: 'Битвы',
  profile_notifications_notif_battle: 'Вызов на битву',
  profile_notifications_notif_battle_result: 'Результат битвы',
  profile_notifications_live: 'Прямой эфир',
  profile_notifications_notif_live_comming: 'Скоро новый эфир',
  profile_notifications_notif_live: 'Начало эфира',
  profile_notifications_trophies: 'Трофеи',
  profile_notifications_notif_trophy: 'Новый трофей',
  profile_notifications_toolbox: 'Инструменты',
  profile_notifications_notif_trainer_quiz: 'Новая анкета',
  profile_notifications_challenge: 'Челлендж',
  profile_notifications_notif_challenge_month: 'Челлендж месяца',
  profile_notifications_notif_challenge_pos: 'Командный челлендж',
  profile_notifications_notif_challenge_day: 'Челлендж дня',
  profile_notifications_button: 'Сохранить',
  profile_notifications_button_success: 'Готово! Назад',
  profile_notifications_button_error: 'Ошибка... ещё раз',

  // Game rules.
  profile_rules_title: 'Правила игры',
  profile_rules_description: 'Узнайте подробно, как работает приложение',
  profile_rules_fail: 'Что-то пошло не так... Правила игры сейчас недоступны',

  // Linked accounts.
  profil_accountAll: 'Все мои профили',
  profil_accountAdd: 'Добавить аккаунт',
  profil_accountDelete: 'Удалить',
  profil_accountDeleteConfirm: 'Точно?',

  // Toolbox: tools.
  toolbox_title: 'Ваши инструменты',
  toolbox_sponsor: 'Пригласить коллег',
  toolbox_scan: 'Сканер товаров',
  toolbox_comparator: 'Сравнение',
  toolbox_promo: 'Текущие акции',
  toolbox_forms: 'Анкеты',
  toolbox_teamchallenge_title: 'Генератор челленджей',
  toolbox_link: 'Отзывы и полезные ссылки',
  toolbox_faq: 'Частые вопросы',
  toolbox_contact: 'Контакты',
  toolbox_app: 'Приложение',

  // Product scan.
  scan_title: 'Сканер',
  scan_description: 'Отсканируйте товар, чтобы узнать его характеристики',
  scan_permission: 'Чтобы сканировать, разрешите приложению доступ к камере',
  scan_authorize: 'Разрешить',
  scan_not_found: 'К сожалению, этого товара нет в нашем каталоге',
  scan_button: 'Сканировать снова',
  scan_button_again: 'Сканировать снова',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Сравнение товаров',
  toolbox_comparator_product: 'Товар № {{index}}',
  toolbox_comparator_placeholder: 'Введите модель или бренд',
  toolbox_comparator_button_search: 'Сравнить товары',
  toolbox_comparator_no_match: 'У этих двух товаров нет общих характеристик',
  comparator_impossible_compare: 'Эти товары нельзя сравнить',
  comparator_scan_not_found: 'К сожалению, сканер не нашёл такого товара',

  // Products in promotion.
  toolbox_promo_empty: 'Сейчас акций нет',
  toolbox_promo_product_date: 'с **{{date_start}}** по **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Анкеты',
  toolbox_forms_button: 'Создать ссылку на анкету',
  toolbox_forms_empty: 'Анкет пока нет',
  toolbox_forms_by: 'автор: {{creator}}',
  toolbox_forms_created_at: 'создана {{date}}',
  toolbox_forms_create_title: 'Создайте ссылку на анкету',
  toolbox_forms_create_name_label: 'Введите название анкеты',
  toolbox_forms_create_name_placeholder: 'Название анкеты',
  toolbox_forms_create_link_label: 'Введите ссылку на анкету ',
  toolbox_forms_create_user_label: 'Выберите участников',
  toolbox_forms_create_user_placeholder: 'Введите имя или ник',
  toolbox_forms_create_all_members: 'Все участники моего магазина',
  toolbox_forms_create_members_empty: 'В этой категории нет участников',
  toolbox_forms_create_categories_pos: 'Мой магазин',
  toolbox_forms_create_categories_all: 'Все магазины',
  toolbox_forms_create_button: 'Создать анкету',
  toolbox_forms_create_button_goback: 'Назад',
  toolbox_forms_create_available_success: 'Анкета создана',
  toolbox_forms_create_available_error: 'Не удалось создать анкету',
  toolbox_forms_details_title: 'Открыть анкету',
  toolbox_forms_trash_confirm: 'Да?',

  // Sponsorship.
  sponsor_rank_title_part1: 'Пригласите',
  sponsor_rank_title_part2: 'коллег',
  sponsor_rank_subtitle:
    'За каждое приглашение вы получаете XP. Больше коллег — больше XP: станьте чемпионом приглашений!',
  sponsor_rank_code: 'Мой код приглашения:',
  sponsor_rank_share: 'Поделиться через',
  sponsor_rank_referrer_sng: 'пригл.',
  sponsor_rank_referrer_plr: 'пригл.',
  sponsor_super_rank_title_part1: 'Кто станет',
  sponsor_super_rank_title_part2: 'чемпионом приглашений?',
  sponsor_super_rank_text:
    'С {{date_start}} по {{date_end}} станьте чемпионом приглашений! Приглашений больше {{sponsor_count_up}}? Получайте по {{sponsor_win_up}} XP за каждое',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Полезные ссылки',
  toolbox_faq_title: 'Частые вопросы',
  toolbox_faq_description: 'Что-то не получается? Возможно, ответ есть среди частых вопросов!',
  toolbox_contact_title: 'Контакты',
  toolbox_contact_description: 'Вопрос, идея, проблема? Напишите нам!',
  toolbox_contact_subject_label: 'Тема',
  toolbox_contact_details_label: 'Подробности',
  toolbox_contact_help:
    'Хотите поговорить? Звоните нам с понедельника по пятницу, с 10 до 17 часов (CET).',
  toolbox_contact_button: 'Отправить',
  toolbox_contact_button_success: 'Назад',
  toolbox_contact_success_feedback: 'Ваше сообщение отправлено, мы скоро ответим.',
  toolbox_contact_error_feedback: 'Не удалось отправить сообщение',

  // Replays of live sessions.
  toolbox_live_session_title: 'Прямые эфиры',
  toolbox_live_session_description: 'в записи',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: 'Привет, {{name}}! Я Brivo. Чем могу помочь?',
  chatbot_placeholder: 'Напишите сообщение...',
  chatbot_history_title: 'Список вопросов:',
  chatbot_history_details_title: 'Вопросы / Ответы:',
  chatbot_history_date: 'Дата:',
  chatbot_history_question: 'Вопрос:',
  chatbot_history_answer: 'Ответ:',

  // Notification centre.
  notif_view_title: 'Все ваши уведомления',
  notif_view_search_placeholder: 'Найти новость...',
  notif_empty_message: 'У вас нет уведомлений',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Магазин',
  ens_storename_txt_plr: 'Магазины',
  ens_storename_txt_pssf: 'Мой магазин',
  ens_skills_txt: 'Навык',
  week: 'Неделя',
  january: 'Январь',
  february: 'Февраль',
  march: 'Март',
  april: 'Апрель',
  may: 'Май',
  june: 'Июнь',
  july: 'Июль',
  august: 'Август',
  september: 'Сентябрь',
  october: 'Октябрь',
  november: 'Ноябрь',
  december: 'Декабрь',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Ой, что-то пошло не так',
  common_server_error:
    'Дело не в вас: у нашего сервера неполадки. Попробуйте ещё раз через минуту.',
  common_timeout: 'Ответа слишком долго нет. Попробуйте ещё раз.',
  common_logged_out: 'Сеанс завершён. Войдите ещё раз.',
  common_account_open: 'Сейчас открыт аккаунт: {{name}} ({{store}})',
  common_gone: 'Этого больше нет',
  common_no_access: 'Эта страница вам недоступна',
  common_answers_kept: 'Ваши ответы сохранены. Отправьте их ещё раз сейчас или позже.',
  common_retry: 'Ещё раз',
  common_cancel: 'Отмена',
  common_back: 'Назад',
  common_close: 'Закрыть',
  common_clear: 'Очистить',
  common_search: 'Поиск',
  common_select: 'Выберите...',
  common_select_country: 'Выберите страну',
  common_select_language: 'Выберите язык...',
  common_share: 'Поделиться',
  common_open_browser: 'Открыть в браузере',
  common_camera_blocked:
    'Браузер не даёт доступа к камере. Разрешите его через значок рядом с адресом и попробуйте ещё раз',
  common_like: 'Нравится',
  common_thanks: 'Сказать спасибо, картинка {{index}}',
  common_edit: 'Изменить',
  common_delete: 'Удалить',
  common_next: 'Далее',
  common_previous: 'Назад',
  common_play: 'Смотреть',
  common_pause: 'Пауза',
  common_fullscreen: 'Во весь экран',
  common_fullscreen_leave: 'Выйти из полноэкранного режима',
  common_sound_on: 'Включить звук',
  common_sound_off: 'Выключить звук',
  common_show_password: 'Показать пароль',
  common_hide_password: 'Скрыть пароль',
  common_rating: '{{value}} из 5',
  common_answer_right: 'Верный ответ',
  common_answer_wrong: 'Неверный ответ',
  common_new_talk: 'Новый разговор',
  common_unread: 'Не прочитано',
  common_loading: 'Загрузка',
  common_more: 'Показать больше',
  common_less: 'Показать меньше',
  common_no_result: 'Ничего не найдено',
  common_min_letters: 'Введите не менее {{count}} букв',
  common_sent: 'Отправлено!',
  common_copied: 'Скопировано!',
  common_saved: 'Сохранено!',
  common_unsaved: 'Изменения ещё не сохранены',
  common_discard: 'Не сохранять',
  common_deleted: 'Удалено',
  common_undo: 'Вернуть',
  common_phone_invalid: 'Неверный номер телефона',
  common_medal_gold: 'Золотая медаль',
  common_medal_silver: 'Серебряная медаль',
  common_medal_bronze: 'Бронзовая медаль',
};

/**
 * Words that fill a slot must already stand in the case their sentence needs, since Russian
 * endings change with the role of the word. With learning_quiz_result_gold as {{item}},
 * learning_quiz_result_success_description reads «Вы только что выиграли золотую медаль!»; the
 * nominative «золотая» would break it, so these medal words cannot be swapped for the ones in
 * common_medal_gold. A {{name}} arrives undeclined: the texts make it the subject, as in «{{name}}
 * бросает вам вызов!», or put a declined noun or a colon before it, as in «Ваши битвы с игроком
 * {{name}}» and «Вызов: {{name}}». A new text with a name needs the same care.
 */
export default ru;
