/*
 * Supplies the Spanish wording of the app as one flat object that maps message keys to strings. It
 * holds data only: nothing is computed, and the blanks written as {{name}} are still unfilled when
 * the object leaves the module. Some entries are whole sentences, while others are fragments that
 * read correctly only beside a neighbour or a number, so a change to one can break the grammar of
 * another. Keys run in one namespace across all screens, grouped by comments that have no effect
 * at run time. The imported type is used for checking alone and leaves no trace in the running
 * code.
 */
import type { Dictionary } from './types';

/**
 * Translate the text around a blank, never the name inside the braces: learning_like takes nb
 * where learning_cards_lesson_counter takes count. Counted texts often come in pairs, the second
 * key ending in _plural or _plr; with count 3, learning_cards_lesson_counter_plural reads "3
 * lecciones". Both halves stay even when Spanish words them alike, as in learning_like. Keep the
 * ** pairs, the leading ## and the \n breaks, which are part of the strings. Keys with a hyphen or
 * a dot need their quotes to parse. A key written twice is a type error, since the later value
 * would silently replace the earlier one.
 */
const es: Dictionary = {
  // Company code.
  auth_code_title: 'Tu código de empresa',
  auth_code_placeholder: 'Escribe tu código de empresa',
  auth_code_button: 'Continuar',
  auth_code_feedback: 'Lo sentimos, tu código de empresa no es válido',
  auth_code_missing: '¿No tienes código de empresa?',
  auth_code_ask: '¡Pídenoslo!',
  auth_code_subject: 'Quorvel: no tengo código de empresa',
  auth_code_body:
    'Hola:\n\nPara recibir tu código de empresa, envíanos:\n- tu nombre y apellidos:\n- tu correo profesional:\n- el nombre de tu empresa:\n\nTe responderemos con tu código lo antes posible.\n\nEl equipo de Quorvel',
  popup_internet: 'Comprueba tu conexión a internet',

  // Log-in.
  auth_connection_title: 'Inicia sesión',
  auth_connection_email_placeholder: 'Escribe tu correo o tu número de empleado',
  auth_connection_password_placeholder: 'Escribe tu contraseña',
  auth_connection_button: 'Iniciar sesión',
  auth_connection_missing_password: '¿Has olvidado tu contraseña?',
  auth_connection_no_account: '¿Aún no tienes cuenta?',
  auth_connection_sign_up: 'Regístrate',
  auth_connection_feedback: 'Usuario incorrecto o inexistente en esta empresa',

  // Lost password.
  auth_password_title: '¿Has olvidado tu contraseña?',
  auth_password_description: 'Escribe tu correo y te enviaremos un enlace para elegir una nueva.',
  auth_password_placeholder: 'Escribe tu correo',
  auth_password_button: 'Enviar',
  auth_password_button_return: 'Volver al acceso',
  auth_password_feedback_ok:
    'Hemos recibido tu solicitud. En breve te llegará un correo para cambiar tu contraseña.',
  auth_password_feedback_ko: 'Vaya, algo ha fallado... Comprueba tu correo',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: 'Siguiente: {{step}}',
  auth_step_identity: 'tu nombre',
  auth_step_workplace: 'tienda',
  auth_step_credentials: 'tus datos de acceso',
  auth_step_pseudo: 'tu nombre de usuario',
  auth_step_avatar: 'tu avatar',
  auth_step_societies: '¿Otras empresas?',

  // Registration: company, city, store and job.
  auth_society_title: 'Elige tu empresa',
  auth_society_placeholder: 'Elige tu empresa',
  auth_society_notfound: 'Mi empresa no está en la lista',
  auth_societies_title: '¿Trabajas para otras empresas?',
  auth_city_title: 'Elige tu ciudad',
  auth_city_placeholder: 'Elige tu ciudad',
  auth_city_search_placeholder: 'Busca una ciudad',
  auth_city_search_error: 'Ninguna ciudad coincide con tu búsqueda',
  auth_workplace_title: 'Elige tu {{company}} y tu puesto',
  auth_store_placeholder: 'Elige tu {{company}}',
  auth_job_placeholder: 'Elige tu puesto',
  auth_sso_langue_title: 'Elige tu puesto',

  // Registration: name, phone and language.
  auth_identity_title: '¿Cómo te llamas?',
  auth_identity_firstname_placeholder: 'Nombre',
  auth_identity_lastname_placeholder: 'Apellidos',
  auth_identity_language: 'Elige un idioma:',
  auth_phone_placeholder: 'Tu número de teléfono',

  // Registration: email address and password.
  auth_credentials_title: 'Escribe tu correo y elige una contraseña',
  auth_credentials_title_pre_registration: 'Elige tu contraseña',
  auth_credentials_email_placeholder: 'Tu correo',
  auth_credentials_email_feedback: 'Este correo no es válido o ya está en uso',
  auth_credentials_password_placeholder: 'Tu contraseña',
  auth_credentials_password_confirm_placeholder: 'Confirma tu contraseña',
  auth_credentials_password_feedback: 'Tu contraseña debe tener al menos 6 caracteres',
  auth_credentials_password_differ: 'Las dos contraseñas no coinciden',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'Elige tu avatar',
  auth_pseudo_title: 'Elige tu nombre de usuario',
  auth_pseudo_placeholder: 'Tu nombre de usuario',
  auth_pseudo_username_feedback: 'Este nombre de usuario ya está en uso',
  auth_pseudo_register_feedback: 'Vaya, tu registro no ha funcionado. Inténtalo de nuevo.',
  auth_pseudo_button: 'Confirmar mi registro',
  auth_pseudo_button_validate_registration: 'Confirmar mi registro',
  auth_pseudo_confirm_cgu: 'Al pulsar “{{action}}”, aceptas las',
  auth_registration_cgu: 'condiciones de uso',
  auth_pseudo_confirm_and: 'y',
  auth_pseudo_confirm_charte: 'la política de privacidad de la app',
  auth_pseudo_newsletter: 'Suscribirme a la newsletter',
  auth_pseudo_newsletter_explain: 'Recibe por correo las novedades y los consejos de Quorvel.',
  auth_pseudo_emailconfirm_textbold: 'Recibir el correo de nuevo',
  auth_pseudo_emailconfirm_textlight: 'y completar el registro',

  // Registration: sponsor.
  auth_sponsor_title: '¿Te ha invitado alguien?',
  auth_sponsor_subtitle: '¡Con una invitación ganas XP extra! ¿Quién te ha invitado?',
  auth_sponsor_placeholder: 'Código de invitación',
  auth_sponsor_record: 'Guardar',
  auth_sponsor_skip: 'Saltar este paso',
  auth_sponsor_code_feedback: 'Este código de invitación no es válido',

  // Request to add a company.
  auth_formSociety_title: '¿No está tu empresa? ¡Cuéntanoslo todo!',
  auth_formSociety_nameSociety: 'Nombre de la empresa',
  auth_formSociety_zipSociety: 'Código postal de la empresa',
  auth_formSociety_user: 'Tu nombre y apellidos',
  auth_formSociety_btSend: 'Enviar',
  auth_formSociety_sent: 'En cuanto se añada la empresa, podrás elegirla aquí.',
  auth_input_required: 'Todos los campos son obligatorios',

  // Choice of an account on this device.
  auth_multi_connect_title: '¿Quién eres?',
  auth_multi_connect_description: 'Elige tu perfil para entrar en Quorvel',
  auth_multi_connect_empty_list: 'No hay más cuentas en este dispositivo',
  auth_multi_connect_link_description: '¿No ves tu perfil?',
  auth_multi_connect_link: 'Iniciar sesión con otra cuenta',

  // First launch.
  onboarding_welcome_title: '¡Te damos la bienvenida a Quorvel!',
  onboarding_welcome_button: 'Descubrir la app',
  onboarding_step_1_title: 'Aprende',
  onboarding_step_1_description: 'Conoce tus productos con lecciones cortas, vídeos y quizzes.',
  onboarding_step_2_title: 'Juega',
  onboarding_step_2_description: 'Gana medallas y XP, y reta a tus compañeros en batalla.',
  onboarding_step_3_title: 'Sube en el ranking',
  onboarding_step_3_description:
    '¡Lleva tu tienda a lo más alto y celebra las victorias en equipo!',
  onboarding_step_button: '¡vamos!',

  // Guided tour of the tabs.
  onboarding_button_understand: 'Entendido',
  onboarding_bubbles_home_title: 'Inicio',
  onboarding_bubbles_home_description:
    'Encuentra aquí tus novedades, tus lecciones y tu reto del día.',
  onboarding_bubbles_learning_title: 'Lecciones',
  onboarding_bubbles_learning_description:
    'Descubre todos tus productos: lee la ficha, mira el vídeo y haz el quiz.',
  onboarding_bubbles_learning_description_2:
    'Con cada quiz puedes ganar una medalla de bronce, plata u oro.',
  onboarding_bubbles_battles_title: 'Batallas',
  onboarding_bubbles_battles_description:
    'Reta a un jugador, a varios jugadores o a toda una tienda, y gana XP.',
  onboarding_bubbles_ranking_title: 'Ranking',
  onboarding_bubbles_ranking_description: 'Descubre tu puesto entre los jugadores.',
  onboarding_bubbles_ranking_description_2: 'Tus XP también cuentan para el ranking de tu tienda.',
  onboarding_bubbles_toolbox_title: 'Herramientas',
  onboarding_bubbles_toolbox_description:
    'Escanea o compara productos y encuentra tus ofertas y enlaces útiles.',
  onboarding_bubbles_profile_title: 'Perfil',
  onboarding_bubbles_profile_description: 'Sigue tus XP, tus medallas y tus trofeos.',
  onboarding_bubbles_profile_description_2: 'Aquí también puedes cambiar tu foto y tus ajustes.',

  // Picture picker.
  picture_modal_button_camera: 'Hacer una foto',
  picture_modal_button_library: 'Elegir de mi galería',
  picture_modal_authorize_description:
    'Para usar esta función, permite el acceso a tus fotos y a la cámara',
  picture_modal_authorize_button: 'Permitir',

  // Internet connection.
  connexion_internet_info: 'Sin conexión a internet.',
  connexion_internet_info_retour: 'Conexión restablecida',

  // Loading and required update.
  loading_app_title: 'Cargando…',
  update_app_title: 'Hay una nueva versión de la app',
  update_app_button_title: 'Actualizar',

  // Home: welcome header.
  home_welcome: 'Te damos la bienvenida',
  home_welcome_back: 'Hola',
  home_level: 'Niv',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: 'Novedades',
  home_section_banner: 'Noticia del día',
  home_section_bt_seeall: 'Ver todo',
  home_popup_lesson_resume_bt: 'Quitar de la sección',
  home_banner_info: 'Info',
  home_banner_quiz: 'Quiz',
  home_banner_video: 'Vídeo',
  home_news_tag: 'Novedad',
  home_news_link: 'Hacer la lección',
  home_do_lesson: 'hacerla',
  home_replay_quiz: 'Repetir',
  home_battle_launch: 'Enviar',
  home_selection_link: 'Saber más',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'Quitar esta lección',
  home_resume_popup_body:
    'Si confirmas, el producto **{{product_name}} dejará de aparecer aquí. Lo encontrarás en el catálogo de formación.**',
  home_resume_popup_cancel: 'Cancelar',
  home_resume_popup_remove: 'Quitar',

  // Home: profile mode.
  home_mode_profile_title: 'Tu perfil está ahora en modo',
  home_mode_public: 'Público',
  home_mode_private: 'Privado',
  home_mode_anonymous: 'Anónimo',
  home_mode_description_public: 'Puedes ver el perfil de los demás jugadores...',
  home_mode_description_private: 'No puedes ver el perfil de los demás jugadores',
  home_mode_description_anonymous: 'No puedes ver el perfil de los demás jugadores',
  home_mode_link: 'Cambiar mi perfil',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: '.º',
  home_challenge_popup_podium_second_third: '.º',

  // Home: card of the challenge of the day.
  home_challenge_title: 'Reto',
  home_bonus_description: 'del día',
  home_bonus_of_day_description: 'Gira la ruleta y gana un montón de puntos con el reto del día',
  home_bonus_of_day_link: 'Descubrir tu reto',
  home_bonus_of_day_wait_titre: 'Has superado tu reto',
  home_bonus_of_day_wait_bt: '¡Vuelve mañana a girar la ruleta!',
  home_wheel_bubble_message: 'gira la ruleta',

  // Wheel.
  home_wheel_title_light: 'Reto',
  home_wheel_title_dark: 'del día',
  home_wheel_description:
    'Una vez al día, gira la ruleta y descubre tu reto del día. ¡Supéralo y gana XP extra!',
  home_wheel_instruction_title: '¿Aceptas el reto?',
  home_wheel_instruction_description: 'Tienes hasta medianoche para superarlo',
  home_wheel_completed_title: '¡Enhorabuena!',
  home_wheel_completed_description: '¡Has superado el reto! Mañana te espera otro.',
  home_wheel_completed_rewards: 'Has ganado',

  // Bonus of the day.
  home_bonus_modal_title: 'Bonus del día',
  home_bonus_modal_description: '¡Duplica tus XP en todas las lecciones de Norvanta!',
  home_bonus_modal_lessons: 'Lecciones completadas',
  home_bonus_modal_ranking: 'Ranking provisional',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'No hay productos en esta sección',
  banner_view_title: 'Descubre todas tus novedades',

  // Question of the day.
  popup_title_daily_question: 'Pregunta del día',
  popup_subtitle_daily_question: '¡Encuentra la respuesta correcta y gana {{xp}} XP!',
  daily_question_won_message: '¡Muy bien, ganas {{xp}} XP!',
  daily_question_lost_message: '¡Esta vez no! Mañana te espera otra pregunta.',
  daily_question_get_xp: 'Recoger mis XP',
  daily_question_try_again: 'Inténtalo mañana',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: 'Productos',
  learning_categories_lessons_skills: 'Competencias',
  learning_categories_lessons_brands: 'Marcas',
  learning_categories_lessons_news: 'Novedades',
  learning_categories_lessons_all: 'Todas',
  learning_categories_lessons_todo: 'Lección pendiente ({{count}})',
  learning_categories_lessons_todo_plural: 'Lecciones pendientes ({{count}})',
  learning_categories_lessons_done: 'Lección hecha ({{count}})',
  learning_categories_lessons_done_plural: 'Lecciones hechas ({{count}})',
  learning_categories_empty: 'Esta categoría está vacía',
  learning_lessons_empty: 'No hay lecciones en esta categoría',
  learning_lessons_empty_filters: 'Ninguna lección coincide con tu búsqueda',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} lección',
  learning_cards_lesson_counter_plural: '{{count}} lecciones',
  learning_cards_product_counter: '{{count}} producto',
  learning_cards_product_counter_plural: '{{count}} productos',
  'learning.cards.products_completed': 'completado',
  learning_header_promotion: 'oferta',

  // Catalogue: search.
  learning_search_placeholder: 'Busca un producto, una marca...',
  learning_search_search: 'busca',
  learning_search_title: 'entre los productos',
  learning_search_description: 'Empieza a buscar un producto',
  learning_search_empty: 'Ningún producto coincide con tu búsqueda',

  // Lesson: buttons.
  learning_buttons_video: 'Ver el vídeo',
  learning_buttons_reply: 'Volver a ver el vídeo',
  learning_buttons_quizz: 'Ir al quiz',
  learning_buttons_fiche: 'Leer la ficha de producto',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: 'Documentos relacionados',
  learning_details_annexes_link: 'Opiniones y enlaces útiles',
  learning_annexes_title: 'Documentos relacionados',
  learning_annexes_empty: 'No hay recursos disponibles para este producto',
  learning_details_resume: 'Resumen',
  learning_details_informations: 'Características técnicas',
  learning_details_search_search: 'Busca',
  learning_details_search_title: 'en la ficha técnica',
  learning_details_search_placeholder: 'Busca una característica...',
  taxe_label: 'IVA',
  learning_price_astrisk_info: '* Precio recomendado, puede variar según la tienda.',

  // Lesson: stock in the stores.
  learning_stock_available: 'Disponible',
  learning_stock_unavailable: 'No disponible',
  learning_stock_restocking_yes: 'Próximamente',
  learning_stock_restocking_no: 'Sin reposición prevista',
  learning_stock_restocking_unknown: 'Reposición sin fecha',

  // Lesson: medals and scores.
  learning_details_medals: 'Nuestras medallas',
  learning_details_average: 'Puntuación media de los jugadores:',
  learning_details_evarage_score: 'Valoración media',
  learning_details_statistics_link: 'Ver las estadísticas de la lección',

  // Lesson: likes, pins and shares.
  learning_like: '{{nb}} me gusta',
  learning_like_plural: '{{nb}} me gusta',
  learning_pin: 'Fijar',
  learning_pined: 'Fijada',
  learning_share_todo: 'Compartir',

  // Reviews.
  learning_details_link_evaluation: 'Ver las opiniones',
  learning_details_comments_count: '{{count}} comentario',
  learning_details_comments_count_plural: '{{count}} comentarios',
  learning_details_score_count: '{{count}} valoración',
  learning_details_score_count_plural: '{{count}} valoraciones',
  learning_comments_title: 'Opiniones',
  learning_comments_button: 'Dejar mi opinión',
  learning_comments_empty: 'Este producto aún no tiene comentarios',
  learning_comments_score_counter: '{{count}} valoración',
  learning_comments_score_counter_plural: '{{count}} valoraciones',
  learning_comments_reply: 'Respuesta de {{company}} a {{name}}',
  learning_evaluations_title: '¿Qué te ha parecido este producto?',
  learning_evaluations_button: 'Añadir un comentario',
  learning_evaluations_title_confirm: 'Deja un comentario sobre este producto',
  learning_evaluations_comment_placeholder: 'Comenta el producto',
  learning_evaluations_button_confirm: 'Publicar tu opinión',
  learning_comments_feedback_create: 'Se ha producido un error al enviar tu opinión',
  survey_evaluation_1: 'Malo',
  survey_evaluation_2: 'Regular',
  survey_evaluation_3: 'Bueno',
  survey_evaluation_4: 'Muy bueno',
  survey_evaluation_5: 'Excelente',

  // Quiz: rules.
  learning_quiz_title: 'Quiz',
  learning_quiz_rules_title: 'Recuerda las reglas',
  learning_quiz_rules_description:
    'Para superar este quiz, necesitas una puntuación de al menos 8/10',
  learning_quiz_rules_first_try: 'Este es tu primer intento',
  learning_quiz_rules_try_count: 'Este es tu intento número {{count}}',
  learning_quiz_rules_button: '¡Vamos!',
  learning_quiz_rules_button_save: 'Continuar el quiz',
  learning_quiz_rules_score: 'Puntuación',

  // Quiz: questions.
  learning_quiz_button_validate: 'Validar tu respuesta',
  learning_quiz_button_next: 'Siguiente pregunta',
  learning_quiz_button_submit: 'Validar el quiz',
  learning_quiz_questions_possibilites: '{{count}} respuesta correcta',
  learning_quiz_questions_possibilites_plural: '{{count}} respuestas correctas',
  quiz_explain_dragwords: 'Elige las respuestas que completan la frase',
  quiz_explain_truefalse: 'Elige la respuesta correcta',

  // Quiz: result.
  learning_quiz_result_title: 'Tu puntuación',
  learning_quiz_result_success_title: '¡Enhorabuena!',
  learning_quiz_result_success_description: '¡Acabas de ganar una medalla de {{item}}!',
  learning_quiz_result_success_retry_description: 'Pero ya habías ganado una medalla en este quiz',
  learning_quiz_result_gold: 'oro',
  learning_quiz_result_silver: 'plata',
  learning_quiz_result_bronze: 'bronce',
  learning_quiz_result_defeat_title: 'Vaya...',
  learning_quiz_result_defeat_description: 'No has acertado suficientes respuestas',
  learning_quiz_result_button_reply_quiz: 'Repetir el quiz',
  learning_quiz_result_button_reply_video: 'Volver a ver el vídeo',
  learning_quiz_result_button_share: 'Compartir esta lección',
  learning_quiz_result_share_description:
    '¿Te ha gustado esta lección? ¡Compártela con tus compañeros!',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'Comparte esta lección con tus compañeros',
  learning_quiz_share_advise: 'Busca a un compañero para enviarle esta lección',
  learning_quiz_share_empty: 'Ningún miembro disponible para compartir',
  learning_quiz_share_button: 'Compartir esta lección con este compañero',
  learning_quiz_share_button_plural: 'Compartir esta lección con estos {{count}} compañeros',
  learning_quiz_share_reset: 'reintentar',
  'learning_quiz_share_ko-found-members': 'Vaya, no se puede compartir con uno de los miembros',
  'learning_quiz_share_ko-validation': 'Vaya, se ha producido un error al compartir',
  learning_quiz_share_error: 'Vaya, no se puede compartir',

  // Statistics of a lesson.
  learning_statistics_title_first: 'Estadísticas',
  learning_statistics_title_second: 'de la lección',
  learning_statistics_card_score_average: 'Puntuación media de los jugadores',
  learning_statistics_card_completed: 'Jugador que ha completado la lección',
  learning_statistics_card_completed_plural: 'Jugadores que han completado la lección',
  learning_statistics_card_duration: 'Tu duración media / Duración media de los jugadores',
  learning_statistics_card_score_month: 'Puntuación media este mes',

  // Videos.
  learning_video_button: 'Ir al quiz',
  learning_video_nbvue_plr: 'Vistas: {{count}}',
  learning_video_nbvue_zero: '¡estreno!',

  // Promotions.
  learning_promotion_title: '¡Ofertas!',
  learning_promotion_period: 'del {{date_start}} al {{date_end}}',
  learning_promotion_price_old: 'Precio anterior',
  learning_promotion_price_new: 'Precio nuevo',
  learning_promotion_bonus_back: 'Bono por recompra',
  learning_promotion_insurance: 'Seguro',
  learning_promotion_seeall: 'Ver el producto',
  learning_promotion_download: 'Descargar el PDF',
  learning_promotion_share_pdf: 'Compartir el enlace del PDF',
  learning_promotion_shareQrcode: 'Compartir la oferta con un código QR',
  learning_promotion_odr: 'Oferta de reembolso',

  // Battles: home.
  battle_home_title: 'BATALLA',
  battle_home_subtitle_sng: '¡Te espera 1 batalla!',
  battle_home_subtitle_plr: '¡Te esperan {{count}} batallas!',
  battle_home_listpending_bt: 'Ver todo',
  battle_home_categories_all: 'Tus batallas',
  battle_home_categories_won: 'Victorias',
  battle_home_categories_lost: 'Derrotas',
  battle_home_categories_finish: 'Pendientes',
  battle_home_empty_category_all: 'No tienes ninguna batalla',
  battle_home_empty_category_won: 'No tienes ninguna victoria',
  battle_home_empty_category_lost: 'No tienes ninguna derrota',
  battle_home_empty_category_finish: 'No tienes ninguna batalla pendiente',

  // Battles: choice of the mode.
  battle_choices_title: '¡Reta a un rival!',
  battle_choices_simple_battle: 'Retar a un jugador',
  battle_choices_multiple_battle: 'Retar a varios jugadores',
  battle_choices_pos: 'Retar a una tienda',

  // Battles: choice of opponents.
  battle_players_title: '¡Lanza una batalla!',
  battle_players_choice_opponent: 'Elige a tu rival',
  battle_players_choice_opponent_multiple: 'Elige a tus rivales',
  battle_players_categories_pos: 'Mi tienda',
  battle_players_categories_store: 'Todas las tiendas',
  battle_players_search_placeholder_pos: 'Escribe un nombre o una ciudad',
  battle_players_random_button: 'Rival al azar',
  battle_players_error_random: 'Lo sentimos, no hay rivales disponibles para una batalla al azar',
  battle_players_empty_opponents: 'No hay rivales en esta categoría',
  battle_players_multiple_btn_empty: 'Elige a tus rivales',
  battle_players_multiple_btn: 'Elegir a {{count}} rival',
  battle_players_multiple_btn_plural: 'Elegir a {{count}} rivales',

  // Battles: sending a battle.
  battle_challenge_title: 'Reta a {{name}}',
  battles_challenge_title_multi: 'Reta a {{count}} jugador',
  battles_challenge_title_multi_plural: 'Reta a {{count}} jugadores',
  battle_challenge_button: '¡Lanzar la batalla!',

  // Battles: incoming request.
  battle_request_title: '¡{{name}} te reta!',
  battles_request_title_multi: '¡Un rival te reta!',
  battles_request_title_multi_plural: '¡{{count}} rivales te retan!',
  battle_request_time_rest: 'La batalla termina en',

  // Battles: result.
  battle_selected_title_success: '¡Bien hecho!',
  battle_selected_title_standby: 'Paciencia...',
  battle_selected_title_defeat: 'Qué lástima...',
  battle_selected_description_success: 'Has ganado esta batalla contra',
  battle_selected_description_standby:
    'Verás los resultados en cuanto tu rival responda también a sus preguntas',
  battle_selected_description_defeat: 'Has perdido esta batalla contra',
  battle_selected_go_back: 'Volver',
  battle_selected_launch_again: 'Retar otra vez a {{name}}',
  battle_selected_multi_counter: '{{count}} miembro ha participado',
  battle_selected_multi_counter_plural: '{{count}} miembros han participado',
  battle_selected_reminder: 'Recuerda:',
  battle_shop_remind_waiting:
    'Participar en esta batalla te costará {{battle_shop_lost}} XP si pierdes y te dará {{battle_shop_win}} XP si ganas.',
  battle_selected_multi_remind_waiting:
    'En esta batalla te juegas {{battle_multi_lost}} XP si pierdes, ¡pero te llevas {{battle_multi_win}} XP si ganas!',
  battle_selected_time_before: 'Tiempo que queda para el final de esta batalla:',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready':
    'Lo sentimos, acabas de abandonar la batalla contra este rival.',
  'battle-ko-battle-opponents-waiting': 'Ya tienes una batalla en curso con este rival',
  'battle-ko-count': 'El número de rivales no es válido',
  'battle-ko-daily-limit-battle-multiple':
    'Hoy has hecho más de {{count}} batallas múltiples, ¡qué energía! Descansa un poco y vuelve mañana.',
  'battle-ko-daily-limit-battle-pos':
    'Hoy has hecho más de {{count}} batallas de equipo, ¡qué energía! Descansa un poco y vuelve mañana.',
  'battle-ko-daily-limit-battle-versus':
    'Hoy has hecho más de {{count}} duelos, ¡qué energía! Descansa un poco y vuelve mañana.',
  'battle-ko-daily-limit-opponent': 'Has alcanzado tu límite de batallas de hoy',
  'battle-ko-failed-create': 'Se ha producido un error al crear la batalla',
  'battle-ko-no-opponents': 'No hay rivales disponibles ahora mismo',
  'battle-ko-opponents': 'Estos rivales no pueden participar en una batalla',

  // Battles: who cannot play yet.
  battle_unauthorized_title: 'Aún no tienes acceso a las batallas',
  battle_unauthorized_description: 'Tu perfil es anónimo: no participas en la competición.',
  battle_unauthorized_advice:
    'Para participar en las batallas y aparecer en el ranking, tu perfil debe ser público',
  battle_unauthorized_button: 'Cambiar mi perfil',
  battle_unauthorized_lesson_title: 'Aún no puedes acceder a las batallas',
  battle_unauthorized_lesson_description:
    'Completa al menos 3 lecciones para participar en una batalla',
  battle_unauthorized_lesson_advice:
    'Un último esfuerzo: ¡te queda {{count}} lección por completar!',
  battle_unauthorized_lesson_advice_plural:
    '¡Sigue así, solo te quedan {{count}} lecciones por completar!',
  battle_unauthorized_lesson_button: 'Hacer la lección',
  battle_unauthorized_lesson_button_plural: 'Hacer mis {{count}} lecciones',

  // Battles: cards of players and shops.
  battle_players: ' + {{count}} más',
  battle_players_level: 'Nivel',
  battle_stats_counter: '{{count}} batalla',
  battle_stats_counter_plural: '{{count}} batallas',
  battle_shop_membre: '{{count}} miembro',
  battle_shop_membre_plural: '{{count}} miembros',
  battle_review: 'Tus batallas con {{name}}',
  battle_review_plural: 'Tus batallas con {{name}}',
  battle_player_winBattles: '{{count}} batalla ganada',
  battle_player_winBattles_plural: '{{count}} batallas ganadas',
  battle_player_throwBattles: '{{count}} batalla lanzada',
  battle_player_throwBattles_plural: '{{count}} batallas lanzadas',

  // Ranking: tabs, podium and archives.
  ranking_title: 'Ranking',
  ranking_label: 'Puesto',
  ranking_level: 'Nivel {{lvl}}',
  ranking_empty: 'Ningún ranking disponible',
  ranking_list_void: 'Hasta pronto…',
  ranking_banner_btseeall: 'Ver todo',
  ranking_banner_link: 'Ver el ranking',
  ranking_categories_member: 'Individual',
  ranking_categories_poss: 'Tiendas',
  ranking_categories_current: 'Mi tienda',
  ranking_first: '1.º',
  ranking_second: '2.º',
  ranking_third: '3.º',
  ranking_archive_title: 'Todos los rankings archivados',
  ranking_archive_current: 'Actual',
  ranking_archive_archived: 'Archivados',
  toolbox_generator_details_date_start: 'del',
  toolbox_generator_details_date_end: 'al',

  // Ranking: filters.
  ranking_filters_title: 'filtrar',
  ranking_filters_title_2: 'el ranking',
  ranking_filters_button: 'Guardar',
  ranking_categories_product: 'Productos',
  ranking_categories_brand: 'Por marca',
  ranking_categories_year: 'Por año',
  ranking_categories_month: 'Por mes',
  ranking_filters_all_f: 'todas las {{item}}',
  ranking_filters_product: 'categorías',
  ranking_filters_brand: 'marcas',
  ranking_filter_week: 'Semana actual',
  ranking_filter_month: 'Mes actual',
  ranking_filter_year: 'Todos los años',
  ranking_filter_all_time: 'Todos los periodos',
  ranking_filter_all_brand: 'Todas las marcas',
  ranking_filter_all_categories: 'Todas las categorías',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'Crea tus retos de equipo',
  teamchallenge_home_titlePlayer: 'Encuentra aquí todos tus retos de equipo',
  teamchallenge_home_description: '¡Propón retos locos a tu equipo y recompensa su esfuerzo!',
  teamchallenge_home_createbutton: 'Crear un reto',
  teamchallenge_home_waitingbutton: 'Cuando termine el reto en curso, podrás crear otro',
  teamchallenge_home_listinprogress_sng: 'Reto en curso',
  teamchallenge_home_listinprogress_plr: 'Retos en curso',
  teamchallenge_home_listdone_sng: 'Reto terminado',
  teamchallenge_home_listdone_plr: 'Retos terminados',
  teamchallenge_home_listvoid: 'Aún no hay ningún reto. ¡Crea el primero!',
  teamchallenge_home_listvoidPlayer: '¡Ningún reto a la vista!',
  teamchallenge_banner_date:
    'Del **{{day_start}} de {{month_start}}** al **{{day_end}} de {{month_end}}**',
  teamchallenge_banner_author: 'Por **{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: 'Elige un objetivo',
  teamchallenge_step1_description:
    'Crea un mega quiz, o un reto con lecciones sueltas o con todas las de una marca o categoría.',
  teamchallenge_step1_button: 'Siguiente: definir el alcance del reto',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'Elige una o varias categorías',
  teamchallenge_step2_categories_description:
    'El reto abarca todos los productos de las categorías elegidas. Tiene en cuenta los productos ya hechos y solo cuentan las medallas: bronce, plata y oro.',
  teamchallenge_step2_brands_description:
    'El reto abarca todos los productos de las marcas elegidas. Tiene en cuenta los productos ya hechos y solo cuentan las medallas: bronce, plata y oro.',
  teamchallenge_step2_quiz_description:
    'El reto es un quiz que preparas tú con preguntas sobre los productos de Quorvel.',
  teamchallenge_step2_trainings_description:
    'El reto abarca las lecciones de los productos que elijas. Solo cuentan las medallas: bronce, plata y oro.',
  teamchallenge_step2_sectioncategories: 'Elige una o varias categorías',
  teamchallenge_step2_sectionbrands: 'y/o elige una o varias marcas',
  teamchallenge_step2_trainings_sectionproducts: 'Elige uno o varios productos',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}** compañeros ya han hecho el quiz',
  teamchallenge_step2_quiz_sectionnumbers: 'Elige el número de preguntas',
  teamchallenge_step2_quiz_btreloads: 'Volver a sortear las preguntas',
  teamchallenge_step2_button: 'Siguiente: configurar tu reto',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'Configura tu reto',
  teamchallenge_step3_sectiontitle: 'Un título',
  teamchallenge_step3_sectiontitle_placeholder: 'Ponle un título a tu reto',
  teamchallenge_step3_sectiondescritpion: 'Una descripción',
  teamchallenge_step3_sectiondescritpion_placeholder: 'Cuenta un poco más sobre tu reto',
  teamchallenge_step3_sectionduration: 'Una duración en días',
  teamchallenge_step3_sectionpicture: 'Elige una ilustración',
  teamchallenge_step3_sectionpicture_btmore: 'Más ilustraciones',
  teamchallenge_step3_sectionpicture_btless: 'Menos ilustraciones',
  teamchallenge_step3_button: 'Siguiente: validar tu reto',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'Valida tu reto',
  teamchallenge_step4_sectiongoal: 'OBJETIVO',
  teamchallenge_step4_sectionparam: 'ALCANCE',
  teamchallenge_step4_sectionconf: 'CONFIGURACIÓN',
  teamchallenge_step4_megaQuizInfo: 'Mega quiz - {{nb_question}} preguntas',
  teamchallenge_step4_btdelete: 'Eliminar el reto',
  teamchallenge_step4_btdeleteconfirm: '¿Sí?',
  teamchallenge_step4_button: 'Siguiente: enviar tu reto',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'Envía tu reto a tu equipo',
  teamchallenge_step5_sectionmembers: 'Participantes ({{nb_members}})',
  teamchallenge_step5_checkallmembers: 'Participan todos los compañeros',
  teamchallenge_step5_button: 'Enviar',
  teamchallenge_step6_title: '¡Todo listo!',
  teamchallenge_step6_description: '¡Tu reto está en marcha y tu equipo ya lo sabe!',
  teamchallenge_step6_rappeltitle: 'Recuerda:',
  teamchallenge_step6_rappeltext: 'Este reto no da XP.\n¡Te toca a ti recompensar a tu equipo!',
  teamchallenge_step6_button: '¡Entendido!',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'Reto de equipo',
  teamchallenge_rank_sectionranking: 'Ranking provisional',
  teamchallenge_rank_sectionrankingclosed: 'RANKING',
  teamchallenge_rank_empty: '¡El ranking se llenará muy pronto!',
  teamchallenge_did: 'Lecciones hechas: {{value}}',
  teamchallenge_did_plural: 'Lecciones hechas: {{value}}',
  teamchallenge_rank_scoreMegaQuiz: 'Puntuación: {{value}}/10',
  teamchallenge_rank_score: 'Lecciones: {{count_completed}}/{{count_total}}',
  teamchallenge_quiz_rankButton: 'Ir al ranking',

  // Earlier generator of team challenges.
  toolbox_challenge: 'generador de retos',
  toolbox_challenge_description:
    'Los retos creados no dan XP. Pero puedes poner tu propio premio dentro del equipo. Los jugadores participan si quieren.',
  toolbox_challenge_button: 'Crear un reto de equipo',
  toolbox_challenge_home_empty: 'Ningún reto',
  toolbox_challenge_categories_in_progress: 'En curso',
  toolbox_challenge_categories_done: 'Terminados ({{count}})',
  toolbox_challenge_create_button_step_1: 'Siguiente: definir el alcance del reto',
  toolbox_challenge_create_button_step_2: 'Siguiente: definir la duración del reto',
  toolbox_challenge_create_button_step_3: 'Siguiente: ponerle un título a tu reto',
  toolbox_challenge_create_button_step_4: 'Siguiente: enviarlo a tu equipo',
  toolbox_challenge_create_button_step_5: 'Siguiente: concretar tu reto',
  toolbox_challenge_create_button_step_6: 'Validar tu reto',
  toolbox_generator_title_goal: 'Elige un tipo de objetivo',
  toolbox_generator_title_goal_completed: 'Objetivo elegido',
  toolbox_generator_title_perimeter: 'Alcance del reto',
  toolbox_generator_title_perimeter_completed: 'Alcance elegido',
  toolbox_generator_title_duration: 'Define la duración del reto',
  toolbox_generator_title_duration_completed: 'Plazo elegido',
  toolbox_generator_name: 'Título',
  toolbox_generator_name_completed: 'Título',
  toolbox_generator_title_members: 'Participante(s)',
  toolbox_generator_title_members_completed: 'Participante(s)',
  toolbox_generator_title_perimeter_empty: 'Nada que elegir',
  toolbox_generator_cat_category: 'Categorías',
  toolbox_generator_cat_brands: 'Marcas',
  toolbox_generator_cat_model: 'Productos',
  toolbox_generator_delai_type: 'días',
  toolbox_generator_name_placeholder: 'Título del reto',
  toolbox_generator_checkbox_members: 'todos los miembros de la tienda',
  toolbox_generator_empty_members: 'No hay nadie en tu equipo',
  toolbox_generator_empty_members_search: 'Ningún miembro coincide con tu búsqueda',
  toolbox_generator_back: 'Volver',
  toolbox_generator_create_title: 'Crea un reto',
  toolbox_generator_create_description: 'Reta a tu equipo',
  toolbox_generator_details_description: 'Descripción',
  toolbox_generator_success_title: '¡Todo listo!',
  toolbox_generator_success_description: 'Tu reto está en marcha',
  toolbox_generator_success_remind: 'Recuerda:',
  toolbox_generator_success_info: 'Este reto no da XP.',

  // Manager dashboard.
  DBManager_rubrique_title: 'Seguimiento del equipo',
  DBManager_tool_title: 'Seguimiento del equipo',
  DBManager_activity_date: 'Periodo: **{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}} % \nde lecciones hechas',
  DBManager_bockLesson_compare: 'Periodo anterior: {{value}} %',
  DBManager_bockQuiz_score: '## {{value}} \nde puntuación media',
  DBManager_bockQuiz_compare: 'Periodo anterior: {{value}}',
  DBManager_graphic_title: 'Actividad de este año',
  DBManager_team_title: 'El equipo',
  DBManager_teamActivity_title: 'Actividad',
  DBManager_user_statut: 'Estado: **{{value}}**',
  DBManager_user_activityNo: '¡Sin actividad!',
  DBManager_user_activityAnonymous: 'Actividad no disponible',
  DBManager_user_nobody: 'No hay miembros en este equipo',

  // Profile: tabs and counters.
  profile_categories_profil: 'Mi perfil',
  profile_categories_pos: 'Mi tienda',
  profile_categories_selected_profil: 'Su perfil',
  profile_categories_selected_pos: 'Su tienda',
  profile_battles_count: '{{count}} batalla',
  profile_battles_count_plural: '{{count}} batallas',
  profile_members_count: '{{count}} miembro',
  profile_members_count_plural: '{{count}} miembros',
  profile_lessons_completed: '{{count}} lección completada',
  profile_lessons_completed_plural: '{{count}} lecciones completadas',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'lección completada hasta hoy',
  profile_stats_completed_lessons_plural: 'lecciones completadas hasta hoy',
  profile_stats_gold_medals: 'medalla de oro ganada hasta hoy',
  profile_stats_gold_medals_plural: 'medallas de oro ganadas hasta hoy',
  profile_stats_winned_trophies: 'trofeo ganado hasta hoy',
  profile_stats_winned_trophies_plural: 'trofeos ganados hasta hoy',
  profile_stats_week_xp: 'ganado esta semana',
  profile_stats_week_xp_plural: 'ganados esta semana',
  profile_stats_victory_percent: 'de victorias en las batallas',
  profile_stats_average_lessons: 'de puntuación media en las lecciones esta semana',

  // Profile: lessons and members.
  profile_label_lessons: 'Mis lecciones',
  profile_lessons_empty: 'No hay lecciones en esta categoría',
  profile_label_members: 'Miembros de mi tienda',
  profile_members_add_delete: 'Añadir o quitar a un miembro del equipo',

  // Profile: trophies.
  profile_label_trophies: 'Mi trofeo ({{count}})',
  profile_label_trophies_plural: 'Mis trofeos ({{count}})',
  profile_label_selected_trophies: 'Su trofeo ({{count}})',
  profile_label_selected_trophies_plural: 'Sus trofeos ({{count}})',
  profile_label_trophies_pos: 'Nuestros trofeos ({{count}})',
  profile_label_selected_trophies_pos: 'Sus trofeos ({{count}})',
  profile_trophies_title: 'Mis trofeos',
  profile_trophies_selected_title: 'Sus trofeos',
  profile_trophies_pos_title: 'nuestros trofeos',
  profile_trophies_selected_pos_title: 'sus trofeos',
  profile_categories_trophies_win: 'Ganado ({{count}})',
  profile_categories_trophies_win_plural: 'Ganados ({{count}})',
  profile_categories_trophies_to_win: 'Por ganar',
  profile_trophies_empty: 'Aún no has ganado ningún trofeo',
  profile_trophies_selected_empty: '{{name}} aún no ha ganado ningún trofeo',
  profile_trophies_empty_pos: 'Tu tienda aún no ha ganado ningún trofeo',
  profile_trophies_selected_empty_pos: 'Su tienda aún no ha ganado ningún trofeo',
  profile_trophies_see_more: 'Ver más',

  // Profile: private profile and level.
  profile_unauthorized_title: 'No tienes acceso al perfil de {{name}}',
  profile_unauthorized_description: 'El perfil de {{name}} es privado y no se puede ver',
  profile_level_description: 'Este es el título de tu nivel. Cambia según tus XP y tu nivel.',
  profile_level_learn_more: 'Saber más sobre los distintos títulos',

  // Profile: adding and removing a team member.
  profile_manage_add: 'Añadir a un miembro al equipo',
  profile_manage_remove: 'Quitar a un miembro del equipo',
  profile_manage_add_title: 'Añade a un miembro al equipo',
  profile_manage_add_login_label: 'Correo o usuario del nuevo miembro',
  profile_manage_add_message_label: 'Explica el motivo de tu solicitud',
  profile_manage_remove_title: 'Quita a un miembro del equipo',
  profile_manage_remove_description:
    'Enviaremos tu solicitud a nuestro equipo y alguien te contactará lo antes posible.',
  profile_manage_remove_search_placeholder: 'Busca a un usuario',
  profile_manage_remove_details_placeholder: 'Explica el motivo de tu solicitud',
  profile_manage_remove_empty: 'Tu tienda no tiene miembros o ninguno coincide con tu búsqueda',
  profile_manage_button: 'Enviar tu solicitud',
  profile_manage_button_success: '¡Hecho! Volver',
  profile_manage_button_error: 'Error... reintentar',

  // Account settings.
  profile_settings_title: 'Ajustes de la cuenta',
  profile_settings_label_firstname: 'Tu nombre',
  profile_settings_label_lastname: 'Tus apellidos',
  profile_settings_label_username: 'Tu nombre de usuario',
  profile_settings_label_email: 'Tu correo',
  profile_settings_label_password: 'Tu contraseña',
  profile_settings_label_language: 'Tu idioma:',
  profile_phone_label: 'Tu número de teléfono',
  profile_societies_label: 'Empresas',
  profile_societies_placeholder: 'Elige una empresa',
  profile_settings_mode: 'Tu perfil está ahora en modo',
  profile_settings_modes_public: 'Público',
  profile_settings_modes_private: 'Privado',
  profile_settings_modes_anonymous: 'Anónimo',
  profile_settings_description_public:
    'Puedes ver el perfil de los demás jugadores, y ellos pueden ver tu perfil, tus puntuaciones y tus estadísticas.',
  profile_settings_description_private:
    'No puedes ver el perfil de los demás jugadores, y ellos no pueden ver tu perfil, tus puntuaciones ni tus estadísticas.',
  profile_settings_description_anonymous:
    'No puedes ver el perfil de los demás jugadores, y ellos no pueden ver tu perfil, tus puntuaciones ni tus estadísticas.',
  profile_settings_switch_mode: '¡Pon tu perfil en “público” para conocer a tus rivales!',
  profile_settings_card_notifications: 'Ajustes de notificaciones',
  profile_settings_card_notifications_link: 'Cambiar los ajustes',
  profile_settings_card_rules: 'Reglas del juego',
  profile_settings_card_charte: 'Política de privacidad',
  profile_settings_card_condition: 'Condiciones generales de uso',
  profile_settings_card_learn_more: 'Saber más',
  profile_change_account: 'Cambiar de cuenta',
  profile_logout: 'Cerrar sesión',

  // Account deletion.
  user_delete_explainTitle: 'Solicitud para eliminar mi cuenta',
  user_delete_explain:
    'Esta solicitud se hará efectiva en **{{value}} días**. Puedes cancelarla durante ese plazo. Después ya no será posible.',
  user_delete_go: 'Quiero eliminar mi cuenta',
  user_delete_yes: '¿Confirmas?',
  user_delete_inprogressTitle: 'Eliminación en curso',
  user_delete_inprogress:
    'Recibimos tu solicitud el **{{date_start}}**. Tienes hasta el **{{date_end}}** para cancelarla. Después de esa fecha, ya no podrás acceder a la aplicación y tus datos se eliminarán a partir del **{{member_delete}}**.',
  user_delete_cancel: 'Pulsa aquí para cancelar tu solicitud',

  // Notification preferences.
  profile_notifications_title: 'Ajustes de notificaciones',
  profile_notifications_description:
    'Elige de qué quieres enterarte. También encontrarás tus novedades en tu',
  profile_notifications_dashboard: 'panel',
  profile_notifications_category_type: 'Tipo de notificaciones',
  profile_notifications_category_push: 'Push',
  profile_notifications_lessons_products: 'Lecciones y productos',
  profile_notifications_notif_lesson_new: 'Nueva lección',
  profile_notifications_notif_product_new: 'Nuevo producto',
  profile_notifications_battles: 'Batallas',
  profile_notifications_notif_battle: 'Solicitud de batalla',
  profile_notifications_notif_battle_result: 'Resultado de batalla',
  profile_notifications_live: 'Directos',
  profile_notifications_notif_live_comming: 'Nuevo directo próximamente',
  profile_notifications_notif_live: 'Inicio de un directo',
  profile_notifications_trophies: 'Trofeos',
  profile_notifications_notif_trophy: 'Trofeo ganado',
  profile_notifications_toolbox: 'Herramientas',
  profile_notifications_notif_trainer_quiz: 'Nuevo formulario',
  profile_notifications_challenge: 'Reto',
  profile_notifications_notif_challenge_month: 'Reto del mes',
  profile_notifications_notif_challenge_pos: 'Reto de equipo',
  profile_notifications_notif_challenge_day: 'Reto del día',
  profile_notifications_button: 'Guardar los cambios',
  profile_notifications_button_success: '¡Hecho! Volver',
  profile_notifications_button_error: 'Error... reintentar',

  // Game rules.
  profile_rules_title: 'Reglas del juego',
  profile_rules_description: 'Descubre aquí en detalle cómo funciona la app',
  profile_rules_fail:
    'Se ha producido un error... Las reglas del juego no están disponibles ahora mismo',

  // Linked accounts.
  profil_accountAll: 'Todos mis perfiles',
  profil_accountAdd: 'Añadir una cuenta',
  profil_accountDelete: 'Eliminar',
  profil_accountDeleteConfirm: '¿Sí?',

  // Toolbox: tools.
  toolbox_title: 'Tus herramientas',
  toolbox_sponsor: 'Invitaciones',
  toolbox_scan: 'Escanear un producto',
  toolbox_comparator: 'Comparador',
  toolbox_promo: 'Ofertas actuales',
  toolbox_forms: 'Formularios',
  toolbox_teamchallenge_title: 'Generador de retos',
  toolbox_link: 'Opiniones y enlaces útiles',
  toolbox_faq: 'Preguntas frecuentes',
  toolbox_contact: 'Contacto',
  toolbox_app: 'App',

  // Product scan.
  scan_title: 'Escanear',
  scan_description: 'Escanea un producto para encontrar su ficha técnica',
  scan_permission: 'Para escanear, permite que la app acceda a tu cámara',
  scan_authorize: 'Permitir',
  scan_not_found: 'Lo sentimos, este producto no está en nuestro catálogo',
  scan_button: 'Escanear de nuevo',
  scan_button_again: 'Escanear de nuevo',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: 'Comparador de productos',
  toolbox_comparator_product: 'Producto {{index}}',
  toolbox_comparator_placeholder: 'Escribe modelo o marca',
  toolbox_comparator_button_search: 'Comparar estos productos',
  toolbox_comparator_no_match: 'Estos dos productos no tienen información en común',
  comparator_impossible_compare: 'No se pueden comparar estos productos',
  comparator_scan_not_found: 'Lo sentimos, no hemos encontrado ningún producto con ese código',

  // Products in promotion.
  toolbox_promo_empty: 'No hay ofertas en este momento',
  toolbox_promo_product_date: 'del **{{date_start}}** al **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'Formularios',
  toolbox_forms_button: 'Crear un enlace a un formulario',
  toolbox_forms_empty: 'Ningún formulario disponible',
  toolbox_forms_by: 'por: {{creator}}',
  toolbox_forms_created_at: 'creado el {{date}}',
  toolbox_forms_create_title: 'Crea un enlace a un formulario',
  toolbox_forms_create_name_label: 'Escribe el nombre del formulario',
  toolbox_forms_create_name_placeholder: 'Nombre del formulario',
  toolbox_forms_create_link_label: 'Escribe el enlace del formulario ',
  toolbox_forms_create_user_label: 'Elige a los participantes',
  toolbox_forms_create_user_placeholder: 'Escribe un nombre o un usuario',
  toolbox_forms_create_all_members: 'Todos los miembros de mi tienda',
  toolbox_forms_create_members_empty: 'No hay miembros en esta categoría',
  toolbox_forms_create_categories_pos: 'Mi tienda',
  toolbox_forms_create_categories_all: 'Todas las tiendas',
  toolbox_forms_create_button: 'Crear el formulario',
  toolbox_forms_create_button_goback: 'Volver',
  toolbox_forms_create_available_success: 'Tu formulario se ha creado',
  toolbox_forms_create_available_error: 'Se ha producido un error al crear tu formulario',
  toolbox_forms_details_title: 'Abrir el formulario',
  toolbox_forms_trash_confirm: '¿Sí?',

  // Sponsorship.
  sponsor_rank_title_part1: 'Invita',
  sponsor_rank_title_part2: 'a tus compañeros',
  sponsor_rank_subtitle:
    'Gana XP con cada invitación. Cuantos más compañeros invites, más XP ganas: ¡conviértete en Superembajador!',
  sponsor_rank_code: 'Mi código de invitación:',
  sponsor_rank_share: 'Compartir por',
  sponsor_rank_referrer_sng: 'invitación',
  sponsor_rank_referrer_plr: 'invitaciones',
  sponsor_super_rank_title_part1: '¿Quién quiere ser',
  sponsor_super_rank_title_part2: 'embajador?',
  sponsor_super_rank_text:
    'Del {{date_start}} al {{date_end}}, ¡hazte Superembajador! Si pasas de {{sponsor_count_up}} invitaciones, ganas {{sponsor_win_up}} XP por cada invitación',

  // Useful links, FAQ and contact.
  toolbox_link_title: 'Enlaces útiles',
  toolbox_faq_title: 'Preguntas frecuentes',
  toolbox_faq_description:
    '¿Tienes un problema? ¡Quizá encuentres la solución en estas preguntas frecuentes!',
  toolbox_contact_title: 'Contacto',
  toolbox_contact_description: '¿Una pregunta, una idea, un problema? ¡Escríbenos!',
  toolbox_contact_subject_label: 'Asunto',
  toolbox_contact_details_label: 'Detalles',
  toolbox_contact_help: '¿Prefieres hablar? Llámanos de lunes a viernes, de 10 a 17 h.',
  toolbox_contact_button: 'Enviar',
  toolbox_contact_button_success: 'Volver',
  toolbox_contact_success_feedback: 'Hemos recibido tu mensaje. Te responderemos muy pronto.',
  toolbox_contact_error_feedback: 'Se ha producido un error al enviar tu mensaje',

  // Replays of live sessions.
  toolbox_live_session_title: 'Directos',
  toolbox_live_session_description: 'a la carta',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: '¡Hola, {{name}}, soy Brivo! ¿Qué puedo hacer por ti?',
  chatbot_placeholder: 'Escribe un mensaje...',
  chatbot_history_title: 'Lista de preguntas:',
  chatbot_history_details_title: 'Preguntas / Respuestas:',
  chatbot_history_date: 'Fecha:',
  chatbot_history_question: 'Pregunta:',
  chatbot_history_answer: 'Respuesta:',

  // Notification centre.
  notif_view_title: 'Consulta todas tus notificaciones',
  notif_view_search_placeholder: 'Busca una novedad...',
  notif_empty_message: 'No tienes ninguna notificación',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: 'Tienda',
  ens_storename_txt_plr: 'Tiendas',
  ens_storename_txt_pssf: 'Mi tienda',
  ens_skills_txt: 'Competencia',
  week: 'Semana',
  january: 'Enero',
  february: 'Febrero',
  march: 'Marzo',
  april: 'Abril',
  may: 'Mayo',
  june: 'Junio',
  july: 'Julio',
  august: 'Agosto',
  september: 'Septiembre',
  october: 'Octubre',
  november: 'Noviembre',
  december: 'Diciembre',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: 'Vaya, algo ha fallado',
  common_server_error:
    'No eres tú, somos nosotros: nuestro servidor tiene un problema. Inténtalo de nuevo en un momento.',
  common_timeout: 'Ha tardado demasiado. Inténtalo de nuevo.',
  common_logged_out: 'Se ha cerrado tu sesión. Iníciala de nuevo.',
  common_account_open: 'Ahora está abierta la cuenta de {{name}} ({{store}})',
  common_gone: 'Esto ya no está disponible',
  common_no_access: 'No tienes acceso a esta página',
  common_answers_kept: 'Hemos guardado tus respuestas. Vuelve a enviarlas ahora o más tarde.',
  common_retry: 'Reintentar',
  common_cancel: 'Cancelar',
  common_back: 'Volver',
  common_close: 'Cerrar',
  common_clear: 'Borrar',
  common_search: 'Buscar',
  common_select: 'Elige...',
  common_select_country: 'Elige un país',
  common_select_language: 'Elige un idioma...',
  common_share: 'Compartir',
  common_open_browser: 'Abrir en el navegador',
  common_camera_blocked:
    'Tu navegador bloquea la cámara. Permítela con el icono junto a la dirección y vuelve a intentarlo',
  common_like: 'Me gusta',
  common_thanks: 'Dar las gracias, imagen {{index}}',
  common_edit: 'Editar',
  common_delete: 'Eliminar',
  common_next: 'Siguiente',
  common_previous: 'Anterior',
  common_play: 'Reproducir',
  common_pause: 'Pausa',
  common_fullscreen: 'Pantalla completa',
  common_fullscreen_leave: 'Salir de pantalla completa',
  common_sound_on: 'Activar el sonido',
  common_sound_off: 'Quitar el sonido',
  common_show_password: 'Mostrar la contraseña',
  common_hide_password: 'Ocultar la contraseña',
  common_rating: '{{value}} de 5',
  common_answer_right: 'Respuesta correcta',
  common_answer_wrong: 'Respuesta incorrecta',
  common_new_talk: 'Nueva conversación',
  common_unread: 'Sin leer',
  common_loading: 'Cargando',
  common_more: 'Ver más',
  common_less: 'Ver menos',
  common_no_result: 'Sin resultados',
  common_min_letters: 'Escribe al menos {{count}} letras',
  common_sent: '¡Enviado!',
  common_copied: '¡Copiado!',
  common_saved: '¡Guardado!',
  common_unsaved: 'Tus cambios aún no están guardados',
  common_discard: 'Descartar',
  common_deleted: 'Eliminado',
  common_undo: 'Deshacer',
  common_phone_invalid: 'Este número de teléfono no es válido',
  common_medal_gold: 'Medalla de oro',
  common_medal_silver: 'Medalla de plata',
  common_medal_bronze: 'Medalla de bronce',
};

/**
 * As a default export it has no fixed name, so an importing module picks its own. Modules are
 * evaluated once, so importers share this single object; it is not frozen, and a write through one
 * import would show up in the others. Treat it as read-only and build filled-in texts as new
 * strings.
 */
export default es;
