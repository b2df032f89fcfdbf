import { isOver, kindOf, podium, stakesOf, statusFor } from './battles.ts';
import { memberById } from './lookups.ts';
import { type Message, nameOf, sendNotice } from './notices.ts';
import { xpOf } from './progress.ts';
import type { Battle, Company, Member, World } from './types.ts';

const TYPES = { versus: 'battle', multiple: 'battle_1vsx', pos: 'battle_posvspos' };

type News = Pick<Message, 'emoji' | 'title' | 'body' | 'picture'> & {
  what: 'play' | 'win' | 'lost';
};

/** The message to members who are challenged. */
export function challengeBy(author: Member, battle: Battle): News {
  const name = nameOf(author);
  const [title, body] = {
    versus: [`${name} challenges you!`, 'Who knows more? You have three days to answer.'],
    multiple: [`${name} takes on all of you!`, 'One winner, and three days to answer.'],
    pos: [`${name} challenges your shop!`, 'Every right answer counts for the team.'],
  }[kindOf(battle)] as [string, string];
  const { picture } = author;
  return { what: 'play', emoji: '⚡', title, body, ...(picture && { picture }) };
}

/** Sends a message about a battle, of a type that makes the app open it. */
export function notify(world: World, member: Member, battle: Battle, news: News, at: number) {
  const { what, ...words } = news;
  const type = `${what}_${TYPES[kindOf(battle)]}`;
  const target = { idbattle: battle.idbattle };
  sendNotice(world, member, { ...words, type, at, target });
}

/** A battle ends with its last answer, or when its time is over. */
export const endOf = ({ players, expires }: Battle) =>
  Math.min(expires, Math.max(...players.map(({ answered }) => answered ?? expires)));

/** Gives points to the winners and takes some from the losers. Not playing costs nothing. */
export function award(company: Company, battle: Battle, now: number) {
  const { victory, defeat, coins } = stakesOf(battle);
  const at = endOf(battle);
  for (const { idmember } of battle.players) {
    const member = memberById(company, idmember);
    const status = statusFor(battle, idmember, now);
    if (!member || status === 'no_play') continue;
    const isWinner = status === 'won';
    const xp = isWinner ? victory : -Math.min(defeat, xpOf(member));
    member.gains.push({ at, xp, coins: isWinner ? coins : 0 });
  }
  battle.closed = true;
}

/** The message that tells a player how the battle ended. */
export function newsFor(company: Company, battle: Battle, member: Member, now: number): News {
  const [winner] = podium(battle, now);
  const best = winner && memberById(company, winner.idmember);
  const status = statusFor(battle, member.idmember, now);
  if (status === 'won') {
    const body = 'All answers are in, and nobody had better ones.';
    return { what: 'win', emoji: '🏆', title: 'You have won the battle!', body };
  }
  const body =
    status === 'no_play'
      ? 'Its three days are over. You can ask for another one.'
      : `${best ? nameOf(best) : 'Somebody'} was better this time. Ask for a return match!`;
  return { what: 'lost', emoji: '😅', title: 'A battle is lost', body };
}

/** Ends battles whose last answer is in or whose time is over, and notifies the players. */
export function closeBattles(world: World, company: Company, now = Date.now()) {
  for (const battle of company.battles) {
    if (battle.closed || !isOver(battle, now)) continue;
    award(company, battle, now);
    const at = endOf(battle);
    for (const { idmember, answered } of battle.players) {
      const member = memberById(company, idmember);
      // The last player to answer has already seen the result.
      if (!member || answered === at) continue;
      notify(world, member, battle, newsFor(company, battle, member, now), at);
    }
  }
}
