/*
 * Supplies the Japanese wording of the app as one flat table that maps a text key to a string. The
 * `Dictionary` type describes the table to the compiler, and since it is imported as a type only,
 * the import leaves nothing behind at run time. The values are plain literals with no logic: a
 * name in double braces, such as `{{count}}`, is still unfilled text here, and its value has to be
 * put in after the string is looked up. The entries don't refer to one another, so their order
 * carries no meaning and the groups serve the reader alone.
 */
import type { Dictionary } from './types';

/**
 * Translate the words but keep the keys and the names inside double braces exactly, since both are
 * matched by spelling: `{{count}}` filled with 3 turns `選んだ{{count}}人の仲間にシェア` into `選んだ3人の仲間にシェア`.
 * Japanese nouns don't change with number, so many `_plural` entries repeat their singular; edit
 * such pairs together, but note that some differ on purpose, as `learning_quiz_share_button` names
 * no number. Keys holding a hyphen or a dot need their quotes to parse. Keep `**`, `##` and `\n`
 * in place, as they are part of the string. Some titles are split over two keys, such as
 * `sponsor_rank_title_part1` and `sponsor_rank_title_part2`, and must still read as one phrase in
 * that order.
 */
export const ja: Dictionary = {
  // Company code.
  auth_code_title: '会社コード',
  auth_code_placeholder: '会社コードを入力',
  auth_code_button: '続ける',
  auth_code_feedback: 'この会社コードは使えません',
  auth_code_missing: '会社コードをお持ちでない方',
  auth_code_ask: 'お問い合わせ',
  auth_code_subject: 'QUORVEL：会社コードがわかりません',
  auth_code_body:
    'こんにちは。\n\n会社コードをお送りしますので、次の内容をお知らせください。\n- お名前：\n- お仕事用のメールアドレス：\n- 会社名：\n\nできるだけ早くコードをお送りします。\n\nQuorvelチーム',
  popup_internet: 'インターネット接続を確認してください',

  // Log-in.
  auth_connection_title: 'ログイン',
  auth_connection_email_placeholder: 'メールアドレスまたは社員番号を入力',
  auth_connection_password_placeholder: 'パスワードを入力',
  auth_connection_button: 'ログイン',
  auth_connection_missing_password: 'パスワードをお忘れですか？',
  auth_connection_no_account: 'アカウントをお持ちでない方',
  auth_connection_sign_up: '新規登録',
  auth_connection_feedback: 'ログイン情報が正しくないか、この会社に登録されていません',

  // Lost password.
  auth_password_title: 'パスワードをお忘れですか？',
  auth_password_description:
    'メールアドレスを入力してください。新しいパスワードを設定するリンクをお送りします。',
  auth_password_placeholder: 'メールアドレスを入力',
  auth_password_button: '送信',
  auth_password_button_return: 'ログインに戻る',
  auth_password_feedback_ok: '受け付けました。パスワード再設定のメールをまもなくお送りします。',
  auth_password_feedback_ko: 'うまくいきませんでした。メールアドレスを確認してください',

  // Registration: names of the steps, shown in "Next step".
  auth_next_step: '次へ：{{step}}',
  auth_step_identity: 'お名前',
  auth_step_workplace: '店舗',
  auth_step_credentials: 'ログイン情報',
  auth_step_pseudo: 'ユーザー名',
  auth_step_avatar: 'アバター',
  auth_step_societies: '他の会社',

  // Registration: company, city, store and job.
  auth_society_title: '会社を選んでください',
  auth_society_placeholder: '会社を選択',
  auth_society_notfound: '私の会社が見つかりません',
  auth_societies_title: '他の会社でも働いていますか？',
  auth_city_title: '市区町村を選んでください',
  auth_city_placeholder: '市区町村を選択',
  auth_city_search_placeholder: '市区町村を検索',
  auth_city_search_error: '市区町村が見つかりません',
  auth_workplace_title: '{{company}}と職種を選んでください',
  auth_store_placeholder: '{{company}}を選択',
  auth_job_placeholder: '職種を選択',
  auth_sso_langue_title: '職種の選択',

  // Registration: name, phone and language.
  auth_identity_title: 'お名前を教えてください',
  auth_identity_firstname_placeholder: '名',
  auth_identity_lastname_placeholder: '姓',
  auth_identity_language: '言語を選択：',
  auth_phone_placeholder: '電話番号',

  // Registration: email address and password.
  auth_credentials_title: 'メールアドレスとパスワードを設定してください',
  auth_credentials_title_pre_registration: 'パスワードを設定してください',
  auth_credentials_email_placeholder: 'メールアドレス',
  auth_credentials_email_feedback: 'このメールアドレスは正しくないか、すでに使われています',
  auth_credentials_password_placeholder: 'パスワード',
  auth_credentials_password_confirm_placeholder: 'パスワード（確認）',
  auth_credentials_password_feedback: 'パスワードは6文字以上にしてください',
  auth_credentials_password_differ: '2つのパスワードが一致しません',

  // Registration: avatar, username, terms and newsletter.
  auth_avatar_title: 'アバターを選んでください',
  auth_pseudo_title: 'ユーザー名を決めてください',
  auth_pseudo_placeholder: 'ユーザー名',
  auth_pseudo_username_feedback: 'このユーザー名はすでに使われています',
  auth_pseudo_register_feedback: '登録できませんでした。もう一度お試しください。',
  auth_pseudo_button: '登録する',
  auth_pseudo_button_validate_registration: '登録する',
  auth_pseudo_confirm_cgu: '「{{action}}」をタップすると、次の内容に同意したことになります：',
  auth_registration_cgu: '利用規約',
  auth_pseudo_confirm_and: 'と',
  auth_pseudo_confirm_charte: 'アプリのプライバシーポリシー',
  auth_pseudo_newsletter: 'ニュースレターを受け取る',
  auth_pseudo_newsletter_explain: 'Quorvelの最新情報とヒントをメールでお届けします。',
  auth_pseudo_emailconfirm_textbold: 'メールを再送して',
  auth_pseudo_emailconfirm_textlight: '登録を完了する',

  // Registration: sponsor.
  auth_sponsor_title: '紹介者はいますか？',
  auth_sponsor_subtitle: '紹介でXPをさらにゲット！どなたの紹介ですか？',
  auth_sponsor_placeholder: '紹介コード',
  auth_sponsor_record: '保存',
  auth_sponsor_skip: 'スキップ',
  auth_sponsor_code_feedback: 'この紹介コードは使えません',

  // Request to add a company.
  auth_formSociety_title: '会社が見つかりませんか？教えてください！',
  auth_formSociety_nameSociety: '会社名',
  auth_formSociety_zipSociety: '会社の郵便番号',
  auth_formSociety_user: 'お名前',
  auth_formSociety_btSend: '送信',
  auth_formSociety_sent: '会社が追加されると、ここで選べるようになります。',
  auth_input_required: 'すべての項目を入力してください',

  // Choice of an account on this device.
  auth_multi_connect_title: 'どなたですか？',
  auth_multi_connect_description: 'プロフィールを選んでQuorvelにログイン',
  auth_multi_connect_empty_list: 'この端末に他のアカウントはありません',
  auth_multi_connect_link_description: 'プロフィールが見つかりませんか？',
  auth_multi_connect_link: '別のアカウントでログイン',

  // First launch.
  // The sign that nobody sees says where the line may break: browsers take it all for one word.
  onboarding_welcome_title: 'Quorvelへ\u200bようこそ！',
  onboarding_welcome_button: 'アプリを見てみる',
  onboarding_step_1_title: '学ぶ',
  onboarding_step_1_description: '短いレッスン、動画、クイズで商品に詳しくなれます。',
  onboarding_step_2_title: '遊ぶ',
  onboarding_step_2_description: 'メダルやXPを集めて、仲間にバトルを挑みましょう。',
  onboarding_step_3_title: 'ランキングを上がる',
  onboarding_step_3_description: '店舗をトップに導いて、チームで喜びを分かち合いましょう！',
  onboarding_step_button: 'はじめる',

  // Guided tour of the tabs.
  onboarding_button_understand: 'わかりました',
  onboarding_bubbles_home_title: 'ホーム',
  onboarding_bubbles_home_description: 'ニュース、レッスン、今日のチャレンジはここにあります。',
  onboarding_bubbles_learning_title: 'レッスン',
  onboarding_bubbles_learning_description: '商品情報を読んで動画を見たら、クイズに挑戦しましょう。',
  onboarding_bubbles_learning_description_2: 'クイズごとに銅・銀・金メダルを獲得できます。',
  onboarding_bubbles_battles_title: 'バトル',
  onboarding_bubbles_battles_description:
    '1人、複数、または店舗まるごとに挑戦してXPを獲得しましょう。',
  onboarding_bubbles_ranking_title: 'ランキング',
  onboarding_bubbles_ranking_description: 'プレイヤーの中での順位がわかります。',
  onboarding_bubbles_ranking_description_2: 'あなたのXPは店舗のランキングにも加算されます。',
  onboarding_bubbles_toolbox_title: 'ツール',
  onboarding_bubbles_toolbox_description:
    '商品のスキャンや比較、セール情報、便利なリンクはこちらです。',
  onboarding_bubbles_profile_title: 'プロフィール',
  onboarding_bubbles_profile_description: 'XP、メダル、トロフィーを確認できます。',
  onboarding_bubbles_profile_description_2: '写真や設定の変更もここからできます。',

  // Picture picker.
  picture_modal_button_camera: '写真を撮る',
  picture_modal_button_library: 'ライブラリから選ぶ',
  picture_modal_authorize_description:
    'この機能を使うには、写真とカメラへのアクセスを許可してください',
  picture_modal_authorize_button: '許可する',

  // Internet connection.
  connexion_internet_info: 'インターネットに接続できません。',
  connexion_internet_info_retour: 'オンラインに戻りました。',

  // Loading and required update.
  loading_app_title: '読み込み中…',
  update_app_title: 'アプリの新しいバージョンがあります',
  update_app_button_title: 'アップデート',

  // Home: welcome header.
  home_welcome: 'ようこそ',
  home_welcome_back: 'おかえりなさい',
  home_level: 'Lv',

  // Home: feed sections, cards and banners.
  home_section_top: 'トップ10',
  home_section_novelty: '新着',
  home_section_banner: '今日のニュース',
  home_section_bt_seeall: 'すべて見る',
  home_popup_lesson_resume_bt: 'ここから削除',
  home_banner_info: '情報',
  home_banner_quiz: 'クイズ',
  home_banner_video: '動画',
  home_news_tag: '新着',
  home_news_link: 'レッスンを受ける',
  home_do_lesson: '受ける',
  home_replay_quiz: 'もう一度',
  home_battle_launch: '送信',
  home_selection_link: '詳しく見る',

  // Home: removal of a lesson from its section.
  home_resume_popup_title: 'このレッスンを削除',
  home_resume_popup_body:
    '削除すると、**{{product_name}}はここに表示されなくなります。レッスンのカタログからはいつでも見られます。**',
  home_resume_popup_cancel: 'キャンセル',
  home_resume_popup_remove: '削除',

  // Home: profile mode.
  home_mode_profile_title: '現在のプロフィール設定',
  home_mode_public: '公開',
  home_mode_private: '非公開',
  home_mode_anonymous: '匿名',
  home_mode_description_public: '他のプレイヤーのプロフィールを見られます…',
  home_mode_description_private: '他のプレイヤーのプロフィールは見られません',
  home_mode_description_anonymous: '他のプレイヤーのプロフィールは見られません',
  home_mode_link: 'プロフィールを編集',

  // Home: podium; the number stands before the text.
  home_challenge_popup_podium_first: '位',
  home_challenge_popup_podium_second_third: '位',

  // Home: card of the challenge of the day.
  home_challenge_title: '今日の',
  home_bonus_description: 'チャレンジ',
  home_bonus_of_day_description:
    'ルーレットを回して、今日のチャレンジでポイントをたくさん獲得しましょう',
  home_bonus_of_day_link: 'チャレンジを見る',
  home_bonus_of_day_wait_titre: 'チャレンジ達成',
  home_bonus_of_day_wait_bt: '明日もルーレットを回しましょう！',
  home_wheel_bubble_message: 'ルーレットを回す',

  // Wheel.
  home_wheel_title_light: '今日の',
  home_wheel_title_dark: 'チャレンジ',
  home_wheel_description:
    '1日1回、ルーレットを回して今日のチャレンジを決めましょう。達成するとXPがさらにもらえます！',
  home_wheel_instruction_title: 'チャレンジしますか？',
  home_wheel_instruction_description: '今日の24時までに達成しましょう',
  home_wheel_completed_title: 'おめでとうございます！',
  home_wheel_completed_description: 'チャレンジ達成です！明日も新しいチャレンジが待っています。',
  home_wheel_completed_rewards: '獲得したXP',

  // Bonus of the day.
  home_bonus_modal_title: '今日のボーナス',
  home_bonus_modal_description: 'Norvantaの全レッスンでXPが2倍！',
  home_bonus_modal_lessons: '完了したレッスン',
  home_bonus_modal_ranking: '暫定ランキング',

  // Home: battle requests, selections and news page.
  home_selection_products_empty: 'ここには商品がありません',
  banner_view_title: 'すべての ニュース',

  // Question of the day.
  popup_title_daily_question: '今日の質問',
  popup_subtitle_daily_question: '正解して{{xp}} XPを獲得しましょう！',
  daily_question_won_message: 'お見事！{{xp}} XPを獲得しました！',
  daily_question_lost_message: '残念！明日も新しい質問が待っています。',
  daily_question_get_xp: 'XPを受け取る',
  daily_question_try_again: 'また明日挑戦',

  // Catalogue: categories and lesson filters.
  learning_categories_lessons_products: '商品',
  learning_categories_lessons_skills: 'スキル',
  learning_categories_lessons_brands: 'ブランド',
  learning_categories_lessons_news: '新商品',
  learning_categories_lessons_all: 'すべて',
  learning_categories_lessons_todo: '未完了 ({{count}})',
  learning_categories_lessons_todo_plural: '未完了 ({{count}})',
  learning_categories_lessons_done: '完了 ({{count}})',
  learning_categories_lessons_done_plural: '完了 ({{count}})',
  learning_categories_empty: 'このカテゴリーは空です',
  learning_lessons_empty: 'このカテゴリーにレッスンはありません',
  learning_lessons_empty_filters: '条件に合うレッスンが見つかりません',

  // Catalogue: cards.
  learning_cards_lesson_counter: '{{count}}レッスン',
  learning_cards_lesson_counter_plural: '{{count}}レッスン',
  learning_cards_product_counter: '{{count}}商品',
  learning_cards_product_counter_plural: '{{count}}商品',
  'learning.cards.products_completed': '完了',
  learning_header_promotion: 'セール',

  // Catalogue: search.
  learning_search_placeholder: '商品やブランドを検索…',
  learning_search_search: '商品を',
  learning_search_title: '検索',
  learning_search_description: '商品を検索してみましょう',
  learning_search_empty: '条件に合う商品が見つかりません',

  // Lesson: buttons.
  learning_buttons_video: '動画を見る',
  learning_buttons_reply: '動画をもう一度見る',
  learning_buttons_quizz: 'クイズへ',
  learning_buttons_fiche: '商品情報を読む',

  // Lesson: product sheet and documents.
  learning_details_annexes_title: '関連資料',
  learning_details_annexes_link: 'レビューと便利なリンク',
  learning_annexes_title: '関連資料',
  learning_annexes_empty: 'この商品の資料はありません',
  learning_details_resume: 'まとめ',
  learning_details_informations: 'スペック',
  learning_details_search_search: 'スペックを',
  learning_details_search_title: '検索',
  learning_details_search_placeholder: 'スペックの項目を検索…',
  taxe_label: '消費税',
  learning_price_astrisk_info: '* 希望小売価格です。店舗によって異なる場合があります。',

  // Lesson: stock in the stores.
  learning_stock_available: '在庫あり',
  learning_stock_unavailable: '在庫なし',
  learning_stock_restocking_yes: 'まもなく入荷',
  learning_stock_restocking_no: '入荷予定なし',
  learning_stock_restocking_unknown: '入荷日未定',

  // Lesson: medals and scores.
  learning_details_medals: 'みんなのメダル',
  learning_details_average: 'プレイヤーの平均スコア：',
  learning_details_evarage_score: '平均評価',
  learning_details_statistics_link: 'レッスンの統計を見る',

  // Lesson: likes, pins and shares.
  learning_like: 'いいね {{nb}}',
  learning_like_plural: 'いいね {{nb}}',
  learning_pin: 'ピン留め',
  learning_pined: 'ピン留め済み',
  learning_share_todo: 'シェア',

  // Reviews.
  learning_details_link_evaluation: 'レビューを見る',
  learning_details_comments_count: 'コメント{{count}}件',
  learning_details_comments_count_plural: 'コメント{{count}}件',
  learning_details_score_count: '評価{{count}}件',
  learning_details_score_count_plural: '評価{{count}}件',
  learning_comments_title: 'レビュー',
  learning_comments_button: 'レビューを書く',
  learning_comments_empty: 'この商品にはまだコメントがありません',
  learning_comments_score_counter: '評価{{count}}件',
  learning_comments_score_counter_plural: '評価{{count}}件',
  learning_comments_reply: '{{company}}から{{name}}さんへの返信',
  learning_evaluations_title: 'この商品はいかがでしたか？',
  learning_evaluations_button: 'コメントを追加',
  learning_evaluations_title_confirm: 'この商品に コメントする',
  learning_evaluations_comment_placeholder: '商品についてコメント',
  learning_evaluations_button_confirm: 'レビューを投稿',
  learning_comments_feedback_create: 'レビューを送信できませんでした',
  survey_evaluation_1: 'いまいち',
  survey_evaluation_2: '普通',
  survey_evaluation_3: '良い',
  survey_evaluation_4: 'とても良い',
  survey_evaluation_5: '最高',

  // Quiz: rules.
  learning_quiz_title: 'クイズ',
  learning_quiz_rules_title: 'ルールの確認',
  learning_quiz_rules_description: 'クイズに合格するには、8/10以上のスコアが必要です',
  learning_quiz_rules_first_try: '初めての挑戦です',
  learning_quiz_rules_try_count: '{{count}}回目の挑戦です',
  learning_quiz_rules_button: 'スタート！',
  learning_quiz_rules_button_save: 'クイズを再開',
  learning_quiz_rules_score: 'スコア',

  // Quiz: questions.
  learning_quiz_button_validate: '回答する',
  learning_quiz_button_next: '次の問題',
  learning_quiz_button_submit: 'クイズを終える',
  learning_quiz_questions_possibilites: '正解は{{count}}つ',
  learning_quiz_questions_possibilites_plural: '正解は{{count}}つ',
  quiz_explain_dragwords: '文の空欄に入る答えを選んでください',
  quiz_explain_truefalse: '正しい答えを選んでください',

  // Quiz: result.
  learning_quiz_result_title: 'あなたのスコア',
  learning_quiz_result_success_title: 'おめでとうございます！',
  learning_quiz_result_success_description: '{{item}}メダルを獲得しました！',
  learning_quiz_result_success_retry_description: 'このクイズのメダルはすでに獲得しています',
  learning_quiz_result_gold: '金',
  learning_quiz_result_silver: '銀',
  learning_quiz_result_bronze: '銅',
  learning_quiz_result_defeat_title: '残念…',
  learning_quiz_result_defeat_description: '正解の数が足りませんでした',
  learning_quiz_result_button_reply_quiz: 'もう一度',
  learning_quiz_result_button_reply_video: '動画をもう一度見る',
  learning_quiz_result_button_share: 'レッスンをシェア',
  learning_quiz_result_share_description:
    'このレッスンは気に入りましたか？仲間にシェアしましょう！',

  // Sharing a lesson; the last two answer a refusal of the server.
  learning_quiz_share_title: 'このレッスンを仲間にシェア',
  learning_quiz_share_advise: 'レッスンを送る仲間を探しましょう',
  learning_quiz_share_empty: 'シェアできるメンバーがいません',
  learning_quiz_share_button: '選んだ仲間にシェア',
  learning_quiz_share_button_plural: '選んだ{{count}}人の仲間にシェア',
  learning_quiz_share_reset: 'やり直す',
  'learning_quiz_share_ko-found-members': 'シェアできないメンバーが含まれています',
  'learning_quiz_share_ko-validation': 'シェアできませんでした',
  learning_quiz_share_error: '今はシェアできません',

  // Statistics of a lesson.
  learning_statistics_title_first: 'レッスンの',
  learning_statistics_title_second: '統計',
  learning_statistics_card_score_average: 'プレイヤーの平均スコア',
  learning_statistics_card_completed: 'レッスンを完了したプレイヤー',
  learning_statistics_card_completed_plural: 'レッスンを完了したプレイヤー',
  learning_statistics_card_duration: 'あなたの平均時間 / プレイヤーの平均時間',
  learning_statistics_card_score_month: '今月の平均スコア',

  // Videos.
  learning_video_button: 'クイズへ',
  learning_video_nbvue_plr: '再生回数：{{count}}',
  learning_video_nbvue_zero: '一番乗り！',

  // Promotions.
  learning_promotion_title: 'セール！',
  learning_promotion_period: '{{date_start}}～{{date_end}}',
  learning_promotion_price_old: '通常価格',
  learning_promotion_price_new: 'セール価格',
  learning_promotion_bonus_back: '下取り特典',
  learning_promotion_insurance: '保険',
  learning_promotion_seeall: '商品を見る',
  learning_promotion_download: 'PDFをダウンロード',
  learning_promotion_share_pdf: 'PDFのリンクをシェア',
  learning_promotion_shareQrcode: 'キャッシュバックをQRコードでシェア',
  learning_promotion_odr: 'キャッシュバック',

  // Battles: home.
  battle_home_title: 'バトル',
  battle_home_subtitle_sng: '1件のバトルが待っています！',
  battle_home_subtitle_plr: '{{count}}件のバトルが待っています！',
  battle_home_listpending_bt: 'すべて見る',
  battle_home_categories_all: 'すべて',
  battle_home_categories_won: '勝利',
  battle_home_categories_lost: '敗北',
  battle_home_categories_finish: '待機中',
  battle_home_empty_category_all: 'バトルはまだありません',
  battle_home_empty_category_won: '勝利はまだありません',
  battle_home_empty_category_lost: '敗北はありません',
  battle_home_empty_category_finish: '待機中のバトルはありません',

  // Battles: choice of the mode.
  battle_choices_title: '対戦相手に挑戦しましょう！',
  battle_choices_simple_battle: 'プレイヤーに挑戦',
  battle_choices_multiple_battle: '複数のプレイヤーに挑戦',
  battle_choices_pos: '店舗に挑戦',

  // Battles: choice of opponents.
  battle_players_title: 'バトルに挑戦！',
  battle_players_choice_opponent: '対戦相手を選んでください',
  battle_players_choice_opponent_multiple: '対戦相手を選んでください',
  battle_players_categories_pos: 'マイ店舗',
  battle_players_categories_store: '全店舗',
  battle_players_search_placeholder_pos: '名前または市区町村を入力',
  battle_players_random_button: 'ランダムな相手',
  battle_players_error_random: 'ランダムバトルに合う対戦相手が見つかりません',
  battle_players_empty_opponents: 'このカテゴリーに対戦相手はいません',
  battle_players_multiple_btn_empty: '対戦相手を選択',
  battle_players_multiple_btn: '{{count}}人の対戦相手を選ぶ',
  battle_players_multiple_btn_plural: '{{count}}人の対戦相手を選ぶ',

  // Battles: sending a battle.
  battle_challenge_title: '{{name}}に挑戦',
  battles_challenge_title_multi: '{{count}}人のプレイヤーに挑戦',
  battles_challenge_title_multi_plural: '{{count}}人のプレイヤーに挑戦',
  battle_challenge_button: 'バトルを申し込む！',

  // Battles: incoming request.
  battle_request_title: '{{name}}から挑戦状です！',
  battles_request_title_multi: '対戦相手から挑戦状です！',
  battles_request_title_multi_plural: '{{count}}人の対戦相手から挑戦状です！',
  battle_request_time_rest: 'バトル終了まで',

  // Battles: result.
  battle_selected_title_success: 'お見事！',
  battle_selected_title_standby: 'お待ちください…',
  battle_selected_title_defeat: '残念…',
  battle_selected_description_success: 'バトルに勝ちました！対戦相手：',
  battle_selected_description_standby: '対戦相手が問題に答え終わると、結果が出ます',
  battle_selected_description_defeat: 'バトルに負けました。対戦相手：',
  battle_selected_go_back: '戻る',
  battle_selected_launch_again: '{{name}}さんにもう一度挑戦',
  battle_selected_multi_counter: '{{count}}人のメンバーが参加しました',
  battle_selected_multi_counter_plural: '{{count}}人のメンバーが参加しました',
  battle_selected_reminder: 'ご確認ください：',
  battle_shop_remind_waiting:
    'このバトルに負けると{{battle_shop_lost}} XPを失い、勝つと{{battle_shop_win}} XPを獲得します。',
  battle_selected_multi_remind_waiting:
    'このバトルに負けると{{battle_multi_lost}} XPを失いますが、勝てば{{battle_multi_win}} XPを獲得できます！',
  battle_selected_time_before: 'このバトルの残り時間：',

  // Battles: what the server may refuse.
  'battle-ko-battle-opponents-ready': 'この対戦相手とのバトルを棄権しました。',
  'battle-ko-battle-opponents-waiting': 'この対戦相手とはすでにバトル中です',
  'battle-ko-count': '対戦相手の人数が正しくありません',
  'battle-ko-daily-limit-battle-multiple':
    '複数人バトルは1日{{count}}回までです。すごい熱意ですね！ひと休みして、また明日挑戦してください。',
  'battle-ko-daily-limit-battle-pos':
    '店舗バトルは1日{{count}}回までです。すごい熱意ですね！ひと休みして、また明日挑戦してください。',
  'battle-ko-daily-limit-battle-versus':
    '1対1のバトルは1日{{count}}回までです。すごい熱意ですね！ひと休みして、また明日挑戦してください。',
  'battle-ko-daily-limit-opponent': '今日のバトルの上限に達しました',
  'battle-ko-failed-create': 'バトルを作成できませんでした',
  'battle-ko-no-opponents': '今は対戦できる相手がいません',
  'battle-ko-opponents': 'この相手とはバトルできません',

  // Battles: who cannot play yet.
  battle_unauthorized_title: 'まだバトルに参加できません',
  battle_unauthorized_description: 'プロフィールが匿名になっているため、競争に参加していません。',
  battle_unauthorized_advice: 'バトルやランキングに参加するには、プロフィールを公開にしてください',
  battle_unauthorized_button: 'プロフィールを編集',
  battle_unauthorized_lesson_title: 'まだバトルに参加できません',
  battle_unauthorized_lesson_description: 'バトルに参加するには、レッスンを3つ以上完了してください',
  battle_unauthorized_lesson_advice: 'もう少しです！あと{{count}}レッスンで参加できます。',
  battle_unauthorized_lesson_advice_plural: 'もう少しです！あと{{count}}レッスンで参加できます。',
  battle_unauthorized_lesson_button: 'レッスンを受ける',
  battle_unauthorized_lesson_button_plural: '{{count}}つのレッスンを受ける',

  // Battles: cards of players and shops.
  battle_players: ' + 他{{count}}人のプレイヤー',
  battle_players_level: 'レベル',
  battle_stats_counter: 'バトル{{count}}回',
  battle_stats_counter_plural: 'バトル{{count}}回',
  battle_shop_membre: 'メンバー{{count}}人',
  battle_shop_membre_plural: 'メンバー{{count}}人',
  battle_review: '{{name}}さんとのバトル',
  battle_review_plural: '{{name}}とのバトル',
  battle_player_winBattles: 'バトル{{count}}勝',
  battle_player_winBattles_plural: 'バトル{{count}}勝',
  battle_player_throwBattles: '挑戦{{count}}回',
  battle_player_throwBattles_plural: '挑戦{{count}}回',

  // Ranking: tabs, podium and archives.
  ranking_title: 'ランキング',
  ranking_label: '順位',
  ranking_level: 'レベル{{lvl}}',
  ranking_empty: 'ランキングはまだありません',
  ranking_list_void: 'お楽しみに…',
  ranking_banner_btseeall: 'すべて見る',
  ranking_banner_link: 'ランキングを見る',
  ranking_categories_member: '個人',
  ranking_categories_poss: '店舗',
  ranking_categories_current: 'マイ店舗',
  ranking_first: '1位',
  ranking_second: '2位',
  ranking_third: '3位',
  ranking_archive_title: '過去のランキング一覧',
  ranking_archive_current: '開催中',
  ranking_archive_archived: '過去',
  toolbox_generator_details_date_start: '開始：',
  toolbox_generator_details_date_end: '終了：',

  // Ranking: filters.
  ranking_filters_title: 'ランキングを',
  ranking_filters_title_2: '絞り込む',
  ranking_filters_button: '保存',
  ranking_categories_product: '商品',
  ranking_categories_brand: 'ブランド別',
  ranking_categories_year: '年別',
  ranking_categories_month: '月別',
  ranking_filters_all_f: 'すべての{{item}}',
  ranking_filters_product: 'カテゴリー',
  ranking_filters_brand: 'ブランド',
  ranking_filter_week: '今週',
  ranking_filter_month: '今月',
  ranking_filter_year: 'すべての年',
  ranking_filter_all_time: '全期間',
  ranking_filter_all_brand: 'すべてのブランド',
  ranking_filter_all_categories: 'すべてのカテゴリー',

  // Team challenges: list and banner.
  teamchallenge_home_title: 'チームチャレンジを作りましょう',
  teamchallenge_home_titlePlayer: 'チームチャレンジの一覧です',
  teamchallenge_home_description: 'チームに楽しいチャレンジを出して、頑張りをたたえましょう！',
  teamchallenge_home_createbutton: 'チャレンジを作成',
  teamchallenge_home_waitingbutton: '開催中のチャレンジが終わると、次のチャレンジを作成できます',
  teamchallenge_home_listinprogress_sng: '開催中のチャレンジ',
  teamchallenge_home_listinprogress_plr: '開催中のチャレンジ',
  teamchallenge_home_listdone_sng: '過去のチャレンジ',
  teamchallenge_home_listdone_plr: '過去のチャレンジ',
  teamchallenge_home_listvoid: 'チャレンジはまだありません。最初のチャレンジを作りましょう！',
  teamchallenge_home_listvoidPlayer: 'チャレンジはまだありません！',
  teamchallenge_banner_date: '**{{month_start}}{{day_start}}** ～ **{{month_end}}{{day_end}}**',
  teamchallenge_banner_author: '作成者：**{{firstname}} {{lastname}}**',

  // Team challenges: creation, step 1, the goal.
  teamchallenge_step1_title: '目標を選んでください',
  teamchallenge_step1_description:
    'メガクイズを作るか、ブランドやカテゴリーのレッスンをテーマにしたチャレンジを作りましょう。',
  teamchallenge_step1_button: '次へ：チャレンジの範囲を決める',

  // Team challenges: creation, step 2, the perimeter.
  teamchallenge_step2_title: 'カテゴリーを選んでください（複数可）',
  teamchallenge_step2_categories_description:
    '選んだカテゴリーのすべての商品が対象です。完了済みの商品も含まれ、メダル（銅・銀・金）だけを数えます。',
  teamchallenge_step2_brands_description:
    '選んだブランドのすべての商品が対象です。完了済みの商品も含まれ、メダル（銅・銀・金）だけを数えます。',
  teamchallenge_step2_quiz_description:
    'Quorvelの商品に関する問題から、あなたが作るクイズのチャレンジです。',
  teamchallenge_step2_trainings_description:
    '選んだ商品のレッスンが対象です。メダル（銅・銀・金）だけを数えます。',
  teamchallenge_step2_sectioncategories: 'カテゴリーを選択（複数可）',
  teamchallenge_step2_sectionbrands: 'ブランドも選択できます（複数可）',
  teamchallenge_step2_trainings_sectionproducts: '商品を選択（複数可）',
  teamchallenge_step2_trainings_infoproduct:
    '**{{nb_whodid}}/{{nb_size_team}}**人の仲間がクイズを完了しています',
  teamchallenge_step2_quiz_sectionnumbers: '問題数を選択',
  teamchallenge_step2_quiz_btreloads: '問題を選び直す',
  teamchallenge_step2_button: '次へ：チャレンジを設定する',

  // Team challenges: creation, step 3, the details.
  teamchallenge_step3_title: 'チャレンジを設定してください',
  teamchallenge_step3_sectiontitle: 'タイトル',
  teamchallenge_step3_sectiontitle_placeholder: 'チャレンジのタイトルを入力',
  teamchallenge_step3_sectiondescritpion: '説明',
  teamchallenge_step3_sectiondescritpion_placeholder: 'チャレンジについてもう少し教えてください',
  teamchallenge_step3_sectionduration: '期間（日数）',
  teamchallenge_step3_sectionpicture: '画像を選択',
  teamchallenge_step3_sectionpicture_btmore: '画像をもっと見る',
  teamchallenge_step3_sectionpicture_btless: '画像を減らす',
  teamchallenge_step3_button: '次へ：チャレンジを確認する',

  // Team challenges: creation, step 4, the summary.
  teamchallenge_step4_title: 'チャレンジを確認してください',
  teamchallenge_step4_sectiongoal: '目標',
  teamchallenge_step4_sectionparam: '範囲',
  teamchallenge_step4_sectionconf: '設定',
  teamchallenge_step4_megaQuizInfo: 'メガクイズ - 全{{nb_question}}問',
  teamchallenge_step4_btdelete: 'チャレンジを削除',
  teamchallenge_step4_btdeleteconfirm: '削除？',
  teamchallenge_step4_button: '次へ：チャレンジを送る',

  // Team challenges: creation, steps 5 and 6, the participants and the end.
  teamchallenge_step5_title: 'チームにチャレンジを送りましょう',
  teamchallenge_step5_sectionmembers: '参加者 ({{nb_members}})',
  teamchallenge_step5_checkallmembers: '仲間全員が参加',
  teamchallenge_step5_button: '送信',
  teamchallenge_step6_title: '準備完了です！',
  teamchallenge_step6_description: 'チャレンジを開始し、チームにお知らせしました！',
  teamchallenge_step6_rappeltitle: 'ご確認ください：',
  teamchallenge_step6_rappeltext:
    'このチャレンジではXPは獲得できません。\nチームへのごほうびはあなた次第です！',
  teamchallenge_step6_button: 'わかりました！',

  // Team challenges: ranking.
  teamchallenge_rank_title: 'チームチャレンジ',
  teamchallenge_rank_sectionranking: '暫定ランキング',
  teamchallenge_rank_sectionrankingclosed: 'ランキング',
  teamchallenge_rank_empty: 'ランキングはもうすぐ始まります！',
  teamchallenge_did: '{{value}}レッスン完了',
  teamchallenge_did_plural: '{{value}}レッスン完了',
  teamchallenge_rank_scoreMegaQuiz: 'スコア：{{value}}/10',
  teamchallenge_rank_score: '{{count_completed}}/{{count_total}}レッスン',
  teamchallenge_quiz_rankButton: 'ランキングへ',

  // Earlier generator of team challenges.
  toolbox_challenge: 'チャレンジ作成',
  toolbox_challenge_description:
    'このチャレンジではXPは獲得できませんが、チームで独自の賞品を用意できます。参加は自由です。',
  toolbox_challenge_button: 'チームチャレンジを作成',
  toolbox_challenge_home_empty: 'チャレンジはありません',
  toolbox_challenge_categories_in_progress: '開催中',
  toolbox_challenge_categories_done: '終了 ({{count}})',
  toolbox_challenge_create_button_step_1: '次へ：チャレンジの範囲を決める',
  toolbox_challenge_create_button_step_2: '次へ：チャレンジの期間を決める',
  toolbox_challenge_create_button_step_3: '次へ：チャレンジにタイトルを付ける',
  toolbox_challenge_create_button_step_4: '次へ：チームに送る',
  toolbox_challenge_create_button_step_5: '次へ：チャレンジの詳細を書く',
  toolbox_challenge_create_button_step_6: 'チャレンジを確定する',
  toolbox_generator_title_goal: '目標の種類を選んでください',
  toolbox_generator_title_goal_completed: '目標を決めました',
  toolbox_generator_title_perimeter: 'チャレンジの範囲',
  toolbox_generator_title_perimeter_completed: '範囲を決めました',
  toolbox_generator_title_duration: 'チャレンジの期間を決めてください',
  toolbox_generator_title_duration_completed: '期間を決めました',
  toolbox_generator_name: 'タイトル',
  toolbox_generator_name_completed: 'タイトル',
  toolbox_generator_title_members: '参加者',
  toolbox_generator_title_members_completed: '参加者',
  toolbox_generator_title_perimeter_empty: '選べるものがありません',
  toolbox_generator_cat_category: 'カテゴリー',
  toolbox_generator_cat_brands: 'ブランド',
  toolbox_generator_cat_model: '商品',
  toolbox_generator_delai_type: '日間',
  toolbox_generator_name_placeholder: 'チャレンジのタイトル',
  toolbox_generator_checkbox_members: '店舗のメンバー全員',
  toolbox_generator_empty_members: 'チームにメンバーがいません',
  toolbox_generator_empty_members_search: '検索に合うメンバーがいません',
  toolbox_generator_back: '戻る',
  toolbox_generator_create_title: 'チャレンジを作成',
  toolbox_generator_create_description: 'チームに挑戦しましょう',
  toolbox_generator_details_description: '説明',
  toolbox_generator_success_title: '準備完了です！',
  toolbox_generator_success_description: 'チャレンジを開始しました',
  toolbox_generator_success_remind: 'ご確認ください：',
  toolbox_generator_success_info: 'このチャレンジではXPは獲得できません。',

  // Manager dashboard.
  DBManager_rubrique_title: 'チームの状況',
  DBManager_tool_title: 'チームの状況',
  DBManager_activity_date: '期間：**{{value}}**',
  DBManager_bockLesson_percentLessonDone: '## {{value}}% \nレッスン完了率',
  DBManager_bockLesson_compare: '前の期間 {{value}}%',
  DBManager_bockQuiz_score: '## {{value}} \n平均スコア',
  DBManager_bockQuiz_compare: '前の期間 {{value}}',
  DBManager_graphic_title: '今年のアクティビティ',
  DBManager_team_title: 'チーム',
  DBManager_teamActivity_title: 'アクティビティ',
  DBManager_user_statut: 'ステータス：**{{value}}**',
  DBManager_user_activityNo: 'アクティビティなし',
  DBManager_user_activityAnonymous: 'アクティビティは表示できません',
  DBManager_user_nobody: 'このチームにはメンバーがいません',

  // Profile: tabs and counters.
  profile_categories_profil: 'プロフィール',
  profile_categories_pos: '店舗',
  profile_categories_selected_profil: 'プロフィール',
  profile_categories_selected_pos: '店舗',
  profile_battles_count: 'バトル{{count}}回',
  profile_battles_count_plural: 'バトル{{count}}回',
  profile_members_count: 'メンバー{{count}}人',
  profile_members_count_plural: 'メンバー{{count}}人',
  profile_lessons_completed: '{{count}}レッスン完了',
  profile_lessons_completed_plural: '{{count}}レッスン完了',

  // Profile: statistics; the number stands before the text.
  profile_stats_completed_lessons: 'これまでに完了したレッスン',
  profile_stats_completed_lessons_plural: 'これまでに完了したレッスン',
  profile_stats_gold_medals: 'これまでに獲得した金メダル',
  profile_stats_gold_medals_plural: 'これまでに獲得した金メダル',
  profile_stats_winned_trophies: 'これまでに獲得したトロフィー',
  profile_stats_winned_trophies_plural: 'これまでに獲得したトロフィー',
  profile_stats_week_xp: '今週の獲得分',
  profile_stats_week_xp_plural: '今週の獲得分',
  profile_stats_victory_percent: 'バトルの勝率',
  profile_stats_average_lessons: '今週のレッスンの平均スコア',

  // Profile: lessons and members.
  profile_label_lessons: 'マイレッスン',
  profile_lessons_empty: 'このカテゴリーにレッスンはありません',
  profile_label_members: 'マイ店舗のメンバー',
  profile_members_add_delete: 'チームメンバーの追加・削除',

  // Profile: trophies.
  profile_label_trophies: 'マイトロフィー ({{count}})',
  profile_label_trophies_plural: 'マイトロフィー ({{count}})',
  profile_label_selected_trophies: 'トロフィー ({{count}})',
  profile_label_selected_trophies_plural: 'トロフィー ({{count}})',
  profile_label_trophies_pos: '私たちのトロフィー ({{count}})',
  profile_label_selected_trophies_pos: '店舗のトロフィー ({{count}})',
  profile_trophies_title: 'マイトロフィー',
  profile_trophies_selected_title: 'トロフィー',
  profile_trophies_pos_title: '私たちのトロフィー',
  profile_trophies_selected_pos_title: '店舗のトロフィー',
  profile_categories_trophies_win: '獲得済み ({{count}})',
  profile_categories_trophies_win_plural: '獲得済み ({{count}})',
  profile_categories_trophies_to_win: '未獲得',
  profile_trophies_empty: 'トロフィーはまだありません',
  profile_trophies_selected_empty: '{{name}}さんはまだトロフィーを獲得していません',
  profile_trophies_empty_pos: 'マイ店舗はまだトロフィーを獲得していません',
  profile_trophies_selected_empty_pos: 'この店舗はまだトロフィーを獲得していません',
  profile_trophies_see_more: 'もっと見る',

  // Profile: private profile and level.
  profile_unauthorized_title: '{{name}}さんのプロフィールは見られません',
  profile_unauthorized_description: '{{name}}さんのプロフィールは非公開に設定されています',
  profile_level_description: 'これはあなたのレベルの称号です。XPとレベルに応じて変わります。',
  profile_level_learn_more: '称号について詳しく見る',

  // Profile: adding and removing a team member.
  profile_manage_add: 'チームにメンバーを追加',
  profile_manage_remove: 'チームからメンバーを削除',
  profile_manage_add_title: 'チームメンバーを追加',
  profile_manage_add_login_label: '新しいメンバーのメールアドレスまたはID',
  profile_manage_add_message_label: '理由を教えてください',
  profile_manage_remove_title: 'チームメンバーを削除',
  profile_manage_remove_description: 'ご依頼は担当チームに送られます。できるだけ早くご連絡します。',
  profile_manage_remove_search_placeholder: 'メンバーを検索',
  profile_manage_remove_details_placeholder: '理由を教えてください',
  profile_manage_remove_empty: '店舗にメンバーがいないか、条件に合うメンバーが見つかりません',
  profile_manage_button: '依頼を送信',
  profile_manage_button_success: '送信しました！戻る',
  profile_manage_button_error: 'エラー…もう一度',

  // Account settings.
  profile_settings_title: 'アカウント設定',
  profile_settings_label_firstname: '名',
  profile_settings_label_lastname: '姓',
  profile_settings_label_username: 'ユーザー名',
  profile_settings_label_email: 'メールアドレス',
  profile_settings_label_password: 'パスワード',
  profile_settings_label_language: '言語：',
  profile_phone_label: '電話番号',
  profile_societies_label: '会社',
  profile_societies_placeholder: '会社を選択',
  profile_settings_mode: '現在のプロフィール設定',
  profile_settings_modes_public: '公開',
  profile_settings_modes_private: '非公開',
  profile_settings_modes_anonymous: '匿名',
  profile_settings_description_public:
    '他のプレイヤーのプロフィールを見ることができ、あなたのプロフィール、スコア、統計も公開されます。',
  profile_settings_description_private:
    '他のプレイヤーのプロフィールは見られず、あなたのプロフィール、スコア、統計も公開されません。',
  profile_settings_description_anonymous:
    '他のプレイヤーのプロフィールは見られず、あなたのプロフィール、スコア、統計も公開されません。',
  profile_settings_switch_mode: 'プロフィールを「公開」にして、対戦相手のことを知りましょう！',
  profile_settings_card_notifications: 'お知らせの設定',
  profile_settings_card_notifications_link: '設定を変更',
  profile_settings_card_rules: 'ゲームのルール',
  profile_settings_card_charte: 'プライバシーポリシー',
  profile_settings_card_condition: '利用規約',
  profile_settings_card_learn_more: '詳しく見る',
  profile_change_account: 'アカウントを切り替える',
  profile_logout: 'ログアウト',

  // Account deletion.
  user_delete_explainTitle: 'アカウントの削除申請',
  user_delete_explain:
    '申請は**{{value}}日**後に有効になります。それまではいつでも取り消せますが、その後は取り消せません。',
  user_delete_go: 'アカウントを削除する',
  user_delete_yes: 'よろしいですか？',
  user_delete_inprogressTitle: '削除手続き中',
  user_delete_inprogress:
    '申請は**{{date_start}}**に受け付けました。**{{date_end}}**まで取り消せます。その後はアプリを利用できなくなり、データは**{{member_delete}}**以降に削除されます。',
  user_delete_cancel: '申請を取り消す',

  // Notification preferences.
  profile_notifications_title: 'お知らせの設定',
  profile_notifications_description:
    '受け取りたいお知らせを選んでください。ニュースはここでも見られます：',
  profile_notifications_dashboard: 'ホーム',
  profile_notifications_category_type: 'お知らせの種類',
  profile_notifications_category_push: 'プッシュ',
  profile_notifications_lessons_products: 'レッスンと商品',
  profile_notifications_notif_lesson_new: '新しいレッスン',
  profile_notifications_notif_product_new: '新しい商品',
  profile_notifications_battles: 'バトル',
  profile_notifications_notif_battle: 'バトルの申し込み',
  profile_notifications_notif_battle_result: 'バトルの結果',
  profile_notifications_live: 'ライブ',
  profile_notifications_notif_live_comming: 'まもなく新しいライブ',
  profile_notifications_notif_live: 'ライブの開始',
  profile_notifications_trophies: 'トロフィー',
  profile_notifications_notif_trophy: 'トロフィー獲得',
  profile_notifications_toolbox: 'ツール',
  profile_notifications_notif_trainer_quiz: '新しいフォーム',
  profile_notifications_challenge: 'チャレンジ',
  profile_notifications_notif_challenge_month: '今月のチャレンジ',
  profile_notifications_notif_challenge_pos: 'チームチャレンジ',
  profile_notifications_notif_challenge_day: '今日のチャレンジ',
  profile_notifications_button: '変更を保存',
  profile_notifications_button_success: '保存しました！戻る',
  profile_notifications_button_error: 'エラー…もう一度',

  // Game rules.
  profile_rules_title: 'ゲームのルール',
  profile_rules_description: 'アプリの仕組みを詳しくご紹介します',
  profile_rules_fail: 'エラーが発生しました。現在、ゲームのルールを表示できません',

  // Linked accounts.
  profil_accountAll: 'すべてのプロフィール',
  profil_accountAdd: 'アカウントを追加',
  profil_accountDelete: '削除',
  profil_accountDeleteConfirm: '削除？',

  // Toolbox: tools.
  toolbox_title: 'あなたのツール',
  toolbox_sponsor: '仲間を紹介',
  toolbox_scan: '商品スキャン',
  toolbox_comparator: '商品比較',
  toolbox_promo: '開催中のセール',
  toolbox_forms: 'フォーム',
  toolbox_teamchallenge_title: 'チャレンジ作成',
  toolbox_link: 'レビューと便利なリンク',
  toolbox_faq: 'よくある質問',
  toolbox_contact: 'お問い合わせ',
  toolbox_app: 'アプリ',

  // Product scan.
  scan_title: 'スキャン',
  scan_description: '商品をスキャンして、スペックを確認しましょう',
  scan_permission: 'スキャンを使うには、カメラへのアクセスを許可してください',
  scan_authorize: '許可する',
  scan_not_found: 'この商品はカタログにありません',
  scan_button: 'もう一度スキャン',
  scan_button_again: 'もう一度スキャン',
  scan_ean_placeholder: 'EAN',

  // Product comparator.
  toolbox_comparator_title: '商品比較',
  toolbox_comparator_product: '商品{{index}}',
  toolbox_comparator_placeholder: 'モデルまたはブランドを入力',
  toolbox_comparator_button_search: '商品を比較する',
  toolbox_comparator_no_match: 'この2つの商品に共通する情報はありません',
  comparator_impossible_compare: 'この商品は比較できません',
  comparator_scan_not_found: 'スキャンした商品が見つかりません',

  // Products in promotion.
  toolbox_promo_empty: '現在、セールはありません',
  toolbox_promo_product_date: '**{{date_start}}** ～ **{{end_date}}**',

  // Forms.
  toolbox_forms_title: 'フォーム',
  toolbox_forms_button: 'フォームのリンクを作成',
  toolbox_forms_empty: 'フォームはありません',
  toolbox_forms_by: '作成者：{{creator}}',
  toolbox_forms_created_at: '作成日：{{date}}',
  toolbox_forms_create_title: 'フォームのリンクを作成',
  toolbox_forms_create_name_label: 'フォームの名前を入力してください',
  toolbox_forms_create_name_placeholder: 'フォーム名',
  toolbox_forms_create_link_label: 'フォームのリンクを入力してください ',
  toolbox_forms_create_user_label: '参加者を選んでください',
  toolbox_forms_create_user_placeholder: '名前またはユーザー名を入力',
  toolbox_forms_create_all_members: 'マイ店舗のメンバー全員',
  toolbox_forms_create_members_empty: 'このカテゴリーにメンバーはいません',
  toolbox_forms_create_categories_pos: 'マイ店舗',
  toolbox_forms_create_categories_all: '全店舗',
  toolbox_forms_create_button: 'フォームを作成',
  toolbox_forms_create_button_goback: '戻る',
  toolbox_forms_create_available_success: 'フォームを作成しました',
  toolbox_forms_create_available_error: 'フォームを作成できませんでした',
  toolbox_forms_details_title: 'フォームを開く',
  toolbox_forms_trash_confirm: '削除？',

  // Sponsorship.
  sponsor_rank_title_part1: '仲間を',
  sponsor_rank_title_part2: '紹介しよう',
  sponsor_rank_subtitle:
    '1人紹介するごとにXPを獲得できます。たくさん紹介するほどXPが増えます。スーパー紹介者を目指しましょう！',
  sponsor_rank_code: '私の紹介コード：',
  sponsor_rank_share: 'シェアする',
  sponsor_rank_referrer_sng: '人を紹介',
  sponsor_rank_referrer_plr: '人を紹介',
  sponsor_super_rank_title_part1: '目指せ',
  sponsor_super_rank_title_part2: 'スーパー紹介者',
  sponsor_super_rank_text:
    '{{date_start}}から{{date_end}}まで、スーパー紹介者を目指しましょう！{{sponsor_count_up}}人を超えると、1人紹介するごとに{{sponsor_win_up}} XPを獲得できます',

  // Useful links, FAQ and contact.
  toolbox_link_title: '便利なリンク',
  toolbox_faq_title: 'よくある質問',
  toolbox_faq_description: 'お困りですか？「よくある質問」で解決できるかもしれません！',
  toolbox_contact_title: 'お問い合わせ',
  toolbox_contact_description: '質問やアイデア、お困りごとなど、お気軽にどうぞ！',
  toolbox_contact_subject_label: '件名',
  toolbox_contact_details_label: '内容',
  toolbox_contact_help:
    'お電話でもご相談いただけます。月曜から金曜の10時から17時まで（中央ヨーロッパ時間）。',
  toolbox_contact_button: '送信',
  toolbox_contact_button_success: '戻る',
  toolbox_contact_success_feedback: 'メッセージを担当チームに送信しました。まもなくお返事します。',
  toolbox_contact_error_feedback: 'メッセージを送信できませんでした',

  // Replays of live sessions.
  toolbox_live_session_title: 'ライブ',
  toolbox_live_session_description: '見逃し配信',

  // Chat assistant.
  chatbot_title: 'Brivo',
  chatbot_first_message: 'こんにちは、{{name}}さん！Brivoです。何かお手伝いしましょうか？',
  chatbot_placeholder: 'メッセージを入力…',
  chatbot_history_title: '質問一覧：',
  chatbot_history_details_title: '質問 / 回答：',
  chatbot_history_date: '日付：',
  chatbot_history_question: '質問：',
  chatbot_history_answer: '回答：',

  // Notification centre.
  notif_view_title: 'すべての お知らせ',
  notif_view_search_placeholder: 'ニュースを検索…',
  notif_empty_message: 'お知らせはありません',

  // The company's own words, when it sends none.
  ens_storename_txt_sng: '店舗',
  ens_storename_txt_plr: '店舗',
  ens_storename_txt_pssf: 'マイ店舗',
  ens_skills_txt: 'スキル',
  week: '週',
  january: '1月',
  february: '2月',
  march: '3月',
  april: '4月',
  may: '5月',
  june: '6月',
  july: '7月',
  august: '8月',
  september: '9月',
  october: '10月',
  november: '11月',
  december: '12月',

  // Common to all screens: states, and the spoken names of buttons that show a sign only.
  common_error: '問題が発生しました',
  common_server_error: 'サーバーに問題が発生しています。少し待ってから、もう一度お試しください。',
  common_timeout: '時間がかかりすぎています。もう一度お試しください。',
  common_logged_out: 'ログアウトされました。もう一度ログインしてください。',
  common_account_open: '{{name}}（{{store}}）のアカウントが開いています',
  common_gone: 'この内容はもうありません',
  common_no_access: 'このページは見られません',
  common_answers_kept: '回答は保存されています。今すぐ、または後でもう一度送信してください。',
  common_retry: 'もう一度試す',
  common_cancel: 'キャンセル',
  common_back: '戻る',
  common_close: '閉じる',
  common_clear: 'クリア',
  common_search: '検索',
  common_select: '選択…',
  common_select_country: '国を選択',
  common_select_language: '言語を選択…',
  common_share: 'シェア',
  common_open_browser: 'ブラウザで開く',
  common_camera_blocked:
    'ブラウザがカメラをブロックしています。アドレスの横のアイコンから許可して、もう一度お試しください',
  common_like: 'いいね',
  common_thanks: 'お礼を送る、画像{{index}}',
  common_edit: '編集',
  common_delete: '削除',
  common_next: '次へ',
  common_previous: '前へ',
  common_play: '再生',
  common_pause: '一時停止',
  common_fullscreen: '全画面',
  common_fullscreen_leave: '全画面を終了',
  common_sound_on: '音を出す',
  common_sound_off: '音を消す',
  common_show_password: 'パスワードを表示',
  common_hide_password: 'パスワードを非表示',
  common_rating: '5点中{{value}}点',
  common_answer_right: '正解',
  common_answer_wrong: '不正解',
  common_new_talk: '新しい会話',
  common_unread: '未読',
  common_loading: '読み込み中',
  common_more: 'もっと見る',
  common_less: '表示を減らす',
  common_no_result: '見つかりませんでした',
  common_min_letters: '{{count}}文字以上入力してください',
  common_sent: '送信しました！',
  common_copied: 'コピーしました！',
  common_saved: '保存しました！',
  common_unsaved: '変更はまだ保存されていません',
  common_discard: '破棄する',
  common_deleted: '削除しました',
  common_undo: '元に戻す',
  common_phone_invalid: '電話番号が正しくありません',
  common_medal_gold: '金メダル',
  common_medal_silver: '銀メダル',
  common_medal_bronze: '銅メダル',
};

/**
 * Offers the same object that the named export `ja` gives, not a copy, so both import styles see
 * identical texts. `const` fixes the binding but doesn't freeze the object: a text changed at run
 * time through one import would show through the other too.
 */
export default ja;
