/*
 * Fills a member's list of messages from the company's own data. Three functions write fixed
 * messages, each under its age in hours, and buildNotices merges and sends them. Messages about
 * the member's battles follow, with the times of the battles themselves. Only then is the list
 * sorted and marked as viewed or read, since both marks depend on the final position.
 */
import { room, shop } from '../../pictures/addresses.ts';
import { challengeBy, endOf, newsFor, notify } from '../battleEnds.ts';
import { battlesOf, isOver, kindOf, statusFor } from '../battles.ts';
import { HOUR } from '../dates.ts';
import { videoOf } from '../lessonParts.ts';
import { memberById } from '../lookups.ts';
import { type Message, nameOf, sendNotice } from '../notices.ts';
import type { Battle, Company, Member, World } from '../types.ts';

/** Messages by their age in hours. */
type Seeds = Record<number, Message | false | undefined>;

/** Starts again from the first if a small company has too few things. */
function one<Thing>(things: readonly Thing[], index: number): Thing {
  // With four things, index 5 gives the second one. An empty list has nothing to start again from,
  // so it throws.
  const thing = things[index % things.length];
  if (thing === undefined) throw new Error('There is nothing to tell of');
  return thing;
}

function ofLessons({ lessons, products, members }: Company): Seeds {
  // Fills in what the lesson already knows. The given message is spread last, so a body of its own
  // replaces the lesson's title.
  const lesson = (index: number, message: Omit<Message, 'body'> & { body?: string }): Message => {
    const { idlesson, idproduct, title } = one(lessons, index);
    const product = products.find((entry) => entry.idproduct === idproduct);
    return {
      body: title,
      target: { idlesson },
      ...(product && { picture: room(product.emoji, product.tone) }),
      ...message,
    };
  };
  // May be undefined in a company without clips. The entry for 310 hours is then undefined too,
  // and buildNotices skips it.
  const film = lessons.findLast(({ clip }) => clip);
  // The ages must differ across all three functions: they are merged into one object, where a
  // second message under the same hour would replace the first.
  return {
    3: lesson(5, {
      type: 'new_lesson',
      emoji: '📚',
      title: 'A new lesson is here',
      body: `Four minutes that pay off on Saturday: “${one(lessons, 5).title}”`,
    }),
    22: lesson(9, {
      type: 'new_share_lesson',
      emoji: '💌',
      title: `${nameOf(one(members, 3))} shares a lesson with you`,
    }),
    150: lesson(12, { type: 'do_lesson', emoji: '🎓', title: 'Your next lesson is waiting' }),
    240: lesson(2, {
      type: 'lesson_battle',
      emoji: '🧠',
      title: 'Its questions come in battles',
      body: `Look at it once more: ${one(lessons, 2).title}`,
    }),
    310: film && {
      type: 'new_video',
      emoji: '🎬',
      title: 'One minute to watch',
      body: `A new film for “${film.title}”.`,
      target: { idvideo: videoOf(film.idlesson) },
    },
  };
}

function ofCatalogue({ products, categories, collections, members, login }: Company): Seeds {
  // If possible, a product that isn't in the launch answer yet.
  const fresh = products.find(({ status }) => status === 'off') ?? one(products, 0);
  // Names the product in the message about a liked review, and wraps round in a small catalogue.
  const liked = one(products, 6);
  const category = one(categories, 1);
  // Unlike one(), this doesn't start again from the first: if the company has fewer collections,
  // the message is left out.
  const collection = (index: number, message: Omit<Message, 'body'>) => {
    const known = collections[index];
    return known && { ...message, body: known.title, target: { idcollection: known.idcollection } };
  };
  return {
    31: {
      type: 'new_product',
      emoji: '🎁',
      title: `${fresh.name} has arrived`,
      body: 'In all shops from today. See what makes it special.',
      picture: room(fresh.emoji, fresh.tone),
      target: { idproduct: fresh.idproduct },
    },
    53: collection(0, {
      type: 'new_collection',
      emoji: '🧺',
      title: 'Things that belong together',
    }),
    75: {
      type: 'new_like_survey',
      emoji: '💜',
      title: `${nameOf(one(members, 5))} likes your review`,
      body: liked.name,
      picture: room(liked.emoji, liked.tone),
      target: { idproduct: liked.idproduct },
    },
    100: {
      type: 'category',
      emoji: '🔎',
      title: `All about ${category.name.toLowerCase()}`,
      body: 'The theme of this week, with a lesson for each day.',
      target: { idcategory_store: category.idcategory_store },
    },
    175: collection(1, {
      type: 'new_share_collection',
      emoji: '💌',
      title: `${nameOf(one(members, 2))} shares a collection with you`,
    }),
    265: collection(2, {
      type: 'new_like_collection_survey',
      emoji: '💜',
      title: `${nameOf(one(members, 6))} likes your review`,
    }),
    330: {
      type: 'banner_link',
      emoji: '🛍️',
      title: 'The online shop has a new look',
      body: 'See what customers see before they come to you.',
      target: { link: shop(login.code_store) },
    },
    // This collection no longer exists.
    520: {
      type: 'new_collection',
      emoji: '🎄',
      title: 'Last Christmas, in one box',
      body: 'Twelve presents that everybody asked for.',
      target: { idcollection: 999_999 },
    },
  };
}

