import clapper from '@lobehub/fluent-emoji-3d/assets/1f3ac.webp';
import target from '@lobehub/fluent-emoji-3d/assets/1f3af.webp';
import medal from '@lobehub/fluent-emoji-3d/assets/1f3c5.webp';
import trophy from '@lobehub/fluent-emoji-3d/assets/1f3c6.webp';
import whiteFlag from '@lobehub/fluent-emoji-3d/assets/1f3f3-fe0f.webp';
import priceTag from '@lobehub/fluent-emoji-3d/assets/1f3f7-fe0f.webp';
import chart from '@lobehub/fluent-emoji-3d/assets/1f4c8.webp';
import clipboard from '@lobehub/fluent-emoji-3d/assets/1f4cb.webp';
import book from '@lobehub/fluent-emoji-3d/assets/1f4d6.webp';
import envelope from '@lobehub/fluent-emoji-3d/assets/1f4e7.webp';
import phone from '@lobehub/fluent-emoji-3d/assets/1f4f2.webp';
import television from '@lobehub/fluent-emoji-3d/assets/1f4fa.webp';
import redFlag from '@lobehub/fluent-emoji-3d/assets/1f6a9.webp';
import globe from '@lobehub/fluent-emoji-3d/assets/1f30d.webp';
import handshake from '@lobehub/fluent-emoji-3d/assets/1f91d.webp';
import gift from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import partyPopper from '@lobehub/fluent-emoji-3d/assets/1f389.webp';
import crown from '@lobehub/fluent-emoji-3d/assets/1f451.webp';
import keyedLock from '@lobehub/fluent-emoji-3d/assets/1f510.webp';
import lock from '@lobehub/fluent-emoji-3d/assets/1f512.webp';
import bell from '@lobehub/fluent-emoji-3d/assets/1f514.webp';
import link from '@lobehub/fluent-emoji-3d/assets/1f517.webp';
import detective from '@lobehub/fluent-emoji-3d/assets/1f575-fe0f.webp';
import rocket from '@lobehub/fluent-emoji-3d/assets/1f680.webp';
import robot from '@lobehub/fluent-emoji-3d/assets/1f916.webp';
import hourglass from '@lobehub/fluent-emoji-3d/assets/23f3.webp';
import bolt from '@lobehub/fluent-emoji-3d/assets/26a1.webp';
import coffee from '@lobehub/fluent-emoji-3d/assets/2615.webp';
import swords from '@lobehub/fluent-emoji-3d/assets/2694-fe0f.webp';
import sparkles from '@lobehub/fluent-emoji-3d/assets/2728.webp';
import accountAdd from '@/assets/pictures/account_add.webp';
import coin from '@/assets/pictures/coin.webp';
import coins from '@/assets/pictures/coins.webp';
import coinsLeft from '@/assets/pictures/coins_left.webp';
import coinsRight from '@/assets/pictures/coins_right.webp';
import confetti from '@/assets/pictures/confetti.webp';
import cornerCaps from '@/assets/pictures/corner_caps.webp';
import cornerSwords from '@/assets/pictures/corner_swords.webp';
import customerAdd from '@/assets/pictures/customer_add.webp';
import lose from '@/assets/pictures/lose.webp';
import medalBronze from '@/assets/pictures/medal_bronze.webp';
import medalGold from '@/assets/pictures/medal_gold.webp';
import medalSilver from '@/assets/pictures/medal_silver.webp';
import memberAdd from '@/assets/pictures/member_add.webp';
import memberRemove from '@/assets/pictures/member_remove.webp';
import opponent from '@/assets/pictures/opponent.webp';
import picker from '@/assets/pictures/picker.webp';
import podium from '@/assets/pictures/podium.webp';
import podiumGold from '@/assets/pictures/podium_gold.webp';
import podiumWhite from '@/assets/pictures/podium_white.webp';
import question from '@/assets/pictures/question.webp';
import scales from '@/assets/pictures/scales.webp';
import scan from '@/assets/pictures/scan.webp';
import shop from '@/assets/pictures/shop.webp';
import versus from '@/assets/pictures/versus.webp';
import wait from '@/assets/pictures/wait.webp';
import wheel from '@/assets/pictures/wheel.webp';
import win from '@/assets/pictures/win.webp';
import { flashes } from './firstPictures';

/**
 * The built-in pictures by their purpose; several may show the same thing. Those that the emoji set
 * lacks are drawn in its style in `assets/drawings`.
 *
 * Each import is only an address, so this table costs a screen about 1 kB, and a picture loads when
 * it is first shown. The first screens do without even that: see `firstPictures`.
 */
export const pictures = {
  home: { bonusofday: gift, challengemonth: target, livesdone: television, notification: bell },
  learning: { money: coins, money_one: coin },
  /** Pictures of the toolbox by tile, like `colors.toolbox`. */
  toolbox: {
    chatbot: robot,
    live: television,
    dashboard: chart,
    app: phone,
    scan,
    comparator: scales,
    promo: priceTag,
    forms: clipboard,
    challenge: target,
    link,
    faq: question,
    contact: envelope,
    sponsor: handshake,
    generate: rocket,
  },
  profile: {
    crown,
    money: coins,
    medal,
    battle: cornerSwords,
    player: cornerCaps,
    trophy,
    private: lock,
    public: globe,
    anonymous: detective,
    add: memberAdd,
    remove: memberRemove,
    customer: customerAdd,
    add_account: accountAdd,
  },
  battles: {
    listStandby: hourglass,
    listSuccess: trophy,
    listDefeat: whiteFlag,
    against: opponent,
    against2: opponent,
    crown,
    flag: redFlag,
    cup: trophy,
    modal_success: win,
    modal_wait: wait,
    modal_defeat: lose,
    versus,
    go: bolt,
  },
  /** The first place stands on `others`, the second and third on `first`. */
  ranking: { shop, podium: { first: podiumWhite, others: podiumGold } },
  wheel_battle: swords,
  wheel_lesson: book,
  wheel_gift: gift,
  wheel_ranking: podium,
  wheel_tooltip: partyPopper,
  wheel_tooltip_deco_1: confetti,
  wheel_tooltip_deco_2: sparkles,
  wheel_deco_1: coinsLeft,
  wheel_deco_2: coinsRight,
  wheel_deco_3: coins,
  battle: swords,
  locked: lock,
  trophy,
  wheelOfFortune: wheel,
  coins,
  challenge: target,
  bonus: gift,
  replay: clapper,
  coffee,
  shop,
  unauthorized: keyedLock,
  flash_background_light: flashes.light,
  flash_background: flashes.dark,
  picker_wheel: picker,
  medals: { gold: medalGold, silver: medalSilver, bronze: medalBronze },
  quizz: { win, lose },
} as const;
