/*
 * Supplies the Chinese wording of the app as one flat object, grouped by screen from the company
 * code and log-in through lessons, battles and profile to words common to all screens. A screen's
 * text is found by its key, and the values named in double braces are put in afterwards, so this
 * module holds data and no logic. The Dictionary type checks the object at compile time, and its
 * import leaves nothing behind at run time. Several texts are pieces that a screen joins with a
 * number, a name or another text, which is why some look incomplete when read alone.
 */
import type { Dictionary } from './types';

/**
 * Chinese nouns don't change with number, so many plural pairs hold identical text; both keys
 * still matter because either may be looked up. The medal result adds 牌 itself, so item must be
 * the bare 金, giving 金牌; passing common_medal_gold would double the 牌. Placeholder names differ
 * between similar texts: learning_promotion_period takes date_end, toolbox_promo_product_date
 * takes end_date. Keys with hyphens or dots need their quotes, and the dotted one is a single flat
 * key, not a path. Limits such as 6 password characters, 5/10 and 3 lessons are written into the
 * wording and must be changed by hand.
 */
export const zh: Dictionary = {
  // Company code.
  auth_code_title: '公司代码',
  auth_code_placeholder: '输入公司代码',
  auth_code_button: '继续',
  auth_code_feedback: '抱歉，这个公司代码无效',
  auth_code_missing: '没有公司代码？',
  auth_code_ask: '联系我们！',
  auth_code_subject: 'QUORVEL：我没有公司代码',
  auth_code_body:
    '你好！\n\n要获取公司代码，请告诉我们：\n- 你的姓名：\n- 你的工作邮箱：\n- 你的公司名称：\n\n我们会尽快把代码发给你。\n\nQuorvel 团队',
  popup_internet: '请检查网络连接',

  // Log-in.
  auth_connection_title: '登录',
  auth_connection_email_placeholder: '输入邮箱或员工编号',
  auth_connection_password_placeholder: '输入密码',
  auth_connection_button: '登录',
  auth_connection_missing_password: '忘记密码？',
  auth_connection_no_account: '还没有账号？',
  auth_connection_sign_up: '注册',
  auth_connection_feedback: '登录信息有误，或在该公司不存在',

  // Lost password.
  auth_password_title: '忘记密码？',
  auth_password_description: '输入你的邮箱，我们会发给你一个链接来设置新密码。',
  auth_password_placeholder: '输入你的邮箱',
  auth_password_button: '发送',
  auth_password_button_return: '返回登录',
  auth_password_feedback_ok: '已收到你的请求。你很快会收到一封重置密码的邮件。',
  auth_password_feedback_ko: '哎呀，出了点问题……请检查你的邮箱',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: '下一步：{{step}}',
  auth_step_identity: '你的姓名',
  auth_step_workplace: '门店',
  auth_step_credentials: '登录信息',
  auth_step_pseudo: '你的昵称',
  auth_step_avatar: '你的头像',
  auth_step_societies: '其他公司？',

  // Registration: company, city, store and job.
  auth_society_title: '选择你的公司',
  auth_society_placeholder: '选择公司',
  auth_society_notfound: '列表中没有我的公司',
  auth_societies_title: '你还在其他公司工作吗？',
  auth_city_title: '选择你的城市',
  auth_city_placeholder: '选择城市',
  auth_city_search_placeholder: '搜索城市',
  auth_city_search_error: '没有找到符合的城市',
  auth_workplace_title: '选择你的{{company}}和职位',
  auth_store_placeholder: '选择{{company}}',
  auth_job_placeholder: '选择职位',
  auth_sso_langue_title: '选择职位',

  // Registration: name, phone and language.
  auth_identity_title: '你叫什么名字？',
  auth_identity_firstname_placeholder: '名',
  auth_identity_lastname_placeholder: '姓',
  auth_identity_language: '选择语言：',
  auth_phone_placeholder: '你的电话号码',

  // Registration: email address and password.
  auth_credentials_title: '设置你的邮箱和密码',
  auth_credentials_title_pre_registration: '设置你的密码',
  auth_credentials_email_placeholder: '你的邮箱',
  auth_credentials_email_feedback: '这个邮箱无效或已被使用',
  auth_credentials_password_placeholder: '你的密码',
  auth_credentials_password_confirm_placeholder: '确认密码',
  auth_credentials_password_feedback: '密码至少需要 6 个字符',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: '选择你的头像',
  auth_pseudo_title: '取一个昵称',
  auth_pseudo_placeholder: '你的昵称',
  auth_pseudo_username_feedback: '这个昵称已被使用',
  auth_pseudo_register_feedback: '哎呀，注册没有成功，请再试一次。',
  auth_pseudo_button: '完成注册',
  auth_pseudo_button_validate_registration: '完成注册',
  auth_pseudo_confirm_cgu: '点击“{{action}}”，即表示你同意',
  auth_registration_cgu: '使用条款',
  auth_pseudo_confirm_and: '和',
  auth_pseudo_confirm_charte: '应用的隐私政策',
  auth_pseudo_newsletter: '订阅我们的资讯邮件',
  auth_pseudo_newsletter_explain: '通过邮件接收 Quorvel 的最新消息和小贴士。',
  auth_pseudo_emailconfirm_textbold: '重新接收邮件',
  auth_pseudo_emailconfirm_textlight: '并完成注册',

  // Registration: sponsor.
  auth_sponsor_title: '有人邀请你吗？',
  auth_sponsor_subtitle: '受邀加入可获得额外 XP！是谁邀请了你？',
  auth_sponsor_record: '保存',
  auth_sponsor_skip: '跳过',
  auth_sponsor_code_feedback: '这个邀请码无效',

  // Request to add a company.
  auth_formSociety_title: '没有找到公司？告诉我们吧！',
  auth_formSociety_nameSociety: '公司名称',
  auth_formSociety_zipSociety: '公司邮政编码',
  auth_formSociety_user: '你的姓名',
  auth_formSociety_btSend: '发送',
  auth_input_required: '请填写所有内容',

  // Choice of an account on this device.
  auth_multi_connect_title: '你是哪一位？',
  auth_multi_connect_description: '选择你的个人资料，登录 Quorvel',
  auth_multi_connect_empty_list: '此设备上没有其他账号',
  auth_multi_connect_link_description: '没有找到你的个人资料？',
  auth_multi_connect_link: '使用其他账号登录',

  // First launch.
  onboarding_welcome_title: '欢迎使用 Quorvel！',
  onboarding_welcome_button: '了解应用',
  onboarding_step_1_title: '学习',
  onboarding_step_1_description: '通过简短的课程、视频和测验，轻松了解产品。',
  onboarding_step_2_title: '游戏',
  onboarding_step_2_description: '赢取奖牌和 XP，和同事来一场对战。',
  onboarding_step_3_title: '冲上排行榜',
  onboarding_step_3_description: '带领你的门店登上榜首，和团队一起分享胜利！',
  onboarding_step_button: '开始！',

  // Guided tour of the tabs.
  onboarding_button_understand: '知道了',
  onboarding_bubbles_home_title: '首页',
  onboarding_bubbles_home_description: '在这里查看你的新闻、课程和今日挑战。',
  onboarding_bubbles_learning_title: '课程',
  onboarding_bubbles_learning_description:
    '了解你的所有产品：阅读产品资料，观看视频，然后完成测验。',
  onboarding_bubbles_learning_description_2: '每个测验都能为你赢得铜牌、银牌或金牌。',
  onboarding_bubbles_battles_title: '对战',
  onboarding_bubbles_battles_description: '挑战一位玩家、多位玩家或整个门店，赢取 XP。',
  onboarding_bubbles_ranking_title: '排行榜',
  onboarding_bubbles_ranking_description: '看看你在玩家中的排名。',
  onboarding_bubbles_ranking_description_2: '你的 XP 也会计入门店的排名。',
  onboarding_bubbles_toolbox_title: '工具箱',
  onboarding_bubbles_toolbox_description: '扫描或对比产品，查看优惠和实用链接。',
  onboarding_bubbles_profile_title: '个人资料',
  onboarding_bubbles_profile_description: '查看你的 XP、奖牌和奖杯。',
  onboarding_bubbles_profile_description_2: '也可以在这里修改照片和设置。',

  // Picture picker.
  picture_modal_button_camera: '拍照',
  picture_modal_button_library: '从相册选择',
  picture_modal_authorize_description: '要使用此功能，请允许访问你的照片和相机',
  picture_modal_authorize_button: '允许',

  // Internet connection.
  connexion_internet_info: '网络连接已断开。',
  connexion_internet_info_retour: '网络已恢复。',

  // Loading and required update.
  loading_app_title: '加载中…',
  update_app_title: '应用有新版本了',
  update_app_button_title: '更新',

  // Home: welcome header.
  home_welcome: '欢迎',
  home_level: 'Lv',

  // Home: feed sections, cards and banners.
  home_section_top: 'Top 10',
  home_section_novelty: '最新',
  home_section_banner: '今日新闻',
  home_section_bt_seeall: '查看全部',
  home_popup_lesson_resume_bt: '从此处移除',
  home_banner_info: '资料',
  home_banner_quiz: '测验',
  home_banner_video: '视频',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: '移除这门课程',
  home_resume_popup_body:
    '确认移除后，产品 **{{product_name}} 将不再显示在这里。你仍可以在课程目录中找到它。**',
  home_resume_popup_cancel: '取消',
  home_resume_popup_remove: '移除',

  // Home: card of the challenge of the day.
  home_challenge_title: '今日',
  home_bonus_description: '挑战',
  home_bonus_of_day_description: '转动转盘，完成今日挑战，赢取大量积分',
  home_bonus_of_day_link: '查看你的挑战',
  home_bonus_of_day_wait_titre: '挑战成功',
  home_bonus_of_day_wait_bt: '明天再来转动转盘吧！',
  home_wheel_bubble_message: '转动转盘',

  // Wheel.
  home_wheel_title_light: '今日',
  home_wheel_title_dark: '挑战',
  home_wheel_description: '每天转动一次转盘，看看今天的挑战是什么。完成挑战，赢取额外 XP！',
  home_wheel_instruction_title: '接受挑战吗？',
  home_wheel_instruction_description: '请在今晚 12 点前完成',
  home_wheel_completed_title: '恭喜！',
  home_wheel_completed_description: '挑战成功！明天还有新的挑战等着你。',
  home_wheel_completed_rewards: '你赢得了',

  // Bonus of the day.
  home_bonus_modal_title: '今日奖励',
  home_bonus_modal_description: '所有 Norvanta 课程 XP 翻倍！',
  home_bonus_modal_lessons: '已完成的课程',
  home_bonus_modal_ranking: '临时排名',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: '这里还没有产品',
  banner_view_title: '查看 全部新闻',

  // Question of the day.
  popup_title_daily_question: '每日一题',
  popup_subtitle_daily_question: '答对即可赢取 {{xp}} XP！',
  daily_question_won_message: '答对了，你赢得 {{xp}} XP！',
  daily_question_lost_message: '这次没答对！明天还有新的题目等着你。',
  daily_question_get_xp: '领取 XP',
  daily_question_try_again: '明天再试',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: '产品',
  learning_categories_lessons_skills: '技能',
  learning_categories_lessons_brands: '品牌',
  learning_categories_lessons_news: '新品',
  learning_categories_lessons_all: '全部',
  learning_categories_lessons_todo: '待学习 ({{count}})',
  learning_categories_lessons_todo_plural: '待学习 ({{count}})',
  learning_categories_lessons_done: '已学习 ({{count}})',
  learning_categories_lessons_done_plural: '已学习 ({{count}})',
  learning_categories_empty: '这个分类还是空的',
  learning_lessons_empty: '这个分类中没有课程',
  learning_lessons_empty_filters: '没有找到符合的课程',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}} 门课程',
  learning_cards_lesson_counter_plural: '{{count}} 门课程',
  learning_cards_product_counter: '{{count}} 个产品',
  learning_cards_product_counter_plural: '{{count}} 个产品',
  'learning.cards.products_completed': '已完成',
  learning_header_promotion: '优惠',

  // Catalogue: search.
  learning_search_placeholder: '搜索产品、品牌…',
  learning_search_search: '搜索',
  learning_search_title: '产品',
  learning_search_description: '开始搜索产品吧',
  learning_search_empty: '没有找到符合的产品',

  // Lesson: buttons.
  learning_buttons_video: '观看视频',
  learning_buttons_reply: '重看视频',
  learning_buttons_quizz: '去测验',
  learning_buttons_fiche: '阅读产品资料',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: '相关文档',
  learning_details_annexes_link: '评价和实用链接',
  learning_annexes_title: '相关文档',
  learning_annexes_empty: '这个产品没有相关文档',
  learning_details_resume: '简介',
  learning_details_informations: '技术参数',
  learning_details_search_search: '搜索',
  learning_details_search_title: '技术参数',
  learning_details_search_placeholder: '搜索参数…',
  taxe_label: '增值税',
  learning_price_astrisk_info: '* 建议零售价，各门店可能有所不同。',

  // Lesson: stock in the stores.
  learning_stock_available: '有货',
  learning_stock_unavailable: '缺货',
  learning_stock_restocking_yes: '即将到货',
  learning_stock_restocking_no: '暂无补货计划',
  learning_stock_restocking_unknown: '补货日期未知',

  // Lesson: medals and scores.
  learning_details_medals: '我们的奖牌',
  learning_details_average: '玩家平均得分：',
  learning_details_evarage_score: '平均评分',
  learning_details_statistics_link: '查看课程统计',

  // Lesson: likes, pins and shares.
  learning_like: '赞 {{nb}}',
  learning_like_plural: '赞 {{nb}}',
  learning_pin: '置顶',
  learning_pined: '已置顶',
  learning_share_todo: '分享',

  // Reviews.
  learning_details_link_evaluation: '查看评价',
  learning_details_comments_count: '{{count}} 条评论',
  learning_details_comments_count_plural: '{{count}} 条评论',
  learning_details_score_count: '{{count}} 个评分',
  learning_details_score_count_plural: '{{count}} 个评分',
  learning_comments_title: '评价',
  learning_comments_button: '写评价',
  learning_comments_empty: '这个产品还没有评论',
  learning_comments_score_counter: '{{count}} 个评分',
  learning_comments_score_counter_plural: '{{count}} 个评分',
  learning_comments_reply: '{{company}} 回复 {{name}}',
  learning_evaluations_title: '你觉得这个产品怎么样？',
  learning_evaluations_button: '添加评论',
  learning_evaluations_title_confirm: '评论 这个产品',
  learning_evaluations_comment_placeholder: '说说你对产品的看法',
  learning_evaluations_button_confirm: '发布评价',
  learning_comments_feedback_create: '评价发送失败',
  survey_evaluation_1: '差',
  survey_evaluation_2: '一般',
  survey_evaluation_3: '好',
  survey_evaluation_4: '很好',
  survey_evaluation_5: '超赞',

  // Quiz: rules.
  learning_quiz_title: '测验',
  learning_quiz_rules_title: '规则提示',
  learning_quiz_rules_description: '得分高于 5/10 才能通过测验',
  learning_quiz_rules_first_try: '这是你的第一次尝试',
  learning_quiz_rules_try_count: '这是你的第 {{count}} 次尝试',
  learning_quiz_rules_button: '开始吧！',
  learning_quiz_rules_button_save: '继续测验',
  learning_quiz_rules_score: '得分',

  // Quiz: questions.
  learning_quiz_button_validate: '确认答案',
  learning_quiz_button_next: '下一题',
  learning_quiz_button_submit: '完成测验',
  learning_quiz_questions_possibilites: '{{count}} 个正确答案',
  learning_quiz_questions_possibilites_plural: '{{count}} 个正确答案',
  quiz_explain_dragwords: '把答案拖到句子的空格中',
  quiz_explain_truefalse: '把句子拖到正确的答案上',

  // Quiz: result.
  learning_quiz_result_title: '你的得分',
  learning_quiz_result_success_title: '恭喜！',
  learning_quiz_result_success_description: '你刚刚赢得了一枚{{item}}牌！',
  learning_quiz_result_success_retry_description: '不过你已经赢得过这个测验的奖牌了',
  learning_quiz_result_gold: '金',
  learning_quiz_result_silver: '银',
  learning_quiz_result_bronze: '铜',
  learning_quiz_result_defeat_title: '哎呀……',
  learning_quiz_result_defeat_description: '答对的题目还不够多',
  learning_quiz_result_button_reply_quiz: '再来一次',
  learning_quiz_result_button_reply_video: '重看视频',
  learning_quiz_result_button_share: '分享这门课程',
  learning_quiz_result_share_description: '喜欢这门课程吗？分享给同事吧！',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: '把这门课程分享给同事',
  learning_quiz_share_advise: '找一位同事，把课程发给他',
  learning_quiz_share_empty: '没有可以分享的成员',
  learning_quiz_share_button: '分享给所选同事',
  learning_quiz_share_button_plural: '分享给这 {{count}} 位同事',
  learning_quiz_share_reset: '重试',
  'learning_quiz_share_ko-found-members': '哎呀，有成员无法接收分享',
  'learning_quiz_share_ko-validation': '哎呀，分享没有成功',

  // Statistics of a lesson.
  learning_statistics_title_first: '课程',
  learning_statistics_title_second: '统计',
  learning_statistics_card_score_average: '玩家平均得分',
  learning_statistics_card_completed: '完成课程的玩家',
  learning_statistics_card_completed_plural: '完成课程的玩家',
  learning_statistics_card_duration: '你的平均用时 / 玩家平均用时',
  learning_statistics_card_score_month: '本月平均得分',

  // Videos.
  learning_video_button: '去测验',
  learning_video_nbvue_plr: '播放量：{{count}}',
  learning_video_nbvue_zero: '抢先看！',

  // Promotions.
  learning_promotion_title: '优惠！',
  learning_promotion_period: '{{date_start}} 至 {{date_end}}',
  learning_promotion_price_old: '原价',
  learning_promotion_price_new: '现价',
  learning_promotion_bonus_back: '以旧换新补贴',
  learning_promotion_insurance: '保险',
  learning_promotion_seeall: '查看产品',
  learning_promotion_download: '下载 PDF',
  learning_promotion_share_pdf: '分享 PDF 链接',
  learning_promotion_shareQrcode: '用二维码分享返现优惠',
  learning_promotion_odr: '返现优惠',

  // Battles: home.
  battle_home_title: '对战',
  battle_home_subtitle_sng: '有 1 场对战等着你！',
  battle_home_subtitle_plr: '有 {{count}} 场对战等着你！',
  battle_home_listpending_bt: '查看全部',
  battle_home_categories_all: '你的对战',
  battle_home_categories_won: '胜利',
  battle_home_categories_lost: '失败',
  battle_home_categories_finish: '等待中',
  battle_home_empty_category_all: '你还没有对战',
  battle_home_empty_category_won: '你还没有获胜',
  battle_home_empty_category_lost: '你还没有输过',
  battle_home_empty_category_finish: '你没有等待中的对战',

  // Battles: choice of the mode.
  battle_choices_title: '挑战一位对手！',
  battle_choices_simple_battle: '挑战一位玩家',
  battle_choices_multiple_battle: '挑战多位玩家',
  battle_choices_pos: '挑战一家门店',

  // Battles: choice of opponents.
  battle_players_title: '来一场对战！',
  battle_players_choice_opponent: '选择你的对手',
  battle_players_choice_opponent_multiple: '选择你的对手',
  battle_players_categories_pos: '我的门店',
  battle_players_categories_store: '所有门店',
  battle_players_search_placeholder_pos: '输入姓名或城市',
  battle_players_random_button: '随机对手',
  battle_players_error_random: '抱歉，没有适合随机对战的对手',
  battle_players_empty_opponents: '这个分类中没有对手',
  battle_players_multiple_btn_empty: '选择你的对手',
  battle_players_multiple_btn: '选择这 {{count}} 位对手',
  battle_players_multiple_btn_plural: '选择这 {{count}} 位对手',

  // Battles: sending a battle.
  battle_challenge_title: '挑战 {{name}}',
  battles_challenge_title_multi: '挑战这 {{count}} 位玩家',
  battles_challenge_title_multi_plural: '挑战这 {{count}} 位玩家',
  battle_challenge_button: '发起对战！',

  // Battles: incoming request.
  battle_request_title: '{{name}} 向你发起挑战！',
  battles_request_title_multi: '有对手向你发起挑战！',
  battles_request_title_multi_plural: '{{count}} 位对手向你发起挑战！',
  battle_request_time_rest: '距对战结束',

  // Battles: result.
  battle_selected_title_success: '干得漂亮！',
  battle_selected_title_standby: '请耐心等待……',
  battle_selected_title_defeat: '真可惜……',
  battle_selected_description_success: '你赢了这场对战，对手：',
  battle_selected_description_standby: '等对手也答完题，你就能看到结果',
  battle_selected_description_defeat: '你输了这场对战，对手：',
  battle_selected_go_back: '返回',
  battle_selected_launch_again: '再次挑战 {{name}}',
  battle_selected_multi_counter: '{{count}} 位成员已参加',
  battle_selected_multi_counter_plural: '{{count}} 位成员已参加',
  battle_selected_reminder: '提醒：',
  battle_shop_remind_waiting:
    '参加这场对战，输了会扣 {{battle_shop_lost}} XP，赢了可得 {{battle_shop_win}} XP。',
  battle_selected_multi_remind_waiting:
    '参加这场对战，输了会扣 {{battle_multi_lost}} XP，但赢了可得 {{battle_multi_win}} XP！',
  battle_selected_time_before: '距这场对战结束还有：',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready': '抱歉，你刚刚放弃了与这位对手的对战。',
  'battle-ko-battle-opponents-waiting': '你与这位对手已有一场进行中的对战',
  'battle-ko-count': '对手人数无效',
  'battle-ko-daily-limit-battle-multiple':
    '今天的 {{count}} 场多人对战已用完，真是活力满满！休息一下，明天再来吧。',
  'battle-ko-daily-limit-battle-pos':
    '今天的 {{count}} 场团队对战已用完，真是活力满满！休息一下，明天再来吧。',
  'battle-ko-daily-limit-battle-versus':
    '今天的 {{count}} 场单人对战已用完，真是活力满满！休息一下，明天再来吧。',
  'battle-ko-daily-limit-opponent': '你今天的对战次数已用完',
  'battle-ko-failed-create': '创建对战失败',
  'battle-ko-no-opponents': '暂时没有可挑战的对手',
  'battle-ko-opponents': '这些对手无法参加对战',

  // Battles: who cannot play yet.
  battle_unauthorized_title: '你还不能参加对战',
  battle_unauthorized_description: '你的个人资料目前是匿名的，因此没有参与竞赛。',
  battle_unauthorized_advice: '要参加对战并进入排行榜，请将个人资料设为公开',
  battle_unauthorized_button: '修改个人资料',
  battle_unauthorized_lesson_title: '你还不能参加对战',
  battle_unauthorized_lesson_description: '至少完成 3 门课程才能参加对战',
  battle_unauthorized_lesson_advice: '加油，只差 {{count}} 门课程了！',
  battle_unauthorized_lesson_advice_plural: '加油，只差 {{count}} 门课程了！',
  battle_unauthorized_lesson_button: '去学习',
  battle_unauthorized_lesson_button_plural: '去学习这 {{count}} 门课程',

  // Battles: cards of players and shops.
  battle_players: ' + 其他 {{count}} 位玩家',
  battle_players_level: '等级',
  battle_stats_counter: '{{count}} 场对战',
  battle_stats_counter_plural: '{{count}} 场对战',
  battle_shop_membre: '{{count}} 位成员',
  battle_shop_membre_plural: '{{count}} 位成员',
  battle_review: '你与 {{name}} 的对战',
  battle_review_plural: '你与 {{name}} 的对战',
  battle_player_winBattles: '赢得 {{count}} 场对战',
  battle_player_winBattles_plural: '赢得 {{count}} 场对战',
  battle_player_throwBattles: '发起 {{count}} 场对战',
  battle_player_throwBattles_plural: '发起 {{count}} 场对战',

  // Ranking: tabs, podium and archives.
  ranking_title: '排行榜',
  ranking_label: '排名',
  ranking_level: '等级 {{lvl}}',
  ranking_members: '{{count}} 位成员',
  ranking_members_plural: '{{count}} 位成员',
  ranking_empty: '暂无排行榜',
  ranking_list_void: '敬请期待…',
  ranking_banner_btseeall: '查看全部',
  ranking_banner_link: '查看排行榜',
  ranking_categories_member: '个人',
  ranking_categories_poss: '门店',
  ranking_categories_current: '我的门店',
  ranking_first: '冠军',
  ranking_second: '亚军',
  ranking_third: '季军',
  ranking_breakfast_title: '赢取',
  ranking_breakfast_title_2: '早餐',
  ranking_breakfast_description: '每个月，得分最高的门店将赢得一份 VIP 早餐',
  ranking_archive_title: '全部往期排行榜',
  ranking_archive_current: '进行中',
  ranking_archive_archived: '往期',
  toolbox_generator_details_date_start: '从',
  toolbox_generator_details_date_end: '至',

  // Ranking: filters.
  ranking_filters_title: '筛选',
  ranking_filters_title_2: '排行榜',
  ranking_filters_button: '保存',
  ranking_categories_product: '产品',
  ranking_categories_brand: '按品牌',
  ranking_categories_year: '按年份',
  ranking_categories_month: '按月份',
  ranking_filters_all_f: '全部{{item}}',
  ranking_filters_product: '分类',
  ranking_filters_brand: '品牌',
  ranking_filter_week: '本周',
  ranking_filter_month: '本月',
  ranking_filter_year: '所有年份',
  ranking_filter_all_time: '所有时间',
  ranking_filter_all_brand: '全部品牌',
  ranking_filter_all_categories: '全部分类',

  // Team challenges: list and banner.
  teamchallenge_home_title: '创建你的团队挑战',
  teamchallenge_home_titlePlayer: '在这里查看所有团队挑战',
  teamchallenge_home_description: '给团队安排精彩的挑战，奖励大家的努力！',
  teamchallenge_home_createbutton: '创建挑战',
  teamchallenge_home_waitingbutton: '挑战开始后，你就可以创建下一个',
  teamchallenge_home_listinprogress_sng: '进行中的挑战',
  teamchallenge_home_listinprogress_plr: '进行中的挑战',
  teamchallenge_home_listdone_sng: '往期挑战',
  teamchallenge_home_listdone_plr: '往期挑战',
  teamchallenge_home_listvoid: '目前还没有挑战。来创建第一个吧！',
  teamchallenge_home_listvoidPlayer: '暂时没有挑战！',
  teamchallenge_banner_date:
    '**{{month_start}}** **{{day_start}}** 至 **{{month_end}}** **{{day_end}}**',
  teamchallenge_banner_author: '发起人：**{{lastname}} {{firstname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: '选择一个目标',
  teamchallenge_step1_description:
    '你可以创建一个超级测验，也可以围绕单门课程、某个品牌或某个分类发起挑战。',
  teamchallenge_step1_button: '下一步：确定挑战范围',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: '选择一个或多个分类',
  teamchallenge_step2_description: '选择挑战的主题。',
  teamchallenge_step2_categories_description:
    '挑战包含所选分类的所有产品。已完成的产品也会计入，但只统计奖牌：铜牌、银牌和金牌。',
  teamchallenge_step2_brands_description:
    '挑战包含所选品牌的所有产品。已完成的产品也会计入，但只统计奖牌：铜牌、银牌和金牌。',
  teamchallenge_step2_quiz_description: '挑战是一个测验，由你从 Quorvel 产品的题目中自由组合。',
  teamchallenge_step2_trainings_description:
    '挑战包含你所选产品的课程，只统计奖牌：铜牌、银牌和金牌。',
  teamchallenge_step2_sectioncategories: '选择一个或多个分类',
  teamchallenge_step2_sectionbrands: '和/或选择一个或多个品牌',
  teamchallenge_step2_trainings_sectionproducts: '选择一个或多个产品',
  teamchallenge_step2_trainings_infoproduct: '**{{nb_whodid}}/{{nb_size_team}}** 位同事已完成测验',
  teamchallenge_step2_quiz_sectionnumbers: '选择题目数量',
  teamchallenge_step2_quiz_btreloads: '重新选题',
  teamchallenge_step2_button: '下一步：设置挑战',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: '设置你的挑战',
  teamchallenge_step3_description: '为挑战添加标题、时长和图片。',
  teamchallenge_step3_sectiontitle: '标题',
  teamchallenge_step3_sectiontitle_placeholder: '给挑战起个标题',
  teamchallenge_step3_sectiondescritpion: '说明',
  teamchallenge_step3_sectiondescritpion_placeholder: '再介绍一下你的挑战',
  teamchallenge_step3_sectionduration: '时长（天）',
  teamchallenge_step3_sectionpicture: '选择图片',
  teamchallenge_step3_sectionpicture_btmore: '更多图片',
  teamchallenge_step3_sectionpicture_btless: '收起图片',
  teamchallenge_step3_button: '下一步：确认挑战',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: '确认你的挑战',
  teamchallenge_step4_description: '发送前请检查一下内容。',
  teamchallenge_step4_sectiongoal: '目标',
  teamchallenge_step4_sectionparam: '范围',
  teamchallenge_step4_sectionconf: '设置',
  teamchallenge_step4_megaQuizInfo: '超级测验 - {{nb_question}} 道题',
  teamchallenge_step4_btdelete: '删除挑战',
  teamchallenge_step4_btdeleteconfirm: '确定？',
  teamchallenge_step4_button: '下一步：发送挑战',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: '把挑战发给你的团队',
  teamchallenge_step5_description: '选择参加的同事。',
  teamchallenge_step5_sectionmembers: '参与者 ({{nb_members}})',
  teamchallenge_step5_checkallmembers: '所有同事都参加',
  teamchallenge_step5_button: '发送',
  teamchallenge_step6_title: '一切就绪！',
  teamchallenge_step6_description: '挑战已开始，你的团队也收到通知了！',
  teamchallenge_step6_rappeltitle: '提醒：',
  teamchallenge_step6_rappeltext: '这个挑战不产生 XP。\n由你来奖励团队吧！',
  teamchallenge_step6_button: '知道了！',

  // Team challenges: ranking.
  teamchallenge_rank_title: '团队挑战',
  teamchallenge_rank_sectionranking: '临时排名',
  teamchallenge_rank_sectionrankingclosed: '排行榜',
  teamchallenge_rank_empty: '排行榜很快就会热闹起来！',
  teamchallenge_did: '已完成 {{value}} 门课程',
  teamchallenge_did_plural: '已完成 {{value}} 门课程',
  teamchallenge_rank_scoreMegaQuiz: '得分：{{value}}/10',
  teamchallenge_rank_score: '{{count_completed}}/{{count_total}} 门课程',
  teamchallenge_quiz_rankButton: '查看排行榜',

  // Manager dashboard.
  DBManager_rubrique_title: '团队动态',
  DBManager_tool_title: '团队动态',
  DBManager_activity_date: '时段：**{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}}% \n课程完成率',
  DBManager_bockLesson_compare: '上一时段 {{value}}%',
  DBManager_bockQuiz_score: '## {{value}} \n平均得分',
  DBManager_bockQuiz_compare: '上一时段 {{value}}',
  DBManager_graphic_title: '今年的活跃度',
  DBManager_team_title: '团队',
  DBManager_teamActivity_title: '活跃度',
  DBManager_user_statut: '状态：**{{value}}**',
  DBManager_user_activityNo: '没有活动！',
  DBManager_user_activityAnonymous: '无法查看活动',
  DBManager_user_nobody: '这个团队还没有成员',

  // Profile: tabs and counters.
  profile_categories_profil: '我的资料',
  profile_categories_pos: '我的门店',
  profile_categories_selected_profil: '个人资料',
  profile_categories_selected_pos: '门店',
  profile_battles_count: '{{count}} 场对战',
  profile_battles_count_plural: '{{count}} 场对战',
  profile_members_count: '{{count}} 位成员',
  profile_members_count_plural: '{{count}} 位成员',
  profile_lessons_completed: '已完成 {{count}} 门课程',
  profile_lessons_completed_plural: '已完成 {{count}} 门课程',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: '已完成的课程',
  profile_stats_completed_lessons_plural: '已完成的课程',
  profile_stats_gold_medals: '已赢得的金牌',
  profile_stats_gold_medals_plural: '已赢得的金牌',
  profile_stats_winned_trophies: '已赢得的奖杯',
  profile_stats_winned_trophies_plural: '已赢得的奖杯',
  profile_stats_week_xp: '本周赢得',
  profile_stats_week_xp_plural: '本周赢得',
  profile_stats_victory_percent: '对战胜率',
  profile_stats_average_lessons: '本周课程平均得分',

  // Profile: lessons and members.
  profile_label_lessons: '我的课程',
  profile_label_selected_lessons: '课程',
  profile_lessons_empty: '这个分类中没有课程',
  profile_label_members: '我的门店成员',
  profile_members_add_delete: '添加或移除团队成员',

  // Profile: trophies.
  profile_label_trophies: '我的奖杯 ({{count}})',
  profile_label_trophies_plural: '我的奖杯 ({{count}})',
  profile_label_selected_trophies: '奖杯 ({{count}})',
  profile_label_selected_trophies_plural: '奖杯 ({{count}})',
  profile_label_trophies_pos: '我们的奖杯 ({{count}})',
  profile_label_selected_trophies_pos: '门店的奖杯 ({{count}})',
  profile_trophies_title: '我的奖杯',
  profile_trophies_selected_title: '奖杯',
  profile_trophies_pos_title: '我们的奖杯',
  profile_trophies_selected_pos_title: '门店的奖杯',
  profile_categories_trophies_win: '已赢得 ({{count}})',
  profile_categories_trophies_win_plural: '已赢得 ({{count}})',
  profile_categories_trophies_to_win: '待赢取',
  profile_trophies_empty: '你还没有赢得奖杯',
  profile_trophies_selected_empty: '{{name}} 还没有赢得奖杯',
  profile_trophies_empty_pos: '你的门店还没有赢得奖杯',
  profile_trophies_selected_empty_pos: '这家门店还没有赢得奖杯',
  profile_trophies_see_more: '查看更多',

  // Profile: private profile and level.
  profile_unauthorized_title: '你无法查看 {{name}} 的个人资料',
  profile_unauthorized_description: '{{name}} 的个人资料已设为私密，无法查看',
  profile_level_description: '这是你当前等级的称号，会随着 XP 和等级变化。',
  profile_level_learn_more: '了解各种称号',

  // Profile: adding and removing a team member.
  profile_manage_add: '为团队添加成员',
  profile_manage_remove: '从团队移除成员',
  profile_manage_add_title: '添加团队成员',
  profile_manage_add_login_label: '新成员的邮箱或用户 ID',
  profile_manage_add_message_label: '说明申请原因',
  profile_manage_remove_title: '移除团队成员',
  profile_manage_remove_description: '你的申请会发送给我们的团队，我们会尽快联系你。',
  profile_manage_remove_search_placeholder: '查找成员',
  profile_manage_remove_details_placeholder: '说明申请原因',
  profile_manage_remove_empty: '你的门店没有成员，或没有找到符合的成员',
  profile_manage_button: '发送申请',
  profile_manage_button_success: '成功！返回',
  profile_manage_button_error: '出错了……请重试',

  // Account settings.
  profile_settings_title: '账号设置',
  profile_settings_label_firstname: '你的名',
  profile_settings_label_lastname: '你的姓',
  profile_settings_label_username: '你的昵称',
  profile_settings_label_email: '你的邮箱',
  profile_settings_label_password: '你的密码',
  profile_settings_label_language: '你的语言：',
  profile_phone_label: '你的电话号码',
  profile_societies_label: '公司',
  profile_societies_placeholder: '选择公司',
  profile_settings_mode: '你的个人资料目前为',
  profile_settings_modes_public: '公开',
  profile_settings_modes_private: '私密',
  profile_settings_modes_anonymous: '匿名',
  profile_settings_description_public:
    '你可以查看其他玩家的个人资料，他们也可以查看你的个人资料、得分和统计。',
  profile_settings_description_private:
    '你无法查看其他玩家的个人资料，他们也无法查看你的个人资料、得分和统计。',
  profile_settings_description_anonymous:
    '你无法查看其他玩家的个人资料，他们也无法查看你的个人资料、得分和统计。',
  profile_settings_switch_mode: '把个人资料设为“公开”，认识一下你的对手吧！',
  profile_settings_card_notifications: '通知设置',
  profile_settings_card_notifications_link: '修改设置',
  profile_settings_card_rules: '游戏规则',
  profile_settings_card_charte: '隐私政策',
  profile_settings_card_condition: '使用条款',
  profile_settings_card_learn_more: '了解更多',
  profile_camera_modal_button: '拍照',
  profile_change_account: '切换账号',
  profile_logout: '退出登录',

  // Account deletion.
  user_delete_explainTitle: '申请删除我的账号',
  user_delete_explain: '申请将在 **{{value}} 天**后生效。在此期间你可以取消申请，之后将无法取消。',
  user_delete_go: '我要删除账号',
  user_delete_yes: '确定？',
  user_delete_inprogressTitle: '正在删除',
  user_delete_inprogress:
    '我们已于 **{{date_start}}** 收到你的申请。你可以在 **{{date_end}}** 前撤回。之后你将无法使用应用，你的数据将从 **{{member_delete}}** 起删除。',
  user_delete_cancel: '点击这里取消申请',

  // Notification preferences.
  profile_notifications_title: '通知设置',
  profile_notifications_description: '选择你想接收的通知。你也可以在这里查看新闻：',
  profile_notifications_dashboard: '首页',
  profile_notifications_category_type: '通知类型',
  profile_notifications_category_push: '推送',
  profile_notifications_lessons_products: '课程和产品',
  profile_notifications_notif_lesson_new: '新课程',
  profile_notifications_notif_product_new: '新产品',
  profile_notifications_battles: '对战',
  profile_notifications_notif_battle: '对战邀请',
  profile_notifications_notif_battle_result: '对战结果',
  profile_notifications_live: '直播',
  profile_notifications_notif_live_comming: '新直播即将开始',
  profile_notifications_notif_live: '直播开始',
  profile_notifications_trophies: '奖杯',
  profile_notifications_notif_trophy: '赢得奖杯',
  profile_notifications_toolbox: '工具箱',
  profile_notifications_notif_trainer_quiz: '新表单',
  profile_notifications_challenge: '挑战',
  profile_notifications_notif_challenge_month: '本月挑战',
  profile_notifications_notif_challenge_pos: '团队挑战',
  profile_notifications_notif_challenge_day: '今日挑战',
  profile_notifications_button: '保存修改',
  profile_notifications_button_success: '成功！返回',
  profile_notifications_button_error: '出错了……请重试',

  // Game rules.
  profile_rules_title: '游戏规则',
  profile_rules_description: '在这里详细了解应用的玩法',
  profile_rules_fail: '出错了……暂时无法查看游戏规则',

  // Linked accounts.
  profil_accountAll: '我的所有账号',
  profil_accountAdd: '添加账号',
  profil_accountDelete: '删除',
  profil_accountDeleteConfirm: '确定？',

  // Toolbox: tools.
  toolbox_title: '你的工具箱',
  toolbox_sponsor: '邀请同事',
  toolbox_scan: '产品扫描',
  toolbox_comparator: '产品对比',
  toolbox_promo: '当前优惠',
  toolbox_forms: '表单',
  toolbox_teamchallenge_title: '创建挑战',
  toolbox_link: '评价和实用链接',
  toolbox_faq: '常见问题',
  toolbox_contact: '联系我们',
  toolbox_app: '应用',

  // Product scan.
  scan_title: '扫描',
  scan_description: '扫描产品，查看技术参数',
  scan_permission: '要使用扫描功能，请允许应用访问相机',
  scan_authorize: '允许',
  scan_not_found: '抱歉，我们的目录中没有这个产品',
  scan_button: '重新扫描',
  scan_button_again: '重新扫描',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: '产品对比',
  toolbox_comparator_product: '产品 {{index}}',
  toolbox_comparator_placeholder: '输入型号或品牌',
  toolbox_comparator_button_search: '对比这些产品',
  toolbox_comparator_no_match: '这两个产品没有共同的信息',
  comparator_impossible_compare: '无法对比这些产品',
  comparator_scan_not_found: '抱歉，没有扫描到产品',

  // Products in promotion.
  toolbox_promo_empty: '暂时没有优惠',
  toolbox_promo_product_date: '**{{date_start}}** 至 **{{end_date}}**',

  // Forms.
  toolbox_forms_title: '表单',
  toolbox_forms_button: '创建表单链接',
  toolbox_forms_empty: '暂无表单',
  toolbox_forms_by: '创建人：{{creator}}',
  toolbox_forms_created_at: '创建于 {{date}}',
  toolbox_forms_create_title: '创建表单链接',
  toolbox_forms_create_name_label: '输入表单名称',
  toolbox_forms_create_name_placeholder: '表单名称',
  toolbox_forms_create_link_label: '输入表单链接 ',
  toolbox_forms_create_user_label: '选择参与者',
  toolbox_forms_create_user_placeholder: '输入姓名或昵称',
  toolbox_forms_create_all_members: '我的门店的所有成员',
  toolbox_forms_create_members_empty: '这个分类中没有成员',
  toolbox_forms_create_categories_pos: '我的门店',
  toolbox_forms_create_categories_all: '所有门店',
  toolbox_forms_create_button: '创建表单',
  toolbox_forms_create_button_goback: '返回',
  toolbox_forms_create_available_success: '表单已创建',
  toolbox_forms_create_available_error: '表单创建失败',
  toolbox_forms_details_title: '打开表单',
  toolbox_forms_trash_confirm: '确定？',

  // Sponsorship.
  sponsor_rank_title_part1: '邀请',
  sponsor_rank_title_part2: '你的同事',
  sponsor_rank_subtitle: '每次邀请都能赢取 XP。邀请的同事越多，赢得的 XP 越多：快来成为邀请达人！',
  sponsor_rank_code: '我的邀请码：',
  sponsor_rank_share: '分享到',
  sponsor_rank_referrer_sng: '次邀请',
  sponsor_rank_referrer_plr: '次邀请',
  sponsor_super_rank_title_part1: '谁想成为',
  sponsor_super_rank_title_part2: '邀请达人？',
  sponsor_super_rank_text:
    '{{date_start}} 至 {{date_end}}，来当邀请达人吧！邀请超过 {{sponsor_count_up}} 次后，每次邀请可得 {{sponsor_win_up}} XP',

  // Useful links, FAQ and contact.
  toolbox_link_title: '实用链接',
  toolbox_faq_title: '常见问题',
  toolbox_faq_description: '遇到问题了？也许能在常见问题中找到答案！',
  toolbox_contact_title: '联系我们',
  toolbox_contact_description: '有问题、想法或困难？写信给我们吧！',
  toolbox_contact_subject_label: '主题',
  toolbox_contact_details_label: '详情',
  toolbox_contact_help: '想聊一聊？周一至周五 10 点到 17 点（欧洲中部时间）可以拨打我们的热线。',
  toolbox_contact_button: '发送',
  toolbox_contact_button_success: '返回',
  toolbox_contact_success_feedback: '你的消息已发送给我们的团队，我们会尽快回复。',
  toolbox_contact_error_feedback: '消息发送失败',

  // Replays of live sessions.
  toolbox_live_session_title: '直播',
  toolbox_live_session_description: '回放',
  toolbox_live_session_link: '观看直播',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: '你好，{{name}}！我是 Brivo，有什么可以帮你？',
  chatbot_placeholder: '输入消息…',
  chatbot_history_title: '问题列表：',
  chatbot_history_details_title: '问题 / 回答：',
  chatbot_history_date: '日期：',
  chatbot_history_question: '问题：',
  chatbot_history_answer: '回答：',

  // Notification centre.
  notif_view_title: '查看 全部通知',
  notif_view_search_placeholder: '搜索新闻…',
  notif_empty_message: '你没有通知',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: '门店',
  ens_storename_txt_plr: '门店',
  ens_storename_txt_pssf: '我的门店',
  ens_skills_txt: '技能',
  week: '周',
  january: '一月',
  february: '二月',
  march: '三月',
  april: '四月',
  may: '五月',
  june: '六月',
  july: '七月',
  august: '八月',
  september: '九月',
  october: '十月',
  november: '十一月',
  december: '十二月',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: '哎呀，出了点问题',
  common_retry: '重试',
  common_cancel: '取消',
  common_back: '返回',
  common_close: '关闭',
  common_clear: '清除',
  common_search: '搜索',
  common_select: '请选择…',
  common_select_country: '选择国家/地区',
  common_select_language: '选择语言…',
  common_share: '分享',
  common_edit: '编辑',
  common_delete: '删除',
  common_next: '下一个',
  common_previous: '上一个',
  common_play: '播放',
  common_pause: '暂停',
  common_fullscreen: '全屏',
  common_show_password: '显示密码',
  common_hide_password: '隐藏密码',
  common_rating: '{{value}} 分（满分 5 分）',
  common_loading: '加载中',
  common_more: '显示更多',
  common_less: '收起',
  common_no_result: '没有找到结果',
  common_phone_invalid: '电话号码无效',
  common_medal_gold: '金牌',
  common_medal_silver: '银牌',
  common_medal_bronze: '铜牌',
};

/**
 * The same object is exported twice, by name above and as the default here, so both import styles
 * reach one shared instance and a change made through one shows through the other. Keep the two
 * exports pointing at the same constant; if they came apart, the wording would depend on how a
 * module imports it.
 */
export default zh;