function ofCompany({ trophies, members, store }: Company): Seeds {
  // Needs at least one trophy in the company, as one() throws on an empty list.
  const trophy = one(trophies, 0);
  return {
    44: {
      type: 'win_trophies',
      emoji: '🏆',
      title: `A trophy for you: ${trophy.name}`,
      body: trophy.unlock_description,
    },
    64: {
      type: 'banner_page',
      emoji: '🎉',
      title: 'One million customers',
      body: 'The millionth came on Saturday, and went home with a smile.',
      target: {
        content: '<h2>One million customers</h2><p>Thank you to everybody who made them smile.</p>',
      },
    },
    120: { type: 'ranking', emoji: '🥇', title: 'The month is over', body: 'See who won.' },
    135: {
      type: 'new_challenge_team',
      emoji: '🎯',
      title: `${nameOf(one(members, 1))} challenges the team`,
      body: 'Five days, and everybody is in.',
    },
    200: {
      type: 'toolbox_link',
      emoji: '🧰',
      title: 'Something new in your toolbox',
      body: 'Compare two products while the customer looks on.',
    },
    285: {
      type: 'battles',
      emoji: '⚔️',
      title: 'A quiet minute?',
      body: 'Time for a battle. Somebody is always up for one.',
      picture: null,
    },
    360: {
      type: 'achievement_sponsorship_validated',
      emoji: '🤝',
      title: 'Your invitation has worked',
      body: `${nameOf(one(members, 4))} has joined because of you.`,
    },
    430: {
      type: 'member_can_sponsorship',
      emoji: '📣',
      title: 'Bring somebody along',
      body: 'From now on you can invite colleagues with a code of your own.',
    },
    // Opens nothing: the text says it all.
    470: {
      type: 'do_battle_member',
      emoji: '💥',
      title: `One hundred battles at ${store.store}`,
      body: 'That many were played last week. Thank you for yours!',
      picture: null,
    },
  };
}

/**
 * Tells how a battle began, from the member's side. The first player counts as the author, and
 * without one there is nothing to send.
 */
function tellOfStart(world: World, company: Company, member: Member, battle: Battle) {
  const author = battle.players[0] && memberById(company, battle.players[0].idmember);
  if (!author) return;
  // Compares the objects themselves, so the member must be the very one that memberById finds in
  // this company, not a copy.
  if (author !== member) notify(world, member, battle, challengeBy(author, battle), battle.created);
  else if (kindOf(battle) === 'pos') {
    // Authors hear about their own battle only if it is one between shops. Both messages carry the
    // time when the battle was created.
    sendNotice(world, member, {
      type: 'play_battle_posvspos_send',
      emoji: '📨',
      title: 'Your shop has sent a challenge',
      body: 'The others have three days to answer.',
      target: { idbattle: battle.idbattle },
      at: battle.created,
    });
  }
}

/** Sends messages about the newest battle of each kind and status. */
function tellOfBattles(world: World, company: Company, member: Member, now: number) {
  // Holds the pairs of kind and status already told. The first battle met for a pair is used and
  // later ones are skipped, so the order that battlesOf gives decides which battle appears.
  const told = new Set<string>();
  for (const battle of battlesOf(company, member.idmember)) {
    const status = statusFor(battle, member.idmember, now);
    const key = `${kindOf(battle)} ${status}`;
    if (told.has(key)) continue;
    told.add(key);
    tellOfStart(world, company, member, battle);
    // A battle that is over brings a second message, dated at its end, besides the one about its
    // start.
    if (isOver(battle, now)) {
      notify(world, member, battle, newsFor(company, battle, member, now), endOf(battle));
    }
  }
}

/** Fills a member's list with at least one message of each type. The older ones are read. */
export function buildNotices(world: World, company: Company, member: Member, now: number) {
  // Changes the member in place and returns nothing.
  const seeds = { ...ofLessons(company), ...ofCatalogue(company), ...ofCompany(company) };
  // Object keys come back as text, hence the conversion to a number. The message under 31 is dated
  // 31 hours before now.
  for (const [hours, message] of Object.entries(seeds)) {
    if (message) sendNotice(world, member, { ...message, at: now - Number(hours) * HOUR });
  }
  // Must run before the sorting, so that battle messages take their place by date among the
  // others.
  tellOfBattles(world, company, member, now);
  // Newest first. The loop below relies on this when it uses the position as a measure of age.
  member.notices.sort((a, b) => b.at - a.at);
  for (const [index, notice] of member.notices.entries()) {
    // Only the newest message is still to be viewed.
    notice.viewed = index > 0;
    // Positions 0 to 6 stay unread, which makes seven messages. Each older one counts as read an
    // hour after it came.
    notice.readAt = index > 6 ? notice.at + HOUR : null;
  }
}
