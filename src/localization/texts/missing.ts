/**
 * Keys that a company's dictionary may lack: younger than those dictionaries, or known to them in a
 * few languages only. Our text then stands in. Any other key that is missing shows as it is, so that
 * the company sees what it has to write. The demo server reads this too: it imports nothing.
 */
const YOUNG = new RegExp(
  `^(${[
    '(jan|febr)uary|march|april|may|june|july|august|(septem|octo|novem|decem)ber',
    'battle_player_(throw|win)Battles(_plural)?',
    'battle-ko-no-opponents',
    'chatbot_.+',
    'common_.+',
    'comparator_scan_not_found',
    'connexion_internet_info_retour',
    'daily_question_.+',
    'DBManager_(graphic|team|teamActivity)_title',
    'learning\\.cards\\.products_completed',
    'learning_(like|like_plural|pin|pined|share_todo)',
    'learning_price_astrisk_info',
    'learning_promotion_share_pdf',
    'learning_stock_.+',
    'popup_(sub)?title_daily_question',
    'profile_notifications_dashboard',
    'ranking_banner_link',
    'sponsor_rank_share',
    'taxe_label',
    'teamchallenge_step[2-5]_description',
    'toolbox_generator_empty_members_search',
    'update_app_.+',
  ].join('|')})$`,
);

export const mayBeMissing = (key: string) => YOUNG.test(key);
